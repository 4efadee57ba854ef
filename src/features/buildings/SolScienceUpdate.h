#pragma once
// Row for a requirement of a science's next level. If the player doesn't meet the requirement, the row has a button to the screen
// where he can.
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
