#pragma once
#include <string>

#include "engine/script/stack.h"

// The log names an event that a script wants to hear and nobody tells. Scripts enter events of their own in DispatcherName.
void tellUnknownEvent(const std::string& event, const script::Function& handler);
