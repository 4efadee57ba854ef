/*
 * Looks up the node at the first get() and remembers it, while a copy takes over just the path and
 * so searches below its own owner.
 */
#include "engine/ui/child_link.h"

namespace ui {

Node* ChildLink::get() const {
  if (!node_ && !path_.empty()) node_ = owner_.node().findDeep(path_);
  return node_.get();
}

void ChildLink::set(Node* node) {
  node_ = node;
  path_.clear();
  // Walks up to the owner and puts each name in front: Handle inside Area becomes "Area/Handle".
  for (const Node* step = node; step && step != &owner_.node(); step = step->parent())
    path_ = path_.empty() ? step->name : step->name + "/" + path_;
}

void ChildLink::copyFrom(const ChildLink& other) { path_ = other.path_; }

}  // namespace ui
