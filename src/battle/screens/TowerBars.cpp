#include "battle/screens/TowerBars.h"

#include "battle/control/BattleData.h"
#include "engine/engine.h"

// Smaller than that of the camp, which it stands beside; its number would be too small to read.
void SolTowerHpItem::show(Bartizan& tower) {
  tower_ = tower;
  if (auto* bar = node().findDeep("Background")) bar->setScale(glm::vec3(0.6f));
  Txt_wallHP.setActive(false);
}

void SolTowerHpItem::onLateUpdate() {
  if (!tower_ || !tower_->alive()) return node().setActive(false);
  Img_Fill_hp->setFill(float(tower_->mCurrentHP) / float(tower_->mMaxHp));
  BattleData::UpdateHpItem(node(), tower_->node().worldPosition() + glm::vec3(0, 7, 0));
}

void TowerBars::load() {
  for (const auto& object : engine().activeScene().children())
    if (auto* tower = object->get<Bartizan>()) Sol_WallHpItem.make().show(*tower);
}
