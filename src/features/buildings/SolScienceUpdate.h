#pragma once
// A requirement of a research. If it isn't met, a button opens the place that provides it.
#include "features/buildings/SolUpdateRes.h"
#include "layouts/ScienceDetail.h"

class SolScienceUpdate : public layout::SolScienceUpdate<SolUpdateRes> {
public:
  using Jump = std::function<void()>;

  void SetUpdateRes(const BuildUpdateResInfo& res, Jump jump);

protected:
  void OnLoadedUIObj() override;

private:
  Jump mBreakCall;
};
