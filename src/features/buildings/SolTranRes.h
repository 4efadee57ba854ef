#pragma once
// An effect of a building, now and at its next level.
#include "features/buildings/BuildResViewMgr.h"
#include "layouts/SolTranRes.h"

class SolTranRes : public layout::SolTranRes<> {
public:
  void SetResData(const BuildResourcesInfo& res);
};
