#pragma once
// The events and the seasons. A season has four periods of one week each: spring, summer, autumn and winter.
#include "Player.h"

namespace events {

void keepUp(Player& player);  // updates the player's season data and event flags; runs every second, and when he enters the game

inline constexpr std::int32_t twicePoints = 1008;  // id of the event that doubles the season's awards for victories
bool isOn(std::int32_t activity);
// Returns true if the player's level is high enough for a feature of the game (ConfigSyOpen::NameSyOpen).
bool isOpenTo(const Player& player, std::int32_t feature);

void wounded(Player& player, std::int64_t soldiers);  // counts soldiers wounded in a battle

bool canSign(Player& player);
bool hasWeekAward(Player& player);  // true if the player can claim an award for a task of his first week

}  // namespace events

namespace seasons {

inline constexpr std::int32_t spring = 1, summer = 2, autumn = 3, winter = 4;

void keepUp(Player& player);
void earn(Player& player, const CLS_AwardItem& points);

// Gives the player points for a victory, and in summer also tokens. Gives nothing if `period` isn't the season's current period.
std::vector<CLS_AwardItem> spoils(Player& player, std::int32_t period, int times = 1);
bool favours(const Player& player, std::int32_t general);  // true for the season's recommended generals (ConfigWarrior::Id)
void turnTo(Player& player, std::int32_t period);  // testers only: begins this period of the season today, for all players

}  // namespace seasons
