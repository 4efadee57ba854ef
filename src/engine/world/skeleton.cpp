/*
 * Finds a figure's bone nodes by their paths at the first refresh, and from then on recalculates
 * only the matrices of nodes that have moved.
 */
#include "engine/world/skeleton.h"

namespace world {

std::uint32_t Skeleton::refresh() {
  if (nodes_.empty()) {
    for (const auto& bone : *bones_) nodes_.emplace_back(node().find(bone.path));
    places_.resize(nodes_.size(), glm::mat4(0));
    matrices_->resize(nodes_.size(), glm::mat4(0));
  }
  bool moved = false;
  for (std::size_t i = 0; i < nodes_.size(); ++i) {
    const Node* const bone = nodes_[i].get();
    // A bone whose node was never found keeps the zero matrix.
    if (!bone || bone->toWorld() == places_[i]) continue;
    places_[i] = bone->toWorld();
    (*matrices_)[i] = places_[i] * (*bones_)[i].fromMesh;
    moved = true;
  }
  return version_ += moved;
}

}  // namespace world
