#include "ui/CityScreen.h"

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/ui/motion.h"
#include "engine/ui/stage.h"

namespace {

bool isSeen(const ui::Stage::Element& element) {
  constexpr float faint = 0.1f;
  return element.alpha * element.graphic->alpha() > faint && !element.graphic->node().getInParents<ui::Motion>();  // effects
}

}  // namespace

const std::vector<PixelArea>& CityScreen::taken() {
  constexpr double often = 0.1;
  if (engine().realTime() - looked_ < often) return taken_;
  looked_ = engine().realTime();
  taken_.clear();
  const float corners = 6 * display().scale();  // most of it is round
  for (const auto& element : ui::stage().elements()) {
    if (!isSeen(element) || !element.graphic->node().isBelow(node())) continue;
    const auto area = ui::areaOf(element.graphic->node()).within(element.clip);
    const PixelArea core{area.min + corners, area.max - corners};
    if (!core.empty()) taken_.push_back(core);
  }
  return taken_;
}
