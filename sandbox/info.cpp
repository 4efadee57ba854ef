// The player's own state: whole when the game is entered; what changes later is told by itself.
#include "protocol/core/Info.h"

#include "answers.h"
#include "protocol/core/Buff.h"

static const Answers info{
    answer([](Player& player, const C2G_Info_GetAll&) {
      player.tellAll();
      return G2C_Info_GetAll{player.base, player.misc, player.items};
    }),

    answer([](Player&, const C2G_Buff_Info&) { return G2C_Buff_Info{}; }),

    answer([](Player& player, const C2G_Info_ChangeFlagClient& request) {
      player.misc.DictFlagClient[request.FlagKey] = request.FlagValue;
      return G2C_Info_ChangeFlagClient{request.FlagKey, request.FlagValue};
    }),
};
