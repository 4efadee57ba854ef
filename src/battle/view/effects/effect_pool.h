#pragma once
// Reuses short effects in battles, such as hits, instead of creating them again. Their templates must be preloaded.
#include <string>

#include "engine/node.h"

namespace effect_pool {

// Takes an effect from the pool, shows it and starts its animation. Returns null if its template isn't loaded.
Node* take(const std::string& name);
void release(Ref<Node> effect);
void release(Ref<Node> effect, float seconds);  // returns the effect to the pool after this number of seconds

}  // namespace effect_pool
