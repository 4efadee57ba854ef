#pragma once
// Sends a link to a base or a treasure to the clan's chat. See social/chat/place_link.h.
#include "stores/ExileArmyTool.h"

class Scope;

std::string baseLink(const std::string& owner, ExileMap map);
std::string treasureLink(std::int64_t TreasureUid);  // both functions return an empty text if the place is unknown

// Tells the player whether the message was sent, if the scope hasn't ended.
void shareWithClan(Scope& scope, const std::string& link);
