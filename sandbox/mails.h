#pragma once
// Mail to a player, who may be away.
#include "Player.h"
#include "protocol/social/Mail.h"

void post(Player& to, CLS_MailInfoDetails mail);  // without its id and its date; a neighbour needs none
CLS_MailInfoBattleRole roleOf(const Player& lord, std::int32_t power, bool won);  // in the report of a battle
