#pragma once
// The clan's boss, and what fighting it wins.
#include <array>

#include "data/account.h"
#include "protocol/battle/MansionBoss.h"

struct ConfigBossRank;

namespace UIDataManager {

inline G2C_MansionBoss_Info& mClanBossData() { return account<G2C_MansionBoss_Info>(); }  // as the server told it last

}  // namespace UIDataManager

// The awards of one of its levels. A bracket of ranks may have none.
class ClanBossAwakeInfo {
public:
  explicit ClanBossAwakeInfo(int bossLevel);

  std::vector<const ConfigBossRank*> brackets() const;  // the best first
  std::string rankAward(int rank) const;
  std::string killAward() const;

private:
  static constexpr std::array firstRanks{1, 2, 3, 11};
  std::array<const ConfigBossRank*, firstRanks.size()> rows_{};
};
