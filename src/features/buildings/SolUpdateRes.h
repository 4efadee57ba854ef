#pragma once
// Row for one requirement of a building's next level or of recruiting soldiers. It shows the required amount and the player's
// amount.
#include "features/buildings/BuildResViewMgr.h"
#include "layouts/SolUpdateRes.h"

class SolUpdateRes : public layout::SolUpdateRes<> {
public:
  void SetUpdateRes(const BuildUpdateResInfo& res);

protected:
  void OnLoadedUIObj() override;

  BuildUpdateResInfo CurRes;
};
