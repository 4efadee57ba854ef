#pragma once
// The controls that layout files can use, with their components and parts.
#include <functional>
#include <string_view>
#include <vector>

#include "engine/node.h"

namespace ui {

struct ControlPart {  // a child that is created together with the control
  std::string_view kind, name, style;
};

struct ControlKind {
  std::function<void(Node&)> components;  // adds the control's components to a node
  std::vector<ControlPart> parts = {};
};

const ControlKind* findControl(std::string_view kind);

}  // namespace ui
