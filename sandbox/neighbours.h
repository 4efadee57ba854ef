#pragma once
// Lords who live in the world without anyone playing them: to be ranked with, befriended and traded with.
#include <optional>

#include "World.h"

std::vector<Player*> neighbours(World& world);  // made when first asked for
bool isPlayed(const Player& player);            // isn't one of them

// What also the chat service knows of one.
struct Neighbour {
  explicit Neighbour(std::int64_t id);

  std::string name;
  std::int32_t headIndex;
  int hoursAway;  // 0: he is there, and answers at once
};
std::optional<Neighbour> neighbourOf(std::string_view chatId);  // none for others

CLS_PlayerData cardOf(Player& player);  // what others see of a player
