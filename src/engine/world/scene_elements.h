#pragma once
// The elements of scene files, and their attributes.
#include <string>
#include <string_view>

#include "engine/node.h"

namespace world {

namespace scene_elements {

bool known(std::string_view kind);
void add(std::string_view kind, Node& node);  // adds the components of a box, a camera, a light ...

// Sets an attribute. Throws markup::Unusable with a message for the author of the file.
void apply(Node& node, std::string_view attribute, std::string_view value);

}  // namespace scene_elements

}  // namespace world
