#pragma once
// The clan's boss (an enemy whom all members of the clan fight together), and the awards for fighting it.
#include <array>

#include "data/account.h"
#include "protocol/battle/MansionBoss.h"

struct ConfigBossRank;

namespace UIDataManager {

inline G2C_MansionBoss_Info& mClanBossData() { return account<G2C_MansionBoss_Info>(); }  // latest data from the server

}  // namespace UIDataManager

// Awards for one level of the boss. Some ranges of ranks have no award.
class ClanBossAwakeInfo {
public:
  explicit ClanBossAwakeInfo(int bossLevel);

  std::vector<const ConfigBossRank*> brackets() const;  // ranges of ranks with an award, best first
  std::string rankAward(int rank) const;
  std::string killAward() const;

private:
  static constexpr std::array firstRanks{1, 2, 3, 11};
  std::array<const ConfigBossRank*, firstRanks.size()> rows_{};
};
