#include "battle/screens/SolTowerHpItem.h"

#include "battle/control/BattleData.h"

// Makes the tower's bar smaller than the bar of the camp. Hides the HP number, because it would be too small to read.
void SolTowerHpItem::show(Bartizan& tower) {
  tower_ = tower;
  if (auto* bar = node().findDeep("Background")) bar->setScale(glm::vec3(0.6f));
  Txt_wallHP.setActive(false);
}

bool SolTowerHpItem::place() {
  if (!tower_ || !tower_->alive()) return false;
  Img_Fill_hp->setFill(float(tower_->mCurrentHP) / float(tower_->mMaxHp));
  BattleData::UpdateHpItem(node(), tower_->node().worldPosition() + glm::vec3(0, 7, 0));
  return true;
}
