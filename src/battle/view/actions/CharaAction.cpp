/*
 * Turns a script into delayed calls. PlayAction() handles one step: it selects the action, queues
 * a call of fire() for each of its items, and queues itself for the next step after the action's
 * length. These delays go through later(), which scales them with the playback speed and drops
 * calls whose key is out of date. A new playback therefore needs no list of pending calls to
 * cancel, and the `done` callback of a cancelled playback isn't called.
 */
#include "battle/view/actions/CharaAction.h"

#include <algorithm>

#include "battle/view/GameActorLogic.h"
#include "battle/view/actions/EffectPlacement.h"
#include "battle/view/effects/effect_pool.h"
#include "engine/engine.h"
#include "engine/tween.h"
#include "engine/world/camera.h"
#include "engine/world/shape.h"
#include "resources/MusicManager.h"
#include "ui/scene_objects.h"

void CharaAction::Play(const Steps& steps, std::function<void()> done, SkillTriggerHandle hit) {
  // The key changes only from frame to frame, so two playbacks that begin in the same frame don't
  // cancel each other.
  curActionKey = engine().frame();
  triggerHandle = std::move(hit);
  PlayAction(steps, 0, std::move(done));
}

void CharaAction::PlayEffect(const Steps& steps) {
  curActionKey = engine().frame();
  if (const auto* action = steps.empty() ? nullptr : begin(steps.front())) AnalyzeAtkStuff(*action);
}

const RoleAtkStuff* CharaAction::begin(const ActorAtkInfo::Info& step) {
  // Must be set before the step's items are queued, because later() divides by it. At speed 1.5,
  // an item with AwakeTime 0.6 starts after 0.4 seconds.
  beatSpeed = step.speed > 0 ? step.speed : 1;
  return actionInfo->GetActionInfo(step);
}

void CharaAction::later(float seconds, std::function<void()> call) {
  // `self` keeps this object alive while a call is pending. The key is copied now and compared
  // when the call is due.
  engine().scheduler.after(mLogic.scope(), seconds / beatSpeed,
                           [self = shared_from_this(), key = curActionKey, call = std::move(call)] {
                             if (key == self->curActionKey) call();
                           });
}

// Plays the steps from `index` on, one after the other. Skips steps with unknown actions.
void CharaAction::PlayAction(Steps steps, std::size_t index, std::function<void()> done) {
  if (index >= steps.size()) {
    if (beatSpeed != 1) mLogic.Anima.setSpeed(1);
    if (done) done();
    return;
  }
  const float speedBefore = beatSpeed;
  const auto* action = begin(steps[index]);
  if (beatSpeed != speedBefore) mLogic.Anima.setSpeed(beatSpeed);
  // Troops get the effects and sounds of the step, but no clip from here.
  if (action && ConfigType != CharaConfigType::Formation)
    mLogic.Anima.Play(mLogic.RandomAtk(), [&actor = mLogic, last = action->RoleAimName](const std::string& clip) {
      if (clip == last) actor.Anima.Play(actor.GetIdleName("stand"));
    });
  if (action) AnalyzeAtkStuff(*action);
  // An unknown action has length 0, so the next step follows without a pause. Items with an
  // AwakeTime beyond RoleAtkTime still fire during the next step, since the key stays the same.
  later(action ? action->RoleAtkTime : 0, [=, this] { PlayAction(steps, index + 1, done); });
}

void CharaAction::AnalyzeAtkStuff(const RoleAtkStuff& action) {
  // The calls keep references to the items. These stay valid because later() keeps this object
  // alive, and it owns the constant script.
  for (const auto* items : {&action.artsAtkInfoList, &action.planAtkInfoList})
    for (const auto& item : *items) later(item.AwakeTime, [this, &item] { fire(item); });
}

void CharaAction::fire(const RoleAtkInfo& item) {
  switch (item.m_type) {
    using enum RoleAtkInfo::InfoType;
    case Effect:
      // Reported before the effect is placed, so the hit counts even if the effect has no target
      // or can't be loaded.
      if (item.IsTrrigerHurt && triggerHandle) triggerHandle(item.trrigerHurtTime);
      return EffectPlacement(item, mLogic, ConfigType, beatSpeed).show();
    case Camera: return AnalyzeCamera(item);
    case ActiveObject: return AnalyzeActiveObject(item);
    case Sound: return mLogic.playSound(item.mSoundPath);
    case RandomSound: return MainManager::Music().PlayrandomSound(item.mSoundPath);
    case Shader: return AnalyzeShader(item);
    default: return;
  }
}

// Shows an effect that moves with the camera.
void CharaAction::AnalyzeCamera(const RoleAtkInfo& item) const {
  constexpr int screenEffect = 2;
  auto* camera = world::Camera::main();
  if (item.ChildType != screenEffect || item.mEffPath.empty() || !camera) return;
  Node* effect = effect_pool::take(item.mEffPath);
  if (!effect) return logs::once(logs::Kind::Error, "assetbundles/effect/" + item.mEffPath + "is null");
  Util::SetParent(*effect, &camera->node());
  effect_pool::release(effect, item.Duration / beatSpeed);
}

// Shows or hides the part of the caster that mTargetPath names. If mTargetPath is empty, shows or hides
// the model of the caster's target.
void CharaAction::AnalyzeActiveObject(const RoleAtkInfo& item) const {
  const auto* enemy = mLogic.mBattleLogic.GetTargetObj();
  // A path that isn't found changes nothing; it doesn't fall back to the target's model.
  Node* object = !item.mTargetPath.empty() ? mLogic.node().find(item.mTargetPath) : enemy ? &enemy->node() : nullptr;
  if (object) object->setActive(item.Active);
}

// Fades a shape of the body from the colour in mEffPath to the colour in mTargetPath. ChildType is the index of the shape.
void CharaAction::AnalyzeShader(const RoleAtkInfo& item) const {
  const auto& caster = mLogic.node().name;
  const auto shapes = GameActorLogic::shapesOf(mLogic.RoleRenderer ? *mLogic.RoleRenderer : mLogic.node());
  if (item.ChildType < 0 || item.ChildType >= int(shapes.size())) return logs::error("{}不存在材质Id:{}", caster, item.ChildType);
  // An unreadable colour is logged and replaced by white, and the fade still runs.
  const auto colour = [&caster](const std::string& text) {
    const auto parsed = Color::parse(text);
    if (!parsed) logs::error("{}Hex颜色转换失败{}", caster, text);
    return parsed.value_or(Color::white);
  };
  auto& shape = *shapes[std::size_t(item.ChildType)];
  const auto fade = [&shape, curve = item.Curve, from = colour(item.mEffPath), to = colour(item.mTargetPath)](float part) {
    // The curve gives the share of the second colour: 0 is the first colour, 1 the second, and a
    // value of 1.3 counts as 1.
    shape.change([&](auto& look) { look.color = from.mixed(to, std::clamp(curve.Evaluate(part), 0.f, 1.f)); });
  };
  tween::run(mLogic.scope(), shape, item.Duration, fade).ease(Ease::Linear);
}
