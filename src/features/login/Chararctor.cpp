/*
 * Sets up the two heroes and switches between them on messages from the login scene. InitPrefebPos
 * has to come first: it takes the preloaded objects and hides them. SetPrefebPos then carries the
 * chosen sex, and SelPrefeb shows that hero with his effects and hides the other. A choice does
 * nothing while either model is missing.
 */
#include "features/login/Chararctor.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "engine/engine.h"
#include "engine/log.h"
#include "engine/world/animator.h"
#include "engine/world/authored.h"
#include "resources/ObjectPoolManager.h"

static const world::Authored<Chararctor> authored{"Chararctor", {}};

void Chararctor::onCreate() {
  MessageDispatcher::AddListener(scope(), DispatcherName::LoginScene::InitPrefebPos, [this](const Message&) { InitPrefebPos(); });
  MessageDispatcher::AddListener(scope(), DispatcherName::LoginScene::SetPrefebPos, [this](const Message& message) {
    // A message without an int is ignored.
    if (const auto* sex = message.get<int>()) SelPrefeb(*sex);
  });
}

void Chararctor::InitPrefebPos() {
  node().setScale(glm::vec3(1.3f));
  female.model = take(femaleChaName, node());
  male.model = take(maleChaName, node());
  male.effects = {take(maleEff, node())};
  female.effects = {take(femaleEff, node())};
  // The weapon's effect hangs on a node inside the female model and follows its movement. The
  // model must therefore be taken first, and without that node the effect is left out.
  if (auto* hand = female.model ? female.model->find("Bip001/Bip001 Prop1") : nullptr)
    female.effects.push_back(take(femaleKnifeEff, *hand));
}

// Moves a preloaded object to `place` and hides it. Uses the object itself instead of a copy, because only this scene needs it.
Ref<Node> Chararctor::take(std::string_view name, Node& place) {
  Node* const object = MainManager::Pool().GetObjectPoolRes(name, true);
  if (!object) {
    logs::error("{} wasn't preloaded for the stage on which the player creates his lord", name);
    return nullptr;
  }
  object->setParent(place, Keep::LocalPlace);
  object->setActive(false);
  return object;
}

void Chararctor::SelPrefeb(int sex) {
  // 0 selects the male hero, any other value the female one.
  Hero &hero = sex == 0 ? male : female, &other = sex == 0 ? female : male;
  if (!hero.model || !other.model) return;
  other.model->setActive(false);
  other.setShowing(false);
  hero.model->setActive(true);
  hero.setShowing(true);

  // Ends the timer of the previous choice. Otherwise, after a quick male, female, male, the first
  // timer would hide the male hero's effects in the middle of his new animation.
  show_.end();
  auto* const animator = hero.model->getBelow<world::Animator>();
  if (!animator) return;
  animator->play("show");
  // The effects last exactly as long as the "show" clip, then the hero goes over to "idle".
  engine().scheduler.after(show_, animator->length("show"), [&hero, animator] {
    hero.setShowing(false);
    animator->play("idle");
  });
}

void Chararctor::Hero::setShowing(bool showing) const {
  for (const auto& effect : effects)
    if (effect) effect->setActive(showing);
}
