#pragma once
// Neighbours are lords that the server controls. Players compete and trade with them, and can befriend them.
#include <optional>

#include "World.h"

std::vector<Player*> neighbours(World& world);  // returns all neighbours; creates them on the first call
bool isPlayed(const Player& player);            // false for neighbours

// The part of a neighbour's data that the chat server also needs.
struct Neighbour {
  explicit Neighbour(std::int64_t id);

  std::string name;
  std::int32_t headIndex;
  int hoursAway;  // hours since the neighbour was last online; 0: he is online
};
std::optional<Neighbour> neighbourOf(std::string_view chatId);  // empty if the id isn't a neighbour's

CLS_PlayerData cardOf(Player& player);  // a player's public profile
