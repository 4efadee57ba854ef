#pragma once
// Tells the clan of a base or a treasure, in a line of its chat that leads there. See social/chat/place_link.h.
#include "stores/ExileArmyTool.h"

class Scope;

std::string baseLink(const std::string& owner, ExileMap map);
std::string treasureLink(std::int64_t TreasureUid);  // both are empty for a place that isn't known

// The player hears how it went, for as long as the scope lasts.
void shareWithClan(Scope& scope, const std::string& link);
