/*
 * Collects a creator function from each Registration and calls them all when a city screen needs
 * its panels, sorted by Place.
 */
#include "features/city/CityPanel.h"

#include <map>

#include "data/screen_state.h"
#include "features/city/Page_CityUI.h"

namespace {

// The map is a local static because registrations run during static initialization, in no fixed
// order between source files. It is created at first use.
std::multimap<CityPanel::Place, std::unique_ptr<CityPanel> (*)(Page_CityUI&)>& makers() {
  static std::multimap<CityPanel::Place, std::unique_ptr<CityPanel> (*)(Page_CityUI&)> all;
  return all;
}

}  // namespace

void CityPanel::join(Place place, Make make) { makers().emplace(place, make); }

std::vector<std::unique_ptr<CityPanel>> CityPanel::all(Page_CityUI& screen) {
  std::vector<std::unique_ptr<CityPanel>> panels;
  for (const auto& [place, make] : makers()) panels.push_back(make(screen));
  return panels;
}

void CityPanel::onTap(std::function<void()> action, const ControlBase& control) const {
  screen.setOnClick(
      [action = std::move(action)] {
        UIDataManager::ResetUIName();
        action();
      },
      control);
}
