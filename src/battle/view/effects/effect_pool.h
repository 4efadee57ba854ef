#pragma once
// Pool of effects and models that a battle often shows for a moment. Their templates are preloaded.
#include <string>

#include "engine/node.h"

namespace effect_pool {

// Returns an active effect at the start of its first clip; null if there is no such template.
Node* take(const std::string& name);
void release(Ref<Node> effect);
void release(Ref<Node> effect, float seconds);  // releases the effect later

}  // namespace effect_pool
