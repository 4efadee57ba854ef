#pragma once
// The clan boss, an enemy that the members of a clan can fight, and the awards for fighting it.
#include <array>

#include "data/account.h"
#include "protocol/battle/MansionBoss.h"

struct ConfigBossRank;

namespace UIDataManager {

inline G2C_MansionBoss_Info& mClanBossData() { return account<G2C_MansionBoss_Info>(); }  // latest data from the server

}  // namespace UIDataManager

// Awards for one level of the boss: for the player's rank by damage, and for the victory over the boss.
class ClanBossAwakeInfo {
public:
  explicit ClanBossAwakeInfo(int bossLevel);

  std::vector<const ConfigBossRank*> brackets() const;  // one row for each range of ranks, best first
  std::string rankAward(int rank) const;
  std::string killAward() const;

private:
  static constexpr std::array firstRanks{1, 2, 3, 11};
  std::array<const ConfigBossRank*, firstRanks.size()> rows_{};
};
