/*
 * Tests the helpers for geometry and chance: angles, lines, curves and colours as plain
 * calculations, and turning and placing figures on the ground with nodes of a scene. Expected
 * values are mostly worked out by hand or taken from a second function that must agree. Random
 * results are drawn so often that a possible value is practically certain to appear.
 */
#include <gtest/gtest.h>

#include <glm/gtc/quaternion.hpp>
#include <numeric>
#include <set>

#include "app/MathAssist.h"
#include "app/ground_plane.h"
#include "app/random.h"
#include "engine_fixture.h"

using namespace MathAssist;

namespace {

constexpr float near = 1e-4f;

TEST(MathAssist, MeasuresAnglesLikeACompass) {
  // Angles go clockwise from +y. A line without length counts as 180. In the last case the angle
  // is below 0 by a tiny amount; adding 360 would round to exactly 360, but the result must be 0.
  const struct {
    glm::vec2 end;
    double angle;
  } cases[] = {{{1, 0}, 90}, {{-1, 0}, 270}, {{0, 1}, 0}, {{0, -1}, 180}, {{0, 0}, 180}, {{1, 1}, 45}, {{-1e-30f, 1}, 0}};
  for (const auto& [end, angle] : cases) EXPECT_NEAR(AngleOfLine({0, 0}, end), angle, near);

  // PointWithAngle and AngleOfLine must undo each other for every whole degree, also when the line
  // doesn't start at the origin.
  for (int angle = 0; angle < 360; ++angle)
    EXPECT_NEAR(AngleOfLine({3, 4}, PointWithAngle({3, 4}, 2, float(angle))), angle, 1e-3);

  // Rounding can push the cosine of two equal directions slightly above 1. An acos of that is NaN,
  // which this check would refuse.
  EXPECT_NEAR(AngleBetweenLines({0, 0}, {0.1f, 0.3f}, {5, 5}, {5.1f, 5.3f}), 0, 1e-3);  // the same direction
  EXPECT_NEAR(AngleBetweenLines({0, 0}, {1, 0}, {0, 0}, {-1, 1}), 135, near);
  EXPECT_EQ(AngleBetweenLines({0, 0}, {0, 0}, {0, 0}, {-1, -1}), 0);
}

TEST(MathAssist, FindsIntersectionsAndDistancesOfLines) {
  EXPECT_TRUE(lineIntersectLine({0, 0}, {2, 2}, {0, 2}, {2, 0}));
  EXPECT_TRUE(lineIntersectLine({0, 0}, {1, 0}, {1, 0}, {2, 5}));  // the lines touch at their ends
  EXPECT_FALSE(lineIntersectLine({0, 0}, {1, 1}, {3, 0}, {0, 3}));
  EXPECT_FALSE(lineIntersectLine({0, 0}, {1, 0}, {0, 0}, {1, 0}));  // parallel

  // Distances are squared, and the line ends at its points. Here both ends are the same point: 9 +
  // 16 = 25. Next, the end (2, 0) is nearest: 9 + 1 = 10. Last, (1, 3) lies straight above the
  // line: 9.
  EXPECT_EQ(PointToLineDistanceSqr({3, 4}, {0, 0}, {0, 0}), 25);
  EXPECT_EQ(PointToLineDistanceSqr({5, 1}, {0, 0}, {2, 0}), 10);
  EXPECT_EQ(PointToLineDistanceSqr({1, 3}, {0, 0}, {2, 0}), 9);
  // The line only touches the circle, at a distance equal to the radius, and that counts.
  EXPECT_TRUE(LineIntersectCircle({-5, 1}, {5, 1}, {0, 0}, 1));

  constexpr Rectangle rect{1, 1, 4, 2};
  // Crossing an edge counts: this line passes the left side at x = 1. The next one runs from x = 2
  // to 3 within the rectangle, crosses no side and doesn't count.
  EXPECT_TRUE(LineIntersectRect({0, 2}, {2, 2}, rect));
  EXPECT_FALSE(LineIntersectRect({2, 2}, {3, 2}, rect));
  EXPECT_FALSE(LineIntersectRect({0, 4}, {6, 4}, rect));
}

TEST(MathAssist, CalculatesCurvesOfAnyDegree) {
  const std::vector<glm::vec3> points{{0, 1, 0}, {2, 5, 0}, {4, 0, 0}, {9, 3, 0}};
  // The values -1 and 2 lie outside the curve. Both functions must continue it there in the same
  // way instead of stopping at the ends.
  for (const float t : {-1.0f, 0.0f, 0.3f, 1.0f, 2.0f})
    EXPECT_NEAR(GeneralBezierEvaluate(points, t).y, CubicBezierEvaluate(1, 5, 0, 3, t), near);
  // In the middle the weights are 1, 3, 3 and 1 eighths: (1 + 15 + 0 + 3) / 8 = 2.375.
  EXPECT_NEAR(CubicBezierEvaluate(1, 5, 0, 3, 0.5f), 2.375f, near);
  EXPECT_THROW(GeneralBezierEvaluate({}, 0), std::out_of_range);
}

TEST(MathAssist, ReadsColours) {
  EXPECT_EQ(HexToColor("#FF000080"), (Shares{1, 0, 0, 128 / 255.0f}));
  EXPECT_EQ(HexToColor("0x00ff00"), (Shares{0, 1, 0, 1}));
  // In the last text each pair "-1" could be read as a signed number, so checking the length alone
  // wouldn't refuse it.
  for (const auto* wrong : {"", "#FFF", "#12345G", "#-1-1-1"}) EXPECT_THROW(HexToColor(wrong), std::invalid_argument) << wrong;
}

TEST(Random, KeepsItsBounds) {
  std::set<int> drawn;
  for (int i = 0; i < 200; ++i) drawn.insert(Util::Random(-1, 2));
  // The upper bound is excluded: 2 never appears. If the upper bound isn't above the lower one,
  // the result is the lower one.
  EXPECT_EQ(drawn, (std::set{-1, 0, 1}));
  EXPECT_EQ(Util::Random(5, 5), 5);
  EXPECT_EQ(Util::Random(0, -1), 0);
}

TEST(Random, ShufflingCreatesEveryOrder) {
  std::set<std::vector<int>> orders;
  for (int i = 0; i < 500; ++i) {
    std::vector list{1, 2, 3};
    orders.insert(Util::ListRandom(list));
  }
  // Three different items have 3 * 2 * 1 = 6 orders.
  EXPECT_EQ(orders.size(), 6u);
}

using GroundPlane = WithEngine;

TEST_F(GroundPlane, TurnsWithoutTiltingInRotatedParents) {
  auto& parent = scene.addChild("parent");
  // With a parent turned around a slanted axis, setting the local rotation to the wanted direction
  // would tilt the soldier. The checks therefore use world rotations.
  parent.setRotation(glm::angleAxis(1.0f, glm::normalize(glm::vec3(1, 2, 3))));
  auto& soldier = parent.addChild("soldier");
  soldier.setWorldPosition({1, 5, 1});

  Util::LookTarget(soldier, {4, 90, 1});
  const auto ahead = soldier.worldRotation() * glm::vec3(0, 0, 1);
  EXPECT_NEAR(glm::distance(ahead, glm::vec3(1, 0, 0)), 0, near);

  Util::LookTarget(soldier, {1, 0, 1.1f});  // the target is too near, so the soldier doesn't turn
  EXPECT_EQ(soldier.worldRotation() * glm::vec3(0, 0, 1), ahead);

  const auto line = Util::CreateLineDef(soldier);  // five points side by side, in front of the soldier
  ASSERT_EQ(line.size(), 5u);
  // The soldier stands at (1, 5, 1) and looks along x. The points are 3 ahead of it, at z = 6,
  // 3.5, 1, -1.5 and -4, so the third is straight in front.
  for (int i = 0; i < 5; ++i) EXPECT_NEAR(glm::distance(line[std::size_t(i)], glm::vec3(4, 5, 6 - 2.5f * float(i))), 0, 1e-3);
}

TEST(GroundPlaneDistance, IgnoresTheHeight) {
  EXPECT_FLOAT_EQ(Util::DistanceNoY({0, 10, 0}, {3, -50, 4}), 5);
  for (const auto place : Util::GetRandomPos({1, 2, 3}, 4, 20)) {
    EXPECT_NEAR(Util::DistanceNoY({1, 0, 3}, place), 4, 1e-3);
    EXPECT_EQ(place.y, 2);
  }
}

}  // namespace
