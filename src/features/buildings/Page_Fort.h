#pragma once
// Page for the fort. Its generals and soldiers defend the player's base on the exile maps, where players attack each other.
// Soldiers that the player has sent to the fort can't return.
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
  std::pair<std::array<int, 3>, int> displayed_{{}, -1};  // displayed numbers: soldiers in the fort, and free space

  void open(std::string_view tab) override;
  void LoadDefenceInfo();
  void OnChangeFormationBtnClick();
  void LoadArmyInfo();
  void updateLimits();
  std::array<int, 3> chosen() const;  // soldiers that the player wants to add
  int GetCanBattleArmy() const;       // free space for soldiers
  void OnAddArmyBtnClick();
};
