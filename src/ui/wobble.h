#pragma once
// Makes a control wobble every few seconds, to invite the player to tap it.
#include "engine/tween.h"

Tween wobble(Scope& scope, Node& node);
