/*
 * Passes the name of the called method to notBuilt() and does nothing else. The parameters have no
 * names because their values aren't used, and no state is kept here, so the order of calls makes
 * no difference.
 */
#include "battle/view/SolSoldierHpItem.h"

#include "engine/log.h"

void SolSoldierHpItem::setHpSlider(int, int) { notBuilt("SolSoldierHpItem.setHpSlider"); }
void SolSoldierHpItem::setHurtText(Battle::AttackResultType, int, const std::string&) {
  notBuilt("SolSoldierHpItem.setHurtText");
}
void SolSoldierHpItem::ShowSkillEffect(const SkillInfo&) { notBuilt("SolSoldierHpItem.ShowSkillEffect"); }
void SolSoldierHpItem::ShowTips(const std::string&) { notBuilt("SolSoldierHpItem.ShowTips"); }
void SolSoldierHpItem::ShowFail(const std::string&) { notBuilt("SolSoldierHpItem.ShowFail"); }
void SolSoldierHpItem::ShowFocus() { notBuilt("SolSoldierHpItem.ShowFocus"); }
void SolSoldierHpItem::HideFocus() { notBuilt("SolSoldierHpItem.HideFocus"); }
void SolSoldierHpItem::Reset() { notBuilt("SolSoldierHpItem.Reset"); }
