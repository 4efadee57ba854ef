#pragma once
// Mail to players, including those who are offline.
#include <string_view>

#include "Player.h"
#include "protocol/social/Mail.h"

void post(Player& to, CLS_MailInfoDetails mail);  // adds id and date; sends nothing to lords that the server plays
void payRank(Player& to, std::string_view contest, int rank, std::string_view awards);
// Describes a lord's side in the report of a battle.
CLS_MailInfoBattleRole roleOf(const Player& lord, std::int32_t power, std::int32_t soldiers, bool won);
