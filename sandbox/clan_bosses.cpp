// Clan bosses: computer opponents that the members of a clan fight together. The clan's leader opens a boss for a limited time.
// A simulated leader opens each boss as soon as possible, and leaves the last one of the day open until it is defeated.
#include "answers.h"
#include "clanwar.h"
#include "constants.h"
#include "data/tables/clans.h"
#include "lineups.h"
#include "mails.h"
#include "midnight.h"
#include "protocol/battle/MansionBoss.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

struct ClanBoss {
  std::int32_t Id = 1, Opened{};  // `Opened`: how often the leader has opened a boss today
  DateTime Day{0}, Ends{0};
  std::int64_t Hp{};
  OrderedMap<std::int64_t, std::int64_t> Harm;  // damage by each member, keyed by player id
  OrderedMap<std::int64_t, std::int32_t> Fights;

  bool isOpen() const { return Hp > 0 && DateTime::Now() < Ends; }
  const ConfigCityBOSS& config() const { return known<ConfigCityBOSS>(highestLeft<ConfigCityBOSS>(Id)); }
  std::int32_t fightsLeft(const Player& player) const {
    return number(EGlobalId::CityBoss_AvtivityCount) - Fights.get(player.id());
  }

  void restartTimer() { Ends = DateTime::Now().AddSeconds(number(EGlobalId::CityBoss_AvtivityTime)); }

  // Returns false if the clan can't open another boss today.
  bool open() {
    if (Opened >= number(EGlobalId::CityBoss_StartCount)) return false;
    ++Opened;
    restartTimer();
    Hp = config().BossHp;
    Harm.clear();
    Fights.clear();
    return true;
  }
};
struct ClanBosses {
  OrderedMap<std::int64_t, ClanBoss> ByClan;
};

// Simulates fights of the clan's simulated members, unless they have already fought this boss. They cause half of the damage that
// is still needed, so that a single player can defeat the boss.
void simulateFights(World& world, const Clan& clan, ClanBoss& boss) {
  auto lords = clans::members(world, clan);
  std::erase_if(lords, [](const Player* member) { return !isSimulated(*member); });
  if (std::ranges::any_of(lords, [&](const Player* lord) { return boss.Harm.contains(lord->id()); })) return;
  std::int64_t levels = 0;
  for (const auto* lord : lords) levels += lord->base.Level;
  const auto half = boss.Hp / 2;
  for (const auto* lord : lords) boss.Hp -= boss.Harm[lord->id()] = half * lord->base.Level / levels;
}

ClanBoss& bossOf(Player& player) {
  const auto& clan = clans::of(player);
  auto& boss = player.world.of<ClanBosses>().ByClan[clan.Uid];
  if (isNewDay(boss.Day)) boss.Opened = 0;
  if (boss.isOpen() || !clans::hasSimulatedLeader(player.world, clan)) return boss;
  if (boss.open()) simulateFights(player.world, clan, boss);
  else if (boss.Hp > 0) boss.restartTimer();
  return boss;
}

std::vector<CLS_MansionBoss_PlayerInfo> ranking(World& world, const ClanBoss& boss) {
  std::vector<CLS_MansionBoss_PlayerInfo> all;
  const auto total = double(boss.config().BossHp - boss.Hp);
  for (const auto& [id, harm] : boss.Harm)
    if (const auto* lord = world.find(id); lord && harm > 0)
      all.push_back({id, lord->base.HeadIndex, lord->base.Name, harm, float(std::round(1000 * double(harm) / total) / 1000)});
  std::ranges::stable_sort(all, std::greater(), &CLS_MansionBoss_PlayerInfo::Hurt);
  return all;
}

std::int32_t rankIn(const std::vector<CLS_MansionBoss_PlayerInfo>& all, std::int64_t id) {
  const auto at = std::ranges::find(all, id, &CLS_MansionBoss_PlayerInfo::Id);
  return at == all.end() ? 0 : std::int32_t(at - all.begin()) + 1;
}

