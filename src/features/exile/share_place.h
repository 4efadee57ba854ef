#pragma once
// Creates links to bases and treasures on the exile maps, and shares them in the clan's chat.
#include "stores/ExileArmyTool.h"

class Scope;

// baseLink() and treasureLink() return an empty text if the map or the treasure is unknown.
std::string baseLink(const std::string& owner, ExileMap map);
std::string treasureLink(std::int64_t TreasureUid);

// Sends the link, and shows a prompt with the result. If `scope` ends before the result arrives, there is no prompt.
void shareWithClan(Scope& scope, const std::string& link);
