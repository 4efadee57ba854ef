#pragma once
// The events and the seasons. A world begins in spring; each period lasts a week.
#include "Player.h"

namespace events {

void keepUp(Player& player);  // the season and the red dots of his record; by itself every second

inline constexpr std::int32_t twicePoints = 1008;  // for victories in the season
bool isOn(std::int32_t activity);
bool isOpenTo(const Player& player, std::int32_t feature);  // a row of ConfigSyOpen

void wounded(Player& player, std::int64_t soldiers);  // in a battle

bool canSign(Player& player);
bool hasWeekAward(Player& player);  // of the first week's tasks

}  // namespace events

namespace seasons {

inline constexpr std::int32_t spring = 1, summer = 2, autumn = 3, winter = 4;

void keepUp(Player& player);
void earn(Player& player, const CLS_AwardItem& points);

// What a victory brings beside its own awards while this period lasts: points, and in summer a token.
std::vector<CLS_AwardItem> spoils(Player& player, std::int32_t period, int times = 1);
void turnTo(Player& player, std::int32_t period);  // for testers: that period begins today, for the whole world

}  // namespace seasons
