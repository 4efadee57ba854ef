/*
 * Fills the label from the army's data and its config row, then keeps it over the anchor node
 * after each frame's updates. A dead army or a null anchor hides it.
 */
#include "features/worldmap/Com_BanditsName.h"

#include "data/ConfigUtil.h"
#include "data/tables/world.h"
#include "features/worldmap/bandit_panels.h"
#include "ui/HidesCoveredParts.h"
#include "ui/world_anchor.h"

void Com_BanditsName::SetData(const CLS_BanditsArmyInfo& data, Node* anchor) {
  mPar = anchor;
  node().getOrAdd<HidesCoveredParts>().avoidsSiblings = true;
  // Places the label before it is activated, so it doesn't first appear at its old position.
  onLateUpdate();
  node().setActive(data.IsAlive && anchor);
  if (const auto* row = ConfigUtil::mConfigMapEnemyDataData.find(data.ConfigId)) {
    Txt_GetNumer.say(row->Name2);
    Txt_Level.show(row->AffairsLevel);
  }
  Img_Time.setActive(data.IsFight);
  bandits::showFightTime(Txt_Time, data);
}

void Com_BanditsName::onLateUpdate() {
  if (mPar) placeOver(node(), mPar->worldPosition());
}
