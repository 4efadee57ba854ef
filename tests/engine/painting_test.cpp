// Tests the rendered image. It must be complete, although the painter redraws only the areas that have changed.
#include <SDL.h>

#include <algorithm>
#include <cstdlib>
#include <future>

#include "engine/display.h"
#include "engine/frame_budget.h"
#include "engine/memory_screen.h"
#include "engine/rotation.h"
#include "engine/sprite.h"
#include "engine/texture.h"
#include "engine/ui/canvas.h"
#include "engine/ui/image.h"
#include "engine/ui/layout.h"
#include "engine/ui/raw_image.h"
#include "engine/ui/text.h"
#include "engine/window.h"
#include "engine/world/camera.h"
#include "engine_fixture.h"

namespace {

// Provides a canvas to draw on, but no window, because the tests need windows with different
// settings. Graphics belong to the scene and not to a window, so a test can paint the same scene
// in a second window.
class Painting : public WithEngine {
protected:
  Node& canvas = scene.addChild("canvas");
  Painting() { canvas.add<ui::Canvas>(); }

  // Places a new child of the canvas and returns its graphic, so the caller can still set what
  // differs between kinds, such as a sprite or a text.
  template <class Graphic>
  Graphic& show(const char* name, glm::vec2 at, glm::vec2 size) {
    auto& graphic = canvas.addChild(name).add<Graphic>();
    graphic.node().setRect({.anchoredPosition = at, .sizeDelta = size});
    return graphic;
  }

