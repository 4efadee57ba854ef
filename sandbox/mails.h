#pragma once
// Sends mails to players, even if they are offline.
#include <string_view>

#include "Player.h"
#include "protocol/social/Mail.h"

void post(Player& to, CLS_MailInfoDetails mail);  // adds id and date; ignores simulated players
void payRank(Player& to, std::string_view contest, int rank, std::string_view awards);
// Mails awards that the player has earned but not claimed in time. Sends nothing if there are none.
void postEarned(Player& to, const std::string& title, const std::vector<CLS_AwardItem>& awards);
// Returns the description of a lord for a mail that reports his battle.
CLS_MailInfoBattleRole roleOf(const Player& lord, std::int32_t power, std::int32_t soldiers, bool won);
