#pragma once
// The contest for a country's capital. The leader of the clan that holds the capital is the king.
#include "Player.h"
#include "protocol/world/King.h"

struct Clan;

namespace royal_city {

std::int32_t countryOf(const Player& player);
CLS_KingInfoTime timesFor(Player& player);
const Clan* holderOf(World& world, std::int32_t capital);
CLS_KingInfoCity holderFor(Player& player);
enum class Stage { ByTheHour, Preliminary, Final };
void set(Player& player, Stage stage);  // testers only: sets the contest's stage for this player
void crown(Player& player);             // testers only: gives the capital to the player's clan
void close(World& world);               // testers only: ends the contests of all countries now

}  // namespace royal_city
