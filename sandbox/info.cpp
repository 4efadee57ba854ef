// The player's own data. The server sends all of it when he enters the game. Player::tellChanges() sends later changes.
#include "protocol/core/Info.h"

#include "answers.h"
#include "bonuses.h"
#include "clanwar.h"
#include "crowd.h"
#include "data/tables/lord.h"
#include "events.h"
#include "exile.h"
#include "protocol/core/Buff.h"
#include "stations.h"
#include "tables.h"

static const BonusRule rank{[](Player& player, Bonuses& all) {
  // A title without a row adds no attributes. The bonus for building speed is the same for all VIP
  // levels above 0.
  if (const auto* title = levelRow<ConfigNobility>(player.misc.TitleId)) addAttributes(all, *title);
  if (player.base.VipLevel > 0) all[int(Bonus::建造速度)] += 1000;
}};

// The truce is listed only while seconds remain. Blessings carry -1 in place of a remaining time.
static G2C_Buff_Info buffsOf(Player& player) {
  const auto left = std::int64_t((player.of<NewcomersTruce>().Ends - DateTime::Now()).TotalSeconds());
  G2C_Buff_Info buffs;
  if (left > 0) buffs.Info.push_back({NewcomersTruce::buff, left});
  for (const auto blessing : clanwar::blessingsOf(player)) buffs.Info.push_back({blessing, -1});
  return buffs;
}

// What the player was last told, reduced to the parts whose change is worth a message.
struct BuffsTold {
  std::vector<std::int32_t> Buffs;
  DateTime TruceEnds{0};  // changes when a truce is renewed, although its id stays the same

  bool operator==(const BuffsTold&) const = default;
};

// Compares ids and the end of the truce, not the seconds left, which would differ each time and
// cause a message every second. The exchange stores the new state and returns the old one in one
// step.
static const EverySecond news{[](Player& player) {
  const auto buffs = buffsOf(player);
  BuffsTold told{.TruceEnds = player.of<NewcomersTruce>().Ends};
  for (const auto& buff : buffs.Info) told.Buffs.push_back(buff.Id);
  if (std::exchange(player.of<BuffsTold>(), told) != told) player.tell(buffs);
}};

static const Crowd unchangedLord("lord", 1, [](Player& player, int) { player.tell(G2C_Info_PushAll{player.base, player.misc}); });

static const Answers info{
    answer([](Player& player, const C2G_Info_GetAll&) {
      // These updates come first, so that tellAll() and the reply already contain their results.
      hunt::keepOpen(player);
      events::keepUp(player);
      regainStamina(player);
      player.tellAll();
      tellExile(player);
      tellStations(player);
      clans::tellUnreadWars(player);
      return G2C_Info_GetAll{player.base, player.misc, player.items};
    }),

    answer([](Player& player, const C2G_Buff_Info&) { return buffsOf(player); }),

    answer([](Player& player, const C2G_Buff_InfoAll&) {
      auto all = bonusesOf(player);
      // Removes bonuses that add nothing from the reply.
      all.eraseIf([](const auto& bonus) { return bonus.second == 0; });
      return G2C_Buff_InfoAll{all};
    }),

    answer([](Player& player, const C2G_Info_ChangeFlagClient& request) {
      player.misc.DictFlagClient[request.FlagKey] = request.FlagValue;
      return G2C_Info_ChangeFlagClient{request.FlagKey, request.FlagValue};
    }),
};