  // Takes the picture by way of a file in the test's folder, which each call overwrites. The
  // pixels come row after row, so the one at x, y has the index y * width + x.
  std::vector<Color> seen(Window& window) {
    const auto file = folder / "seen.png";
    EXPECT_TRUE(window.screenshot(file));
    return Texture::load(file)->pixels();
  }
};

// The first window paints 120 frames, in which only parts of the picture change. The second one
// starts with nothing painted and has to draw the final state at once. A difference means that
// some change was not redrawn.
TEST_F(Painting, PartialAndFullRedrawsLookTheSame) {
  const Window::Settings small{.size = {640, 360}, .headless = true, .paced = false};
  std::vector<Color> bitByBit;
  {
    Window window(small);
    auto& back = show<ui::Image>("country_flag_wu", {0, 0}, {1100, 600});
    auto& walker = show<ui::Image>("guide_finger", {-500, 30}, {70, 90});
    auto& fading = show<ui::Image>("country_shu", {100, -40}, {300, 200});
    auto& leaving = show<ui::Image>("country_wei", {-300, 200}, {90, 90});
    auto& time = show<ui::Text>("time", {0, 250}, {300, 60});
    // The nodes are named after their sprites, so one loop can set them all.
    for (auto* image : {&back, &walker, &fading, &leaving}) image->setSprite(image->node().name);
    const auto painted = std::make_shared<Texture>(glm::ivec2(40), Color::white);
    show<ui::RawImage>("painted", {400, 200}, {150, 150}).setTexture(painted);
    for (int frame = 0; frame < 120; ++frame) {
      // The fractional steps put the edges of the image between pixels, where an area rounded too
      // small would leave traces behind.
      walker.node().changeRect([](Rect& rect) { rect.anchoredPosition += glm::vec2(7.3f, 0.9f); });
      fading.setAlpha(1 - float(frame) / 200);
      if (frame % 20 == 0) time.setText(std::to_string(frame) + " 桃园");
      if (frame == 70) leaving.node().setActive(false);
      // The pixel lies in row 20, at column 10 + frame / 10: frame 5 changes index 810 in column
      // 10, and frame 115 changes column 21. All of them lie within the area that edit() is told
      // about.
      if (frame % 10 == 5)  // replaces a white pixel by a black one; from frame 60 on, the black one is partly transparent
        painted->edit({10, 20}, {30, 22})[std::size_t(20 * 40 + 10 + frame / 10)] = {0, 0, 0,
                                                                                     std::uint8_t(frame < 60 ? 255 : 90)};
      window.frame();
    }
    bitByBit = seen(window);
  }
  // The block above has already closed the first window, so nothing of its picture can be reused
  // here.
  Window fresh(small);
  EXPECT_TRUE(bitByBit == seen(fresh));
}

// Without a GPU, each frame copies only the changed areas to the window. The window must still show the whole frame after a
// screenshot and after a change of its size.
TEST_F(Painting, AWindowWithoutAGpuShowsTheWholeFrame) {
  // The dummy driver needs no display. The variable is set only while the window opens, so that it
  // doesn't affect windows of later tests.
  setenv("SDL_VIDEODRIVER", "dummy", 1);
  Window window({.size = {640, 360}});
  unsetenv("SDL_VIDEODRIVER");
  if (!MemoryScreen::current()) GTEST_SKIP() << "needs a machine without a GPU";
  // SDL numbers its windows from 1. This relies on the window above being the first.
  SDL_Window* const shown = SDL_GetWindowFromID(1);
  auto& icon = show<ui::RawImage>("icon", {-300, 0}, {100, 100});
  icon.setTexture(std::make_shared<Texture>(glm::ivec2(1), Color::white));
  // The sizes are the original one, a larger one and a smaller one.
  for (const glm::ivec2 size : {glm::ivec2(640, 360), {800, 450}, {500, 400}}) {
    SDL_SetWindowSize(shown, size.x, size.y);
    window.frame();
    icon.node().changeRect([](Rect& rect) { rect.anchoredPosition.x += 200; });
    // The screenshot is taken after the icon has moved but before a frame shows this. Even if the
    // screenshot has already painted the change, the next frame must still copy it to the window.
    const auto taken = seen(window);
    window.frame();
    // The surface has to be fetched again in each round, because SDL replaces it when the size of
    // the window changes.
    const SDL_Surface& surface = *SDL_GetWindowSurface(shown);
    ASSERT_EQ(glm::ivec2(surface.w, surface.h), size);
    Texture inWindow(size);
    // The surface may have another pixel format and longer rows than a texture, so its bytes can't
    // be compared directly.
    SDL_ConvertPixels(size.x, size.y, surface.format->format, surface.pixels, surface.pitch, SDL_PIXELFORMAT_RGBA32,
                      inWindow.edit().data(), size.x * int(sizeof(Color)));
    EXPECT_TRUE(inWindow.pixels() == taken) << size.x;
  }
}

// The window keeps the previous frame while an image of the next one is being loaded, but animations continue if that takes long.
TEST_F(Painting, AnIncompleteFrameIsShownOnlyAfterAMoment) {
  // Draws nothing until the test fulfils the promise, so the test decides how long the image is
  // loading. The future is taken from the promise and must therefore be declared after it.
  struct LoadingImage : ui::Image {
    std::promise<void> loaded;
    std::future<void> result = loaded.get_future();
    void draw(const ui::Brush& brush) override {
      if (isReadyInFrame(result)) ui::Image::draw(brush);
    }
  };
  setenv("SDL_VIDEODRIVER", "dummy", 1);
  Window window({.size = {640, 360}});
  unsetenv("SDL_VIDEODRIVER");
  if (!MemoryScreen::current()) GTEST_SKIP() << "needs a machine without a GPU";
  SDL_Window* const shown = SDL_GetWindowFromID(1);
  auto& back = show<ui::Image>("back", {0, 0}, {2000, 2000});
  std::uint8_t shade = 0;
  // Gives the background a new shade of red before each frame, so a kept frame can be told from a
  // new one by its first pixel. The background covers the whole window, and the small image in the
  // middle doesn't touch that pixel. The test makes 62 calls, so the shade doesn't overflow.
  const auto showsNextFrame = [&] {
    back.setColor({++shade, 0, 0, 255});
    window.frame();
    const SDL_Surface& surface = *SDL_GetWindowSurface(shown);
    return *static_cast<const std::uint32_t*>(surface.pixels) == SDL_MapRGB(surface.format, shade, 0, 0);
  };
  EXPECT_TRUE(showsNextFrame());
  int held = 0;
  for (int round = 0; round < 2; ++round) {  // the second round helps if the machine is too busy in the first
    auto& image = show<LoadingImage>("image", {0, 0}, {10, 10});
    // Counts the frames that were held back. The wait must be over within these ten frames,
    // because the next ten have to appear although the image is still loading.
    for (int frame = 0; frame < 10; ++frame) held += !showsNextFrame();
    for (int frame = 0; frame < 10; ++frame) EXPECT_TRUE(showsNextFrame()) << frame;
    image.loaded.set_value();
    for (int frame = 0; frame < 10; ++frame) EXPECT_TRUE(showsNextFrame()) << frame;
  }
  EXPECT_GT(held, 0);
  // Another image that isn't loaded would normally hold the frame back. After the change of size
  // there is no previous picture that fits, so the frame must appear at once.
  show<LoadingImage>("image", {0, 0}, {10, 10});
  SDL_SetWindowSize(shown, 500, 400);
  EXPECT_TRUE(showsNextFrame()) << "after a change of its size, the window would be black";
}

TEST_F(Painting, AScreenshotMatchesTheNextFrame) {
  Window window({.size = {640, 360}, .headless = true});
  auto& row = canvas.addChild("row");
  row.setRect({.sizeDelta = {600, 100}});
  row.add<ui::Layout>().set({.kind = ui::Layout::Kind::Row});
  for (const auto color : {Color{255, 0, 0, 255}, Color{0, 0, 255, 255}}) {
    auto& icon = row.addChild("icon").add<ui::Image>();
    icon.node().setRect({.sizeDelta = {100, 100}});
    icon.setColor(color);
  }
  window.frame();
  // Without the red icon, the layout moves the blue one. The move has to be finished in the
  // screenshot: if it took one more frame, the second picture would differ.
  row.children().front()->destroy();
  window.frame();
  const auto taken = seen(window);
  window.frame();
  EXPECT_TRUE(seen(window) == taken);
}

TEST_F(Painting, AShakenWorldStillFillsTheScreen) {
  Window window({.size = {640, 360}, .headless = true, .paced = false});
  const Color meadow{90, 160, 80, 255};
  auto& camera = scene.addChild("camera").add<world::Camera>();
  // Each axis is shifted once in either direction, so a gap at any of the four edges would show.
  for (const glm::vec2 shift : {glm::vec2(0.01f, -0.02f), {-0.02f, 0.01f}}) {
    camera.change([&](auto& settings) {
      settings.clear = world::Camera::Clear::Color;
      settings.background = meadow;
      settings.viewport = shift;
    });
    window.frame();
    const auto shown = seen(window);
    EXPECT_EQ(std::ranges::count(shown, meadow), std::ptrdiff_t(shown.size()));
  }
}

// A nearly empty bar shows a very small part of its texture. SDL would draw a part of less than one pixel as a white box.
TEST_F(Painting, NearlyEmptyProgressBarsKeepTheirColour) {
  Window window({.size = {1280, 720}, .headless = true, .paced = false});
  const auto atlas = std::make_shared<Texture>(glm::ivec2(1000), Color{240, 199, 104, 255});
  // Each bar takes its sprite from another place in the atlas, up to 767, 649 for the last one, so
  // the filled part starts at many different texture positions. The atlas has a single colour, so
  // a white pixel can't come from it.
  for (int i = 0; i < 60; ++i) {
    const glm::vec2 place(13 * i, 11 * i);
    auto& bar = show<ui::Image>("bar", {0, 330 - 11 * i}, {154, 9});
    bar.setSprite(std::make_shared<Sprite>(Sprite{"bar", atlas, place, {32, 32}, {12, 12, 12, 12}, 2}));
    bar.setFill(0.1f);
  }
  window.frame();
  EXPECT_EQ(std::ranges::count(seen(window), Color::white), 0);
}

TEST_F(Painting, RotatedTransparentImagesAreBlended) {
  Window window({.size = {640, 360}, .headless = true, .paced = false});
  show<ui::RawImage>("below", {0, 0}, {400, 400}).setTexture(std::make_shared<Texture>(glm::ivec2(1), Color::white));
  const Color red{255, 0, 0, 128}, blue{0, 0, 255, 128};
  const auto flag = std::make_shared<Texture>(glm::ivec2(75), red);
  auto& pixels = flag->edit();
  // Columns 0 to 37 stay red and 38 to 74 become blue.
  for (std::size_t i = 0; i < pixels.size(); ++i)
    if (i % 75 > 37) pixels[i] = blue;
  auto& turned = show<ui::RawImage>("flag", {0, 0}, {150, 150});
  turned.setTexture(flag);
  turned.node().setRotation(rotation::fromDegrees({0, 0, 90}));
  window.frame();
  const auto shown = seen(window);
  const auto at = [&](int x, int y) { return shown[std::size_t(y * 640 + x)]; };
  // The flag covers 75 pixels, from about 283 to 357, so 284 and 356 lie just inside its edges.
  // Half transparent blue on white leaves 255 * (1 - 128 / 255) = 127 of the red and the green.
  for (const int x : {284, 320, 356}) {  // after the rotation, the blue half is the upper one
    EXPECT_EQ(at(x, 150), (Color{127, 127, 255, 255}));
    EXPECT_EQ(at(x, 210), (Color{255, 127, 127, 255}));
  }
  // This pixel is just outside the flag. A box drawn around the rotated image would show here.
  EXPECT_EQ(at(280, 180), Color::white);
}

TEST_F(Painting, AMirroredSpriteIsDrawnMirrored) {
  Window window({.size = {640, 360}, .headless = true, .paced = false});
  // The left arrow has the scale -1 and the right one 1, at the same distance from the middle. The
  // whole picture must therefore equal its own mirror image.
  for (const int side : {-1, 1}) {
    auto& arrow = show<ui::Image>("general_next", {200 * side, 0}, {96, 144});
    arrow.setSprite(arrow.node().name);
    arrow.node().setScale({side, 1, 1});
  }
  window.frame();
  auto mirrored = seen(window);
  // Reverses each row of 640 pixels by itself, which swaps left and right but keeps the rows in
  // place.
  for (auto row = mirrored.begin(); row != mirrored.end(); row += 640) std::reverse(row, row + 640);
  const auto shown = seen(window);
  int others = 0;
  for (std::size_t i = 0; i < shown.size(); ++i) others += std::abs(shown[i].r - mirrored[i].r) > 60;
  EXPECT_LT(others, 400);  // pixels at the edges differ because of rounding
}

}  // namespace
