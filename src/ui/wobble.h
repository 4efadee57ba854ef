#pragma once
// Movements that invite the player to tap a control.
#include "engine/tween.h"

Tween wobble(Scope& scope, Node& node);  // every few seconds

// Shakes a chest while the player can open it. Call it whenever `ready` may have changed; a running movement continues.
void shakeWhile(bool ready, Tween& shaking, Scope& scope, Node& chest);
