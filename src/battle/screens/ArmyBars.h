#pragma once
// HP bars over the armies, camps and towers on the battlefield.
#include <array>
#include <vector>

#include "battle/control/battle_types.h"
#include "battle/screens/BattlePart.h"
#include "battle/screens/SolSoldierHpItem.h"
#include "battle/screens/SolTowerHpItem.h"

struct CitadelData;
class Formation;

class SolWallHpItem : public UIBase {
public:
  void SetHpItem(Battle::BattleCamp camp);
  void UpdateInfo() const;
  bool place();  // moves the bar over its camp; returns false if the camp is missing or out of sight

private:
  Image Background{this, "Background"}, Img_Fill_hp{this, "Background/Img_Fill_hp"};
  Text Txt_wallHP{this, "Background/Txt_wallHP"};

  Battle::BattleCamp camp_ = Battle::BattleCamp::Null;
  Ref<Node> anchor_;

  const CitadelData* mCitadel() const;  // null if the side has no camp
};

class ArmyBars : public BattlePart {
public:
  using BattlePart::BattlePart;
  void load() override;
  void SetWallInfo();  // shows the bars of camps and towers; call after the camps and towers have been created
  void place();        // call in each frame: moves the bars over their armies and buildings

private:
  RowTemplate<SolSoldierHpItem> Sol_SoldierHpItem{&screen, "Tran_BattleMain/Tran_sol/Sol_SoldierHpItem"};
  RowTemplate<SolWallHpItem> Sol_WallHpItem{&screen, "Tran_BattleMain/Tran_wallHP/Sol_WallHpItem"};
  RowTemplate<SolTowerHpItem> Sol_TowerHpItem{&screen, "Tran_BattleMain/Tran_wallHP/Sol_WallHpItem"};

  std::vector<Ref<SolSoldierHpItem>> bars_;     // bars of fallen armies are reused
  std::array<Ref<SolWallHpItem>, 2> wallItems;  // index: BattleCamp
  std::vector<Ref<SolTowerHpItem>> towers_;

  struct Taken {  // area of an HP bar; other bars must not cover it
    glm::vec2 at, room;
  };
  std::vector<Taken> placeBuildings();  // returns the areas of the bars, from bottom to top

  void OnArmyCreated(Formation& army);
  SolSoldierHpItem& getSoldierHpItem();
};
