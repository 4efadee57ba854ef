#pragma once
// Selection of an exile map: the thirteen states, and the maps of the selected one.
#include "layouts/Page_ExileArmyMap.h"
#include "ui/Rows.h"

struct ConfigArmyMap;

class SolExileArmy : public layout::SolExileArmy<> {
public:
  void InitData(const ConfigArmyMap& map);
  const ConfigArmyMap* mCfg = nullptr;
};

class Page_ExileArmyMap : public layout::Page_ExileArmyMap<> {
protected:
  void OnLoadedUIObj() override;

private:
  Rows<SolExileArmy> mExileArmyMap{Sol_ExileArmy};

  std::vector<Ref<Node>> mStateItem;  // starts with state 1

  void choose(int stateId);
};
