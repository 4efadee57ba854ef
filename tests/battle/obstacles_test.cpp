// Tests how armies walk around obstacles and attack towers.
#include "battle/control/Bartizan.h"
#include "battle_fixture.h"
#include "engine/world/shape.h"

namespace {

class ObstaclesAndTowers : public WithBattle {
protected:
  // The shape is centred on the origin, so the rock covers x from -10 to 10 and z from -3 to 3, as
  // `inRock` checks. The survey comes last because the rock must already have its size.
  ObstaclesAndTowers() {
    auto& rock = scene.addChild("rock");
    rock.add<world::Shape>().change([](auto& shape) { shape.size = {20, 6, 6}; });
    obstacles.survey();
  }
  Obstacles& obstacles = BattleSceneConfig::Instance->obstacles;
  static bool inRock(glm::vec3 at) { return std::abs(at.x) < 10 && std::abs(at.z) < 3; }
};

TEST_F(ObstaclesAndTowers, AnArmyWalksAroundARock) {
  auto& own = army(Blue, {0, 0, 12});
  battle.GoBattleIng();
  // The straight way leads through the rock. The centre is checked before every frame, and the
  // army counts as arrived 1.5 short of its goal.
  own.MandatoryPos({1, 0, -12});
  EXPECT_TRUE(within(20, [&] {
    EXPECT_FALSE(inRock(own.mFlockCenter()));
    return own.mFlockCenter().z < -10.5f;
  }));
}

TEST_F(ObstaclesAndTowers, FindsTheNearestFreePlaceBesideAnObstacle) {
  // This point lies inside the rock, 1 from its edge. A free point must come back unchanged, and
  // one far outside must be brought back near the field.
  const auto place = obstacles.nearestFree({0, 0, 2});
  EXPECT_FALSE(inRock(place));
  EXPECT_LT(glm::distance(place, {0, 0, 2}), 5);
  EXPECT_EQ(obstacles.nearestFree({0, 0, 12}), glm::vec3(0, 0, 12));
  EXPECT_LT(std::abs(obstacles.nearestFree({500, 0, 0}).x), 100);
}

TEST_F(ObstaclesAndTowers, AnArmySentToATowerDestroysIt) {
  giveTable(
      "GlobalConfig",
      R"(["195"] = {GlobalId = 195, Value = "0.05"}, ["204"] = {GlobalId = 204, Value = "1000000"}, ["205"] = {GlobalId = 205, Value = "5"})");
  // The towers stand on opposite sides of the army. The strong one has too many HP to fall soon,
  // so the second order interrupts a running attack, and the army must cross from x = -20 towards
  // 20.
  const auto addTower = [&](float x, int hp) -> Bartizan& {
    auto& tower = scene.addChild("tower").add<Bartizan>();
    tower.node().setWorldPosition({x, 0, 12});
    tower.mCurrentHP = tower.mMaxHp = hp;
    tower.Initialization(Yellow);
    return tower;
  };
  auto &strong = addTower(-20, 100000), &weak = addTower(20, 20);
  auto& own = army(Blue, {0, 0, 12});
  battle.GoBattleIng();
  own.setTargetPos(nullptr, &strong);
  EXPECT_TRUE(within(30, [&] { return strong.mCurrentHP < strong.mMaxHp; }));
  own.setTargetPos(nullptr, &weak);  // the player changes his mind
  EXPECT_TRUE(within(30, [&] { return !weak.alive(); }));
  EXPECT_GT(own.mFlockCenter().x, 10);
  EXPECT_TRUE(within(5, [&] { return bool(own.mTargetCitadel); }));  // the army goes on to the enemy's wall
}

}  // namespace
