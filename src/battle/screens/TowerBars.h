/*
 * Each bar looks after itself: load() makes one item for each Bartizan among the scene's direct
 * children, and the item then follows its tower until the tower falls.
 */
#pragma once
// A bar over each arrow tower.
#include "battle/control/Bartizan.h"
#include "ui/UIBase.h"

class SolTowerHpItem : public UIBase {
public:
  void show(Bartizan& tower);

protected:
  void onLateUpdate() override;

private:
  Image Img_Fill_hp{this, "Background/Img_Fill_hp"};
  Text Txt_wallHP{this, "Background/Txt_wallHP"};
  Ref<Bartizan> tower_;
};

class TowerBars {
public:
  explicit TowerBars(UIBase& screen) : Sol_WallHpItem(&screen, "Tran_BattleMain/Tran_wallHP/Sol_WallHpItem") {}
  void load();  // the towers stand

private:
  RowTemplate<SolTowerHpItem> Sol_WallHpItem;
};
