/*
 * Stages the reveal of won generals. ShowStart() keeps the awards that are generals and starts the
 * coroutine reveal(), which waits for the hall, loads the figures, opens the door and sends the
 * camera along one path per general. Both a finished flight and Pass() end in lineUp(), which puts
 * the generals in their final places. The stage in mStateInt decides whether a skip is accepted.
 * Timed steps run in the scope reveal_, and ending it stops them before the nodes they use are
 * destroyed.
 */
#include "features/draws/DrawCardManager.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "battle/view/DisplayActorManager.h"
#include "battle/view/GameActorLogic.h"
#include "data/ConfigUtil.h"
#include "data/tables/warriors.h"
#include "engine/display.h"
#include "engine/engine.h"
#include "engine/tween.h"
#include "engine/world/bloom.h"
#include "engine/world/camera.h"
#include "features/generals/general_looks.h"
#include "resources/MusicManager.h"
#include "resources/ResourceManager.h"
#include "ui/UIManager.h"

namespace {

// Turns the loader's callback into something that a coroutine can await; callers must expect null.
// The name is taken by value, so that it lives in the coroutine and not in a temporary of the
// caller.
Task<Node*> loaded(Scope& scope, std::string name, BundleType type) {
  const Answer<Node*> answer;
  ResourceManager::Load(scope, name, type, [answer](Node* object) { answer(object); });
  co_return co_await answer.later();
}

// Plays the general's voice and entrance animation, then his idle animation.
void PlayShowAim(const CardShowInfo& card) {
  MainManager::Music().PlayMutexEffect("WarriorShow", card.config->ShowVoice, true);
  auto* logic = card.model ? card.model->getBelow<GameActorLogic>() : nullptr;
  if (logic && logic->Anima.has("show")) logic->PlayAim("show", [logic] { logic->PlayAim("idle", false); });
}

void playIdle(const CardShowInfo& card) {
  auto* logic = card.model ? card.model->getBelow<GameActorLogic>() : nullptr;
  if (logic && logic->Anima.has("idle")) logic->PlayAim("idle");
}

}  // namespace

void DrawCardManager::LoadInitScene() {
  // A second call while the hall is loading must not start another load, or two halls would exist
  // and hall_ would know only the last.
  if (hall_ || loading_) return;
  loading_ = true;
  ResourceManager::Load("Drawcard_city", BundleType::PREFABS, [this](Node* hall) {
    loading_ = false;
    hall_ = hall;
    if (hall && mStateInt == DrawCardStageInt::None)
      hall->setActive(false);  // hidden until the server has sent the generals that the player has won
  });
}

void DrawCardManager::ShowStart(const std::vector<CLS_AwardItem>& won) {
  reveal_.end();
  cards_.clear();
  for (const auto& award : won)
    if (award.Type == EAwardType::武将 || award.Type == EAwardType::绑定武将)
      if (const auto* row = ConfigUtil::mConfigWarriorData[award.ConfigId]) cards_.push_back({.config = row});
  if (cards_.empty()) return;
  LoadInitScene();
  MainManager::DisplayActor().IsCheckUnload = false;
  mStateInt = DrawCardStageInt::ActorReady;
  MainManager::UI().open("Page_DrawCard");
  (void)reveal(reveal_, *this);
}

// Puts the figure and, for some qualities, an effect under one node. If the general's own figure
// can't be created, the model "general" replaces it; if that fails too, card.model stays null and
// place() skips the card. The node stays inactive until place() has given it a position.
Task<> DrawCardManager::load(Scope& scope, CardShowInfo& card) {
  const Answer<Node*> answer;
  MainManager::DisplayActor().CreatActor(card.config->Model, DisplayActorManager::eActorType::Show,
                                         [answer](GameActorLogic* actor) { answer(actor ? &actor->node() : nullptr); });
  Node* figure = co_await answer.later();
  if (!figure) figure = co_await loaded(scope, "general", BundleType::MODEL);
  if (!figure) co_return;
  card.model = engine().activeScene().addChild("card");
  card.model->setActive(false);
  figure->setParent(*card.model, Keep::LocalPlace);
  const char* effect = auraOf(card.config->Quality);
  if (!effect) co_return;
  if (Node* glow = co_await loaded(scope, effect, BundleType::EFFECT)) glow->setParent(*card.model, Keep::LocalPlace);
}

Task<> DrawCardManager::reveal(Scope& scope, DrawCardManager& self) {
  while (self.loading_) co_await nextFrame();
  // If the hall couldn't be loaded, closes the screen. The player has already received the generals.
  if (!self.hall_) co_return MainManager::UI().CloseUI("Page_DrawCard");
  if (auto* camera = world::Camera::main()) self.cityCamera_ = camera->node();
  if (self.cityCamera_) self.cityCamera_->setActive(false);
  self.hall_->setActive(true);
  self.outside_ = self.walker().node().worldPosition();
  // Loads the figures one by one while the stage is still ActorReady, so Pass() does nothing until
  // this loop is through.
  for (auto& card : self.cards_) co_await load(scope, card);

  self.mStateInt = DrawCardStageInt::ActorIng;
  self.setGlow(true);
  self.OpenDoor();
  // Covers the light's two movements in OpenDoor(), 1.2 + 0.8 seconds; the door itself needs only
  // 1.6.
  co_await seconds(2);
  engine().scheduler.after(scope, 1, [&self] {
    // The glow goes off before the skip button appears. Pass() ends this scope, so a later
    // switch-off could be lost.
    self.setGlow(false);
    MessageDispatcher::SendMessage(DispatcherName::UI_Draw_ShowPassBtn);
  });

  const auto& paths = self.hall_->find("paths")->children();
  for (std::size_t i = 0; i < std::min(self.cards_.size(), paths.size()); ++i) {
    if (Node* end = self.endPoint(i)) paths[i]->get<PathItemConfig>()->Target = *end;
    co_await endOf([&self, &path = *paths[i]->get<PathItemConfig>(), i](auto finished) {
      self.walker().To(
          path,
          [&self, i] {
            const auto& card = self.cards_[i];
            self.place(card, "point_list", i);
            PlayShowAim(card);
            MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Draw_Warrior, card);
          },
          finished);
    });
  }
  self.lineUp();
}

