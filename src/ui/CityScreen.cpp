#include "ui/CityScreen.h"

#include "engine/engine.h"
#include "engine/ui/motion.h"
#include "engine/ui/stage.h"

namespace {

bool isSeen(const ui::Stage::Element& element) {
  constexpr float faint = 0.1f;
  // Ignores effects, which have a Motion component.
  return element.alpha * element.graphic->alpha() > faint && !element.graphic->node().getInParents<ui::Motion>();
}

}  // namespace

const std::vector<PixelArea>& CityScreen::taken() {
  constexpr double often = 0.1;
  if (engine().unscaledTime() - looked_ < often) return taken_;
  looked_ = engine().unscaledTime();
  taken_.clear();
  for (const auto& element : ui::stage().elements())
    if (isSeen(element) && element.graphic->node().isBelow(node()))
      taken_.push_back(ui::areaOf(element.graphic->node()).within(element.clip));
  return taken_;
}