// Mails awards to the players who have fought the boss. Then selects the next boss, if there is one.
void rewardVictory(Player& killer, ClanBoss& boss) {
  for (std::int32_t rank = 1; const auto& fighter : ranking(killer.world, boss)) {
    for (const auto& row : table<ConfigBossRank>())
      if (row.BOSSLevel == boss.config().Level && row.RankMin <= rank && rank <= row.RankMax)
        post(*killer.world.find(fighter.Id), {.MailInfo = {.Title = "讨伐首领奖励"},  // mail with the awards for beating the boss
                                              .Body = "首领已被击败，这是主公应得的奖励。",
                                              .listAward = goods(row.Award + "|" + row.KillAward)});
    ++rank;
  }
  for (auto* member : clans::members(killer.world, clans::of(killer)))
    if (member != &killer) member->tell(G2C_MansionBoss_TakeBalance{});
  if (row<ConfigCityBOSS>(boss.Id + 1)) ++boss.Id;
}

const Answers bosses{
    answer([](Player& player, const C2G_MansionBoss_Info&) {
      const auto& boss = bossOf(player);
      return G2C_MansionBoss_Info{.IsOpen = boss.isOpen(),
                                  .OpenCount = number(EGlobalId::CityBoss_StartCount) - boss.Opened,
                                  .ConfigID = boss.config().Id,
                                  .EndTs = (boss.Ends - DateTime::Now()).Ticks,
                                  .Count = boss.fightsLeft(player),
                                  .CountMax = number(EGlobalId::CityBoss_AvtivityCount),
                                  .HpCur = boss.Hp,
                                  .Rank = rankIn(ranking(player.world, boss), player.id())};
    }),
    answer([](Player& player, const C2G_MansionBoss_Open&) {
      clans::ledBy(player);
      auto& boss = bossOf(player);
      if (!boss.isOpen() && !boss.open()) refuse(EProtocolResult::开启次数不足);
      return G2C_MansionBoss_Open{};
    }),
    answer([](Player& player, const C2G_MansionBoss_Top&) {
      G2C_MansionBoss_Top reply{ranking(player.world, bossOf(player)), {player.id(), player.base.HeadIndex, player.base.Name}};
      reply.Rank = rankIn(reply.TopPlayers, player.id());
      if (reply.Rank > 0) reply.player = reply.TopPlayers[std::size_t(reply.Rank - 1)];
      return reply;
    }),
    answer([](Player& player, const C2G_MansionBoss_Battle&) {
      auto& boss = bossOf(player);
      if (!boss.isOpen()) refuse(EProtocolResult::挑战已经结束);
      if (boss.fightsLeft(player) < 1) refuse(EProtocolResult::挑战次数不足);
      auto& used = boss.Fights[player.id()];
      // Stores the clan's id, because the player may leave the clan before the fight is refunded.
      player.refundBattle = [&player, clan = player.base.GuildUid, had = used] {
        auto& now = player.world.of<ClanBosses>().ByClan[clan].Fights[player.id()];
        now = std::min(now, had);
      };
      ++used;
      return G2C_MansionBoss_Battle{};
    }),
    answer([](Player& player, const C2G_MansionBoss_Balance& request) {
      lineups::end(player, ETeamType::势力boss, request.BattleKey);
      const bool isMember = player.base.GuildUid != 0;  // false if he has been expelled from his clan during the fight
      if (auto* boss = isMember ? &bossOf(player) : nullptr; boss && boss->isOpen()) {
        simulateFights(player.world, clans::of(player), *boss);
        const auto harm = std::clamp<std::int64_t>(request.HurtHp, 0, std::min<std::int64_t>(boss->Hp, boss->config().GateHp));
        boss->Harm[player.id()] += harm;
        if ((boss->Hp -= harm) == 0) rewardVictory(player, *boss);
      }
      return G2C_MansionBoss_Balance{player.give("31_0_50|21_64000501_3")};
    }),
};

}  // namespace

bool clanwar::hasOpenBoss(Player& player) {
  const auto& boss = bossOf(player);
  return boss.isOpen() && boss.fightsLeft(player) > 0;
}
