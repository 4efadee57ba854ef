// Compares the pictures that the GPU and the processor draw. On a machine without a GPU, Mesa's driver imitates one.
#include <SDL.h>

#include <algorithm>
#include <cstdlib>

#include "engine/display.h"
#include "engine/rotation.h"
#include "engine/texture.h"
#include "engine/ui/canvas.h"
#include "engine/ui/raw_image.h"
#include "engine/window.h"
#include "engine/world/animator.h"
#include "engine/world/bloom.h"
#include "engine/world/scene_builder.h"
#include "engine/world/space.h"
#include "engine_fixture.h"

using namespace world;

namespace {

using Draw = Window::Settings::Draw;

// Tests put shapes, a sun and cameras into the scene through these helpers, draw it with one kind
// of window after the other, and compare the pictures that seen() reads back.
class GpuTest : public WithEngine {
protected:
  static constexpr glm::ivec2 size{640, 360};

  Shape& add(Shape::Form form, glm::vec3 at, glm::vec3 size, Color color) {
    Node& node = scene.addChild("shape");
    node.setPosition(at);
    auto& shape = node.add<Shape>();
    shape.change([&](auto& settings) {
      settings.form = form;
      settings.size = size;
      settings.color = color;
    });
    return shape;
  }

  Camera& look(glm::vec3 from, glm::vec3 turn) {
    Node& node = scene.addChild("camera");
    node.setPosition(from);
    node.setRotation(rotation::fromDegrees(turn));
    return node.add<Camera>();
  }