void DrawCardManager::setGlow(bool on) { walker().node().getOrAdd<world::Bloom>().setEnabled(on); }

void DrawCardManager::OpenDoor() {
  if (auto* light = hall_->find("build/eff_chouka_men_k")) {
    light->setScale({0.02f, 1, 1});
    const float away = light->position().z + 400;  // behind the end of the hall
    tween::sequence(reveal_, {tween::scale(reveal_, *light, glm::vec3(1), 1.2), tween::localMoveZ(reveal_, *light, away, 0.8)});
  }
  swingDoor(100, 1.6);
}

// The angle is a target, not an amount to add: 100 turns the leaves to -100 and 100 degrees, and 0
// brings both back.
void DrawCardManager::swingDoor(float degrees, double seconds) {
  for (const auto& [leaf, way] : {std::pair("door/left", -1.f), std::pair("door/right", 1.f)})
    if (auto* door = hall_->find(leaf)) tween::rotate(reveal_, *door, {0, way * degrees, 0}, seconds);
}

CameraWalker& DrawCardManager::walker() const { return hall_->find("Player")->getOrAdd<CameraWalker>(); }

void DrawCardManager::place(const CardShowInfo& card, std::string_view places, std::size_t index) const {
  const auto* list = hall_->find(places);
  if (!card.model || !list || index >= list->children().size()) return;
  card.model->setWorldPosition(list->children()[index]->worldPosition());
  if (const Node* end = endPoint(index)) card.model->setWorldRotation(end->worldRotation());
  card.model->setActive(true);
}

Node* DrawCardManager::endPoint(std::size_t index) const {
  const auto* points = hall_->find("point_endlist");
  return points && index < points->children().size() ? points->children()[index].get() : nullptr;
}

// Returns the camera's place in front of the row of generals. It is farther away on narrow screens, so that the whole row fits.
glm::vec3 DrawCardManager::placeBeforeRow() const {
  constexpr float wideEnough = 1.5f;  // the row fits if the screen's width is this many times its height
  glm::vec3 place = hall_->find("flag/end")->worldPosition();
  // On a 1200 x 900 screen, the factor below is 1.5 * 900 / 1200 - 1 = 0.125. If the first end
  // point is 8 units ahead in z, the camera moves back by 1 unit. On 1600 x 900, the factor would
  // be negative and is cut to 0.
  const glm::vec2 screen = display().size();
  if (const Node* first = endPoint(0))
    place.z -= std::max(wideEnough * screen.y / screen.x - 1, 0.f) * (first->worldPosition().z - place.z);
  return place;
}

void DrawCardManager::lineUp() {
  mStateInt = DrawCardStageInt::ActorEnd;
  walker().Back(placeBeforeRow());
  // Must come before the WarriorLong messages, because the page removes its flags when it receives
  // this one.
  MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Draw_ActorEnd);
  // Qualities 3, 5, 4, 5 become 5, 5, 4, 3, and the two fives keep their order. The best general
  // thus gets the first end point.
  std::ranges::stable_sort(cards_, std::greater(), [](const CardShowInfo& card) { return card.config->Quality; });
  for (std::size_t i = 0; i < cards_.size(); ++i) {
    place(cards_[i], "point_endlist", i);
    playIdle(cards_[i]);
    MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Draw_WarriorLong, cards_[i]);
  }
}

void DrawCardManager::Pass() {
  if (mStateInt != DrawCardStageInt::ActorIng) return;
  // Without this, the coroutine would go on and call lineUp() a second time.
  reveal_.end();
  walker().Stop();
  lineUp();
}

void DrawCardManager::ReturnBanquetHall() {
  if (hall_) {
    walker().Back(outside_);
    swingDoor(0, 0.9);
  }
  engine().scheduler.after(reveal_, 1, [] { MainManager::UI().CloseUI("Page_DrawCard"); });
}

void DrawCardManager::Clear() {
  if (mStateInt != DrawCardStageInt::None) MainManager::DisplayActor().IsCheckUnload = true;
  mStateInt = DrawCardStageInt::None;
  reveal_.end();
  // The models are children of the scene, not of the hall, so destroying the hall wouldn't remove
  // them.
  for (const auto& card : cards_)
    if (card.model) card.model->destroy();
  cards_.clear();
  if (hall_) hall_->destroy();
  hall_ = nullptr;
  if (cityCamera_) cityCamera_->setActive(true);
  cityCamera_ = nullptr;
}
