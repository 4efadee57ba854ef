#pragma once
// Refers to a part of a control: a node below the control, such as "Fill" or "Handle". The node is found by its name, or set by
// code. If the control is copied, the copy refers to its own part.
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
