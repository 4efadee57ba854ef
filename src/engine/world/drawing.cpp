#include "engine/world/drawing.h"

#include <algorithm>
#include <array>
#include <functional>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/vec3.hpp>

#include "engine/parallel.h"
#include "engine/texture.h"

namespace world {

namespace {

template <class T>
std::array<T, 3> pick(const std::vector<T>& values, const std::array<int, 3>& corners) {
  return {values[std::size_t(corners[0])], values[std::size_t(corners[1])], values[std::size_t(corners[2])]};
}

struct Corner {
  glm::vec3 seen;
  Color color;
  glm::vec2 place{0};
};

// Cuts off the part of a triangle that is behind the camera or too near. Returns the corners of the rest: three, four or none.
std::vector<Corner> inFront(const std::array<Corner, 3>& corners, float near) {
  std::vector<Corner> left;
  for (std::size_t i = 0; i < 3; ++i) {
    const Corner &from = corners[i], &to = corners[(i + 1) % 3];
    if (from.seen.z >= near) left.push_back(from);
    if ((from.seen.z >= near) == (to.seen.z >= near)) continue;
    const float share = (near - from.seen.z) / (to.seen.z - from.seen.z);
    left.push_back(
        {glm::mix(from.seen, to.seen, share), from.color.mixed(to.color, share), glm::mix(from.place, to.place, share)});
  }
  return left;
}

std::pair<glm::vec2, glm::vec2> bounds(const Raster::Triangle& triangle) {
  const glm::vec2 a = triangle.points[0].at, b = triangle.points[1].at, c = triangle.points[2].at;
  return {glm::min(glm::min(a, b), c), glm::max(glm::max(a, b), c)};
}

// Returns twice the triangle's area: positive if the camera sees the front, negative if it sees the back.
float facing(const std::array<Raster::Point, 3>& points) {
  const glm::vec2 ab = points[1].at - points[0].at, ac = points[2].at - points[0].at;
  return ab.x * ac.y - ac.x * ab.y;
}

// Returns the texture whose pixels are about as large as those of the screen. A larger texture would flicker when the figure
// moves. `places` are the triangle's corners on the texture, and `area` is twice its area on the screen.
const Texture& textureFor(const Surface& surface, const std::array<glm::vec2, 3>& places, float area) {
  const glm::vec2 size = surface.textures.front()->size(), ab = (places[1] - places[0]) * size,
                  ac = (places[2] - places[0]) * size;
  float texels = std::abs(ab.x * ac.y - ac.x * ab.y);
  std::size_t level = 0;
  for (; texels > 2 * area && level + 1 < surface.textures.size(); texels /= 4) ++level;
  return *surface.textures[level];
}

bool visible(const Raster::Triangle& triangle, glm::vec2 size) {
  const auto [min, max] = bounds(triangle);
  // Distant figures have many triangles that lie between the middles of two pixels. They cover neither.
  const glm::vec2 first = glm::ceil(min - 0.5f), end = glm::ceil(max - 0.5f);
  return first.x < end.x && first.y < end.y && max.x > 0 && max.y > 0 && min.x < size.x && min.y < size.y &&
         facing(triangle.points) != 0;
}

}  // namespace

// Collects the triangles of several shapes.
class Drawing::Part {
public:
  std::vector<Raster::Triangle> triangles;
  std::vector<Raster::TexturedTriangle> textured;

  explicit Part(const Lens& lens) : lens_(lens) {}
  void addSolid(const Shape& shape);
  void addTextured(const Shape& shape);
  void addShadow(const Shape& shape);

private:
  using Corners = std::array<int, 3>;

  const Lens& lens_;
  // Corners of the shape that is being added: in camera coordinates, and in pixels.
  std::vector<glm::vec3> seen_;
  std::vector<Raster::Point> points_;
  bool whole_ = true;  // true if the whole shape is in front of the camera

