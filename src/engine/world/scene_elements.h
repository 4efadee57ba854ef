#pragma once
// What stands in scene files, and what can be said of it.
#include <string>
#include <string_view>

#include "engine/node.h"

namespace world {

namespace scene_elements {

bool known(std::string_view kind);
void add(std::string_view kind, Node& node);  // what makes it a box, a camera, a light ...

// Throws markup::Unusable, in words for whoever wrote the file.
void apply(Node& node, std::string_view attribute, std::string_view value);

}  // namespace scene_elements

}  // namespace world
