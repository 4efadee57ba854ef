#pragma once
// A camera, which looks along its node's forward direction. Converts between positions in the world, in the viewport and on the
// screen; y points up in all of them.
#include <glm/mat4x4.hpp>
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <memory>

#include "engine/color.h"
#include "engine/component.h"
#include "engine/world/layers.h"
#include "engine/world/ray.h"

class Texture;

namespace world {

class Camera : public Component {
public:
  enum class Clear { Sky, Color, Nothing };  // how the background is filled
  struct Settings {
    float depth = 0;  // cameras with a higher depth are drawn over the others
    std::uint32_t culling = layers::all;
    Clear clear = Clear::Sky;
    Color background = Color::black;       // colour of the background, or of the sky overhead
    Color horizon{200, 214, 224};          // colour of the mist, and of the sky at the horizon
    float mistFrom = 1e9f, mistTo = 2e9f;  // distances at which the mist begins, and at which it hides everything
    float nearClip = 0.3f, farClip = 1000;
    float fieldOfView = 60;  // vertical angle, in degrees
    bool orthographic = false;
    float orthographicSize = 5;              // half of the visible height, in units of the world
    glm::vec2 viewport{0}, viewportSize{1};  // position and size of the image, as fractions of the screen or of `target`
    std::shared_ptr<Texture> target;         // texture that receives the image; null: the screen
    bool operator==(const Settings&) const = default;
  };
  const Settings& settings() const { return settings_; }
  template <class Change>
  void change(Change change) {  // example: camera.change([](auto& settings) { settings.fieldOfView = 40; })
    change(settings_);
    changed();
  }

  static Camera* main();  // the active camera whose node has the tag "MainCamera"; null if there is none

  // Viewport coordinates are 0 to 1, screen coordinates are pixels. z is the distance in front of the camera.
  glm::vec3 worldToViewport(glm::vec3 world) const;
  glm::vec3 viewportToWorld(glm::vec3 viewport) const;
  glm::vec3 viewportToScreen(glm::vec3 viewport) const;
  glm::vec3 screenToViewport(glm::vec3 screen) const;
  glm::vec3 worldToScreen(glm::vec3 world) const { return viewportToScreen(worldToViewport(world)); }
  glm::vec3 screenToWorld(glm::vec3 screen) const { return viewportToWorld(screenToViewport(screen)); }
  Ray ray(glm::vec2 screen) const;

  glm::mat4 view() const;                      // matrix from world to camera coordinates (x right, y up, z forward)
  glm::vec2 halfSizeAt(float distance) const;  // half of the visible width and height at this distance
  glm::vec2 pixels() const;                    // size of the viewport in pixels

protected:
  void onEnable() override;
  void onDisable() override;
  void copyFrom(const Component& other) override { settings_ = static_cast<const Camera&>(other).settings_; }

private:
  Settings settings_;

  void changed();
  glm::vec2 targetPixels() const;
};

}  // namespace world
