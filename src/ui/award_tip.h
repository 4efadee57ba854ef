#pragma once
#include "engine/node.h"
#include "protocol/core/ItemRecords.h"

class UIBase;

// Tells the player, beside what was tapped, what an award is.
void openAwardTip(UIBase& screen, const Node& beside, EAwardType type, std::int32_t id);
