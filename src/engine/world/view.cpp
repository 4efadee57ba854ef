#include "engine/world/view.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>

#include "engine/engine.h"
#include "engine/world/space.h"

namespace world {

namespace {

struct Corner {
  glm::vec3 seen;
  Color color;
  glm::vec2 texture{0};
};

// Cuts off what lies behind the lens, or too near: three corners are left, four or none.
std::vector<Corner> inFront(const std::array<Corner, 3>& corners, float near) {
  std::vector<Corner> left;
  for (std::size_t i = 0; i < 3; ++i) {
    const Corner &from = corners[i], &to = corners[(i + 1) % 3];
    if (from.seen.z >= near) left.push_back(from);
    if ((from.seen.z >= near) == (to.seen.z >= near)) continue;
    const float share = (near - from.seen.z) / (to.seen.z - from.seen.z);
    left.push_back({glm::mix(from.seen, to.seen, share), from.color.mixed(to.color, share), glm::mix(from.texture, to.texture, share)});
  }
  return left;
}

bool facesAway(const Raster::Triangle& triangle) {
  const glm::vec2 ab = triangle[1].at - triangle[0].at, ac = triangle[2].at - triangle[0].at;
  return ab.x * ac.y - ac.x * ab.y <= 0;
}

void fill(Raster& raster, const Raster::Triangle& triangle, const std::array<Color, 3>& colors) {
  if (colors[0] == colors[1] && colors[0] == colors[2]) raster.fill(triangle, colors[0]);
  else raster.fill(triangle, colors);
}

// What is to be drawn of one shape, turned into pixels.
class Drawing {
public:
  Drawing(const Lens& lens, Raster& raster) : lens_(lens), raster_(raster) {}

  void solid(const Shape& shape) {
    const auto& look = shape.look();
    project(look.points);
    for (const auto& corners : shape.mesh().triangles) {
      const auto colors = pick(look.colors, corners);
      if (!whole_) {
        cut(corners, colors, {}, [&](const auto& triangle, const auto& colors, const auto&) { fill(raster_, triangle, colors); });
      } else if (const auto triangle = pick(points_, corners); !facesAway(triangle)) {
        fill(raster_, triangle, colors);
      }
    }
  }

  void textured(const Shape& shape) {
    const Sprite& sprite = *shape.sprite();
    const glm::vec2 whole = sprite.texture->size();
    const glm::vec2 first = glm::vec2(sprite.at.x, whole.y - sprite.at.y - sprite.size.y) / whole, size = sprite.size / whole;
    const bool picture = shape.settings().form == Shape::Form::Picture;
    project(picture ? turned(shape) : shape.look().points);
    const Color tint = picture ? shape.settings().color : shape.look().colors[0];
    for (const auto& corners : shape.mesh().triangles) {
      std::array<glm::vec2, 3> places;
      for (std::size_t i = 0; i < 3; ++i) places[i] = first + shape.mesh().corners[std::size_t(corners[i])].texture * size;
      cut(corners, {}, places, [&](const auto& triangle, const auto&, const auto& places) { raster_.fill(triangle, places, *sprite.texture, tint); });
    }
  }

  void shadow(const Shape& shape) {
    const auto& look = shape.look();
    const Sunshine& sun = look.sunshine;
    std::vector<glm::vec3> fallen;
    for (const auto& point : look.points) fallen.push_back(point - sun.along * (std::max(0.0f, point.y - sun.ground) / sun.along.y));
    project(fallen);
    for (const auto& corners : shape.mesh().triangles) {
      const auto [a, b, c] = pick(look.points, corners);
      if (glm::dot(glm::cross(b - a, c - a), sun.along) >= 0) continue;  // one side of it is enough
      cut(corners, {}, {}, [&](const auto& triangle, const auto&, const auto&) { raster_.shade(triangle, sun.inShadow()); }, false);
    }
  }

private:
  const Lens& lens_;
  Raster& raster_;
  std::vector<glm::vec3> seen_;
  std::vector<Raster::Point> points_;
  bool whole_ = true;  // nothing of it lies behind the lens

  template <class T>
  static std::array<T, 3> pick(const std::vector<T>& values, const std::array<int, 3>& corners) {
    return {values[std::size_t(corners[0])], values[std::size_t(corners[1])], values[std::size_t(corners[2])]};
  }

  // A picture turns to the viewer, but doesn't lean back.
  std::vector<glm::vec3> turned(const Shape& picture) const {
    const glm::mat4& place = picture.look().toWorld;
    const glm::vec3 right = glm::vec3(lens_.view[0].x, lens_.view[1].x, lens_.view[2].x) * glm::length(place[0]), up(0, glm::length(place[1]), 0);
    std::vector<glm::vec3> points;
    for (const auto& corner : picture.mesh().corners) points.push_back(glm::vec3(place[3]) + right * corner.at.x + up * corner.at.y);
    return points;
  }

