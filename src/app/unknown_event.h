#pragma once
#include <string>

#include "engine/script/stack.h"

// Logs a script error if a script listens to an event that doesn't exist. Scripts add their own events to DispatcherName.
void reportUnknownEvent(const std::string& event, const script::Function& handler);
