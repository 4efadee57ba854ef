#pragma once
// Something that a research needs. What is missing has a button that leads to where it can be had.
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
