/*
 * Decides where an effect starts and ends, and then how it gets there. show() finds the target
 * first, takes the effect from the pool at the caster, and computes the end from the effect's
 * position. After that the effect flies on a line, is thrown on an arc, slides, or simply stands
 * at its end. The chosen movement also arranges the return to the pool, so a new kind of movement
 * must do this too.
 */
#include "battle/view/actions/EffectPlacement.h"

#include <glm/geometric.hpp>

#include "app/random.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/units/Formation.h"
#include "battle/view/BattleCamera.h"
#include "battle/view/GameActorLogic.h"
#include "battle/view/effects/ArcRender.h"
#include "battle/view/effects/FlyRender.h"
#include "battle/view/effects/effect_pool.h"
#include "engine/engine.h"
#include "engine/rotation.h"
#include "engine/tween.h"
#include "engine/world/layers.h"

void EffectPlacement::show() const {
  if (item.mEffPath.empty()) return logs::once(logs::Kind::Error, "角色：" + caster.node().name + "丢失特效");
  const auto target = aim();
  // Without a target nothing is taken from the pool, so nothing has to be returned.
  Node* const effect = target ? GetEffPos() : nullptr;
  if (!effect) return;

  const auto from = effect->worldPosition();
  // On a line, RelativePos sets the start and EndPos the end. With 0.5 and 1, the effect flies
  // from halfway to the target.
  const auto to = onLine() ? onTheWay(*target, from, item.EndPos) : GetEffTargetPos(*target, from);
  if (item.ChildActive) {
    // This effect was only needed to find the start position. Each active soldier takes his own
    // copy.
    effect_pool::release(effect);
    showForSoldiers(to);
  } else if (onLine()) {
    SetEffToTargetLineMove(*effect, onTheWay(*target, caster.node().worldPosition(), item.RelativePos), to);
  } else {
    SetEffToTargetPosOrMove(*effect, to);
  }
}

// --- start and target ---------------------------------------------------------------------------------------------------

std::optional<EffectPlacement::Aim> EffectPlacement::aim() const {
  const auto& view = caster.mBattleLogic;
  const Node* wall = view.mFormation ? view.mFormation->mTargetCitadel.get() : nullptr;
  const Node& self = caster.node();
  // Substitute if there is no target: the wall of the attacked city, or else a point 5 units in
  // front of the caster.
  const Aim nobody{wall ? wall->worldPosition() : self.worldPosition() + self.worldRotation() * glm::vec3(0, 0, 5)};
  const auto at = [](const GameActorLogic& actor) { return Aim{actor.node().worldPosition(), &actor}; };

  if (!atTargets() && !onLine()) return view.GetTargetObj() ? at(*view.GetTargetObj()) : nobody;
  if (view.tFormation.empty() && view.tCitys) return Aim{view.tCitys->worldPosition()};
  // An effect on a line still flies towards the substitute, but one that goes to the targets is
  // not shown.
  if (view.tFormation.empty()) return onLine() ? std::optional(nobody) : std::nullopt;

  std::vector<Aim> armies;
  for (const auto& army : view.tFormation)
    if (army && army->mLogic) armies.push_back(at(*army->mLogic));
  // Armies were listed, but none has a model left. An effect with a fixed point doesn't need them.
  if (armies.empty()) return item.posActive ? std::optional(nobody) : std::nullopt;
  // The number of listed armies counts, not of those left. If one of three is left, its position
  // is still treated as a centre, which overrides fixed points and RelativePos.
  if (view.tFormation.size() == 1) return armies.front();
  Aim middle{.at = glm::vec3(0), .centre = true};
  // Average of the positions: armies at x = 2 and x = 6 give 1 + 3 = 4.
  for (const auto& army : armies) middle.at += army.at / float(armies.size());
  return middle;
}

std::optional<glm::vec3> EffectPlacement::fixedPoint(const Aim& aim, glm::vec3 from) const {
  if (!item.posActive || aim.centre) return {};
  const Node* point = item.posType == 1 ? caster.mBattleLogic.spawnPos.get() : nullptr;
  if (item.posType == 0 && BattleSceneConfig::Instance) point = BattleSceneConfig::Instance->commandArea.get();
  // If the point doesn't exist, the effect stays at `from`.
  return point ? point->worldPosition() : from;
}

