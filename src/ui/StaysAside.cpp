#include "ui/StaysAside.h"

#include <algorithm>

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "engine/ui/alpha_group.h"
#include "ui/UIManager.h"

void StaysAside::onLateUpdate() {
  constexpr double whileMoving = 0.1, atRest = 2;
  const auto middle = display().toPixels(node().worldPosition());
  const double now = engine().realTime();
  if (now - looked_ < (middle == place_ ? atRest : whileMoving)) return;
  looked_ = now;
  place_ = middle;

  constexpr float bars = 50;
  constexpr glm::vec2 corners[]{{-25, 16}, {25, 16}, {-25, -10}, {25, -10}};
  const float scale = display().scale(), height = float(display().pixels().y);
  const auto* buttons = MainManager::UI().GetTargetUI("Page_CityUI");
  const auto isUnderButtons = [&](glm::vec2 corner) {
    const auto hits = input().cast(middle + corner * scale);
    return std::ranges::any_of(hits, [&](const Node* hit) { return hit->isBelow(buttons->node()); });
  };
  const bool covered =
      buttons && (middle.y < bars * scale || middle.y > height - bars * scale || std::ranges::any_of(corners, isUnderButtons));
  node().getOrAdd<ui::AlphaGroup>().setAlpha(covered ? 0 : 1);
}
