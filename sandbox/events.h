#pragma once
// The events and the seasons. A world begins in spring. Spring, summer, autumn and winter last a week each.
#include "Player.h"

namespace events {

void keepUp(Player& player);  // updates the player's season and red dots; also runs every second

inline constexpr std::int32_t twicePoints = 1008;  // event with double season points for victories
bool isOn(std::int32_t activity);
bool isOpenTo(const Player& player, std::int32_t feature);  // `feature`: id in ConfigSyOpen

void wounded(Player& player, std::int64_t soldiers);  // counts soldiers wounded in a battle

bool canSign(Player& player);
bool hasWeekAward(Player& player);  // true if the player can claim an award of the first week's tasks

}  // namespace events

namespace seasons {

inline constexpr std::int32_t spring = 1, summer = 2, autumn = 3, winter = 4;

void keepUp(Player& player);
void earn(Player& player, const CLS_AwardItem& points);

// Gives the season's awards for a victory if `period` is the current one: points, and in summer also a token.
std::vector<CLS_AwardItem> spoils(Player& player, std::int32_t period, int times = 1);
void turnTo(Player& player, std::int32_t period);  // testers only: starts the period today, for all players

}  // namespace seasons
