#pragma once
// Opens a tooltip about an award beside the node `beside`. For a general, opens his card instead.
#include "engine/node.h"
#include "protocol/core/ItemRecords.h"

class UIBase;

void openAwardTip(UIBase& screen, const Node& beside, EAwardType type, std::int32_t id);
