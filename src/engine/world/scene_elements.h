#pragma once
// Creates the elements of scene files, such as boxes, cameras and lights, and sets their attributes.
#include <string>
#include <string_view>

#include "engine/node.h"

namespace world {

namespace scene_elements {

bool known(std::string_view kind);
void add(std::string_view kind, Node& node);  // adds the element's component, such as a Camera; an <object> has none

// Sets an attribute. If the element has no such attribute, or the value can't be parsed, throws markup::Unusable with a message
// for the author of the file.
void apply(Node& node, std::string_view attribute, std::string_view value);

}  // namespace scene_elements

}  // namespace world
