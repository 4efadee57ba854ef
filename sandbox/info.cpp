// The player's own state: whole when the game is entered; what changes later is told by itself.
#include "protocol/core/Info.h"

#include "answers.h"
#include "protocol/core/Buff.h"

// Nobody attacks a newcomer.
struct NewcomersTruce {
  static constexpr int buff = 1004;
  DateTime Ends = DateTime::Now().AddSeconds(8 * 3600);
};

static const Answers info{
    answer([](Player& player, const C2G_Info_GetAll&) {
      player.tellAll();
      return G2C_Info_GetAll{player.base, player.misc, player.items};
    }),

    answer([](Player& player, const C2G_Buff_Info&) {
      const auto left = std::int64_t((player.of<NewcomersTruce>().Ends - DateTime::Now()).TotalSeconds());
      G2C_Buff_Info reply;
      if (left > 0) reply.Info.push_back({NewcomersTruce::buff, left});
      return reply;
    }),

    answer([](Player& player, const C2G_Info_ChangeFlagClient& request) {
      player.misc.DictFlagClient[request.FlagKey] = request.FlagValue;
      return G2C_Info_ChangeFlagClient{request.FlagKey, request.FlagValue};
    }),
};
