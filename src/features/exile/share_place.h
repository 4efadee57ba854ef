#pragma once
// Sends a link to a base or a treasure to the clan's chat. See social/chat/place_link.h.
#include "stores/ExileArmyTool.h"

class Scope;

// These functions return an empty text if the place is unknown.
std::string baseLink(const std::string& owner, ExileMap map);
std::string treasureLink(std::int64_t TreasureUid);

// Sends the link. A prompt tells the player the result, unless the scope has ended by then.
void shareWithClan(Scope& scope, const std::string& link);
