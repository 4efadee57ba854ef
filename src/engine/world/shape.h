#pragma once
// A visible object, such as a box, a roof, a picture, or one material of a figure. The node's position is the middle of the
// object's base. For a row of arrows, it is the start of the row. Figures come from files, and have their own origin.
#include <glm/mat4x4.hpp>
#include <memory>
#include <span>
#include <string>
#include <utility>

#include "engine/color.h"
#include "engine/component.h"
#include "engine/sprite.h"
#include "engine/world/light.h"
#include "engine/world/mesh.h"

class Texture;

namespace world {

class Skeleton;

struct Surface {  // mesh and texture of a Figure, shared by all its copies
  std::shared_ptr<const Mesh> mesh;
  // Can be empty. Each further texture has half the size of the one before; drawing in memory uses them for distant figures.
  std::vector<std::shared_ptr<const Texture>> textures;
  bool bends = false;  // true if the mesh follows the bones of a Skeleton
};

class Shape : public Component {
public:
  // A Picture stands upright and turns to the camera.
  enum class Form { Box, Pillar, Ball, Roof, Ground, Arrows, Picture, Figure };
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
    std::shared_ptr<const Surface> surface;  // figures: the mesh, which ignores `size`
    bool shadow = true;
    bool operator==(const Settings&) const = default;
  };
  const Settings& settings() const { return settings_; }
  template <class Change>
  void change(Change change) {  // example: shape.change([](auto& settings) { settings.color = red; })
    const Settings before = settings_;
    change(settings_);
    changed(before);
  }

  // --- the shape as cameras see it. Both ways of drawing, on the GPU and in memory, use only these functions.
  void refresh(const Sunshine& sunshine);  // updates the results of all functions below
  const std::shared_ptr<const Mesh>& mesh() const { return mesh_; }
  // One matrix per bone, from the mesh at rest to the world. A mesh without a skeleton has one bone: the node.
  std::span<const glm::mat4> bones() const;
  const std::shared_ptr<const Texture>& texture() const;  // of a figure; lit by the sun; null: only colours
  Color tint() const;                                     // multiplies the colours of the mesh
  const Sunshine& sunshine() const { return sunshine_; }
  const SpriteRef& sprite() const { return sprite_; }
  bool castsShadow() const { return settings_.shadow && settings_.form != Form::Ground && sunshine_.castsShadows(); }
  glm::vec3 middle() const { return middle_; }  // middle and radius of a sphere that contains the shape
  float radius() const { return radius_; }
  std::uint32_t version() const { return version_; }  // increases when the shape moves or its appearance changes
  bool hasMovedLately() const;                        // true if the shape has moved in the last 300 frames

  struct Look {
    std::vector<glm::vec3> points;  // corners of the mesh in world coordinates
    std::vector<Color> colors;      // their colours in the light of the sun
  };
  const Look& look() const;  // only for drawing in memory, because a GPU calculates this itself

  // Returns the lowest and highest coordinates of the shape, relative to `node`. Calculates all corners, so it is slow.
  std::pair<glm::vec3, glm::vec3> boundsIn(const Node& node);

protected:
  void onEnable() override;
  void onDisable() override;
  void copyFrom(const Component& other) override { settings_ = static_cast<const Shape&>(other).settings_; }

private:
  Settings settings_;
  std::shared_ptr<const Mesh> mesh_;  // created by refresh(); null after the settings have changed
  bool isOutdated_ = true;            // true if the settings have changed since the last refresh()
  SpriteRef sprite_;
  Ref<Skeleton> skeleton_;                               // null if the mesh has no bones
  std::shared_ptr<const std::vector<glm::mat4>> bones_;  // the skeleton's matrices
  std::uint32_t pose_ = 0;                               // result of Skeleton::refresh()
  glm::mat4 toWorld_{0};
  Sunshine sunshine_;
  glm::vec3 middle_{0};
  float radius_ = 0;
  std::uint32_t version_ = 0;
  std::uint64_t movedAt_ = 0;  // number of the frame in which the shape last moved; 0: never
  mutable Look look_;
  mutable std::uint32_t lookVersion_ = 0;  // version() to which look_ belongs

  void changed(Settings before);
  Mesh made() const;
  void make();     // sets mesh_, sprite_ and skeleton_
  void enclose();  // sets middle_ and radius_
};

// Returns the lowest and highest coordinates of a model's shapes, relative to its node. Both are 0 if it has none.
std::pair<glm::vec3, glm::vec3> boundsOf(Node& model);

}  // namespace world
