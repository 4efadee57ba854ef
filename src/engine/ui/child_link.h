#pragma once
// Refers to a node below a control that is part of it, such as "Fill" or "Handle". The node is found by its name, or set by code.
// A copy of the control finds its own node.
#include <string>

#include "engine/node.h"

namespace ui {

class ChildLink {
public:
  ChildLink(const Component& owner, std::string name) : owner_(owner), path_(std::move(name)) {}
  Node* get() const;  // null if there is no such node
  void set(Node* node);
  void copyFrom(const ChildLink& other);

private:
  const Component& owner_;
  std::string path_;
  mutable Ref<Node> node_;
};

}  // namespace ui
