#include "protocol/core/Base.h"

#include "answers.h"

static const Answers base{
    answer([](Client& client, const All_Base_Ping&) {
      // The client sends a ping when a battle begins, and about once a minute. After a ping, the cost of the battle must not be
      // refunded.
      if (client.player) client.player->refundBattle = {};
      return All_Base_Ping{.ServerTime = DateTime::Now()};
    }),
    answer([](Client&, const All_Base_Confirm&) { return All_Base_Confirm{}; }),
};
