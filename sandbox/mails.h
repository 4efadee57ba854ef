#pragma once
// Mail to a player, who may be away.
#include <string_view>

#include "Player.h"
#include "protocol/social/Mail.h"

void post(Player& to, CLS_MailInfoDetails mail);  // without its id and its date; a neighbour needs none
void payRank(Player& to, std::string_view contest, int rank, std::string_view awards);
CLS_MailInfoBattleRole roleOf(const Player& lord, std::int32_t power, std::int32_t soldiers,
                              bool won);  // in the report of a battle
