#pragma once
// Mail to a player, who may be away.
#include "Player.h"
#include "protocol/social/Mail.h"

void post(Player& to, CLS_MailInfoDetails mail);  // without its id and its date
