#include "ui/CityScreen.h"

#include "engine/engine.h"
#include "engine/ui/motion.h"
#include "engine/ui/stage.h"

namespace {

bool isSeen(const ui::Stage::Element& element) {
  constexpr float faint = 0.1f;
  // Returns false for effects, which have a Motion component.
  return element.alpha * element.graphic->alpha() > faint && !element.graphic->node().getInParents<ui::Motion>();
}

}  // namespace

const std::vector<PixelArea>& CityScreen::coveredAreas() {
  constexpr double interval = 0.1;
  if (engine().unscaledTime() - updated_ < interval) return coveredAreas_;
  updated_ = engine().unscaledTime();
  coveredAreas_.clear();
  for (const auto& element : ui::stage().elements())
    if (isSeen(element) && element.graphic->node().isBelow(node()))
      coveredAreas_.push_back(ui::areaOf(element.graphic->node()).within(element.clip));
  return coveredAreas_;
}
