// The drill hall, where players fight each other. Contains their ranking (the ladder), reports of battles, and chests for the
// day's victories. duels.cpp contains the battles themselves.
#include "drill_hall.h"

#include "constants.h"
#include "data/rank_rows.h"
#include "data/tables/levels.h"
#include "mails.h"
#include "midnight.h"
#include "simulated_players.h"
#include "spoils.h"

namespace {

constexpr std::size_t pageSize = ranksPerPage, fightsKept = 10;
// Points that a ladder battle wins or, at most, costs.
constexpr std::int64_t stake = 20;

struct DrillRecord {
  CLS_TheaterInfo Info;
  std::vector<CLS_TheaterReport> Reports;
  DateTime Day{0};
};

// Access through this function starts the new day for a player. The mail must go out before the
// resets, because it needs the day's victories and the list of opened chests. Ladder points and
// reports carry over.
DrillRecord& recordOf(Player& player) {
  auto& record = player.of<DrillRecord>();
  if (isNewDay(record.Day)) {
    postUnopened<ConfigTheaterCount>(player, "演武场", record.Info.TheaterCountWin, record.Info.ListTheaterBoxGet);
    record.Info.TheaterCountWin = 0;
    record.Info.ListTheaterBoxGet.clear();
  }
  return record;
}

// Returns the ranking, best players first. The points of simulated players depend on their level.
std::vector<CLS_TheaterTopNode> ladder(World& world) {
  std::vector<CLS_TheaterTopNode> ranks;
  const auto enter = [&](const Player& lord, std::int64_t score) {
    ranks.push_back({.Puid = lord.id(), .PlayerName = lord.base.Name, .HeadIndex = lord.base.HeadIndex, .Score = score});
  };
  // Each level above 20 adds 5 points to the initial score and each level below takes 5 away:
  // level 35 gives 75 more, level 18 gives 10 fewer.
  for (const auto* lord : simulatedPlayers(world)) enter(*lord, number(EGlobalId::演武厅初始积分) + 5 * (lord->base.Level - 20));
  // Players without a ladder battle are left out, as their score isn't set until the first one.
  // The record is read directly because the daily reset doesn't touch the ladder's fields.
  for (const auto& [id, lord] : world.players)
    if (const auto& info = lord->of<DrillRecord>().Info; info.LadderCountTotal > 0) enter(*lord, info.LadderScore);
  // On equal points, the stable sort keeps the order of entry, so simulated players stay ahead of
  // the others. Equal scores still get different ranks.
  std::ranges::stable_sort(ranks, std::greater(), &CLS_TheaterTopNode::Score);
  for (int rank = 0; auto& entry : ranks) entry.Rank = ++rank;
  return ranks;
}

const AtMidnight ranksPay{[](World& world, DateTime ended) {
  for (const auto& [id, player] : world.players) recordOf(*player);  // mails unopened chests, resets the daily counters
  for (const auto& entry : ladder(world)) {
    // Ranks rise through the loop, so the first one without awards ends the payments. A gap in the
    // award table would cut off all lower places.
    const auto* awards = rowOfRank(table<ConfigTheaterAward>(), entry.Rank);
    if (!awards) break;
    payRank(*world.find(entry.Puid), "演武场天梯", entry.Rank, awards->AwardDay);
    if (endsWeek(ended)) payRank(*world.find(entry.Puid), "上周演武场天梯", entry.Rank, awards->AwardWeek);
  }
}};

const Answers hall{
    answer([](Player& player, const C2G_Theater_Info&) {
      G2C_Theater_Info reply{recordOf(player).Info};
      reply.TheaterInfo.LadderState = drillHall::ladderIsOpen() ? ELadderState::开放中 : ELadderState::未开放;
      reply.TheaterInfo.LadderRank = drillHall::rankOf(player);
      return reply;
    }),
    answer([](Player& player, const C2G_Theater_Top& request) {
      const auto ranks = ladder(player.world);
      G2C_Theater_Top reply{request.Page, std::int32_t(ranks.size())};
      // Pages count from 0. With 10 ranks per page, index 23 would be on page 2. A page past the
      // end gives an empty list, but the reply still has the total.
      for (std::size_t i = 0; i < ranks.size(); ++i)
        if (int(i / pageSize) == request.Page) reply.ListScore.push_back(ranks[i]);
      return reply;
    }),
    answer([](Player& player, const C2G_Theater_Report&) { return G2C_Theater_Report{recordOf(player).Reports}; }),
    answer([](Player& player, const C2G_Theater_GetBox& request) {
      auto& info = recordOf(player).Info;
      const auto& chest = known<ConfigTheaterCount>(request.BoxId);
      if (std::ranges::count(info.ListTheaterBoxGet, chest.Id)) refuse(EProtocolResult::演武厅日胜场宝箱已领取);
      // The chest's id is also the number of victories it requires: chest 3 needs three of
      // today's.
      if (info.TheaterCountWin < chest.Id) refuse(EProtocolResult::演武厅日胜场不足);
      info.ListTheaterBoxGet.push_back(chest.Id);
      return G2C_Theater_GetBox{chest.Id, info.ListTheaterBoxGet, giveAwards(player, chest.Award)};
    }),
};

}  // namespace

bool drillHall::ladderIsOpen() { return isWithin(constant(EGlobalId::演武厅每日开启时间段)); }
std::int32_t drillHall::victoriesOf(Player& player) { return recordOf(player).Info.LadderCountWin; }

// Returns 0 for a player who isn't on the ladder. Each call builds and sorts the whole ranking, so
// avoid it in loops.
std::int32_t drillHall::rankOf(Player& player) {
  const auto ranks = ladder(player.world);
  const auto own = std::ranges::find(ranks, player.id(), &CLS_TheaterTopNode::Puid);
  return own == ranks.end() ? 0 : own->Rank;
}

std::int64_t drillHall::recordBattle(Player& player, const Player& opponent, ETheaterType type, bool victory) {
  auto& [info, reports, day] = recordOf(player);
  // Victories of all battle types count towards the daily chests, while LadderCountWin below
  // counts ladder victories alone.
  info.TheaterCountWin += victory;
  std::int64_t points = 0;
  if (type == ETheaterType::天梯) {
    // The first ladder battle sets the initial score. This must come before the loss is worked
    // out, which depends on the score.
    if (info.LadderCountTotal++ == 0) info.LadderScore = number(EGlobalId::演武厅初始积分);
    info.LadderCountWin += victory;
    // A loss can't push the score below 0: a player with 12 points loses 12, not 20. The report
    // and the return value contain this actual change.
    points = victory ? stake : -std::min(stake, info.LadderScore);
    info.LadderScore += points;
  }
  reports.push_back(
      {victory, opponent.base.Name, opponent.base.GuildName, opponent.base.HeadIndex, type, points, DateTime::Now()});
  // One report is added per call, so removing the oldest one is enough to keep the limit.
  if (reports.size() > fightsKept) reports.erase(reports.begin());
  return points;
}
