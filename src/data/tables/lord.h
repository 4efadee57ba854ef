#pragma once
// Data about the lord: levels, VIP levels, portraits, titles, servers.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigRoleLevel {
  std::int32_t Id{};
  std::int32_t Exp{};        // total experience at which the level ends
  std::int32_t CostLimit{};  // maximum stamina
  std::string Award;         // award for reaching the level
};

struct ConfigHeadIcon {
  std::int32_t Id{};
  std::string Icon;
};

// Numbers are limits per day, unless a column says otherwise.
struct ConfigVipPrivilege {
  std::int32_t Id{};         // VIP level
  std::int32_t FreeBiuld{};  // milliseconds; construction with at most this time left can be finished for free
  std::int32_t FreeConscription{};
  std::int32_t WorkerNum{}, ScienceNum{};  // buildings and sciences that can be in progress at once
  std::int32_t ArmyAtkNum{};
  std::int32_t QuickConscription{}, AutoBattle{};  // 1: allowed
  std::int32_t SectionBuyNumber{}, SectionResetNumber{};
  std::int32_t ChallengeNum{}, ChallengeBuyNum{};
  std::int32_t ArenaBuyNumber{};
  std::int32_t MapEnemyAttackNum{}, MapEnemyBuyNum{};
  std::int32_t MapResourceAttackNum{}, MapResourceCorpsNum{}, MapResourceBuyNum{};
  std::int32_t ForceRefreshFree{}, ForceRefreshNumber{};
  std::int32_t TreasureHuntNum{};
  std::int32_t JzjbNormalNumber{};
  std::int32_t ExchangeBuyCost{}, ExchangeSellCost{};
  std::int32_t CocSellTax{};  // in 1/10000
  std::int32_t CocSellCost{};
};

// Prices of the purchases in a day. The id is the number of the purchase: 1 is the first of the day.
struct ConfigBuyCost {
  std::int32_t Id{};
  std::int32_t SectionCost{}, SectionResetCost{};  // story levels: prices of stamina and of attempts
  std::int32_t ChallengeCost{}, ArenaCost{};
  std::int32_t MapEnemyCost{}, MapResourceCost{};
  std::int32_t JzjbNormalCost{};
};

// Titles of nobility, numbered from 1.
struct ConfigNobility {
  std::int32_t Id{};
  std::string Name, Icon;
  std::int32_t OpenChapter{};  // required chapter, a row of ConfigBuilt
  std::string DailyReward, Award;
  double Atk{}, Def{}, Inte{}, Break{}, Army{};
};

// Bonuses as the lord's page lists them.
struct ConfigOutBuffChange {
  std::int32_t Id{};
  std::string Name;
  std::int32_t InformationType{}, Value{};  // InformationType: heading in the list; Value: format of the number
  std::int32_t Show{};
};

// The servers that a player can choose.
struct ConfigServerGame {
  std::int32_t Id{};
  std::string ServerName;
  std::int32_t SeasonNum{};
};

// Awards for inviting friends.
struct ConfigFriendAward {
  std::int32_t Id{};
  std::int32_t Type{}, Condition{};
  std::string Desc, Award;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigRoleLevel> mConfigRoleLevelData;
inline constinit const DataConfigDictionary<ConfigHeadIcon> mConfigHeadIconData;
inline constinit const DataConfigDictionary<ConfigVipPrivilege> mConfigVipPrivilegeData;
inline constinit const DataConfigDictionary<ConfigBuyCost> mConfigBuyCostData;
inline constinit const DataConfigDictionary<ConfigNobility> mConfigNobilityData;
inline constinit const DataConfigDictionary<ConfigOutBuffChange> mConfigOutBuffChangeData;
inline constinit const DataConfigDictionary<ConfigServerGame> mConfigServerGameData;
inline constinit const DataConfigDictionary<ConfigFriendAward> mConfigFriendAwardData;

}  // namespace ConfigUtil
