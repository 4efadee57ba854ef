#pragma once
// Screen to select an exile map, on which players attack each other's bases. Lists the thirteen states (regions of the empire),
// and the exile maps of the selected state.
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

  std::vector<Ref<Node>> mStateItem;  // buttons of the states; index: state id - 1

  void choose(int stateId);
};
