#include "engine/world/mesh.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <numbers>
#include <utility>

namespace {

constexpr int roundSides = 10;  // from here on the sides blend into one round surface

// Corners of half a size from the middle, in order around.
std::vector<glm::vec2> ring(glm::vec2 size, int sides) {
  std::vector<glm::vec2> points;
  for (int i = 0; i < sides; ++i) {
    const float angle = (float(i) + 0.5f) * 2 * std::numbers::pi_v<float> / float(sides);
    points.push_back(glm::vec2(std::sin(angle), std::cos(angle)) * size / 2.0f);
  }
  return points;
}

glm::vec3 raised(glm::vec2 point, float height) { return {point.x, height, point.y}; }

}  // namespace

int Mesh::add(glm::vec3 at, glm::vec3 normal, glm::vec2 texture) {
  corners.push_back({at, normal, texture});
  return int(corners.size()) - 1;
}

// Seen from outside all triangles turn the same way round.
void Mesh::triangle(int a, int b, int c) {
  const auto at = [this](int corner) { return corners[std::size_t(corner)].at; };
  const glm::vec3 facing = glm::cross(at(b) - at(a), at(c) - at(a));
  if (glm::dot(facing, facing) < 1e-12f) return;  // a side that ends in a point
  if (glm::dot(facing, corners[std::size_t(a)].normal) < 0) std::swap(b, c);
  triangles.insert(triangles.end(), {a, b, c});
}

void Mesh::finish() {
  min = max = corners.front().at;
  for (const auto& corner : corners) {
    min = glm::min(min, corner.at);
    max = glm::max(max, corner.at);
  }
}

Mesh Mesh::standing(std::vector<glm::vec2> outline, float height, glm::vec2 top, bool smooth) {
  Mesh mesh;
  const auto count = outline.size();
  const auto normal = [&](std::size_t i) {  // of the side from corner i to the next
    const glm::vec2 from = outline[i % count], to = outline[(i + 1) % count];
    const glm::vec3 along = raised(to - from, 0) + raised((to - from) * top, 0);
    const glm::vec3 rise = raised((from + to) / 2.0f * (top - 1.0f), height);
    const glm::vec3 facing = glm::normalize(glm::cross(rise, along));
    return glm::dot(facing, raised(from + to, 0)) < 0 ? -facing : facing;
  };
  for (std::size_t i = 0; i < count; ++i) {
    const glm::vec2 from = outline[i], to = outline[(i + 1) % count];
    const glm::vec3 own = normal(i);
    const glm::vec3 first = smooth ? glm::normalize(own + normal(i + count - 1)) : own, second = smooth ? glm::normalize(own + normal(i + 1)) : own;
    const int a = mesh.add(raised(from, 0), first), b = mesh.add(raised(to, 0), second);
    const int c = mesh.add(raised(to * top, height), second), d = mesh.add(raised(from * top, height), first);
    mesh.triangle(a, b, c);
    mesh.triangle(a, c, d);
  }
  for (const float y : {0.0f, height}) {  // a roof is seen from below, too
    const glm::vec2 scale = y == 0 ? glm::vec2(1) : top;
    const int middle = mesh.add({0, y, 0}, {0, y == 0 ? -1 : 1, 0});
    for (std::size_t i = 0; i < count; ++i) {
      const int a = mesh.add(raised(outline[i] * scale, y), mesh.corners[std::size_t(middle)].normal);
      const int b = mesh.add(raised(outline[(i + 1) % count] * scale, y), mesh.corners[std::size_t(middle)].normal);
      mesh.triangle(middle, a, b);
    }
  }
  mesh.footprint = std::move(outline);
  mesh.finish();
  return mesh;
}

Mesh Mesh::pillar(glm::vec3 size, int sides, glm::vec2 top) {
  sides = std::clamp(sides, 3, 64);
  return standing(ring({size.x, size.z}, sides), size.y, top, sides >= roundSides);
}

Mesh Mesh::box(glm::vec3 size, glm::vec2 top) {
  const glm::vec2 half = glm::vec2(size.x, size.z) / 2.0f;
  return standing({half, {half.x, -half.y}, -half, {-half.x, half.y}}, size.y, top, false);
}

Mesh Mesh::ball(glm::vec3 size) {
  constexpr int rings = 8, sides = 14;
  Mesh mesh;
  for (int i = 0; i <= rings; ++i)
    for (int j = 0; j <= sides; ++j) {
      const float up = float(i) * std::numbers::pi_v<float> / rings, around = float(j) * 2 * std::numbers::pi_v<float> / sides;
      const glm::vec3 way{std::sin(up) * std::sin(around), -std::cos(up), std::sin(up) * std::cos(around)};
      mesh.add((way + glm::vec3(0, 1, 0)) * size / 2.0f, glm::normalize(way / size));
    }
  for (int i = 0; i < rings; ++i)
    for (int j = 0; j < sides; ++j) {
      const int a = i * (sides + 1) + j, b = a + sides + 1;
      mesh.triangle(a, a + 1, b + 1);
      mesh.triangle(a, b + 1, b);
    }
  mesh.footprint = ring(glm::vec2(size.x, size.z) * 0.8f, sides);
  mesh.finish();
  return mesh;
}

Mesh Mesh::ground(glm::vec2 size, bool round) {
  constexpr int parts = 24;
  Mesh mesh;
  for (int i = 0; i <= parts; ++i)
    for (int j = 0; j <= parts; ++j) {
      glm::vec2 at = glm::vec2(i, j) / float(parts) * 2.0f - 1.0f;
      const float far = std::max(std::abs(at.x), std::abs(at.y));
      if (round && far > 0) at *= far / glm::length(at);  // squares around the middle become circles
      mesh.add(raised(at * size / 2.0f, 0), {0, 1, 0}, glm::vec2(i, parts - j) / float(parts));
    }
  for (int i = 0; i < parts; ++i)
    for (int j = 0; j < parts; ++j) {
      const int a = i * (parts + 1) + j, b = a + parts + 1;
      mesh.triangle(a, a + 1, b + 1);
      mesh.triangle(a, b + 1, b);
    }
  mesh.finish();
  return mesh;
}

Mesh Mesh::card(glm::vec2 size) {
  Mesh mesh;
  const float half = size.x / 2;
  const glm::vec3 facing(0, 0, -1);
  mesh.add({-half, 0, 0}, facing, {0, 1});
  mesh.add({half, 0, 0}, facing, {1, 1});
  mesh.add({half, size.y, 0}, facing, {1, 0});
  mesh.add({-half, size.y, 0}, facing, {0, 0});
  mesh.triangle(0, 1, 2);
  mesh.triangle(0, 2, 3);
  mesh.footprint = ring(glm::vec2(size.x * 0.6f), 12);
  mesh.finish();
  return mesh;
}
