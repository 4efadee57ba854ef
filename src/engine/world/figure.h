#pragma once
// A figure from a 3D tool: meshes with textures and bones, and animation clips, in a .glb file (glTF 2.0).
//
// The file's nodes, including bones, become nodes of the model. Each material becomes a Shape on a node of its own, named after
// the material, below the node of its mesh. If a node has the custom property `model`, it gets the model with this name as a
// child.
#include <filesystem>
#include <glm/ext/quaternion_float.hpp>
#include <glm/vec3.hpp>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "engine/world/animator.h"
#include "engine/world/shape.h"
#include "engine/world/skeleton.h"

namespace world {

class Figure {
public:
  // Throws markup::Unusable if the figure can't be used. The message tells the artist what is wrong.
  static Figure read(const std::filesystem::path& file);
  // Like read(), but logs the problem once and returns null.
  static std::shared_ptr<const Figure> load(const std::filesystem::path& file);

  struct Material {
    std::string name;
    Color color;
    std::shared_ptr<const Surface> surface;
  };
  struct Part {              // a node
    std::string name, path;  // path: relative to the model's node
    int parent = -1;         // index in parts(); -1: the model's node
    glm::vec3 position{0}, scale{1};
    glm::quat rotation{1, 0, 0, 0};
    std::vector<Material> materials;
    std::string model;  // name of a model that the node gets as a child; can be empty
  };
  const std::vector<Part>& parts() const { return parts_; }  // parents come before their children
  const std::vector<Animator::Clip>& clips() const { return clips_; }

  // Adds the figure to the node of a model. Returns the new nodes, in the order of parts().
  std::vector<Node*> build(Node& model) const;

private:
  friend class FigureReader;
  std::vector<Part> parts_;
  std::shared_ptr<const std::vector<Skeleton::Bone>> bones_;  // null if the figure has none
  std::vector<Animator::Clip> clips_;
};

// Removes the number that 3D tools add to the names of copies, as in "coat.001".
std::string_view withoutCopyNumber(std::string_view name);

}  // namespace world
