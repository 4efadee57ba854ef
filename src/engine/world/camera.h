#pragma once
// Looks at the world along its node's forward direction. Screens ask it where things are; y is up everywhere.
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
  enum class Clear { Sky, Color, Nothing };  // what stands behind all that it shows
  struct Settings {
    float depth = 0;  // cameras with a higher one draw over the others
    std::uint32_t culling = layers::all;
    Clear clear = Clear::Sky;
    Color background = Color::black;       // the colour, or that of the sky overhead
    Color horizon{200, 214, 224};          // of the sky and of the mist
    float mistFrom = 1e9f, mistTo = 2e9f;  // how far away things begin to fade, and are gone
    float nearClip = 0.3f, farClip = 1000;
    float fieldOfView = 60;  // degrees from top to bottom
    bool orthographic = false;
    float orthographicSize = 5;              // half of the height that it sees
    glm::vec2 viewport{0}, viewportSize{1};  // parts of the screen
    std::shared_ptr<Texture> target;         // drawn into instead of the screen
    bool operator==(const Settings&) const = default;
  };
  const Settings& settings() const { return settings_; }
  template <class Change>
  void change(Change change) {  // camera.change([](auto& settings) { settings.fieldOfView = 40; })
    change(settings_);
    changed();
  }

  static Camera* main();  // the active one whose node has the tag "MainCamera"; there may be none

  // Of the viewport 0 to 1, of the screen pixels; z is how far the point lies in front.
  glm::vec3 worldToViewport(glm::vec3 world) const;
  glm::vec3 viewportToWorld(glm::vec3 viewport) const;
  glm::vec3 viewportToScreen(glm::vec3 viewport) const;
  glm::vec3 screenToViewport(glm::vec3 screen) const;
  glm::vec3 worldToScreen(glm::vec3 world) const { return viewportToScreen(worldToViewport(world)); }
  glm::vec3 screenToWorld(glm::vec3 screen) const { return viewportToWorld(screenToViewport(screen)); }
  Ray ray(glm::vec2 screen) const;

  glm::mat4 view() const;                      // from the world to right, up and forward of the camera
  glm::vec2 halfSizeAt(float distance) const;  // of what it sees there
  glm::vec2 pixels() const;                    // of its viewport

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
