/*
 * Builds small scenes and checks what a camera draws and what rays hit. Most drawing tests place
 * colored boxes and call seenAt(), which draws the scene, converts a place to a pixel and returns
 * its color. The same View is used for all pictures of a test, so whatever it keeps from an
 * earlier picture could show up in the next one. The other tests ask space() directly with rays or
 * touches on the screen, which is 200 x 100 pixels.
 */
#include <glm/gtc/constants.hpp>
#include <glm/gtc/epsilon.hpp>

#include "engine/display.h"
#include "engine/rotation.h"
#include "engine/world/bloom.h"
#include "engine/world/space.h"
#include "engine/world/view.h"
#include "engine_fixture.h"

using namespace world;

namespace {

const Color red{255, 0, 0}, blue{0, 0, 255}, white = Color::white;

class WorldTest : public WithEngine {
protected:
  Camera& camera = scene.addChild("Camera").add<Camera>();
  View view;

  WorldTest() {
    display().resize({200, 100});
    camera.node().tag = "MainCamera";
    camera.change([](auto& settings) {
      settings.clear = Camera::Clear::Color;
      settings.background = white;
    });
  }

  // Takes the middle of the box. The node itself stands at the bottom, so it is placed half the
  // height lower.
  Node& box(glm::vec3 at, Color color, glm::vec3 size = glm::vec3(2)) {
    Node& node = scene.addChild("box");
    node.setPosition(at - glm::vec3(0, size.y / 2, 0));
    node.add<Shape>().change([&](auto& settings) {
      settings.color = color;
      settings.size = size;
    });
    return node;
  }

