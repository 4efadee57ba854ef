#pragma once
// Shortcuts around the objects of a scene. Scripts also find objects through Util; C++ asks the Node itself.
#include <glm/vec3.hpp>
#include <string>

#include "engine/node.h"

namespace Util {

// Without a parent it goes to the root of the scene. Its own scale, position and rotation are forgotten on request.
void SetParent(Node& child, Node* parent, bool reset = true);

glm::vec3 GetWidgetWorldPoint(const Node& target);  // the middle of its rectangle
bool CheckTouchUI();                                // the first finger is on the interface

void PlayUIAudio(const std::string& audioKey, bool cached);  // loads the sound if need be, and keeps it if `cached`

}  // namespace Util
