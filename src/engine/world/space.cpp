/*
 * Draws the world through its cameras and answers which collider a ray hits. For each frame, the
 * display calls draw(), which goes through the cameras by depth and has each one drawn by the GPU
 * or by a View; these images then go to the painter or to the camera's target. shapesFor() brings
 * shapes up to date with the light of their layer before they are drawn. touched() goes through
 * the same cameras in reverse order and leaves the geometry to cast() and hit().
 */
#include "engine/world/space.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/gtc/matrix_inverse.hpp>
#include <glm/gtc/quaternion.hpp>
#include <ranges>

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/painter.h"
#include "engine/world/gpu_renderer.h"
#include "engine/world/view.h"

namespace world {

Space& space() { return engine().service<Space>(); }

Space::Space() {
  display().drawWorld = [this](Painter& painter) { draw(painter); };
}

// The function captured `this`, so the display mustn't keep it any longer than the Space lives.
Space::~Space() { display().drawWorld = nullptr; }

std::array<Sunshine, layers::count> Space::sunshine() const {
  std::array<Sunshine, layers::count> sunshine;
  for (const auto* light : lights) {
    const Sunshine own = light->sunshine();
    for (int layer = 0; layer < layers::count; ++layer) {
      auto& on = sunshine[std::size_t(layer)];
      // A light for a single layer has priority over lights for several layers.
      const bool isForThisLayer = light->layers == layers::mask(layer);
      // Example: a shining light A for layers 0 and 1 comes first, then B for layer 0 alone. Layer
      // 0 gets B, and layer 1 keeps A. Among shared lights, the first that shines stays.
      if (isForThisLayer || (!on.shines && light->layers & layers::mask(layer))) on = own;
    }
  }
  return sunshine;
}

std::vector<const Shape*> Space::shapesFor(const Lens& lens) const {
  std::vector<const Shape*> found;
  const auto sunshine = this->sunshine();
  for (Shape* shape : shapes) {
    const int layer = shape->node().layer;
    if (!(lens.settings.culling & layers::mask(layer))) continue;
    // Must come first, because sprite(), middle() and radius() return what refresh() stored.
    shape->refresh(sunshine[std::size_t(layer)]);
    const auto& sprite = shape->sprite();
    if (!sprite || (lens.reaches(shape->middle(), shape->radius()) && sprite->texture->ready())) found.push_back(shape);
  }
  return found;
}

// --- drawing ----------------------------------------------------------------------------------------------------------

std::vector<Camera*> Space::fromBackToFront() const {
  std::vector<Camera*> sorted(cameras.begin(), cameras.end());
  // Stable, so cameras of equal depth keep the order of their activation, and touched() sees the
  // same order as draw().
  std::ranges::stable_sort(sorted, {}, [](const Camera* camera) { return camera->settings().depth; });
  return sorted;
}

void Space::draw(Painter& painter) {
  // A new camera reuses the View of a removed camera. A View is large, so creating one would slow down a scene's first frame.
  const auto isGone = [this](const auto& view) { return std::ranges::find(cameras, view.first) == cameras.end(); };
  // Returns a reference to the pointer inside the View, which stays in views_ while the image is
  // shown.
  const auto drawInMemory = [&](const Camera* camera) -> const auto& {
    if (!views_.contains(camera)) {
      const auto gone = std::ranges::find_if(views_, isGone);
      auto view = gone == views_.end() ? std::make_unique<View>() : std::move(gone->second);
      if (gone != views_.end()) views_.erase(gone);
      views_[camera] = std::move(view);
    }
    const auto& picture = views_[camera]->draw(*camera, *this);
    const auto& target = camera->settings().target;
    // An unchanged image leaves the target untouched.
    if (target && target->pixels() != picture->pixels()) target->edit() = picture->pixels();
    return picture;
  };
  for (const auto* camera : fromBackToFront()) {
    const auto& settings = camera->settings();
    // An image for a target is needed even while the world itself is hidden.
    if (!settings.target && !display().isWorldVisible) continue;
    const auto& picture = display().gpu ? display().gpu->draw(*camera, *this, painter) : drawInMemory(camera);
    if (settings.target) continue;
    const glm::vec2 screen(display().pixels());
    const auto show = [&](glm::vec2 viewport) {
      const auto min = viewport * screen, max = min + settings.viewportSize * screen;
      // The second texture coordinate runs against the screen's y: it is 1 at min.y and 0 at
      // max.y.
      painter.quads(std::array{Vertex{min, Color::white, {0, 1}}, Vertex{{max.x, min.y}, Color::white, {1, 1}},
                               Vertex{max, Color::white, {1, 0}}, Vertex{{min.x, max.y}, Color::white, {0, 0}}},
                    picture.get());
    };
    // An image that fills the screen may be shifted a little, to shake it. The same image behind it then fills the gap at the
    // edge.
    if (settings.viewportSize == glm::vec2(1) && settings.viewport != glm::vec2(0)) show({0, 0});
    show(settings.viewport);
  }
  // While there are no cameras at all, the Views stay, so the next camera can take one over.
  if (cameras.begin() != cameras.end()) std::erase_if(views_, isGone);
}

// --- rays -------------------------------------------------------------------------------------------------------------

namespace {

// Cuts the ray with the three pairs of parallel sides of the box, in the collider's own
// coordinates. The ray is inside the box from the last entry to the first exit. `enter` is a
// distance in the world only if ray.along has the length 1.
std::optional<RayHit> hit(Collider& collider, const Ray& ray, float radius) {
  const glm::mat4& toWorld = collider.node().toWorld();
  const glm::mat4 toLocal = glm::inverse(toWorld);
  // The 1 applies the node's position to the starting point, and the 0 leaves it out for the
  // direction. `along` isn't normalized afterwards, so `enter` also fits the ray in world
  // coordinates.
  const glm::vec3 from = toLocal * glm::vec4(ray.from, 1), along = toLocal * glm::vec4(ray.along, 0);
  glm::vec3 normal{0};
  float enter = 0, leave = std::numeric_limits<float>::infinity();
  for (const int axis : {0, 1, 2}) {
    // Converts the radius to local units: with an axis scaled by 2, a radius of 1 becomes 0.5.
    const float thick = radius / glm::length(glm::vec3(toWorld[axis]));
    // The box stands on its node's position and is centred in x and z. With a size of (2, 3, 2)
    // and 0.5 for `thick`, x goes from -1.5 to 1.5, and y from -0.5 to 3.5.
    const float low = (axis == 1 ? 0 : -collider.size[axis] / 2) - thick, high = low + collider.size[axis] + 2 * thick;
    // A ray parallel to these sides would cause a division by 0. It either misses the box or this
    // axis sets no limit.
    if (along[axis] == 0) {
      if (from[axis] < low || from[axis] > high) return {};
      continue;
    }
    const float one = (low - from[axis]) / along[axis], other = (high - from[axis]) / along[axis];
    // The side that is entered last is the one that is hit. Its normal points against the ray.
    if (std::min(one, other) > enter) {
      enter = std::min(one, other);
      normal = glm::vec3(0);
      normal[axis] = along[axis] > 0 ? -1 : 1;
    }
    leave = std::min(leave, std::max(one, other));
  }
  if (enter == 0 || enter > leave) return {};  // the ray misses the box or begins inside it
  return RayHit{ray.from + ray.along * enter, glm::normalize(glm::inverseTranspose(glm::mat3(toWorld)) * normal), enter,
                collider.node()};
}

}  // namespace

std::optional<RayHit> Space::cast(const Ray& ray, float reach, std::uint32_t on, float radius) const {
  std::optional<RayHit> nearest;
  for (auto* collider : colliders) {
    if (!(on & layers::mask(collider->node().layer))) continue;
    const auto found = hit(*collider, ray, radius);
    // If two colliders are equally near, the one that was activated first wins.
    if (found && found->distance <= reach && (!nearest || found->distance < nearest->distance)) nearest = found;
  }
  return nearest;
}

std::optional<RayHit> Space::touched(glm::vec2 pixels) const {
  for (const auto* camera : fromBackToFront() | std::views::reverse) {
    const auto& settings = camera->settings();
    const glm::vec2 place = camera->screenToViewport({pixels, 1});
    // Clamping changes a place outside of the camera's image, so the comparison skips that camera.
    if (settings.target || glm::clamp(place, 0.0f, 1.0f) != place) continue;
    // If this camera finds nothing, the search continues with the camera drawn before it.
    if (const auto hit = cast(camera->ray(pixels), settings.farClip, layers::hitByRays & settings.culling)) return hit;
  }
  return {};
}

}  // namespace world
