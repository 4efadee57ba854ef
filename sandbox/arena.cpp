// The arena, a ranking list (ladder) with 500 ranks. Each player has a ladder of his own. Simulated players have some of the
// ranks, and nameless computer opponents (keepers) have the others.
#include "protocol/battle/Arena.h"

#include <cmath>

#include "constants.h"
#include "data/rank_rows.h"
#include "data/tables/battles.h"
#include "data/tables/levels.h"
#include "data/tables/lord.h"
#include "data/tables/warriors.h"
#include "deeds.h"
#include "exile.h"
#include "lineups.h"
#include "mails.h"
#include "midnight.h"
#include "simulated_players.h"
#include "spoils.h"

namespace {

constexpr int lastRank = 500, dailyTickets = 5, secondsOfRefresh = 10, ranksListed = 50, reportsKept = 20;

struct ArenaLadder {
  std::int32_t Rank = lastRank;
  std::int32_t Fights{}, Wins{}, Tickets{}, Bought{};
  std::vector<std::int32_t> Offered;  // ranks of the opponents that the player can fight
  std::int32_t Fighting{};
  std::vector<CLS_ArenaBattleReport> Reports;
  DateTime Day{0}, NextRefresh{0};
};

// Returns the simulated player at a rank, or null if a nameless computer opponent has this rank. The simulated players have the
// ranks 1, 4, 9...; rank 1 belongs to the strongest.
Player* lordAt(World& world, int rank) {
  const auto lords = simulatedPlayers(world);
  for (std::size_t place = 1; place <= lords.size(); ++place)
    if (int(place * place) == rank) return lords[lords.size() - place];
  return nullptr;
}

CLS_ArenaTopData entryOf(Player* lord, int rank) {
  if (!lord) return {.Rank = rank};
  const auto& base = lord->base;
  const auto power = exile::powerOf(cardOf(*lord).DictArenaWarrior);
  return {rank, lord->id(), base.Name, base.GuildName, power, base.HeadIndex, base.Level};
}

// Selects four opponents that the player can fight. They have better ranks than the player, except near the top of the ladder.
// One of them is the next simulated player above him.
void offer(ArenaLadder& ladder) {
  constexpr std::size_t four = 4;
  auto& ranks = ladder.Offered = {};
  const auto take = [&](int rank) {
    if (ranks.size() < four && rank >= 1 && rank != ladder.Rank && std::ranges::count(ranks, rank) == 0) ranks.push_back(rank);
  };
  const int place = int(std::sqrt(ladder.Rank - 1));
  take(place * place);
  for (const int percent : {60, 70, 80}) take(ladder.Rank * chance().between(percent, percent + 10) / 100);
  for (int rank = 1; ranks.size() < four; ++rank) take(rank);
  std::ranges::sort(ranks);
}

void report(ArenaLadder& ladder, CLS_ArenaBattleReport fight) {
  ladder.Reports.insert(ladder.Reports.begin(), std::move(fight));
  if (ladder.Reports.size() > reportsKept) ladder.Reports.pop_back();
}

ArenaLadder& ladderOf(Player& player) {
  auto& ladder = player.of<ArenaLadder>();
  if (isNewDay(ladder.Day)) {
    ladder.Tickets = attemptsOfNewDay(dailyTickets, ladder.Tickets, ladder.Bought * number(EGlobalId::arena_Buy_OneCount));
    ladder.Bought = 0;
    // Adds an invented report: the next simulated player below the player has attacked him and lost.
    const int place = int(std::sqrt(ladder.Rank)) + 1;
    if (const auto* lord = ladder.Fights > 0 ? lordAt(player.world, place * place) : nullptr)
      report(ladder, {true, false, lord->base.Name, lord->base.HeadIndex, lord->base.GuildName, 0, ladder.Rank});
  }
  if (ladder.Offered.empty()) offer(ladder);
  return ladder;
}

// Returns the rank that the client shows: 0 (unranked) before the player's first fight, because he gets no awards for a rank yet.
int shownRank(const ArenaLadder& ladder) { return ladder.Fights > 0 ? ladder.Rank : 0; }

template <class Row>
const Row& bandOf(int rank) {
  if (const auto* band = rowOfRank(table<Row>(), rank)) return *band;
  refuse(EProtocolResult::配置ID错误);
}

// Returns the lord or the computer opponent at a rank. A computer opponent has the face of his stage's general.
CLS_ArenaTopData opponentAt(World& world, int rank) {
  auto* lord = lordAt(world, rank);
  auto opponent = entryOf(lord, rank);
  if (lord) return opponent;
  const auto& keeper = bandOf<ConfigArenaKeeper>(rank);
  opponent.Name = keeper.Name;
  const auto* stage = row<ConfigStage>(keeper.StageId);
  const auto* general = stage ? row<ConfigWarrior>(stage->WarriorId) : nullptr;
  for (const auto& portrait : table<ConfigHeadIcon>())
    if (general && portrait.Icon == general->SmallIcon) opponent.HeadIndex = portrait.Id;
  return opponent;
}

const AtMidnight ranksPay{[](World& world, DateTime ended) {
  for (const auto& [id, player] : world.players) {
    const auto& ladder = player->of<ArenaLadder>();
    const auto* awards = ladder.Fights > 0 ? rowOfRank(table<ConfigArena>(), ladder.Rank) : nullptr;
    if (!awards) continue;
    payRank(*player, "竞技场", ladder.Rank, awards->DayAward);
    if (endsWeek(ended)) payRank(*player, "上周竞技场", ladder.Rank, awards->WeekAward);
  }
}};

const Answers arena{
    answer([](Player& player, const C2G_Arena_Info&) {
      const auto& ladder = ladderOf(player);
      G2C_Arena_Info reply{.Rank = shownRank(ladder),
                           .HistoryRank = shownRank(ladder),  // the best rank; a player's rank never gets worse
                           .WinRate = std::round(100.0f * float(ladder.Wins) / float(std::max(ladder.Fights, 1))) / 100,
                           .MatchTicks = ladder.Tickets,
                           .MaxTicks = dailyTickets,
                           .BuyMatchTicks = ladder.Bought,
                           .TsEnd = (ladder.NextRefresh - DateTime::Now()).Ticks};
      for (const int rank : ladder.Offered) reply.ArenaMatchPlayers.push_back(entryOf(lordAt(player.world, rank), rank));
      return reply;
    }),
    answer([](Player& player, const C2G_Arena_TOP&) {
      const int own = shownRank(ladderOf(player));
      G2C_Arena_TOP reply{.PlayerData = entryOf(&player, own)};
      for (int rank = 1; rank <= ranksListed; ++rank)
        reply.ListArenaTopData.push_back(entryOf(rank == own ? &player : lordAt(player.world, rank), rank));
      return reply;
    }),
    answer([](Player& player, const C2G_Arena_Defense&) {
      return G2C_Arena_Defense{lineups::generalsOf(player, ETeamType::竞技场防守)};
    }),
    answer([](Player& player, const C2G_ArenaBattleReport&) { return G2C_ArenaBattleReport{ladderOf(player).Reports}; }),
    answer([](Player& player, const C2G_ArenaMatch_Refresh&) {
      auto& ladder = ladderOf(player);
      ladder.NextRefresh = DateTime::Now().AddSeconds(secondsOfRefresh);
      offer(ladder);
      return G2C_ArenaMatch_Refresh{};
    }),
    answer([](Player& player, const C2G_ArenaMatch_Buy&) {
      auto& ladder = ladderOf(player);
      buyOnceMore(player, ladder.Bought, &ConfigVipPrivilege::ArenaBuyNumber, &ConfigBuyCost::ArenaCost);
      ladder.Tickets += number(EGlobalId::arena_Buy_OneCount);
      return G2C_ArenaMatch_Buy{ladder.Bought};
    }),

    answer([](Player& player, const C2G_ArenaMatch_Battle& request) {
      auto& ladder = ladderOf(player);
      if (std::size_t(request.index) >= ladder.Offered.size()) refuse(EProtocolResult::配置ID错误);
      if (ladder.Tickets < 1) refuse(EProtocolResult::挑战次数不足);
      player.refundBattle = [&player, had = ladder.Tickets] {
        auto& tickets = ladderOf(player).Tickets;
        tickets = std::max(tickets, had);
      };
      --ladder.Tickets;
      ladder.Fighting = ladder.Offered[std::size_t(request.index)];
      auto* lord = lordAt(player.world, ladder.Fighting);
      if (!lord) return G2C_ArenaMatch_Battle{bandOf<ConfigArenaKeeper>(ladder.Fighting).StageId};
      return G2C_ArenaMatch_Battle{.DictWarriorOther = cardOf(*lord).DictArenaWarrior};
    }),
    answer([](Player& player, const C2G_ArenaMatch_Balance& request) {
      lineups::end(player, ETeamType::竞技场进攻, request.BattleKey);
      auto& ladder = ladderOf(player);
      const int before = ladder.Rank, shownBefore = shownRank(ladder), fought = std::exchange(ladder.Fighting, 0);
      if (fought == 0) refuse(EProtocolResult::挑战已经结束);
      const bool victory = request.State == int(EBattleResult::胜利);
      ++ladder.Fights;
      if (victory) {
        ++ladder.Wins;
        ladder.Rank = std::min(before, fought);
        offer(ladder);
      }
      const auto opponent = opponentAt(player.world, fought);
      report(ladder, {victory, true, opponent.Name, opponent.HeadIndex, opponent.GuildName,
                      shownBefore > 0 ? float(before - ladder.Rank) : 0, ladder.Rank});
      did(player, Deed::ArenaFought);
      const auto& awards = bandOf<ConfigArena>(ladder.Rank);
      return G2C_ArenaMatch_Balance{shownBefore, ladder.Rank, giveAwards(player, victory ? awards.WinAward : awards.DefeatAward)};
    }),
};

}  // namespace
