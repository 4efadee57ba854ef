#pragma once
// Something that a building's next level or an order of soldiers needs, and how much of it is there.
#include "features/buildings/BuildResViewMgr.h"
#include "layouts/SolUpdateRes.h"

class SolUpdateRes : public layout::SolUpdateRes<> {
public:
  void SetUpdateRes(const BuildUpdateResInfo& res);

protected:
  void OnLoadedUIObj() override;

  BuildUpdateResInfo CurRes;
};
