/*
 * Collects the screen areas under visible graphics of this screen, each cut to its clip area.
 * coveredAreas() keeps its result for 0.1 seconds; coveredAreasWithout() computes a new one at
 * each call.
 */
#include "ui/CityScreen.h"

#include "engine/engine.h"
#include "engine/ui/motion.h"
#include "engine/ui/stage.h"

namespace {

bool isSeen(const ui::Stage::Element& element) {
  // Both alphas count: 0.5 times 0.1 is 0.05, which is too faint to cover anything.
  constexpr float faint = 0.1f;
  // Returns false for effects, which have a Motion component.
  return element.alpha * element.graphic->alpha() > faint && !element.graphic->node().getInParents<ui::Motion>();
}

}  // namespace

const std::vector<PixelArea>& CityScreen::coveredAreas() {
  constexpr double interval = 0.1;
  // `updated_` starts at -1, so even a call at time 0 computes the areas.
  if (engine().unscaledTime() - updated_ < interval) return coveredAreas_;
  updated_ = engine().unscaledTime();
  return coveredAreas_ = coveredAreasWithout(nullptr);
}

std::vector<PixelArea> CityScreen::coveredAreasWithout(const Node* control) const {
  std::vector<PixelArea> areas;
  for (const auto& element : ui::stage().elements()) {
    const auto& part = element.graphic->node();
    if (isSeen(element) && part.isBelow(node()) && !(control && part.isBelow(*control)))
      areas.push_back(ui::areaOf(part).within(element.clip));
  }
  return areas;
}
