#pragma once
// What hangs over the field: a bar over each army, and one over each camp.
#include <array>

#include "battle/control/battle_types.h"
#include "battle/screens/BattlePart.h"
#include "battle/screens/SolSoldierHpItem.h"

struct CitadelData;
class Formation;

class SolWallHpItem : public UIBase {
public:
  void SetHpItem(Battle::BattleCamp camp);
  void UpdateInfo() const;

protected:
  void onLateUpdate() override;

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
  void SetWallInfo();  // the camps stand
  void place();        // each frame: over their armies, and beside each other

private:
  RowTemplate<SolSoldierHpItem> Sol_SoldierHpItem{&screen, "Tran_BattleMain/Tran_sol/Sol_SoldierHpItem"};
  RowTemplate<SolWallHpItem> Sol_WallHpItem{&screen, "Tran_BattleMain/Tran_wallHP/Sol_WallHpItem"};

  std::vector<Ref<SolSoldierHpItem>> bars_;     // those of the fallen are used again
  std::array<Ref<SolWallHpItem>, 2> wallItems;  // by camp

  void OnArmyCreated(Formation& army);
  SolSoldierHpItem& getSoldierHpItem();
};
