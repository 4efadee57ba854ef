#pragma once
// Row for one requirement of an upgrade or of recruiting soldiers. It shows the player's amount and the required amount, or the
// time that an upgrade takes.
#include "features/buildings/BuildResViewMgr.h"
#include "layouts/SolUpdateRes.h"

class SolUpdateRes : public layout::SolUpdateRes<> {
public:
  void SetUpdateRes(const BuildUpdateResInfo& res);

protected:
  void OnLoadedUIObj() override;

  BuildUpdateResInfo CurRes;
};
