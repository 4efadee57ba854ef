/*
 * Places markers from two sources: short-lived ones for orders come from the effect pool and
 * return there by themselves, while the marker of the entry area is created once, then moved,
 * shown and hidden. Whether that marker is active is also what shownRange reports, and BattleView
 * moves the camera accordingly.
 */
#include "battle/view/EffectManager.h"

#include "app/ground_plane.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/units/Formation.h"
#include "battle/units/Soldier.h"
#include "battle/view/effects/effect_pool.h"
#include "engine/world/shape.h"
#include "resources/CacheTempManager.h"

void EffectManager::ShowFocusEffect(Formation& ft) {
  auto* arrow = ft.mLeader ? CacheTempManager::Instance().GetResobj("eff_ui_jiantou_jihuo") : nullptr;
  if (!arrow) return;
  arrow->setParent(ft.mLeader->node());
  arrow->setPosition(glm::vec3(0));
}

void EffectManager::showOrder(glm::vec3 from, glm::vec3 to, bool attack) {
  constexpr float shown = 0.9f, width = 2;
  if (auto* mark = effect_pool::take(attack ? "eff_battle_aim" : "eff_xuanzhong_dianji")) {
    mark->setWorldPosition({to.x, 0, to.z});
    effect_pool::release(mark, shown);
  }
  const float length = Util::DistanceNoY(from, to);
  // If the distance is no more than the width of the path, only the mark at the target is shown.
  auto* way = length > width ? effect_pool::take(attack ? "eff_battle_way_attack" : "eff_battle_way_march") : nullptr;
  if (!way) return;
  way->setWorldPosition({(from.x + to.x) / 2, 0, (from.z + to.z) / 2});
  Util::LookTarget(*way, to);
  // A pooled path may still have the length of an earlier order, so both values are set each time.
  // For a length of 10, the sprite scale is 10 / 2 = 5.
  way->getBelow<world::Shape>()->change([&](auto& arrows) {
    arrows.size.z = length;
    arrows.spriteScale = {1, length / width};
  });
  effect_pool::release(way, shown);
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
  // The attacker's reserves enter at commandArea, the defender's at commandArea_2.
  const bool attacks = BattleManager::Instance->gBattleInfo.gUserADCampType == Battle::ADCampType::Act;
  return showRange(attacks ? layout.commandArea : layout.commandArea_2);
}

void EffectManager::HideFormationBirthRange() {
  if (birthEffectObj) birthEffectObj->setActive(false);
}
