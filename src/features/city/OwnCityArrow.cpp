// Arrow on the world map. Points to the player's home city (WorldMapManager::ownCity()) while the city is off screen.
#include <algorithm>
#include <glm/common.hpp>
#include <glm/trigonometric.hpp>

#include "app/GameSceneManager.h"
#include "engine/display.h"
#include "engine/rotation.h"
#include "engine/ui/stage.h"
#include "engine/world/camera.h"
#include "features/city/Page_BuildInfoUI.h"
#include "features/city/Page_CityUI.h"
#include "features/worldmap/WorldMapManager.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/MapCities.h"
#include "ui/world_anchor.h"

namespace {

class OwnCityArrow : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    screen.Tran_cityLocation.setActive(false);
    // The id is read at the tap, so the jump goes to the home city of that moment.
    screen.setOnClick([] { MainManager::WMap().JumpToCity(MainManager::WMap().mMyMainCityID); }, screen.Btn_CityLocation);
  }

  void update() override {
    const auto* camera = world::Camera::main();
    if (!camera || !MainManager::Scene().IsBigMap() || BigMapPvpDataPro::Instance().EnterBigMapPvp) return;
    const auto& map = MainManager::WMap();
    if (const auto* city = mapCities().citysDic.find(map.mMyMainCityID)) pointAt(*city, *camera);
  }

private:
  void pointAt(const MapCityData& city, const world::Camera& camera) {
    // Viewport coordinates run from 0 to 1 across the screen. A city exactly on the border counts
    // as out of sight, because the comparisons are strict.
    const glm::vec2 seen = camera.worldToViewport(city.cPostion);
    const bool inSight = seen.x > 0 && seen.x < 1 && seen.y > 0 && seen.y < 1;
    if (inSight) return screen.Tran_cityLocation.setActive(false);
    screen.Txt_CityLocationName.say(city.cityName);
    // Angle from the middle of the screen to the city. A city at (1.5, 0.5) gives 0 degrees, and
    // one at (0.5, 1.5) gives 90.
    const float degrees = glm::degrees(std::atan2(seen.y - 0.5f, seen.x - 0.5f));
    screen.Btn_CityLocation.node().setRotation(rotation::fromDegrees({0, 0, degrees}));
    // On a display 1000 wide the limit is 0.395. From a width of 1975 on, it stays at 0.2.
    const float left = std::max(0.2f, 395 / display().size().x);  // leaves room for the task list and the minimap
    // Keeps the arrow in an inner area of the screen. With left = 0.2, a city at (1.5, 0.1) puts
    // the arrow at (0.8, 0.3).
    const auto edge = glm::clamp(seen, glm::vec2(left, 0.3f), glm::vec2(0.8f, 0.6f));
    std::vector<glm::vec3> cities;
    for (const auto& [id, other] : mapCities().citysDic) cities.push_back(other.cPostion);
    moveTo(*screen.Tran_cityLocation, movedAwayFrom(cities, display().toWorld(camera.viewportToScreen({edge, 0}))));
    // Comes after the move, because coversMenu() measures the arrow's parts at their new place.
    screen.Tran_cityLocation.setActive(!coversMenu());
  }

  // Returns true if the arrow would cover buttons of the city that the player has tapped.
  bool coversMenu() const {
    const auto* labels = MainManager::UI().GetTargetUI<Page_BuildInfoUI>();
    Node* menu = labels ? labels->cityPanel() : nullptr;
    // No area results if the labels' screen is missing, no city panel is open or the panel has no
    // visible part. The arrow then covers nothing.
    const auto area = menu ? ui::stage().visibleArea(*menu) : std::nullopt;
    return area && std::ranges::any_of(screen.Tran_cityLocation->children(),
                                       [&](const auto& part) { return !ui::areaOf(*part).within(*area).empty(); });
  }
};

const CityPanel::Registration<OwnCityArrow> registration{CityPanel::Place::OwnCityArrow};

}  // namespace
