#include "ui/HidesCoveredParts.h"

#include <algorithm>

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/ui/stage.h"
#include "ui/CityScreen.h"
#include "ui/UIManager.h"

namespace {

// Hides a node without changing the alpha that other code has set for the node.
class Veil : public ui::Visual {
public:
  void set(bool hides) {
    if (hides_ == hides) return;
    hides_ = hides;
    engine().redraw();
  }

private:
  bool hides_ = false;

  void changeView(ui::View& view) override {
    if (!hides_) return;
    view.alpha = 0;
    view.hit = false;
  }
};

// Returns the part's area, made slightly smaller on each side. Without this, a part would also be hidden if it only touched the
// empty corner of a round button, because the area of a button is a rectangle.
PixelArea coreOf(const Node& part) {
  const float corner = 6 * display().scale();
  const auto area = ui::areaOf(part);
  return {area.min + corner, area.max - corner};
}

}  // namespace

std::vector<PixelArea> HidesCoveredParts::coveredAreas() const {
  auto* city = dynamic_cast<CityScreen*>(MainManager::UI().GetTargetUI("Page_CityUI"));
  auto areas = city ? city->coveredAreas() : std::vector<PixelArea>();
  if (!avoidsSiblings) return areas;
  for (const auto& other : node().parent()->children()) {
    if (other.get() == &node()) break;
    for (const auto& part : other->children())
      if (part->active()) areas.push_back(ui::areaOf(*part));
  }
  return areas;
}

void HidesCoveredParts::onLateUpdate() {
  constexpr double interval = 0.1;
  if (engine().unscaledTime() - updated_ < interval) return;
  updated_ = engine().unscaledTime();
  const auto coveredAreas = this->coveredAreas();
  for (const auto& part : node().children())
    part->getOrAdd<Veil>().set(
        std::ranges::any_of(coveredAreas, [core = coreOf(*part)](const PixelArea& area) { return !core.within(area).empty(); }));
}
