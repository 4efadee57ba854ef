#pragma once
// Row for an effect of a building, with its value now and at the next level.
#include "features/buildings/BuildResViewMgr.h"
#include "layouts/SolTranRes.h"

class SolTranRes : public layout::SolTranRes<> {
public:
  void SetResData(const BuildResourcesInfo& res);
};
