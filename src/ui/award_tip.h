#pragma once
#include "engine/node.h"
#include "protocol/core/ItemRecords.h"

class UIBase;

// Opens a tip for an award, beside the tapped node.
void openAwardTip(UIBase& screen, const Node& beside, EAwardType type, std::int32_t id);
