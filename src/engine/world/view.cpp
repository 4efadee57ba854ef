#include "engine/world/view.h"

#include <algorithm>
#include <functional>
#include <glm/geometric.hpp>

#include "engine/engine.h"
#include "engine/parallel.h"
#include "engine/world/drawing.h"
#include "engine/world/space.h"

namespace world {

namespace {

// Parts of a pixel, evenly around its middle.
constexpr std::array<glm::vec2, 5> samples{{{0, 0}, {-0.25f, 0.375f}, {0.375f, 0.25f}, {0.25f, -0.375f}, {-0.375f, -0.25f}}};

void paint(Raster& raster, const std::vector<const Shape*>& shapes, const Lens& lens) {
  Drawing drawing(lens);
  std::vector<const Shape*> pictures;
  for (const auto* shape : shapes)
    if (shape->sprite()) pictures.push_back(shape);
    else drawing.add(*shape);
  for (const auto* shape : shapes) drawing.addShadow(*shape);
  const auto distance = [&](const Shape* shape) { return lens.seen(shape->look().middle).z; };
  std::ranges::stable_sort(pictures, std::greater(), distance);
  for (const auto* shape : pictures) drawing.add(*shape);
  drawing.draw(raster);
}

}  // namespace

const std::shared_ptr<Texture>& View::draw(const Camera& camera, const Space& space) {
  const Lens lens(camera);
  const bool moved = !lens.sameAs(lens_);
  if (moved) lens_ = lens;

  Shapes still, moving;
  Looks stillLooks, movingLooks;
  for (Shape* shape : space.shapes) {
    if (!(lens_.settings.culling & layers::mask(shape->node().layer))) continue;
    shape->refresh(space.sunshineOn(shape->node().layer));
    if (!lens_.reaches(shape->look().middle, shape->look().radius)) continue;
    (shape->restless() ? moving : still).push_back(shape);
    (shape->restless() ? movingLooks : stillLooks).emplace_back(shape->instanceId(), shape->version());
  }

  const bool anew = moved || stillLooks != still_, smooth = samples_ == int(samples.size());
  if (!anew && smooth && movingLooks == moving_) return picture_;
  still_ = std::move(stillLooks);
  moving_ = std::move(movingLooks);
  if (anew || !smooth) drawBackground(still, anew);
  if (moving.empty()) {
    show(background_);
  } else {
    scratch_ = background_;
    paint(scratch_, moving, lens_);
    show(scratch_);
  }
  return picture_;
}

// A sample in each frame: it costs no more than a moving camera does.
void View::drawBackground(const Shapes& shapes, bool anew) {
  if (anew) samples_ = 0;
  Lens lens = lens_;
  lens.aside = samples[std::size_t(samples_++)];
  Raster& raster = anew ? background_ : scratch_;
  raster.clear(lens.pixels);
  paint(raster, shapes, lens);
  if (!anew) background_.add(scratch_, samples_);
  if (samples_ < int(samples.size())) engine().atFrameEnd([] { engine().redraw(); });
}

void View::show(const Raster& raster) {
  if (!picture_ || picture_->size() != raster.size()) picture_ = std::make_shared<Texture>(raster.size());
  const auto& settings = lens_.settings;
  const float growth = settings.orthographic ? 0 : 1 / (settings.mistTo - settings.mistFrom);
  Color* const pixels = picture_->edit().data();
  inParallel(raster.size().y, [&](int y) {
    raster.copyRow(y, pixels + y * raster.size().x, behind(y), {settings.horizon, settings.mistFrom, growth});
  });
}

Color View::behind(int row) const {
  const auto& settings = lens_.settings;
  if (settings.clear == Camera::Clear::Nothing) return Color::clear;
  if (settings.clear == Camera::Clear::Color) return settings.background;
  const float aside = 1 - 2 * (float(row) + 0.5f) / float(lens_.pixels.y);
  const glm::vec3 along = glm::normalize(glm::vec3(0, aside * lens_.half.y, 1)), up(lens_.view[1]);
  return settings.horizon.mixed(settings.background, glm::dot(along, up) * 2);
}

}  // namespace world
