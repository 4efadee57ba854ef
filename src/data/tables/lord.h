#pragma once
// What the player's level, VIP level and face bring.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigRoleLevel {
  std::int32_t Id{};
  std::int32_t Exp{};        // in all, at which the level ends
  std::int32_t CostLimit{};  // most stamina
  std::string Award;         // for reaching it
};

struct ConfigHeadIcon {
  std::int32_t Id{};
  std::string Icon;
};

// Numbers a day, unless they say otherwise.
struct ConfigVipPrivilege {
  std::int32_t Id{};         // VIP level
  std::int32_t FreeBiuld{};  // milliseconds of building that may be skipped for free
  std::int32_t FreeConscription{};
  std::int32_t WorkerNum{}, ScienceNum{};  // at once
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

// What the first, second ... purchase of a day costs.
struct ConfigBuyCost {
  std::int32_t Id{};
  std::int32_t SectionCost{}, SectionResetCost{};  // story: stamina, attempts
  std::int32_t ChallengeCost{}, ArenaCost{};
  std::int32_t MapEnemyCost{}, MapResourceCost{};
  std::int32_t JzjbNormalCost{};
};

// Titles, from 1 on.
struct ConfigNobility {
  std::int32_t Id{};
  std::string Name, Icon;
  std::int32_t OpenChapter{};  // ConfigBuilt
  std::string DailyReward, Award;
  double Atk{}, Def{}, Inte{}, Break{}, Army{};
};

// Bonuses as the lord's page lists them.
struct ConfigOutBuffChange {
  std::int32_t Id{};
  std::string Name;
  std::int32_t InformationType{}, Value{};  // heading; how the number is written
  std::int32_t Show{};
};

// The servers that a player chooses from.
struct ConfigServerGame {
  std::int32_t Id{};
  std::string ServerName;
  std::int32_t SeasonNum{};
};

// For friends who were invited.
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
