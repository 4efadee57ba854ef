#pragma once
// Reuses short effects in battles, such as hits, instead of creating them again. Their templates must be preloaded.
#include <string>

#include "engine/node.h"

namespace effect_pool {

// Returns an active effect whose first animation begins now. Returns null if the template isn't loaded.
Node* take(const std::string& name);
void release(Ref<Node> effect);
void release(Ref<Node> effect, float seconds);  // releases the effect after this time

}  // namespace effect_pool
