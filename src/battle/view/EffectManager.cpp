#include "battle/view/EffectManager.h"

#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/units/Formation.h"
#include "battle/units/Soldier.h"
#include "resources/CacheTempManager.h"

void EffectManager::ShowFocusEffect(Formation& ft) {
  auto* arrow = ft.mLeader ? CacheTempManager::Instance().GetResobj("eff_ui_jiantou_jihuo") : nullptr;
  if (!arrow) return;
  arrow->setParent(ft.mLeader->node());
  arrow->setPosition(glm::vec3(0));
}

Node* EffectManager::showRange(const Ref<Node>& area) {
  if (!birthEffectObj) birthEffectObj = CacheTempManager::Instance().GetResobj("eff_pve_tishiquyu");
  if (!birthEffectObj || !area) return nullptr;
  birthEffectObj->setWorldPosition(area->worldPosition());
  birthEffectObj->setActive(true);
  return birthEffectObj.get();
}

Node* EffectManager::SetRangePve() { return showRange(BattleSceneConfig::Instance->commandArea); }

Node* EffectManager::SetBirthRangePVP() {
  const auto& layout = *BattleSceneConfig::Instance;
  const bool attacks = BattleManager::Instance->gBattleInfo.gUserADCampType == Battle::ADCampType::Act;
  return showRange(attacks ? layout.commandArea : layout.commandArea_2);
}

void EffectManager::HideFormationBirthRange() {
  if (birthEffectObj) birthEffectObj->setActive(false);
}
