/*
 * Turns a shape's settings into a mesh, world matrices, an enclosing sphere and, on request, lit
 * corners. A change of the settings drops the mesh or only marks the results as outdated; the next
 * refresh() rebuilds what is needed and raises version_. look() and View's cached image compare
 * that number to see whether their results are still valid. refresh() has to run before mesh(),
 * bones(), middle() or look() are used, because they build on what it stored.
 */
#include "engine/world/shape.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/gtc/matrix_inverse.hpp>

#include "engine/engine.h"
#include "engine/world/skeleton.h"
#include "engine/world/space.h"

namespace world {

namespace {

// Returns a random value between 0 and 1, which changes smoothly from place to place. The same place always has the same value.
float patchiness(glm::vec2 place) {
  const auto at = [](glm::vec2 cell) {
    const float value = std::sin(glm::dot(cell, glm::vec2(12.9898f, 78.233f))) * 43758.547f;
    return value - std::floor(value);
  };
  // The share has no slope at the borders of a cell, so no crease shows there. For example, a
  // quarter of the way across it is 0.0625 * 2.5 = 0.156.
  const glm::vec2 cell = glm::floor(place), within = place - cell, share = within * within * (3.0f - 2.0f * within);
  const float low = std::lerp(at(cell), at(cell + glm::vec2(1, 0)), share.x);
  const float high = std::lerp(at(cell + glm::vec2(0, 1)), at(cell + glm::vec2(1, 1)), share.x);
  return std::lerp(low, high, share.y);
}

// Returns a vector of length 1, also for a normal without a length: a shape can have the scale 0, and a file can be wrong.
glm::vec3 unit(glm::vec3 normal) {
  const float length = glm::length(normal);
  // A length that isn't a number fails the comparison, and so also gives the upward vector.
  return length > 0 && length < 1e18f ? normal / length : glm::vec3(0, 1, 0);
}

}  // namespace

void Shape::onEnable() {
  space().shapes.join(*this);
  engine().redraw();
}

void Shape::onDisable() {
  space().shapes.leave(*this);
  engine().redraw();
}

void Shape::changed(Settings before) {
  // Effects change colours and sprites in each frame. That doesn't need a new mesh.
  if (settings_.patches.a == 0) before.color = settings_.color;
  // Copying new values into `before` hides these differences from the comparison below. With
  // patches, a new colour still counts, since make() mixes it into the corners.
  before.spriteScale = settings_.spriteScale;
  before.spriteOffset = settings_.spriteOffset;
  if (before != settings_) mesh_ = nullptr;
  isOutdated_ = true;
  engine().redraw();
}

Mesh Shape::made() const {
  const glm::vec2 flat(settings_.size.x, settings_.size.z);
  switch (settings_.form) {
    case Form::Box: return Mesh::box(settings_.size, settings_.top);
    case Form::Pillar: return Mesh::pillar(settings_.size, std::clamp(settings_.sides, 3, 64), settings_.top);
    case Form::Ball: return Mesh::ball(settings_.size);
    case Form::Roof: return Mesh::roof(settings_.size, settings_.ridge, settings_.upturn);
    case Form::Ground: {
      const bool plain = settings_.patches.a == 0 && !settings_.round;
      // Patches are colours of corners, so they need a finer grid. For example, a ground of 120 by
      // 10 with patchSize 30 gives 6 and 0.5, hence 6 by 2 parts.
      const glm::ivec2 parts = glm::clamp(glm::ivec2(flat / settings_.patchSize * 1.5f), 2, 48);
      return Mesh::ground(flat, plain ? glm::ivec2(1) : parts, settings_.round);
    }
    case Form::Arrows: return Mesh::arrows(settings_.size);
    case Form::Picture: return Mesh::card(settings_.size);
    case Form::Figure: break;
  }
  return {};
}

void Shape::make() {
  sprite_ = settings_.sprite.empty() ? nullptr : sprites().find(settings_.sprite);
  // The form may have been Figure before. Old matrices mustn't remain, because bones() prefers
  // them to toWorld_.
  skeleton_ = nullptr;
  bones_ = nullptr;
  if (settings_.form == Form::Figure) {
    const auto& surface = settings_.surface;
    if (surface && surface->bends) skeleton_ = node().getInParents<Skeleton>();
    if (skeleton_) bones_ = skeleton_->matrices();
    // Without a surface, or without the bones it needs, a figure gets an empty mesh instead of
    // null, because enclose() and look() read mesh_ unchecked.
    const bool isComplete = surface && (bones_ || !surface->bends);
    mesh_ = isComplete ? surface->mesh : std::make_shared<const Mesh>();
    return;
  }
  Mesh mesh = made();
  if (settings_.patches.a > 0)
    for (auto& corner : mesh.corners) {
      // Uses the node's matrix, because refresh() calls make() before it updates toWorld_. With
      // world coordinates, the pattern continues across neighbouring grounds of the same
      // patchSize.
      const glm::vec3 point = node().toWorld() * glm::vec4(corner.at, 1);
      corner.color = settings_.color.mixed(settings_.patches, patchiness(glm::vec2(point.x, point.z) / settings_.patchSize));
    }
  mesh.enclose();
  mesh_ = std::make_shared<const Mesh>(std::move(mesh));
}

// A shape that moved in frame 1000 counts as moving up to and including frame 1299.
bool Shape::hasMovedLately() const { return movedAt_ > 0 && engine().frame() < movedAt_ + 300; }

// With patches, the corners already contain the colour, so white keeps it from being multiplied in
// twice.
Color Shape::tint() const { return settings_.patches.a == 0 ? settings_.color : Color::white; }

void Shape::refresh(const Sunshine& sunshine) {
  if (!mesh_) make();
  const glm::mat4& toWorld = node().toWorld();
  // Must come before enclose(), which reads the matrices that this call updates.
  const std::uint32_t pose = skeleton_ ? skeleton_->refresh() : pose_;
  if (!isOutdated_ && toWorld_ == toWorld && pose_ == pose && sunshine_ == sunshine) return;
  // The first refresh() only places the shape, which doesn't count as a movement.
  if (version_ > 0 && (toWorld_ != toWorld || pose_ != pose)) movedAt_ = engine().frame();
  toWorld_ = toWorld;
  sunshine_ = sunshine;
  pose_ = pose;
  isOutdated_ = false;
  ++version_;
  enclose();
}

// Updates middle_ and radius_. Each corner lies between the positions to which its bones would move it, so a sphere around the
// moved spheres of all bones contains the shape.
void Shape::enclose() {
  const auto& spheres = mesh_->spheres;
  const auto moved = [&](std::size_t i) -> glm::vec3 { return bones()[i] * glm::vec4(spheres[i].middle, 1); };
  glm::vec3 min(1e9f), max(-1e9f);
  for (std::size_t i = 0; i < spheres.size(); ++i) {
    if (spheres[i].radius < 0) continue;
    min = glm::min(min, moved(i));
    max = glm::max(max, moved(i));
  }
  // If no sphere was usable, the two limits cancel out, so middle_ is 0 and radius_ stays 0.
  middle_ = (min + max) / 2.0f;
  radius_ = 0;
  for (std::size_t i = 0; i < spheres.size(); ++i) {
    if (spheres[i].radius < 0) continue;
    const glm::mat3 axes(bones()[i]);
    // The longest axis decides: with the scale (1, 2, 3), a radius of 2 counts as 6.
    const float scale = std::max({glm::length(axes[0]), glm::length(axes[1]), glm::length(axes[2])});
    radius_ = std::max(radius_, glm::distance(middle_, moved(i)) + spheres[i].radius * scale);
  }
}

std::span<const glm::mat4> Shape::bones() const { return bones_ ? std::span<const glm::mat4>(*bones_) : std::span(&toWorld_, 1); }

const std::shared_ptr<const Texture>& Shape::texture() const {
  // Static, because the function returns a reference, which has to stay valid after the call.
  static const std::shared_ptr<const Texture> none;
  const auto& surface = settings_.surface;
  return surface && !surface->textures.empty() ? surface->textures.front() : none;
}

const Shape::Look& Shape::look() const {
  if (lookVersion_ == version_) return look_;  // several threads read it at once, so only write it after a change
  lookVersion_ = version_;
  look_.points.clear();
  look_.colors.clear();
  const auto bones = this->bones();
  std::vector<glm::mat3> turns;  // for the normals
  // The inverse transpose keeps normals perpendicular to their surface if the scale differs
  // between the axes.
  for (const auto& bone : bones) turns.push_back(glm::inverseTranspose(glm::mat3(bone)));
  const Color tint = this->tint();
  for (const auto& corner : mesh_->corners) {
    const std::size_t first = corner.bones[0];
    if (corner.weights[0] == 255) {
      look_.points.push_back(bones[first] * glm::vec4(corner.at, 1));
      look_.colors.push_back(sunshine_.on(corner.color * tint, unit(turns[first] * corner.normal)));
      continue;
    }
    glm::vec3 point(0), normal(0);
    // Stops at the first weight of 0, so used weights must come first. For example, the weights
    // 204 and 51 give the shares 0.8 and 0.2.
    for (std::size_t i = 0; i < corner.bones.size() && corner.weights[i] > 0; ++i) {
      const float share = float(corner.weights[i]) / 255;
      point += share * glm::vec3(bones[corner.bones[i]] * glm::vec4(corner.at, 1));
      normal += share * (turns[corner.bones[i]] * corner.normal);
    }
    look_.points.push_back(point);
    look_.colors.push_back(sunshine_.on(corner.color * tint, unit(normal)));
  }
  return look_;
}

std::pair<glm::vec3, glm::vec3> Shape::boundsIn(const Node& node) {
  // Repeats the last sunshine, so only a movement or new settings cause work here.
  refresh(sunshine_);
  const glm::mat4 toLocal = glm::inverse(node.toWorld());
  glm::vec3 min(1e9f), max(-1e9f);
  for (const auto& point : look().points) {
    const glm::vec3 local = toLocal * glm::vec4(point, 1);
    min = glm::min(min, local);
    max = glm::max(max, local);
  }
  return {min, max};
}

std::pair<glm::vec3, glm::vec3> boundsOf(Node& model) {
  glm::vec3 lowest(1e9f), highest(-1e9f);
  model.visit([&](Node& part) {
    auto* const shape = part.get<Shape>();
    if (!shape) return;
    const auto [min, max] = shape->boundsIn(model);
    lowest = glm::min(lowest, min);
    highest = glm::max(highest, max);
  });
  // Still true if no shape contributed a corner, because the limits then keep their starting
  // values.
  if (lowest.x > highest.x) return {};
  return {lowest, highest};
}

}  // namespace world