  Color seenAt(glm::vec3 place) {
    const auto& picture = *view.draw(camera, space());
    const glm::vec2 pixel = camera.worldToScreen(place);
    // Screen positions count from the bottom, but rows of the picture from the top: y = 50 of 100
    // is row 49.
    return picture.at({int(pixel.x), picture.size().y - 1 - int(pixel.y)});
  }
};

void expectNear(glm::vec3 one, glm::vec3 other, float by = 1e-3f) {
  EXPECT_TRUE(glm::all(glm::epsilonEqual(one, other, by)))
      << one.x << ' ' << one.y << ' ' << one.z << " is not " << other.x << ' ' << other.y << ' ' << other.z;
}

TEST_F(WorldTest, CamerasConvertPositionsToPixelsAndBack) {
  camera.node().setPosition({3, 40, -20});
  camera.node().setRotation(rotation::fromDegrees({50, 30, 0}));
  const glm::vec3 ahead = camera.node().worldPosition() + camera.node().worldRotation() * glm::vec3(0, 0, 10);
  // A point straight ahead lies in the middle of the screen, and its z is the distance from the
  // camera, which the way back needs.
  expectNear(camera.worldToScreen(ahead), {100, 50, 10});
  for (const bool orthographic : {false, true}) {
    camera.change([&](auto& settings) {
      settings.orthographic = orthographic;
      // The camera fills only a quarter of the screen, so the conversions must include the offset
      // and the size of this part.
      settings.viewport = {0.5f, 0};
      settings.viewportSize = {0.5f, 0.5f};
    });
    const glm::vec3 place{7, 1, 6};
    expectNear(camera.screenToWorld(camera.worldToScreen(place)), place);
    const Ray ray = camera.ray(camera.worldToScreen(place));
    // Holds only if the ray's direction has length 1 and the ray passes through the place. An
    // orthographic ray starts elsewhere, so the distance is measured from its own start.
    expectNear(ray.from + ray.along * glm::distance(ray.from, place), place);
  }
}

TEST_F(WorldTest, NearObjectsHideThoseBehind) {
  box({0, 0, 10}, red);
  box({0, 0, 20}, blue, glm::vec3(8));  // created later, but farther away
  EXPECT_EQ(seenAt({0, 0, 10}), red);
  // The line of sight to x = 3 at a distance of 20 passes the red box at x = 1.5, outside its edge
  // at 1.
  EXPECT_EQ(seenAt({3, 0, 20}), blue);
  EXPECT_EQ(seenAt({12, 0, 20}), white);
}

TEST_F(WorldTest, FiguresShowTheirTextureInTheLight) {
  Mesh card = Mesh::card({4, 4});
  card.enclose();
  // One row of four pixels: the left half of the card is red, the right half blue.
  const auto texture = std::make_shared<Texture>(glm::ivec2(4, 1), std::vector{red, red, blue, blue});
  Surface surface{std::make_shared<const Mesh>(std::move(card)), {texture}};
  Node& node = scene.addChild("figure");
  node.setPosition({0, -2, 10});
  auto& shape = node.add<Shape>();
  shape.change([&](auto& settings) {
    settings.form = Shape::Form::Figure;
    settings.surface = std::make_shared<const Surface>(surface);
  });
  EXPECT_EQ(seenAt({-1, 0, 10}), red);
  EXPECT_EQ(seenAt({1, 0, 10}), blue);
  // The color is multiplied with the texture, so full red becomes 128. The tolerance of 2 allows
  // for rounding.
  shape.change([](auto& settings) { settings.color = {128, 0, 0}; });
  EXPECT_NEAR(seenAt({-1, 0, 10}).r, 128, 2);
  box({-1, 0, 5}, white);
  EXPECT_EQ(seenAt({-1, 0, 10}), white);
}

TEST_F(WorldTest, MovingObjectsLeaveNoTraces) {
  Node& runner = box({0, 0, 10}, red);
  box({0, 0, 20}, blue, glm::vec3(8));
  EXPECT_EQ(seenAt({0, 0, 10}), red);
  // Moves the red box beside the blue box, then in front of the blue box, then beside it on the other side.
  for (const float x : {5.0f, 1.5f, -5.0f}) {
    // Sets the node and not the middle, so the box, which is 2 high, needs y = -1.
    runner.setPosition({x, -1, 10});
    frames(1);
    EXPECT_EQ(seenAt({x, 0, 10}), red);
    // The box reaches 1 to each side. At x = 1.5 it spans 0.5 to 2.5 and must leave the middle
    // blue.
    EXPECT_EQ(seenAt({0, 0, 10}), std::abs(x) > 1 ? blue : red);
  }
  runner.setActive(false);
  EXPECT_EQ(seenAt({-5, 0, 10}), white);
  // When the camera moves, the whole picture changes, even where no object has moved.
  camera.node().setPosition({4, 0, 0});
  EXPECT_EQ(seenAt({0, 0, 20}), blue);
}

TEST_F(WorldTest, BloomLightsTheSurroundingsOfBrightObjects) {
  camera.change([](auto& settings) { settings.background = Color::black; });
  // Lies half a unit outside the box, where only its glow can be seen.
  const glm::vec3 beside{1.5f, 0, 10};
  box({0, 0, 10}, white);
  EXPECT_EQ(seenAt(beside), Color::black);
  auto& bloom = camera.node().add<Bloom>();
  const auto lit = seenAt(beside);
  EXPECT_GT(lit.g, 0);
  frames(1);
  // The glow is the same in the next frame; it mustn't build up from picture to picture.
  EXPECT_EQ(seenAt(beside), lit);
  bloom.setEnabled(false);
  EXPECT_EQ(seenAt(beside), Color::black);
}

TEST_F(WorldTest, CamerasShowOnlyTheirLayers) {
  // The local name hides the method, so the call needs this.
  Node& box = this->box({0, 0, 10}, red);
  box.setLayer(10);
  camera.change([](auto& settings) { settings.culling = layers::all & ~layers::mask(10); });
  EXPECT_EQ(seenAt({0, 0, 10}), white);
  camera.change([](auto& settings) { settings.culling = layers::mask(10); });
  EXPECT_EQ(seenAt({0, 0, 10}), red);
}

// Ground that extends behind the camera must neither disappear nor cover the objects on it.
TEST_F(WorldTest, GroundBehindTheCameraIsClipped) {
  // The ground reaches 2,000 units behind the camera. Points there have no valid place on the
  // screen, so the ground must be cut before it is projected.
  scene.addChild("ground").add<Shape>().change([](auto& settings) {
    settings.form = Shape::Form::Ground;
    settings.size = {4000, 1, 4000};
    settings.color = blue;
  });
  camera.node().setPosition({0, 5, 0});
  camera.node().setRotation(rotation::fromDegrees({20, 0, 0}));
  box({0, 1, 12}, red);
  EXPECT_EQ(seenAt({0, 1, 12}), red);
  for (const auto& place : {glm::vec3(0, 0, 8), {-3, 0, 6}, {14, 0, 16}, {0, 0, 60}}) EXPECT_EQ(seenAt(place), blue);
}

TEST_F(WorldTest, OverlappingShadowsDarkenTheGroundOnce) {
  scene.addChild("ground").add<Shape>().change([](auto& settings) {
    settings.form = Shape::Form::Ground;
    settings.size = {100, 1, 100};
  });
  Node& sun = scene.addChild("sun");
  sun.setRotation(rotation::fromDegrees({45, 90, 0}));  // sunlight from the west
  sun.add<Light>();
  camera.node().setPosition({0, 30, 0});
  camera.node().setRotation(rotation::fromDegrees({90, 0, 0}));
  // Measured before the first box exists, as the brightness to compare with.
  const Color sunny = seenAt({4, 0, 0});
  box({0, 2, 0}, red);
  const Color once = seenAt({4, 0, 0});
  EXPECT_LT(once.g, sunny.g);
  EXPECT_EQ(seenAt({-4, 0, 0}), sunny);
  // One unit farther west and one higher: with light falling at 45 degrees, this shadow lands on
  // the same ground as the first. Darkening it twice would change the color.
  box({-1, 3, 0}, red);
  EXPECT_EQ(seenAt({4, 0, 0}), once);
}

TEST_F(WorldTest, ARayHitsTheNearestCollider) {
  const auto collider = [this](glm::vec3 at, glm::vec3 size, float turn) -> Node& {
    Node& node = scene.addChild("collider");
    node.setPosition(at);
    node.setRotation(rotation::fromDegrees({0, turn, 0}));
    node.add<Collider>().size = size;
    return node;
  };
  Node& far = collider({0, -5, 30}, {10, 10, 10}, 0);
  // Turned by 90 degrees, its length of 6 reaches from z = 7 to 13, and it is only 1 wide across
  // the ray. Without the turn the ray would hit it at 9.5.
  Node& turned = collider({0, -1, 10}, {6, 2, 1}, 90);  // its long side lies along the ray
  const Ray ahead{{0, 0, 0}, {0, 0, 1}};

  const auto hit = space().cast(ahead);
  ASSERT_TRUE(hit);
  EXPECT_EQ(hit->node, &turned);
  expectNear(hit->point, {0, 0, 7});
  expectNear(hit->normal, {0, 0, -1});
  // The nearest hit is 7 away, beyond the limit of 5.
  EXPECT_FALSE(space().cast(ahead, 5));
  EXPECT_FALSE(space().cast({{0, 0, 0}, {0, 1, 0}}));

  // Passes 0.5 beside the turned collider, which ends at x = 0.5, and so hits the one behind it.
  const Ray beside{{1, 0, 0}, {0, 0, 1}};
  EXPECT_EQ(space().cast(beside)->node, &far);
  EXPECT_EQ(space().cast(beside, 100, layers::hitByRays, 0.6f)->node, &turned);  // a ray with radius 0.6 touches `turned`

  // A collider on this layer doesn't stop the ray either; the one behind it is hit.
  turned.setLayer(layers::ignoredByRays);
  EXPECT_EQ(space().cast(ahead)->node, &far);
}

TEST_F(WorldTest, ATouchUsesTheTopmostCamera) {
  Node& building = scene.addChild("building");
  building.setPosition({0, -1, 10});
  building.add<Collider>().size = glm::vec3(2);
  EXPECT_EQ(space().touched({100, 50})->node, &building);
  EXPECT_FALSE(space().touched({10, 50}));

  Camera& above = scene.addChild("Above").add<Camera>();
  // The greater depth puts this camera on top. It stands 500 units away, so each camera sees only
  // its own object in the middle of the screen.
  above.change([](auto& settings) { settings.depth = 5; });
  above.node().setPosition({500, 0, 0});
  Node& sign = scene.addChild("sign");
  sign.setPosition({500, -1, 10});
  sign.add<Collider>().size = glm::vec3(2);
  EXPECT_EQ(space().touched({100, 50})->node, &sign);
  // If the top camera finds nothing at the touched place, the camera below it is asked.
  sign.setActive(false);
  EXPECT_EQ(space().touched({100, 50})->node, &building);
}

}  // namespace
