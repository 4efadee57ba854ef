#pragma once
// The bones of a figure. Each bone follows a node below this component's node. Shapes of the figure use the bones' matrices.
#include <glm/mat4x4.hpp>
#include <memory>
#include <string>
#include <vector>

#include "engine/node.h"

namespace world {

class Skeleton : public Component {
public:
  struct Bone {
    std::string path;    // of the node, relative to this component's node
    glm::mat4 fromMesh;  // matrix from the mesh at rest to the node
  };
  void setBones(std::shared_ptr<const std::vector<Bone>> bones) { bones_ = std::move(bones); }

  // Updates matrices(). Returns a number that has increased if a bone has moved since the last call.
  std::uint32_t refresh();
  using Matrices = std::vector<glm::mat4>;
  const std::shared_ptr<Matrices>& matrices() const {
    return matrices_;
  }  // one for each bone, from the mesh at rest to the world

protected:
  void copyFrom(const Component& other) override { bones_ = static_cast<const Skeleton&>(other).bones_; }

private:
  std::shared_ptr<const std::vector<Bone>> bones_;  // shared by all copies of the figure
  std::vector<Ref<Node>> nodes_;                    // found by refresh()
  Matrices places_;                                 // the nodes' matrices at the last refresh()
  std::shared_ptr<Matrices> matrices_ = std::make_shared<Matrices>();
  std::uint32_t version_ = 0;
};

}  // namespace world
