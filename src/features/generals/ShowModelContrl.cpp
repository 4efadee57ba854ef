/*
 * Sets up a 3D scene whose camera draws into the texture of RImg_Model, and puts one general's
 * figure into it. CreatModel() clears the stand and loads an aura and the figure, which enter()
 * places and starts with its "show" animation. A short tap plays that animation again, and a drag
 * turns the figure. The scopes loading_, playing_ and holding_ cancel work that is still pending
 * when the figure changes, another effect starts or the control closes.
 */
#include "features/generals/ShowModelContrl.h"

#include "app/CommonTool.h"
#include "battle/view/DisplayActorManager.h"
#include "battle/view/GameActorLogic.h"
#include "data/tables/warriors.h"
#include "engine/display.h"
#include "engine/engine.h"
#include "engine/rotation.h"
#include "engine/ui/pointer_target.h"
#include "engine/world/camera.h"
#include "features/generals/general_looks.h"
#include "resources/MusicManager.h"
#include "resources/ObjectPoolManager.h"
#include "resources/ResourceManager.h"

void ShowModelContrl::OnLoadedUIObj() {
  constexpr double longestTap = 0.5;
  Init();
  auto& touch = RImg_Model.node().getOrAdd<ui::PointerTarget>();
  touch.down.add(scope(), [this](const ui::PointerEvent&) {
    isRotModel = false;
    // Cancels the timer of the previous press, which could otherwise mark this one as a long press
    // too early.
    holding_.end();
    engine().scheduler.after(holding_, longestTap, [this] { isRotModel = true; });
  });
  // One unit of movement turns the figure by one degree: a drag of 30 pixels to the left at scale
  // 2 gives 15 degrees.
  touch.drag.add(scope(), [this](const ui::PointerEvent& event) { OnRotModel(-event.delta.x / display().scale()); });
  touch.click.add(scope(), [this](const ui::PointerEvent&) {
    if (!isRotModel) PlayShowAim();
  });
}

// --- 3D scene -----------------------------------------------------------------------------------------------------------

void ShowModelContrl::Init() {
  showModelObj = MainManager::Pool().GetObjectPoolRes("sce_showmodel");
  RImg_Model.setActive(bool(showModelObj));
  if (!showModelObj) return;
  showModelObj->setParent(engine().activeScene());
  showModelObj->setLayer(world::layers::number("UIActor"));
  Tran_ModelPos = showModelObj->findDeep("Tran_ModelPos1");

  const auto picture = std::make_shared<Texture>(glm::ivec2(RImg_Model.node().size()));
  auto& camera = *showModelObj->getBelow<world::Camera>();
  camera.change([&](auto& settings) { settings.target = picture; });
  camera.node().setActive(true);
  RImg_Model->setTexture(picture);
  // The control may already be hidden, so the scene takes over its present state.
  SetModelActive(node().active());
}

// Turns the 3D scene on or off. The scene is off while this control is hidden, so that it isn't rendered unnecessarily.
void ShowModelContrl::SetModelActive(bool active) {
  if (showModelObj) showModelObj->setActive(active);
}

void ShowModelContrl::CloseModel() {
  MainManager::Music().StopMutexEffect(MutexEffectType::WarriorShow);
  for (auto* running : {&loading_, &playing_, &holding_}) running->end();
  if (showModelObj) showModelObj->destroy();
}

void ShowModelContrl::put(Node& effect) {
  effect.setParent(*Tran_ModelPos, Keep::LocalPlace);
  effect.setLayer(Tran_ModelPos->layer);
}

// --- figure -------------------------------------------------------------------------------------------------------------

void ShowModelContrl::CreatModel(const ConfigWarrior& warrior) {
  if (!Tran_ModelPos) return;
  loading_.end();
  Tran_ModelPos->removeChildren();
  m_Logic = {};
  // The old figure's callback no longer resets this once m_Logic has changed, and a leftover true
  // would block the new figure's animation.
  showing_ = false;
  mShowAnimationEffect = warrior.ShowVoice;

  if (const auto* aura = auraOf(warrior.Quality))  // loaded first, because the general stands on it
    ResourceManager::Load(loading_, aura, BundleType::EFFECT, [this](Node* light) {
      if (light) put(*light);
    });
  // CreatActor isn't given a scope, so this flag tells its callback whether the figure is still
  // wanted. A figure that arrives too late is destroyed.
  const auto wanted = std::make_shared<bool>(true);
  loading_.onEnd([wanted] { *wanted = false; });
  MainManager::DisplayActor().CreatActor(warrior.Model, DisplayActorManager::eActorType::Show,
                                         [this, wanted](GameActorLogic* actor) {
                                           if (!actor) return;
                                           if (*wanted && Tran_ModelPos) enter(*actor);
                                           else actor->node().destroy();
                                         });
}

void ShowModelContrl::enter(GameActorLogic& actor) {
  m_Logic = actor;
  put(actor.node());
  PlayShowAim();
}

void ShowModelContrl::PlayShowAim() {
  if (!m_Logic || showing_) return;
  m_Logic->node().setRotation({1, 0, 0, 0});
  // Must come before showing_ is set: without an animation no callback would reset it, and the
  // figure couldn't be turned any more.
  if (!m_Logic->Anima.has("show")) return;
  if (!mShowAnimationEffect.empty() && CommonTool::IsValidConfigKey(mShowAnimationEffect))
    MainManager::Music().PlayMutexEffect(MutexEffectType::WarriorShow, mShowAnimationEffect);
  showing_ = true;
  m_Logic->PlayAim("show", [self = Ref(this), shown = m_Logic] {
    // Skips the change to "idle" if the control or figure is gone, or another figure has taken its
    // place.
    if (!self || !shown || self->m_Logic.get() != shown.get()) return;
    self->showing_ = false;
    shown->PlayAim("idle", false);
  });
}

void ShowModelContrl::OnRotModel(float pixels) {
  isRotModel = true;
  if (m_Logic && !showing_) m_Logic->node().setRotation(rotation::fromDegrees({0, pixels, 0}) * m_Logic->node().rotation());
}

void ShowModelContrl::playAtFeet(std::string_view effect) {
  constexpr double length = 1.5;
  if (!m_Logic) return;
  playing_.end();
  ResourceManager::Load(playing_, effect, BundleType::EFFECT, [this](Node* loaded) {
    if (!loaded) return;
    put(*loaded);
    // Can run twice, from the timer and from the end of the scope. The Ref makes the second run do
    // nothing.
    const auto remove = [shown = Ref(*loaded)] {
      if (shown) shown->destroy();
    };
    playing_.onEnd(remove);
    engine().scheduler.after(playing_, length, remove);
  });
}
