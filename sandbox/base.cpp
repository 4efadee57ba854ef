#include "protocol/core/Base.h"

#include "answers.h"

static const Answers base{
    answer([](Client& client, const All_Base_Ping&) {
      if (client.player) client.player->giveBack = {};  // a client that enters a battle sends a ping, so the battle has begun
      return All_Base_Ping{.ServerTime = DateTime::Now()};
    }),
    answer([](Client&, const All_Base_Confirm&) { return All_Base_Confirm{}; }),
};
