/*
 * Picks the award rows of one boss level in the constructor; a bracket without a row stays null
 * and yields no award.
 */
#include "stores/clan_boss.h"

#include <algorithm>

#include "data/tables/clans.h"

ClanBossAwakeInfo::ClanBossAwakeInfo(int bossLevel) {
  constexpr int forClanBoss = 1;
  for (const auto& row : ConfigUtil::mConfigBossRankData)
    if (const auto at = std::ranges::find(firstRanks, row.RankMin);
        at != firstRanks.end() && row.AwardType == forClanBoss && row.BOSSLevel == bossLevel)
      rows_[std::size_t(at - firstRanks.begin())] = &row;
}

std::vector<const ConfigBossRank*> ClanBossAwakeInfo::brackets() const {
  std::vector present(rows_.begin(), rows_.end());
  std::erase(present, nullptr);
  return present;
}

// Finds the last bracket that starts at or before the rank, which needs firstRanks in ascending
// order. Rank 7 reaches 1, 2 and 3 but not 11, so rows_[2] applies; rank 0 reaches none.
std::string ClanBossAwakeInfo::rankAward(int rank) const {
  const auto reached = std::size_t(std::ranges::upper_bound(firstRanks, rank) - firstRanks.begin());
  return reached > 0 && rows_[reached - 1] ? rows_[reached - 1]->Award : "";
}

std::string ClanBossAwakeInfo::killAward() const { return rows_[0] ? rows_[0]->KillAward : ""; }
