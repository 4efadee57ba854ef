#pragma once
// The fort defends the player on the exile maps with generals and soldiers. Soldiers that were sent there can't return.
#include <array>
#include <string>
#include <utility>

#include "features/buildings/BuildingPage.h"
#include "features/buildings/SolFortArmyItem.h"
#include "layouts/Page_Fort.h"

class Page_Fort : public layout::Page_Fort<BuildingPage> {
public:
  Page_Fort() : layout::Page_Fort<BuildingPage>("main") {}

protected:
  void OnLoadedUIObj() override;

private:
  Rows<SolFortArmyItem> rows_{Sol_FortArmyItem};

  std::string _exileTag;
  std::pair<std::array<int, 3>, int> told_{{}, -1};  // soldiers in the fort, and space for more

  void open(std::string_view tab) override;
  void LoadDefenceInfo();
  void OnChangeFormationBtnClick();
  void LoadArmyInfo();
  void updateLimits();
  int GetCanBattleArmy() const;  // free space for soldiers
  void OnAddArmyBtnClick();
};
