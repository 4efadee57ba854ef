/*
 * Draws one camera's image in memory and reuses as much of the last frame as possible. draw()
 * separates still shapes from those that moved lately, and compares their ids and versions with
 * the last frame. Still shapes go into background_, which drawBackground() renews or refines by
 * one sample. The areas under moving shapes are then restored from it in all_, the moving shapes
 * are drawn on top, and show() copies the changed areas to the texture.
 */
#include "engine/world/view.h"

#include <algorithm>
#include <glm/geometric.hpp>

#include "engine/engine.h"
#include "engine/node.h"
#include "engine/parallel.h"
#include "engine/world/bloom.h"
#include "engine/world/drawing.h"
#include "engine/world/space.h"

namespace world {

namespace {

// To smooth edges, the same view is drawn several times, each time shifted by one of these fractions of a pixel.
constexpr std::array<glm::vec2, 5> samples{{{0, 0}, {-0.25f, 0.375f}, {0.375f, 0.25f}, {0.25f, -0.375f}, {-0.375f, -0.25f}}};

bool wide(const std::vector<Tiles::Area>& areas, glm::ivec2 picture) {
  return !areas.empty() && areas.front().max.x - areas.front().min.x == picture.x;
}

}  // namespace

const std::shared_ptr<Texture>& View::draw(const Camera& camera, const Space& space) {
  const Lens lens(camera);
  const bool moved = !lens.isSameAs(lens_);
  if (moved) lens_ = lens;

  Shapes still, moving;
  Looks stillLooks, movingLooks;
  still.reserve(still_.size() + 64);
  stillLooks.reserve(still_.size() + 64);
  auto shapes = space.shapesFor(lens_);
  std::erase_if(shapes, [this](const auto* shape) { return !lens_.reaches(shape->middle(), shape->radius()); });
  // Calculated here, because later several threads use the same shape. Each thread takes every eighth shape.
  constexpr std::size_t parts = 8;
  // Each shape belongs to exactly one part, so no two threads write the same cached look. Part 3,
  // for example, takes the shapes 3, 11 and 19.
  const auto look = [&](int part) {
    for (std::size_t i = std::size_t(part); i < shapes.size(); i += parts) shapes[i]->look();
  };
  inParallel(parts, look, shapes.size() < 50);
  for (const Shape* shape : shapes) {
    (shape->hasMovedLately() ? moving : still).push_back(shape);
    (shape->hasMovedLately() ? movingLooks : stillLooks).emplace_back(shape->instanceId(), shape->version());
  }

  // The still shapes also differ if one was removed, changed its colour or has just come to rest.
  const bool anew = moved || stillLooks != still_, smooth = samples_ == int(samples.size());
  const auto* bloom = camera.node().get<Bloom>();
  const bool glowed = std::exchange(glows_, bloom && bloom->active());
  if (!anew && smooth && movingLooks == moving_ && glows_ == glowed) return picture_;
  still_ = std::move(stillLooks);
  moving_ = std::move(movingLooks);
  if (anew || !smooth) {
    drawBackground(still, anew);
    // The background changed everywhere, so this marks the whole image to be copied again.
    covered_ = Tiles(lens_.pixels, true);
  }
  if (all_.size() != lens_.pixels) all_.clear(lens_.pixels);
  const Drawing drawing(lens_, moving);
  // Combines the old and the new area. Without the old one, a moving shape would leave a trail.
  Tiles changed = std::exchange(covered_, drawing.covered());
  changed.add(covered_);
  // The glow is added to picture_ itself, so the whole picture must be copied afresh; otherwise
  // the last glow would remain in it.
  if (glows_ || glowed) changed = Tiles(lens_.pixels, true);
  const auto areas = changed.areas();
  inParallel(
      int(areas.size()), [&](int i) { all_.take(background_, areas[std::size_t(i)]); }, !wide(areas, lens_.pixels));
  drawing.draw(all_);
  show(areas);
  if (glows_) Bloom::addGlow(*picture_);
  return picture_;
}

// Draws the shapes that don't move. To smooth their edges, adds one sample (a slightly shifted image) per frame, because drawing
// all samples in the same frame would take too long.
void View::drawBackground(const Shapes& shapes, bool anew) {
  // draw() calls this only with `anew` or while samples are left, so the index below stays within
  // the array.
  if (anew) samples_ = 0;
  Lens lens = lens_;
  lens.shift = samples[std::size_t(samples_++)];
  Raster& raster = anew ? background_ : sample_;
  raster.clear(lens.pixels);
  Drawing(lens, shapes).draw(raster);
  if (!anew) background_.averageWith(sample_, samples_);
  // Without this request, a scene in which nothing changes might get no further frame to add the
  // next sample.
  if (samples_ < int(samples.size())) engine().atFrameEnd([] { engine().redraw(); });
  else sample_ = {};  // frees the memory
}

void View::show(const std::vector<Tiles::Area>& areas) {
  const glm::ivec2 size = lens_.pixels;
  if (!picture_ || picture_->size() != size) picture_ = std::make_shared<Texture>(size);
  if (areas.empty()) return;
  Color* pixels = nullptr;
  // Done before the threads start. `pixels` is the picture's first pixel, so in a picture 100
  // wide, x 5 in row 2 is at 205.
  for (const auto& area : areas) pixels = picture_->edit(area.min, area.max).data();
  const auto mist = lens_.mist();
  const auto copy = [&](int i) {
    const auto& area = areas[std::size_t(i)];
    for (int y = area.min.y; y < area.max.y; ++y)
      all_.copyRow({area.min.x, y}, area.max.x - area.min.x, pixels + y * size.x + area.min.x, behind(y), mist);
  };
  inParallel(int(areas.size()), copy, !wide(areas, size));
}

Color View::behind(int row) const {
  const auto& settings = lens_.settings;
  if (settings.clear == Camera::Clear::Nothing) return Color::clear;
  if (settings.clear == Camera::Clear::Color) return settings.background;
  // Goes from the top edge down: with 4 rows, the values are 0.75, 0.25, -0.25 and -0.75.
  const float aside = 1 - 2 * (float(row) + 0.5f) / float(lens_.pixels.y);
  // Column 1 of the view matrix is the world's upward axis as the camera sees it. The product
  // below is therefore the sine of the angle above the horizon, and the share reaches 1 at 30
  // degrees.
  const glm::vec3 along = glm::normalize(glm::vec3(0, aside * lens_.half.y, 1)), up(lens_.view[1]);
  return settings.horizon.mixed(settings.background, glm::dot(along, up) * 2);
}

}  // namespace world
