#pragma once
// Applies the attributes of layout files to controls.
#include <string>
#include <vector>

#include "engine/node.h"
#include "engine/ui/styles.h"

namespace ui {

bool isAttribute(std::string_view name);

// Applies the attributes to the node. Returns a message for each attribute that can't be used.
std::vector<std::string> applyAttributes(Node& node, const Attributes& attributes, const Styles& styles);

}  // namespace ui
