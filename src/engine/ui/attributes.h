#pragma once
// What the attributes of a layout file do to a control.
#include <string>
#include <vector>

#include "engine/node.h"
#include "engine/ui/styles.h"

namespace ui {

bool isAttribute(std::string_view name);

// Gives the node its place and its look. What it couldn't use is answered in plain words.
std::vector<std::string> applyAttributes(Node& node, const Attributes& attributes, const Styles& styles);

}  // namespace ui