  std::shared_ptr<Texture> seen(Window& window) const {
    for (int i = 0; i < 6; ++i) window.frame();  // edges become smooth within a few frames
    EXPECT_TRUE(window.screenshot(folder / "seen.png"));
    return Texture::load(folder / "seen.png");
  }
};

// Returns the share of squares of 8 x 8 pixels whose average colours differ clearly.
double difference(const Texture& one, const Texture& other) {
  // Pictures of different sizes count as wholly different.
  if (one.size() != other.size()) return 1;
  constexpr int side = 8;
  int squares = 0, different = 0;
  // An incomplete row or column of squares at the edge is left out. 640 x 360 pixels give 80 x 45
  // = 3600 squares. The picture needs at least one whole square, because their number is the
  // divisor below.
  for (int y = 0; y + side <= one.size().y; y += side)
    for (int x = 0; x + side <= one.size().x; x += side, ++squares) {
      // Differences keep their signs, so slight deviations in both directions, as at a smoothed
      // edge, cancel out within a square.
      glm::ivec3 sum(0);
      for (int i = 0; i < side * side; ++i) {
        const glm::ivec2 at(x + i % side, y + i / side);
        const Color a = one.at(at), b = other.at(at);
        sum += glm::ivec3(a.r - b.r, a.g - b.g, a.b - b.b);
      }
      // The sums cover 64 pixels, so a square counts if the average of one colour channel differs
      // by more than 12 of 255.
      different += std::max({std::abs(sum.x), std::abs(sum.y), std::abs(sum.z)}) > 12 * side * side;
    }
  return double(different) / squares;
}

void expectSame(const Texture& processor, const Texture& gpu) {
  const double differs = difference(processor, gpu);
  EXPECT_LT(differs, 0.01);
  // With KEEP set, the two pictures are saved even if they match, for a look at them.
  if (differs < 0.01 && !std::getenv("KEEP")) return;
  processor.savePng("/tmp/processor.png");
  gpu.savePng("/tmp/gpu.png");
}

TEST_F(GpuTest, TheCardAndTheProcessorDrawTheSamePicture) {
  using enum Shape::Form;
  add(Ground, {0, 0, 0}, {400, 1, 400}, {150, 170, 110}).change([](auto& settings) { settings.patches = {90, 130, 70}; });
  add(Box, {-6, 0, 20}, {8, 0.1f, 60}, {210, 200, 170}).change([](auto& settings) { settings.shadow = false; });
  add(Roof, {-8, 6, 32}, {16, 5, 12}, {140, 50, 40});
  add(Box, {-8, 0, 32}, {12, 6, 8}, {220, 210, 190});
  add(Pillar, {5, 0, 25}, {3, 12, 3}, {90, 60, 50});
  Shape& ball = add(Ball, {8, 3, 18}, {5, 5, 5}, Color::white);
  add(Arrows, {0, 0.3f, 5}, {2, 2, 16}, {200, 40, 40});
  add(Picture, {1, 0, 12}, {4, 5, 1}, Color::white).change([](auto& settings) { settings.sprite = "country_shu"; });
  add(Ground, {10, 0.2f, 12}, {8, 1, 8}, {255, 255, 255, 160}).change([](auto& settings) {
    settings.sprite = "country_wu";
    settings.spriteScale = {3, 2};
    settings.spriteOffset = {0.3f, 0};
  });
  Node& sun = scene.addChild("sun");
  sun.setRotation(rotation::fromDegrees({50, 60, 0}));
  sun.add<Light>();
  Camera& camera = look({0, 14, -14}, {22, 0, 0});
  camera.change([](auto& settings) {
    settings.background = {80, 110, 180};
    settings.mistFrom = 40;
    settings.mistTo = 160;
    settings.nearClip = 0.02f;  // makes depths less exact, so errors in the shadows of the GPU would show
  });
  camera.node().add<Bloom>();
  Camera& map = look({0, 60, 20}, {90, 0, 0});
  // A second camera looks straight down and draws into a corner of the same window, 160 x 108
  // pixels in size.
  map.change([](auto& settings) {
    settings.depth = 1;
    settings.clear = Camera::Clear::Color;
    settings.orthographic = true;
    settings.orthographicSize = 24;
    settings.viewport = {0.75f, 0.7f};
    settings.viewportSize = {0.25f, 0.3f};
  });
  // A third camera draws into this texture instead of the window, and the raw image below shows it
  // at twice its size. As that camera clears nothing, the texture starts out transparent.
  const auto portrait = std::make_shared<Texture>(glm::ivec2(120, 160), Color::clear);
  look({12, 5, 8}, {0, -20, 0}).change([&](auto& settings) {
    settings.clear = Camera::Clear::Nothing;
    settings.target = portrait;
  });
  auto& screen = scene.addChild("canvas");
  screen.add<ui::Canvas>();
  auto& image = screen.addChild("portrait").add<ui::RawImage>();
  image.node().setRect({.anchoredPosition = {-500, 200}, .sizeDelta = {240, 320}});
  image.setTexture(portrait);

  std::shared_ptr<Texture> processor, moved;
  // Opens a window of the given kind and hands it to `compare` twice, before and after the ball
  // has moved, each time with the matching reference picture. The memory run has to come first, as
  // it fills the two references that the GPU run is measured against.
  const auto play = [&](Draw draw, const auto& compare) {
    Window window({.size = size, .headless = true, .draw = draw});
    ASSERT_EQ(bool(display().gpu), draw == Draw::Gpu) << "the GPU can't be used; the log says why";
    ball.node().setPosition({8, 3, 18});
    compare(processor, window);
    ball.node().setPosition({2, 4, 10});
    compare(moved, window);
    if (draw == Draw::Memory) return;
    // Pretends that the graphics device was reset; the window must then draw the same picture
    // again.
    SDL_Event lost{.type = SDL_RENDER_DEVICE_RESET};
    SDL_PushEvent(&lost);
    compare(moved, window);
  };
  play(Draw::Memory, [&](auto& picture, Window& window) { picture = seen(window); });
  // Proves that the move changes more than 1 % of the squares. Otherwise a GPU that kept drawing
  // the old position could pass.
  EXPECT_GT(difference(*processor, *moved), 0.01);
  play(Draw::Gpu, [&](const auto& picture, Window& window) { expectSame(*picture, *seen(window)); });
}

// A figure's bones and texture, and a sprite, fill the picture, so that errors in them differ in enough squares.
TEST_F(GpuTest, TheCardAndTheProcessorDrawTheSameFigureAndSprite) {
  Node& general = *SceneBuilder::model("general", scene);
  general.setPosition({-3, 0, 0});
  auto& animator = *general.getBelow<Animator>();
  animator.play("show", 0.5f);
  // A speed of 0 freezes the pose, so both windows show the same one however many frames they
  // draw.
  animator.speed = 0;
  add(Shape::Form::Picture, {3.5f, 6, 0}, {5, 7, 1}, Color::white).change([](auto& settings) {
    settings.sprite = "figures/half_caocao";
  });
  Node& sun = scene.addChild("sun");
  sun.setRotation(rotation::fromDegrees({50, 200, 0}));
  sun.add<Light>();
  look({0, 9, 8}, {0, 180, 0});
  std::shared_ptr<Texture> processor;
  for (const auto draw : {Draw::Memory, Draw::Gpu}) {
    Window window({.size = size, .headless = true, .draw = draw});
    ASSERT_EQ(bool(display().gpu), draw == Draw::Gpu) << "the GPU can't be used; the log says why";
    const auto picture = seen(window);
    if (draw == Draw::Memory) processor = picture;
    else expectSame(*processor, *picture);
  }
}

}  // namespace
