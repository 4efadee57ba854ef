#pragma once
// A requirement of a building's next level or of an order of soldiers, with the amount that the player has.
#include "features/buildings/BuildResViewMgr.h"
#include "layouts/SolUpdateRes.h"

class SolUpdateRes : public layout::SolUpdateRes<> {
public:
  void SetUpdateRes(const BuildUpdateResInfo& res);

protected:
  void OnLoadedUIObj() override;

  BuildUpdateResInfo CurRes;
};
