/*
 * Builds the corners and triangles of simple shapes. Each static function starts from an empty
 * mesh, reserves space with expect(), fills in corners with add() and joins them with triangle(),
 * directly or through facet() or prism(). Corners come first, because triangle() reads the normal
 * of a stored corner to choose the winding order. The shapes are returned without spheres;
 * enclose() derives those from the final corners.
 */
#include "engine/world/mesh.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <numbers>
#include <utility>

namespace world {

namespace {

constexpr int roundSides = 10;  // a pillar with at least this number of sides is shaded smoothly, so it looks round
constexpr float turn = 2 * std::numbers::pi_v<float>;

// Turns a point of a ground plan into a place in the world: the plan's y becomes z, and `height`
// becomes y.
glm::vec3 raised(glm::vec2 point, float height) { return {point.x, height, point.y}; }

}  // namespace

// Puts a box around the corners of each bone, then a sphere around the box. The sphere reaches the
// box's corners, so it can be larger than necessary.
void Mesh::enclose() {
  struct Box {
    // Starts inside out, so that the first corner replaces both ends. A box that stays this way
    // marks a bone without corners.
    glm::vec3 min{1e9f}, max{-1e9f};
  };
  // One box exists from the start, so even an empty mesh gets a sphere, with radius -1.
  std::vector<Box> boxes(1);
  for (const auto& corner : corners)
    for (std::size_t i = 0; i < corner.bones.size(); ++i) {
      // Unused entries name bone 0 with weight 0. Without this check, they would enlarge the
      // sphere of bone 0.
      if (corner.weights[i] == 0) continue;
      if (corner.bones[i] >= boxes.size()) boxes.resize(corner.bones[i] + 1u);
      auto& [min, max] = boxes[corner.bones[i]];
      min = glm::min(min, corner.at);
      max = glm::max(max, corner.at);
    }
  spheres.clear();
  for (const auto& [min, max] : boxes) spheres.push_back({(min + max) / 2.0f, min.x > max.x ? -1 : glm::distance(min, max) / 2});
}

void Mesh::expect(std::size_t corners, std::size_t triangles) {
  this->corners.reserve(corners);
  this->triangles.reserve(triangles);
}

int Mesh::add(glm::vec3 at, glm::vec3 normal, glm::vec2 texture) {
  corners.push_back({.at = at, .normal = normal, .texture = texture});
  return int(corners.size()) - 1;
}

// Adds a triangle whose front is on the side that the normal of `a` points to. The normals of `b`
// and `c` don't count.
void Mesh::triangle(int a, int b, int c) {
  const auto at = [this](int corner) { return corners[std::size_t(corner)].at; };
  const glm::vec3 facing = glm::cross(at(b) - at(a), at(c) - at(a));
  if (glm::dot(facing, facing) < 1e-12f) return;  // skips triangles without an area, for example at the tip of a pyramid
  if (glm::dot(facing, corners[std::size_t(a)].normal) < 0) std::swap(b, c);
  triangles.push_back({a, b, c});
}

void Mesh::facet(glm::vec3 a, glm::vec3 b, glm::vec3 c, glm::vec3 d, glm::vec3 outside) {
  // The diagonals still give a direction if two neighbouring corners coincide, as at a tip. Then
  // one of the two triangles below has no area, and triangle() skips it.
  const glm::vec3 across = glm::cross(c - a, d - b);
  if (glm::dot(across, across) < 1e-12f) return;
  const glm::vec3 normal = glm::normalize(glm::dot(across, outside) < 0 ? -across : across);
  const int first = add(a, normal);
  for (const auto& other : {b, c, d}) add(other, normal);
  triangle(first, first + 1, first + 2);
  triangle(first, first + 2, first + 3);
}

// Joins an outline at the base with a scaled copy of it at `height`. The outline must surround (0,
// 0), because the normals and both ends are worked out from there.
Mesh Mesh::prism(const std::vector<glm::vec2>& outline, float height, glm::vec2 top, bool smooth) {
  const auto count = outline.size();
  Mesh mesh;
  // Each side has 4 corners, and each end has one per side plus its middle. A box gets 4 * 4 + 2 *
  // 5 = 26 corners.
  mesh.expect(6 * count + 2, 4 * count);
  const auto point = [&](std::size_t i) { return outline[i % count]; };
  const auto normal = [&](std::size_t i) {  // normal of the side between the corners i and i + 1
    const glm::vec2 from = point(i), to = point(i + 1), middle = (from + to) / 2.0f;
    // `along` adds the lower and the upper edge, so it keeps its length at a tip, where the upper
    // edge is 0. `rise` leads from the middle of the lower edge to the middle of the upper one.
    const glm::vec3 along = raised((to - from) * (1.0f + top), 0), rise = raised(middle * (top - 1.0f), height);
    const glm::vec3 facing = glm::normalize(glm::cross(rise, along));
    return glm::dot(facing, raised(middle, 0)) < 0 ? -facing : facing;
  };
  for (std::size_t i = 0; i < count; ++i) {
    const glm::vec2 from = point(i), to = point(i + 1);
    const glm::vec3 own = normal(i);
    // Averages the normals of the two sides that meet here, so both get the same shading at their
    // common edge. Adding `count` before subtracting 1 keeps the unsigned index from dropping
    // below 0 at the first side.
    const glm::vec3 first = smooth ? glm::normalize(own + normal(i + count - 1)) : own,
                    second = smooth ? glm::normalize(own + normal(i + 1)) : own;
    const int a = mesh.add(raised(from, 0), first), b = mesh.add(raised(to, 0), second);
    const int c = mesh.add(raised(to * top, height), second), d = mesh.add(raised(from * top, height), first);
    mesh.triangle(a, b, c);
    mesh.triangle(a, c, d);
  }
  // The ends need their own corners, because their normals are vertical. If the upper end is a tip
  // or a ridge, its triangles have no area and triangle() drops them.
  for (const bool upper : {false, true}) {
    const glm::vec2 scale = upper ? top : glm::vec2(1);
    const glm::vec3 facing(0, upper ? 1 : -1, 0);
    const int middle = mesh.add({0, upper ? height : 0, 0}, facing);
    for (const auto& corner : outline) mesh.add(raised(corner * scale, upper ? height : 0), facing);
    for (int i = 0; i < int(count); ++i) mesh.triangle(middle, middle + 1 + i, middle + 1 + (i + 1) % int(count));
  }
  return mesh;
}

Mesh Mesh::box(glm::vec3 size, glm::vec2 top) {
  const glm::vec2 half = glm::vec2(size.x, size.z) / 2.0f;
  return prism({half, {half.x, -half.y}, -half, {-half.x, half.y}}, size.y, top, false);
}

Mesh Mesh::pillar(glm::vec3 size, int sides, glm::vec2 top) {
  std::vector<glm::vec2> outline;
  for (int i = 0; i < sides; ++i) {
    // The half step turns flat sides towards the axes: with 4 sides, the corners are at 45, 135,
    // 225 and 315 degrees. They lie on an ellipse as wide as `size`, so such a pillar is only
    // about 0.71 times as wide.
    const float angle = (float(i) + 0.5f) * turn / float(sides);
    outline.push_back(glm::vec2(std::sin(angle) * size.x, std::cos(angle) * size.z) / 2.0f);
  }
  return prism(outline, size.y, top, sides >= roundSides);
}

Mesh Mesh::ball(glm::vec3 size) {
  constexpr int rings = 6, sides = 10;
  Mesh mesh;
  mesh.expect((rings + 1) * (sides + 1), 2 * rings * sides);
  for (int i = 0; i <= rings; ++i)
    for (int j = 0; j <= sides; ++j) {
      const float up = float(i) * turn / 2 / rings, around = float(j) * turn / sides;
      const glm::vec3 way{std::sin(up) * std::sin(around), -std::cos(up), std::sin(up) * std::cos(around)};
      // Adding 1 to y moves the lowest point from -1 to 0, onto the base. Dividing by `size` keeps
      // the normals upright to the surface if the ball is stretched; no part of `size` may be 0.
      mesh.add((way + glm::vec3(0, 1, 0)) * size / 2.0f, glm::normalize(way / size));
    }
  for (int i = 0; i < rings; ++i)
    for (int j = 0; j < sides; ++j) {
      const int a = i * (sides + 1) + j, b = a + sides + 1;
      mesh.triangle(a, a + 1, b + 1);
      mesh.triangle(a, b + 1, b);
    }
  return mesh;
}

Mesh Mesh::roof(glm::vec3 size, float ridge, float upturn) {
  constexpr std::array heights{0.0f, 0.4f, 1.0f};
  constexpr std::array along{-1.0f, -0.65f, 0.65f, 1.0f};
  constexpr auto facets = 4 * (along.size() - 1) * (heights.size() - 1) + 1;
  Mesh mesh;
  mesh.expect(4 * facets, 2 * facets);
  // `u` runs along a side from -1 to 1, and `t` from the eaves (0) to the ridge (1). Sides 2 and 3
  // are sides 0 and 1, mirrored through the middle.
  const auto corner = [&](int side, float u, float t) {
    const glm::vec2 half(std::lerp(size.x, size.x * ridge, t) / 2, std::lerp(size.z, 0.0f, t) / 2);
    // Only the ends of a side are lifted, less and less towards the ridge: at t = 0.4, 0.36 of
    // `upturn` remains.
    const float lift = std::abs(u) == 1 ? upturn * (1 - t) * (1 - t) : 0;
    // The factors add up to 1, so the ridge is at size.y. At t = 0.4 the height is 0.292 of it,
    // which makes the lower part flatter than the upper.
    const float height = size.y * (0.55f * t + 0.45f * t * t) + lift;
    const glm::vec2 place = side % 2 ? glm::vec2(half.x, u * half.y) : glm::vec2(u * half.x, half.y);
    return raised(side < 2 ? place : -place, height);
  };
  for (int side = 0; side < 4; ++side)
    for (std::size_t i = 0; i + 1 < along.size(); ++i)
      for (std::size_t j = 0; j + 1 < heights.size(); ++j)
        mesh.facet(corner(side, along[i], heights[j]), corner(side, along[i + 1], heights[j]),
                   corner(side, along[i + 1], heights[j + 1]), corner(side, along[i], heights[j + 1]),
                   corner(side, 0, 0) + glm::vec3(0, 0.01f, 0));
  const glm::vec3 half(size.x / 2, 0, size.z / 2), across(half.x, 0, -half.z);
  mesh.facet(half, across, -half, -across, {0, -1, 0});  // closes the roof from below
  return mesh;
}

Mesh Mesh::ground(glm::vec2 size, glm::ivec2 parts, bool round) {
  Mesh mesh;
  mesh.expect(std::size_t((parts.x + 1) * (parts.y + 1)), std::size_t(2 * parts.x * parts.y));
  for (int i = 0; i <= parts.x; ++i)
    for (int j = 0; j <= parts.y; ++j) {
      glm::vec2 at = glm::vec2(i, j) / glm::vec2(parts) * 2.0f - 1.0f;
      // Points with the same `far` form a square, which becomes a circle with this radius: (1, 1)
      // moves to about (0.71, 0.71). The middle is left out, because its length is 0.
      const float far = std::max(std::abs(at.x), std::abs(at.y));
      if (round && far > 0) at *= far / glm::length(at);  // moves the points inwards, so that the square becomes a circle
      mesh.add(raised(at * size / 2.0f, 0), {0, 1, 0}, glm::vec2(i, parts.y - j) / glm::vec2(parts));
    }
  for (int i = 0; i < parts.x; ++i)
    for (int j = 0; j < parts.y; ++j) {
      // `b` is the neighbour of `a` in the next column, as each column has parts.y + 1 corners.
      const int a = i * (parts.y + 1) + j, b = a + parts.y + 1;
      mesh.triangle(a, a + 1, b + 1);
      mesh.triangle(a, b + 1, b);
    }
  return mesh;
}

Mesh Mesh::arrows(glm::vec3 size) {
  Mesh mesh;
  // Rounds down, but gives at least one arrow: a length of 10 with a distance of 3 gives 3 arrows.
  const int count = std::max(1, int(size.z / size.y));
  mesh.expect(std::size_t(3 * count), std::size_t(count));
  for (int i = 0; i < count; ++i) {
    // An arrow fills the first half of its distance, and the rest is the gap before the next one.
    const float from = float(i) * size.y, to = from + size.y / 2;
    const int tip = mesh.add({0, 0, to}, {0, 1, 0});
    mesh.add({size.x / 2, 0, from}, {0, 1, 0});
    mesh.add({-size.x / 2, 0, from}, {0, 1, 0});
    mesh.triangle(tip, tip + 1, tip + 2);
  }
  return mesh;
}

Mesh Mesh::card(glm::vec2 size) {
  Mesh mesh;
  const float half = size.x / 2;
  const glm::vec3 facing(0, 0, -1);
  // The texture's y counts from the top, so the lower corners have 1.
  mesh.add({-half, 0, 0}, facing, {0, 1});
  mesh.add({half, 0, 0}, facing, {1, 1});
  mesh.add({half, size.y, 0}, facing, {1, 0});
  mesh.add({-half, size.y, 0}, facing, {0, 0});
  mesh.triangle(0, 1, 2);
  mesh.triangle(0, 2, 3);
  return mesh;
}

}  // namespace world
