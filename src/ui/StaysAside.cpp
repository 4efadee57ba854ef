/*
 * Compares each child of the label with the areas that the city screen occupies, at most ten times
 * per second, and hides those that overlap. Hiding works through a Veil component, which leaves
 * the node active.
 */
#include "ui/StaysAside.h"

#include <algorithm>

#include "engine/engine.h"
#include "engine/ui/stage.h"
#include "ui/CityScreen.h"
#include "ui/UIManager.h"

namespace {

// Beside the alpha that the part may have of its own.
class Veil : public ui::Visual {
public:
  void set(bool hides) {
    // Requests a redraw only when the state really changes.
    if (hides_ == hides) return;
    hides_ = hides;
    engine().redraw();
  }

private:
  bool hides_ = false;

  void look(ui::View& view) override {
    if (!hides_) return;
    view.alpha = 0;
    view.hit = false;
  }
};

}  // namespace

void StaysAside::onLateUpdate() {
  constexpr double often = 0.1;
  if (engine().realTime() - looked_ < often) return;
  looked_ = engine().realTime();
  auto* city = dynamic_cast<CityScreen*>(MainManager::UI().GetTargetUI("Page_CityUI"));
  for (const auto& part : node().children()) {
    const auto lies = [area = ui::areaOf(*part)](const PixelArea& taken) { return !area.within(taken).empty(); };
    // Without a city screen, each part becomes visible again.
    part->getOrAdd<Veil>().set(city && std::ranges::any_of(city->taken(), lies));
  }
}
