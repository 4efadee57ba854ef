/*
 * Lets a figure walk along numbered points and compares the order in which it reaches them, for
 * each kind of loop, both directions and paths with hardly any points.
 */
#include "app_fixture.h"
#include "features/buildings/NPCPlayer.h"

namespace {

class Walkers : public WithApp {
protected:
  // Lets a figure walk along a path whose points lie on a line. Returns the numbers of the points that the figure reaches,
  // such as "232123".
  std::string visitedPoints(LooType loop, PathDir start, int points, float seconds, int stops = 0) {
    Node& path = scene.addChild("way");
    // Points are 10 apart, which takes about a second at a speed of 10. Their heights differ, so
    // the check of y shows that the figure climbs with the path.
    for (int i = 1; i <= points; ++i) path.addChild("p" + std::to_string(i)).setPosition({float(10 * i), float(i), 0});
    Node& figure = scene.addChild("figure");
    figure.setPosition({10, 1, 0});
    auto& walker = figure.add<NPCPlayer>();
    walker.pathName = "way";
    walker.loopType = loop;
    walker.gDir = start;
    walker.moveSpeed = 10;
    walker.moveType = stops > 0 ? MoveType::RangeStop : MoveType::Line;
    walker.stopLv = stops;
    std::string visited;
    for (float passed = 0; passed < seconds; passed += 0.05f) {
      frames(1, 0.05);
      for (int i = 1; i <= points; ++i) {
        const bool here = std::abs(figure.position().x - float(10 * i)) <= 0.2f;
        // A figure that stays at a point for several frames counts once. It counts again after
        // another point has been reached.
        if (!here || (!visited.empty() && visited.back() == char('0' + i))) continue;
        visited += char('0' + i);
        EXPECT_NEAR(figure.position().y, i, 0.1);
      }
    }
    // The walker finds its path by name, so the old "way" must be gone before the next call builds
    // another.
    path.destroy();
    figure.destroy();
    frames(1);
    return visited;
  }
};

TEST_F(Walkers, TurnBackOrStartAgainAtTheEnd) {
  // The figure has left point 1 before the first look, so the text begins with 2.
  EXPECT_EQ(visitedPoints(LooType::Return, PathDir::Foward, 3, 7), "232123");
  EXPECT_EQ(visitedPoints(LooType::Circle, PathDir::Counter, 2, 4), "212");
  EXPECT_EQ(visitedPoints(LooType::Return, PathDir::Foward, 1, 1), "1");
  EXPECT_EQ(visitedPoints(LooType::Return, PathDir::Foward, 0, 1), "");
}

// Without the pause, the figure would reach point 3 after about two seconds.
TEST_F(Walkers, PauseAtPoints) { EXPECT_EQ(visitedPoints(LooType::Return, PathDir::Foward, 3, 2.5f, 100), "2"); }

}  // namespace