glm::vec3 EffectPlacement::onTheWay(const Aim& aim, glm::vec3 from, float share) const {
  return fixedPoint(aim, from).value_or(glm::mix(from, aim.at, share));
}

glm::vec3 EffectPlacement::GetEffTargetPos(const Aim& aim, glm::vec3 from) const {
  if (aim.centre) return aim.at;
  if (const auto fixed = fixedPoint(aim, from)) return *fixed;
  // The height is added after the mix, so it applies in full even halfway. In the case below, the
  // height is part of the target point, so RelativePos scales it too.
  if (item.Active) return glm::mix(from, aim.at, item.RelativePos) + glm::vec3(0, item.RelativeHight, 0);
  return glm::mix(from, aim.actor ? aim.actor->onBody(item.RelativeHight) : aim.at, item.RelativePos);
}

Node* EffectPlacement::GetEffPos() const {
  constexpr float battleScale = 1.5f;
  Node* const effect = effect_pool::take(item.mEffPath);
  if (!effect) return nullptr;
  const bool closeUp = BattleCamera::Instance && BattleCamera::Instance->currentState == CameraViewState::SKILL;
  effect->setLayer(world::layers::number(closeUp ? "Skill" : "BattleEffect"));
  // Replaces the scale that take() has copied from the template.
  effect->setScale(glm::vec3(battleScale));

  Node* const part = item.mTargetPath.empty() ? nullptr : caster.node().find(item.mTargetPath);
  const Node& anchor = part ? *part : caster.node();
  const bool stays = item.Speed == 0;
  // A standing effect follows the body part. The parent is set before the world rotation and
  // position, so that these are the final values.
  if (stays && part) effect->setParent(*part);
  effect->setWorldRotation((stays ? anchor : caster.node()).worldRotation());
  effect->setWorldPosition(anchor.worldPosition());
  return effect;
}

// --- movement -----------------------------------------------------------------------------------------------------------

void EffectPlacement::showForSoldiers(glm::vec3 target) const {
  for (const auto& soldier : caster.mBattleLogic.soldierAimList) {
    Node* const copy = soldier && soldier->active() ? GetEffPos() : nullptr;
    if (!copy) continue;
    // Start and end shift by the same offset, so the effects keep the soldiers' formation: a
    // soldier 3 units to the right also hits 3 units to the right.
    const auto offset = soldier->worldPosition() - caster.node().worldPosition();
    copy->setWorldPosition(copy->worldPosition() + offset);
    SetEffToTargetPosOrMove(*copy, target + offset, Util::Random(0.f, item.RandomValue));
  }
}

// Throws the effect to the target, moves it there, or places it there. `wait`: delay in seconds, only for thrown effects.
void EffectPlacement::SetEffToTargetPosOrMove(Node& effect, glm::vec3 target, float wait) const {
  const auto from = effect.worldPosition();
  if (item.reActive && (item.Speed != 0 || !item.ChildActive)) {
    // Without a speed, Duration sets the flight time. 20 units in 2 seconds are 10 units per
    // second, which is speed 1.
    const float speed = item.Speed != 0 ? item.Speed : glm::distance(from, target) / item.Duration * 0.1f;
    auto& flight = effect.getOrAdd<ParabolicRender>();
    flight.SetMove(from, target, speed, item.Hight, [&effect, lies = item.Strength] { effect_pool::release(effect, lies); });
    if (wait <= 0) return;
    effect.setActive(false);
    engine().scheduler.after(flight.scope(), wait, [&effect] { effect.setActive(true); });
  } else if (item.Speed != 0) {
    // Without a distance there is no direction to look in.
    if (target != from) effect.setWorldRotation(rotation::looking(target - from));
    tween::move(caster.scope(), effect, target, item.Speed / beatSpeed);
    // The short extra time lets the movement finish before the effect returns to the pool.
    effect_pool::release(effect, item.Speed / beatSpeed + 0.01f);
  } else {
    effect.setWorldPosition(target);
    effect_pool::release(effect, item.Duration / beatSpeed);
  }
}

void EffectPlacement::SetEffToTargetLineMove(Node& effect, glm::vec3 from, glm::vec3 to) const {
  // No node is followed, so the end point stays fixed. MoveTo() adds EndOff itself.
  effect.getOrAdd<FlyRender>().MoveTo(from + item.StartPosOff, nullptr, to, item.EndOff,
                                      item.Speed != 0 ? item.Speed : item.Duration, [&effect] { effect_pool::release(effect); });
}
