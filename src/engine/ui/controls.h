#pragma once
// The kinds of controls that layout files name, and what each is made of.
#include <functional>
#include <string_view>
#include <vector>

#include "engine/node.h"

namespace ui {

struct ControlPart {
  std::string_view kind, name, style;  // a child that the control needs
};

struct ControlKind {
  std::function<void(Node&)> components;  // added to its node
  std::vector<ControlPart> parts = {};
};

const ControlKind* findControl(std::string_view kind);

}  // namespace ui
