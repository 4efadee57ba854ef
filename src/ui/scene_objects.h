#pragma once
// Helpers for nodes (parent, position), for touches on the UI, and for UI sounds.
#include <glm/vec3.hpp>
#include <string>

#include "engine/node.h"

namespace Util {

// If `parent` is null, the node moves to the scene's root. `reset` sets the node's scale, position and rotation to
// their defaults.
void SetParent(Node& child, Node* parent, bool reset = true);

glm::vec3 GetWidgetWorldPoint(const Node& target);  // the middle of the target's rectangle, in world coordinates
bool CheckTouchUI();                                // true if the first touch is on the UI, not on the world behind it

void PlayUIAudio(const std::string& audioKey, bool cached);  // loads the sound if needed; `cached` keeps it loaded

}  // namespace Util
