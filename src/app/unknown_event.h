#pragma once
#include <string>

#include "engine/script/stack.h"

// Logs a script error if the event that `handler` listens to doesn't exist. Scripts can add their own events to the Lua table
// DispatcherName.
void reportUnknownEvent(const std::string& event, const script::Function& handler);
