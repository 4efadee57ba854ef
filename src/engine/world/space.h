#pragma once
// Keeps all active cameras, shapes, lights and colliders of the world. Draws the world, and finds colliders that a ray hits.
#include <array>
#include <limits>
#include <map>
#include <memory>
#include <optional>
#include <vector>

#include "engine/world/camera.h"
#include "engine/world/collider.h"
#include "engine/world/light.h"
#include "engine/world/ray.h"
#include "engine/world/shape.h"

class Painter;

namespace world {

class View;
struct Lens;

template <class T>
class Members {  // active components, in the order of their activation
public:
  void join(T& member) { members_.push_back(&member); }
  void leave(T& member) { std::erase(members_, &member); }
  auto begin() const { return members_.begin(); }
  auto end() const { return members_.end(); }

private:
  std::vector<T*> members_;
};

class Space {
public:
  Space();
  ~Space();

  Members<Camera> cameras;
  Members<Shape> shapes;
  Members<Light> lights;
  Members<Collider> colliders;

  std::array<Sunshine, layers::count> sunshine() const;  // the sunlight on each layer; the index is the layer's number
  // Refreshes and returns the shapes on the camera's layers, even those outside of its image. Leaves out sprites that aren't
  // visible or not loaded yet.
  std::vector<const Shape*> shapesFor(const Lens& lens) const;

  // Returns the nearest collider that the ray hits within the distance `reach`. `on` contains a bit for each layer to search.
  // `radius` enlarges each collider on all sides.
  std::optional<RayHit> cast(const Ray& ray, float reach = std::numeric_limits<float>::infinity(),
                             std::uint32_t on = layers::hitByRays, float radius = 0) const;
  // Returns the nearest collider at this position on the screen. If several cameras show a collider there, uses the camera that
  // is drawn last.
  std::optional<RayHit> touched(glm::vec2 pixels) const;

private:
  std::map<const Camera*, std::unique_ptr<View>> views_;

  void draw(Painter& painter);
  std::vector<Camera*> fromBackToFront() const;
};

Space& space();

}  // namespace world
