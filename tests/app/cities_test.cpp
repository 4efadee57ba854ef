// Tests the scenes of the player's own city and of the clan's city. They must contain all buildings that the design tables list.
#include "app/UCamera.h"
#include "app_fixture.h"
#include "data/ConfigUtil.h"
#include "data/tables/buildings.h"
#include "engine/display.h"
#include "engine/world/scenes.h"
#include "engine/world/space.h"

namespace {

class Cities : public WithApp {
protected:
  // Moves the camera to each building, as menus and the tutorial do. A tap on the middle of the screen must hit the building.
  template <class Table>
  void expectBuildings(const char* name, const Table& buildings) {
    const auto loading = world::scenes().load(name);
    while (!loading->done()) frames(1);
    auto* camera = world::Camera::main();
    ASSERT_TRUE(camera);
    auto& guide = *camera->node().get<UCamera>();
    guide.Smoothing = false;
    EXPECT_GT(buildings.size(), 0u);
    for (const auto& building : buildings) {
      const auto* touched = engine().find(building.Model + "/" + building.Model + "_PZ");
      ASSERT_TRUE(touched) << building.Model;
      EXPECT_TRUE(engine().find(building.Model + "/bq1")) << building.Model;
      guide.LookAt = touched->worldPosition() + glm::vec3(63, 0, 7);
      frames(2);
      const auto hit = world::space().touched(glm::vec2(display().pixels()) / 2.0f);
      ASSERT_TRUE(hit) << building.Model;
      EXPECT_EQ(hit->node->name, touched->name);
    }
  }
};

TEST_F(Cities, TheFiefHasAllItsBuildings) { expectBuildings("city_fengdi", ConfigUtil::mConfigBuildingPlayerData); }
TEST_F(Cities, TheClansCityHasAllItsBuildings) { expectBuildings("city_fucheng", ConfigUtil::mConfigBuildingCityData); }

// If the camera still moved by an invisible amount, every frame would be drawn again, which costs battery.
TEST_F(Cities, TheCameraStopsMovingAfterASwipe) {
  const auto loading = world::scenes().load("city_fengdi");
  while (!loading->done()) frames(1);
  engine().find("people")->setActive(false);
  world::Camera::main()->node().get<UCamera>()->LookAt += glm::vec3(40, 0, 20);
  frames(150);
  const auto changes = engine().changes();
  frames(5);
  EXPECT_EQ(engine().changes(), changes);
}

}  // namespace
