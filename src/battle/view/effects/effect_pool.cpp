#include "battle/view/effects/effect_pool.h"

#include <map>

#include "engine/engine.h"
#include "engine/world/animator.h"
#include "resources/CacheTempManager.h"
#include "resources/ObjectPoolManager.h"

namespace {

// Stores one template node for each effect. This is necessary because CacheTempManager returns a new node at each call, but
// ObjectPoolManager only reuses copies of the same template node.
struct Templates {
  std::map<std::string, Ref<Node>> byName;
};

}  // namespace

Node* effect_pool::take(const std::string& name) {
  auto& known = engine().service<Templates>().byName[name];
  if (!known) known = CacheTempManager::Instance().GetResobj(name);
  if (!known) return nullptr;
  known->setActive(false);
  Node& effect = MainManager::Pool().RequestCacheGameObejct(*known);
  effect.setScale(known->scale());
  if (auto* animator = effect.getBelow<world::Animator>()) animator->play(animator->clips().front().name);
  return &effect;
}

void effect_pool::release(Ref<Node> effect) { MainManager::Pool().ReturnCacheGameObejct(effect.get()); }

void effect_pool::release(Ref<Node> effect, float seconds) {
  engine().scheduler.after(MainManager::Pool().scope(), seconds, [effect] { release(effect); });
}
