#pragma once
// Row for a requirement of a science's next level. If something is missing, such as wood or a higher level of the barracks, the
// row has a button that shows the player how to get it.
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
