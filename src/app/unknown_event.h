#pragma once
#include <string>

#include "engine/script/stack.h"

// Logs a script error if a script listens to an event that doesn't exist. Scripts can define their own events in DispatcherName.
void reportUnknownEvent(const std::string& event, const script::Function& handler);
