#pragma once
// One simple form that can be seen. It stands on its node's place.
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
  enum class Form { Box, Pillar, Ball, Roof, Ground, Arrows, Picture };  // a picture stands upright, and turns to whoever looks
  struct Settings {
    Form form = Form::Box;
    glm::vec3 size{1};
    Color color;
    glm::vec2 top{1};              // of boxes and pillars: the size of the top, of the bottom's
    int sides = 12;                // of a pillar
    float ridge = 0.6f;            // of a roof: its length
    float upturn = 0;              // of a roof: how much its corners rise
    bool round = false;            // of ground
    Color patches = Color::clear;  // of ground: another colour here and there
    float patchSize = 30;
    std::string sprite;                         // on ground and pictures
    glm::vec2 spriteScale{1}, spriteOffset{0};  // otherwise than so, the sprite repeats
    bool shadow = true;
  };
  const Settings& settings() const { return settings_; }
  template <class Change>
  void change(Change change) {  // shape.change([](auto& shape) { shape.color = red; })
    change(settings_);
    changed();
  }

  // As it stands in the world, in the light of the sun.
  struct Look {
    std::vector<glm::vec3> points;
    std::vector<Color> colors;  // of the points
    glm::vec3 middle{0};
    float radius = 0;
    Sunshine sunshine;
    glm::mat4 toWorld{0};
  };
  const Look& look() const { return look_; }
  void refresh(const Sunshine& sunshine);  // before anyone looks at it
  const Mesh& mesh() const { return *mesh_; }
  const SpriteRef& sprite() const { return sprite_; }
  std::uint32_t version() const { return version_; }  // grows whenever it looks different from before
  bool restless() const;                              // it has moved lately, and is likely to do so again

protected:
  void onEnable() override;
  void onDisable() override;
  void copyFrom(const Component& other) override { settings_ = static_cast<const Shape&>(other).settings_; }

private:
  Settings settings_;
  std::optional<Mesh> mesh_;  // made when it is first looked at
  SpriteRef sprite_;
  Look look_;
  std::uint32_t version_ = 0;
  std::uint64_t movedAt_ = 0;  // the frame

  void changed();
  Mesh made() const;
};

}  // namespace world