  void project(const std::vector<glm::vec3>& world) {
    seen_.clear();
    points_.clear();
    whole_ = true;
    for (const auto& point : world) {
      const glm::vec3 seen = seen_.emplace_back(lens_.seen(point));
      points_.push_back(lens_.onPicture(seen));
      whole_ = whole_ && seen.z >= lens_.settings.nearClip;
    }
  }

  template <class Draw>
  void cut(const std::array<int, 3>& corners, const std::array<Color, 3>& colors, const std::array<glm::vec2, 3>& places, const Draw& draw,
           bool oneSided = true) {
    const auto seen = pick(seen_, corners);
    const auto left = inFront({Corner{seen[0], colors[0], places[0]}, {seen[1], colors[1], places[1]}, {seen[2], colors[2], places[2]}},
                              lens_.settings.nearClip);
    for (std::size_t i = 2; i < left.size(); ++i) {
      const auto &a = left[0], &b = left[i - 1], &c = left[i];
      const Raster::Triangle triangle{lens_.onPicture(a.seen), lens_.onPicture(b.seen), lens_.onPicture(c.seen)};
      if (!oneSided || !facesAway(triangle)) draw(triangle, std::array{a.color, b.color, c.color}, std::array{a.texture, b.texture, c.texture});
    }
  }
};

}  // namespace

void View::paint(Raster& raster, const std::vector<const Shape*>& shapes) const {
  Drawing drawing(lens_, raster);
  std::vector<const Shape*> textured;
  for (const auto* shape : shapes)
    if (shape->sprite()) textured.push_back(shape);
    else drawing.solid(*shape);
  const auto distance = [&](const Shape* shape) { return -lens_.seen(shape->look().middle).z; };
  std::ranges::stable_sort(textured, {}, distance);
  for (const auto* shape : textured) drawing.textured(*shape);
  for (const auto* shape : shapes)
    if (shape->settings().shadow && shape->settings().form != Shape::Form::Ground && shape->look().sunshine.shadows) drawing.shadow(*shape);
}

const std::shared_ptr<Texture>& View::draw(const Camera& camera, const Space& world) {
  const Lens lens(camera);
  std::vector<const Shape*> still, moving;
  std::vector<std::pair<std::int32_t, std::uint32_t>> stillContent, allContent;
  for (Shape* shape : world.shapes) {
    if (!(lens.settings.culling & layers::mask(shape->node().layer))) continue;
    shape->refresh(world.sunshineOn(shape->node().layer));
    if (!lens.reaches(shape->look().middle, shape->look().radius)) continue;
    allContent.emplace_back(shape->instanceId(), shape->version());
    if (shape->restless()) {
      moving.push_back(shape);
    } else {
      still.push_back(shape);
      stillContent.push_back(allContent.back());
    }
  }

  const bool sameLens = lens == lens_;
  if (sameLens && picture_ && allContent == all_.content) return picture_;
  lens_ = lens;
  if (!sameLens || stillContent != still_.content) {
    still_.raster.clear(lens.pixels);
    paint(still_.raster, still);
  }
  still_.content = std::move(stillContent);
  all_.content = std::move(allContent);
  if (moving.empty()) {
    show(still_.raster);
  } else {
    all_.raster = still_.raster;
    paint(all_.raster, moving);
    show(all_.raster);
  }
  return picture_;
}

void View::show(const Raster& raster) {
  if (!picture_ || picture_->size() != raster.size()) picture_ = std::make_shared<Texture>(raster.size());
  const auto& settings = lens_.settings;
  const Color behind = settings.clear == Camera::Clear::Nothing ? Color::clear : settings.background;
  const float growth = 1 / (settings.mistTo - settings.mistFrom);
  const glm::vec3 up(lens_.view[1]);  // as the camera sees it
  auto pixel = picture_->edit().begin();
  std::size_t i = 0;
  for (int y = 0; y < raster.size().y; ++y) {
    Color empty = behind;
    if (settings.clear == Camera::Clear::Sky) {
      const glm::vec3 along = glm::normalize(glm::vec3(0, (1 - 2 * (float(y) + 0.5f) / float(raster.size().y)) * lens_.half.y, 1));
      empty = settings.horizon.mixed(settings.background, glm::dot(along, up) * 2);
    }
    for (int x = 0; x < raster.size().x; ++x, ++i, ++pixel) {
      const float nearness = raster.nearness()[i];
      if (nearness == 0) {
        *pixel = empty;
        continue;
      }
      const float mist = std::clamp((lens_.distance(nearness) - settings.mistFrom) * growth, 0.0f, 1.0f);
      *pixel = mist > 0 ? raster.colors()[i].mixed(settings.horizon, mist) : raster.colors()[i];
      pixel->a = 255;
    }
  }
}

}  // namespace world
