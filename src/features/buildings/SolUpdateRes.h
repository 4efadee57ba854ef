#pragma once
// Row for something that a building's next level or the recruitment of soldiers requires, with the required amount and the
// player's amount.
#include "features/buildings/BuildResViewMgr.h"
#include "layouts/SolUpdateRes.h"

class SolUpdateRes : public layout::SolUpdateRes<> {
public:
  void SetUpdateRes(const BuildUpdateResInfo& res);

protected:
  void OnLoadedUIObj() override;

  BuildUpdateResInfo CurRes;
};
