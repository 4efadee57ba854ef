#include "engine/world/shape.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/gtc/matrix_inverse.hpp>
#include <utility>

#include "engine/engine.h"
#include "engine/world/space.h"

namespace world {

namespace {

// Returns a random value between 0 and 1, which changes smoothly from place to place. The same place always has the same value.
float patchiness(glm::vec2 place) {
  const auto at = [](glm::vec2 cell) {
    const float value = std::sin(glm::dot(cell, glm::vec2(12.9898f, 78.233f))) * 43758.547f;
    return value - std::floor(value);
  };
  const glm::vec2 cell = glm::floor(place), within = place - cell, share = within * within * (3.0f - 2.0f * within);
  const float low = std::lerp(at(cell), at(cell + glm::vec2(1, 0)), share.x);
  const float high = std::lerp(at(cell + glm::vec2(0, 1)), at(cell + glm::vec2(1, 1)), share.x);
  return std::lerp(low, high, share.y);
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
      const glm::ivec2 parts = glm::clamp(glm::ivec2(flat / settings_.patchSize * 1.5f), 2, 48);
      return Mesh::ground(flat, plain ? glm::ivec2(1) : parts, settings_.round);
    }
    case Form::Arrows: return Mesh::arrows(settings_.size);
    case Form::Picture: return Mesh::card(settings_.size);
  }
  return {};
}

bool Shape::hasMovedLately() const { return movedAt_ > 0 && engine().frame() < movedAt_ + 300; }

Color Shape::tint() const { return settings_.patches.a == 0 ? settings_.color : Color::white; }

void Shape::refresh(const Sunshine& sunshine) {
  const glm::mat4& toWorld = node().toWorld();
  if (!isOutdated_ && toWorld_ == toWorld && sunshine_ == sunshine) return;
  if (version_ > 0 && toWorld_ != toWorld) movedAt_ = engine().frame();
  toWorld_ = toWorld;
  sunshine_ = sunshine;
  if (!mesh_) {
    Mesh mesh = made();
    if (settings_.patches.a > 0)
      for (auto& corner : mesh.corners) {
        const glm::vec3 point = toWorld * glm::vec4(corner.at, 1);
        corner.color = settings_.color.mixed(settings_.patches, patchiness(glm::vec2(point.x, point.z) / settings_.patchSize));
      }
    mesh_ = std::make_shared<const Mesh>(std::move(mesh));
    sprite_ = settings_.sprite.empty() ? nullptr : sprites().find(settings_.sprite);
  }
  isOutdated_ = false;
  ++version_;
  const auto [min, max] = mesh_->bounds();
  const glm::mat3 axes(toWorld);
  middle_ = toWorld * glm::vec4((min + max) / 2.0f, 1);
  radius_ = glm::distance(min, max) / 2 * std::max({glm::length(axes[0]), glm::length(axes[1]), glm::length(axes[2])});
}

const Shape::Look& Shape::look() const {
  if (std::exchange(lookVersion_, version_) == version_) return look_;
  look_.points.clear();
  look_.colors.clear();
  const glm::mat3 turned = glm::inverseTranspose(glm::mat3(toWorld_));
  const Color tint = this->tint();
  for (const auto& corner : mesh_->corners) {
    look_.points.push_back(toWorld_ * glm::vec4(corner.at, 1));
    look_.colors.push_back(sunshine_.on(corner.color * tint, glm::normalize(turned * corner.normal)));
  }
  return look_;
}

}  // namespace world
