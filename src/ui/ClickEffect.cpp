/*
 * Starts an effect at the place of a new touch. Copies are made on demand until the list is full,
 * and then used again in turn, so a quick series of touches creates no further nodes.
 */
#include "ui/ClickEffect.h"

#include <utility>

#include "app/MainManager.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "engine/log.h"
#include "engine/ui/stage.h"
#include "resources/ObjectPoolManager.h"

void ClickEffect::onUpdate() {
  const auto& touches = input().touches();
  // Only the first touch counts, and nothing starts while the time scale is 0.
  if (engine().timeScale > 0 && !touches.empty() && touches.front().phase == TouchPhase::Began)
    ShowEffect(touches.front().position);
}

void ClickEffect::ShowEffect(glm::vec2 pixels) {
  Node* const next = effect();
  if (!next) return;
  next->setActive(false);  // restarts the effect
  next->setActive(true);
  // Makes the point relative to the pivot: a centred pivot in a 1000 x 600 node subtracts (500,
  // 300).
  const glm::vec2 place = ui::pointIn(node(), pixels) - node().size() * node().rect()->pivot;
  next->setPosition({place, next->position().z});
}

Node* ClickEffect::effect() {
  // The index stays 0 while the list fills, so reuse begins with the oldest copy: 0, 1, 2, 0.
  if (_effectList.size() == MAX_NUMER) return _effectList[std::exchange(_nowIdex, (_nowIdex + 1) % MAX_NUMER)].get();
  Node* const source = MainManager::Pool().GetObjectPoolRes("eff_ui_dianji", true);
  if (!source) {
    logs::once(logs::Kind::Warning, "eff_ui_dianji 加载失败");
    return nullptr;
  }
  source->setActive(false);
  return _effectList.emplace_back(source->copy(node())).get();
}

void ClickEffect::HideEffects() {
  for (const auto& effect : _effectList) effect->setActive(false);
}
