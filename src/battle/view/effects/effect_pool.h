#pragma once
// Effects and figures that a battle shows for a moment, again and again. Their templates were preloaded.
#include <string>

#include "engine/node.h"

namespace effect_pool {

Node* take(const std::string& name);  // active, at the start of its first clip; none where there is no such template
void release(Ref<Node> effect);
void release(Ref<Node> effect, float seconds);  // later

}  // namespace effect_pool
