#include "features/draws/DrawCardManager.h"

#include <algorithm>
#include <array>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/MusicManager.h"
#include "battle/view/DisplayActorManager.h"
#include "battle/view/GameActorLogic.h"
#include "data/ConfigUtil.h"
#include "data/tables/warriors.h"
#include "engine/engine.h"
#include "engine/script/hook.h"
#include "engine/tween.h"
#include "engine/world/animator.h"
#include "engine/world/camera.h"
#include "resources/ResourceManager.h"
#include "ui/UIManager.h"

namespace {

Task<Node*> loaded(Scope& scope, std::string name, BundleType type) {
  const Answer<Node*> answer;
  ResourceManager::Load(scope, name, type, [answer](Node* object) { answer(object); });
  co_return co_await answer.later();
}

const char* qualityEffect(int quality) {
  static constexpr std::array effects{"eff_pinzhi_N", "eff_pinzhi_R", "eff_pinzhi_SR", "eff_pinzhi_SSR", "eff_pinzhi_UR"};  // from 2 on
  return effects[std::size_t(std::clamp(quality - 2, 0, int(effects.size()) - 1))];
}

void play(const CardShowInfo& card, const char* clip) {
  auto* animator = card.model ? card.model->getBelow<world::Animator>() : nullptr;
  if (animator && animator->length(clip) > 0) animator->play(clip);
}

}  // namespace

void DrawCardManager::LoadInitScene() {
  HOTFIX(this);
  if (hall_ || loading_) return;
  loading_ = true;
  ResourceManager::Load("Drawcard_city", BundleType::PREFABS, [this](Node* hall) {
    loading_ = false;
    hall_ = hall;
    if (hall && mStateInt == DrawCardStageInt::None) hall->setActive(false);  // nobody has won yet
  });
}

void DrawCardManager::ShowStart(const std::vector<CLS_AwardItem>& won) {
  HOTFIX(this, won);
  reveal_.end();
  cards_.clear();
  for (const auto& award : won)
    if (award.Type == EAwardType::武将 || award.Type == EAwardType::绑定武将)
      if (const auto* row = ConfigUtil::mConfigWarriorData[award.ConfigId]) cards_.push_back({.config = row});
  if (cards_.empty()) return;
  LoadInitScene();
  mStateInt = DrawCardStageInt::ActorReady;
  MainManager::UI().OpenUI("Page_DrawCard", EUIOderType::StackUI);
  (void)reveal(reveal_, *this);
}

Task<> DrawCardManager::load(Scope& scope, CardShowInfo& card) {
  const Answer<Node*> answer;
  MainManager::DisplayActor().CreatActor(card.config->BattleModel, DisplayActorManager::eActorType::Show,
                                         [answer](GameActorLogic* actor) { answer(actor ? &actor->node() : nullptr); });
  Node* figure = co_await answer.later();
  if (!figure) figure = co_await loaded(scope, "general", BundleType::MODEL);
  if (!figure) co_return;
  card.model = engine().activeScene().addChild("card");
  card.model->setActive(false);
  figure->setParent(*card.model, Keep::LocalPlace);
  if (Node* glow = co_await loaded(scope, qualityEffect(card.config->Quality), BundleType::EFFECT)) glow->setParent(*card.model, Keep::LocalPlace);
}

Task<> DrawCardManager::reveal(Scope& scope, DrawCardManager& self) {
  for (auto& card : self.cards_) co_await load(scope, card);
  while (!self.hall_) co_await nextFrame();

  self.mStateInt = DrawCardStageInt::ActorIng;
  if (auto* camera = world::Camera::main()) self.cityCamera_ = camera->node();
  if (self.cityCamera_) self.cityCamera_->setActive(false);
  self.hall_->setActive(true);
  for (const auto& [leaf, degrees] : {std::pair("door/left", -100.f), std::pair("door/right", 100.f)})
    if (auto* door = self.hall_->find(leaf)) tween::rotate(scope, *door, {0, degrees, 0}, 1.6);
  co_await seconds(1.5);
  engine().scheduler.after(scope, 1, [] { MessageDispatcher::SendMessage(DispatcherName::UI_Draw_ShowPassBtn); });

  const auto& paths = self.hall_->find("paths")->children();
  for (std::size_t i = 0; i < std::min(self.cards_.size(), paths.size()); ++i)
    co_await endOf([&self, &path = *paths[i]->get<PathItemConfig>(), i](auto finished) {
      self.walker().To(path, [&self, i] {
        const auto& card = self.cards_[i];
        self.place(card, "point_list", i);
        play(card, "show");
        MainManager::Music().PlayMutexEffect("WarriorShow", card.config->ShowVoice, true);
        MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Draw_Warrior, card);
      }, finished);
    });
  self.lineUp();
}

CameraWalker& DrawCardManager::walker() const { return hall_->find("Player")->getOrAdd<CameraWalker>(); }

void DrawCardManager::place(const CardShowInfo& card, std::string_view places, std::size_t index) const {
  const auto* list = hall_->find(places);
  if (!card.model || !list || index >= list->children().size()) return;
  card.model->setWorldPosition(list->children()[index]->worldPosition());
  card.model->setActive(true);
}

void DrawCardManager::lineUp() {
  HOTFIX(this);
  mStateInt = DrawCardStageInt::ActorEnd;
  walker().Back(hall_->find("flag/end")->worldPosition());
  MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Draw_ActorEnd);
  std::ranges::stable_sort(cards_, std::greater(), [](const CardShowInfo& card) { return card.config->Quality; });
  for (std::size_t i = 0; i < cards_.size(); ++i) {
    place(cards_[i], "point_endlist", i);
    play(cards_[i], "idle");
    MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Draw_WarriorLong, cards_[i]);
  }
}

void DrawCardManager::Pass() {
  HOTFIX(this);
  if (mStateInt != DrawCardStageInt::ActorIng) return;
  reveal_.end();
  walker().Stop();
  lineUp();
}

void DrawCardManager::Clear() {
  HOTFIX(this);
  mStateInt = DrawCardStageInt::None;
  reveal_.end();
  for (const auto& card : cards_)
    if (card.model) card.model->destroy();
  cards_.clear();
  if (hall_) hall_->destroy();
  hall_ = nullptr;
  if (cityCamera_) cityCamera_->setActive(true);
  cityCamera_ = nullptr;
}
