#pragma once
// What hangs over the field: a bar over each army, each camp and each tower.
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
  bool place();  // over its camp; false where that has none, or is out of sight

private:
  Image Background{this, "Background"}, Img_Fill_hp{this, "Background/Img_Fill_hp"};
  Text Txt_wallHP{this, "Background/Txt_wallHP"};

  Battle::BattleCamp camp_ = Battle::BattleCamp::Null;
  Ref<Node> anchor_;

  const CitadelData* mCitadel() const;  // none where the camp has none
};

class ArmyBars : public BattlePart {
public:
  using BattlePart::BattlePart;
  void load() override;
  void SetWallInfo();  // camps and towers stand
  void place();        // each frame: over what they belong to, and beside each other

private:
  RowTemplate<SolSoldierHpItem> Sol_SoldierHpItem{&screen, "Tran_BattleMain/Tran_sol/Sol_SoldierHpItem"};
  RowTemplate<SolWallHpItem> Sol_WallHpItem{&screen, "Tran_BattleMain/Tran_wallHP/Sol_WallHpItem"};
  RowTemplate<SolTowerHpItem> Sol_TowerHpItem{&screen, "Tran_BattleMain/Tran_wallHP/Sol_WallHpItem"};

  std::vector<Ref<SolSoldierHpItem>> bars_;     // those of the fallen are used again
  std::array<Ref<SolWallHpItem>, 2> wallItems;  // by camp
  std::vector<Ref<SolTowerHpItem>> towers_;

  struct Taken {  // by a bar, which others keep off
    glm::vec2 at, room;
  };
  std::vector<Taken> placeBuildings();  // from below

  void OnArmyCreated(Formation& army);
  SolSoldierHpItem& getSoldierHpItem();
};
