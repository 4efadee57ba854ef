#pragma once
// A simple visible object, such as a box, a roof or a picture. The node's position is the middle of the object's base. For a row
// of arrows, it is the start of the row.
#include <glm/mat4x4.hpp>
#include <optional>
#include <string>

#include "engine/color.h"
#include "engine/component.h"
#include "engine/sprite.h"
#include "engine/world/light.h"
#include "engine/world/mesh.h"

namespace world {

class Shape : public Component {
public:
  enum class Form { Box, Pillar, Ball, Roof, Ground, Arrows, Picture };  // a Picture stands upright and turns to the camera
  struct Settings {
    Form form = Form::Box;
    glm::vec3 size{1};
    Color color;
    glm::vec2 top{1};              // boxes and pillars: size of the upper end, relative to the base
    int sides = 12;                // pillars: number of sides
    float ridge = 0.6f;            // roofs: length of the top edge, relative to the roof's length
    float upturn = 0;              // roofs: height by which the four corners bend upwards
    bool round = false;            // ground: an ellipse instead of a rectangle
    Color patches = Color::clear;  // ground: colour of irregular patches; transparent: no patches
    float patchSize = 30;
    std::string sprite;  // ground and pictures: name of the sprite that is shown
    // spriteScale: number of copies of the sprite, in x and y. spriteOffset: shifts the copies; 0.5 is half a copy.
    glm::vec2 spriteScale{1}, spriteOffset{0};
    bool shadow = true;
  };
  const Settings& settings() const { return settings_; }
  template <class Change>
  void change(Change change) {  // example: shape.change([](auto& settings) { settings.color = red; })
    change(settings_);
    changed();
  }

  // The shape in world coordinates, and its colours in the light of the sun.
  struct Look {
    std::vector<glm::vec3> points;
    std::vector<Color> colors;  // colours of the points
    glm::vec3 middle{0};
    float radius = 0;
    Sunshine sunshine;
    glm::mat4 toWorld{0};
  };
  const Look& look() const { return look_; }
  void refresh(const Sunshine& sunshine);  // updates look(), mesh() and sprite()
  const Mesh& mesh() const { return *mesh_; }
  const SpriteRef& sprite() const { return sprite_; }
  std::uint32_t version() const { return version_; }  // increases when the shape moves or its appearance changes
  bool hasMovedLately() const;                        // true if the shape has moved in the last 300 frames

protected:
  void onEnable() override;
  void onDisable() override;
  void copyFrom(const Component& other) override { settings_ = static_cast<const Shape&>(other).settings_; }

private:
  Settings settings_;
  std::optional<Mesh> mesh_;  // created by refresh(); empty after the settings have changed
  SpriteRef sprite_;
  Look look_;
  std::uint32_t version_ = 0;
  std::uint64_t movedAt_ = 0;  // number of the frame in which the shape last moved; 0: never

  void changed();
  Mesh made() const;
};

}  // namespace world
