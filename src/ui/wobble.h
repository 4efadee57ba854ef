#pragma once
// A control that wants to be pressed: every few seconds it wobbles.
#include "engine/tween.h"

Tween wobble(Scope& scope, Node& node);