  std::vector<glm::vec3> turned(const Shape& picture) const;
  void project(const std::vector<glm::vec3>& world);

  // If a triangle with these corners can be visible, appends it to the list `to`. If a part of the triangle is behind the camera,
  // appends only the part in front of the camera, which can consist of two triangles.
  template <class Triangle>
  void add(const Corners& corners, Triangle triangle, std::vector<Triangle>& to) const;
};

Drawing::Drawing(const Lens& lens, const std::vector<const Shape*>& shapes) : lens_(lens) {
  std::vector<const Shape*> solids, flat;
  std::size_t count = 0;
  for (const auto* shape : shapes) {
    (shape->sprite() ? flat : solids).push_back(shape);
    count += shape->mesh()->triangles.size();
  }
  constexpr std::size_t parts = 8;
  triangles_.plain.resize(2 * parts);  // first the triangles of shapes, then those of shadows
  triangles_.figures.resize(parts);
  const auto fill = [&](int i) {
    const bool shadows = i >= int(parts);
    const std::size_t part = std::size_t(i) % parts;
    const auto& all = shadows ? shapes : solids;
    Part drawn(lens);
    drawn.triangles.reserve(count / parts);
    for (std::size_t at = all.size() * part / parts; at < all.size() * (part + 1) / parts; ++at)
      shadows ? drawn.addShadow(*all[at]) : drawn.addSolid(*all[at]);
    triangles_.plain[std::size_t(i)] = std::move(drawn.triangles);
    if (!shadows) triangles_.figures[part] = std::move(drawn.textured);
  };
  inParallel(2 * int(parts), fill, count < 3000);

  const auto distance = [&](const Shape* shape) { return lens.toCamera(shape->middle()).z; };
  std::ranges::stable_sort(flat, std::greater(), distance);
  Part drawn(lens);
  for (const auto* shape : flat) drawn.addTextured(*shape);
  triangles_.sprites = std::move(drawn.textured);
}

template <class Triangle>
void Drawing::Part::add(const Corners& corners, Triangle triangle, std::vector<Triangle>& to) const {
  if (whole_) {
    triangle.points = pick(points_, corners);
    if (visible(triangle, lens_.pixels)) to.push_back(triangle);
    return;
  }
  constexpr bool isTextured = std::same_as<Triangle, Raster::TexturedTriangle>;
  std::array<Corner, 3> all;
  for (std::size_t i = 0; i < 3; ++i) {
    all[i] = {seen_[std::size_t(corners[i])], triangle.colors[i]};
    if constexpr (isTextured) all[i].place = triangle.places[i];
  }
  const auto left = inFront(all, lens_.settings.nearClip);
  for (std::size_t i = 2; i < left.size(); ++i) {
    const auto &a = left[0], &b = left[i - 1], &c = left[i];
    triangle.points = {lens_.toPixels(a.seen), lens_.toPixels(b.seen), lens_.toPixels(c.seen)};
    triangle.colors = {a.color, b.color, c.color};
    if constexpr (isTextured) triangle.places = {a.place, b.place, c.place};
    if (visible(triangle, lens_.pixels)) to.push_back(triangle);
  }
}

Tiles Drawing::covered() const {
  const auto add = [](const auto& triangles, Tiles& to) {
    for (const auto& triangle : triangles) std::apply([&](auto min, auto max) { to.add(min, max); }, bounds(triangle));
  };
  std::vector<Tiles> parts(triangles_.plain.size(), Tiles(lens_.pixels));
  std::size_t count = 0;
  for (const auto& triangles : triangles_.plain) count += triangles.size();
  const auto addPart = [&](int i) {
    const std::size_t part = std::size_t(i);
    add(triangles_.plain[part], parts[part]);
    if (part < triangles_.figures.size()) add(triangles_.figures[part], parts[part]);
  };
  inParallel(int(parts.size()), addPart, count < 3000);
  Tiles all(lens_.pixels);
  add(triangles_.sprites, all);
  for (const auto& part : parts) all.add(part);
  return all;
}

void Drawing::Part::addSolid(const Shape& shape) {
  project(shape.look().points);
  for (const auto& corners : shape.mesh()->triangles) {
    const float area = facing(pick(points_, corners));
    if (whole_ && area <= 0) continue;
    const auto colors = pick(shape.look().colors, corners);
    if (!shape.texture()) {
      add(corners, Raster::Triangle{{}, colors}, triangles);
      continue;
    }
    Raster::TexturedTriangle triangle{{{}, colors, Raster::Kind::Textured}, {}, nullptr};
    for (std::size_t i = 0; i < 3; ++i) triangle.places[i] = shape.mesh()->corners[std::size_t(corners[i])].texture;
    triangle.texture = &textureFor(*shape.settings().surface, triangle.places, whole_ ? area : 1e9f);
    add(corners, triangle, textured);
  }
}

void Drawing::Part::addTextured(const Shape& shape) {
  const Sprite& sprite = *shape.sprite();
  const glm::vec2 whole = sprite.texture->size();
  const glm::vec2 first = glm::vec2(sprite.at.x, whole.y - sprite.at.y - sprite.size.y) / whole, size = sprite.size / whole;
  const bool upright = shape.settings().form == Shape::Form::Picture;
  const Color tint = upright ? shape.settings().color : shape.look().colors[0];
  project(upright ? turned(shape) : shape.look().points);
  for (const auto& corners : shape.mesh()->triangles) {
    Raster::TexturedTriangle triangle{{{}, {tint, tint, tint}}, {}, sprite.texture.get()};
    const glm::vec2 scale = shape.settings().spriteScale, offset = shape.settings().spriteOffset;
    for (std::size_t i = 0; i < 3; ++i)
      triangle.places[i] = first + (shape.mesh()->corners[std::size_t(corners[i])].texture * scale + offset) * size;
    if (scale != glm::vec2(1) || offset != glm::vec2(0)) triangle.tileFrom = first * whole, triangle.tileSize = size * whole;
    add(corners, triangle, textured);
  }
}

void Drawing::Part::addShadow(const Shape& shape) {
  if (!shape.castsShadow()) return;
  const auto& look = shape.look();
  const Sunshine& sun = shape.sunshine();
  std::vector<glm::vec3> fallen;
  for (const auto& point : look.points)
    fallen.push_back(point - sun.along * (std::max(0.0f, point.y - sun.ground) / sun.along.y));
  project(fallen);
  const Color left = sun.inShadow();
  // Adds only triangles that face the sun, because the back of a closed body would cast the same shadow.
  for (const auto& corners : shape.mesh()->triangles) {
    const auto [a, b, c] = pick(look.points, corners);
    if (std::max({a.y, b.y, c.y}) < sun.ground) continue;
    if (glm::dot(glm::cross(b - a, c - a), sun.along) < 0)
      add(corners, Raster::Triangle{{}, {left, left, left}, Raster::Kind::Shadow}, triangles);
  }
}

// Returns the corners of an upright picture that is turned towards the camera, in world coordinates.
std::vector<glm::vec3> Drawing::Part::turned(const Shape& picture) const {
  const glm::mat4 toWorld = lens_.facing(picture.bones().front());
  std::vector<glm::vec3> points;
  for (const auto& corner : picture.mesh()->corners) points.push_back(toWorld * glm::vec4(corner.at, 1));
  return points;
}

void Drawing::Part::project(const std::vector<glm::vec3>& world) {
  seen_.resize(world.size());
  points_.resize(world.size());
  whole_ = true;
  for (std::size_t i = 0; i < world.size(); ++i) {
    seen_[i] = lens_.toCamera(world[i]);
    points_[i] = lens_.toPixels(seen_[i]);
    whole_ = whole_ && seen_[i].z >= lens_.settings.nearClip;
  }
}

}  // namespace world
