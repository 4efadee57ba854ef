#pragma once
// Simulated players are lords that the server controls. Players compete and trade with them, and can befriend them.
#include <optional>

#include "World.h"

std::vector<Player*> simulatedPlayers(World& world);  // creates the simulated players on the first call
bool isSimulated(const Player& player);

// The part of a simulated player's data that the chat server also needs.
struct SimulatedProfile {
  explicit SimulatedProfile(std::int64_t id);

  std::string name;
  std::int32_t headIndex;
  int hoursAway;  // hours since the player was last online; 0: he is online
};
std::optional<SimulatedProfile> simulatedProfileOf(std::string_view chatId);  // empty if no simulated player has this id

CLS_PlayerData cardOf(Player& player);  // a player's public profile
