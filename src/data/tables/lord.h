#pragma once
// Data about lords: levels, VIP levels, portraits, titles of nobility, servers. Columns: see content/tables.
#include <cstdint>
#include <string>
#include <string_view>

#include "data/ConfigUtil.h"

// A level of the lord.
struct ConfigRoleLevel {
  std::int32_t Id{};
  std::int32_t Exp{};
  std::int32_t CostLimit{};
  std::string Award;
};

// A portrait for lords. A new lord has portrait 0 (male) or 1 (female).
struct ConfigHeadIcon {
  std::int32_t Id{};
  std::string Icon;
};

// The advantages of a VIP level.
struct ConfigVipPrivilege {
  static constexpr std::string_view columnWithZeros = "Id";  // VIP level 0 exists even if it has no advantages

  std::int32_t Id{};
  std::int32_t FreeBiuld{};
  std::int32_t FreeConscription{};
  std::int32_t WorkerNum{}, ScienceNum{};
  std::int32_t ArmyAtkNum{};
  std::int32_t QuickConscription{}, AutoBattle{};
  std::int32_t SectionBuyNumber{}, SectionResetNumber{};
  std::int32_t ChallengeNum{}, ChallengeBuyNum{};
  std::int32_t ArenaBuyNumber{};
  std::int32_t MapEnemyAttackNum{}, MapEnemyBuyNum{};
  std::int32_t MapResourceAttackNum{}, MapResourceCorpsNum{}, MapResourceBuyNum{};
  std::int32_t ForceRefreshFree{}, ForceRefreshNumber{};
  std::int32_t TreasureHuntNum{};
  std::int32_t JzjbNormalNumber{};
  std::int32_t ExchangeBuyCost{}, ExchangeSellCost{};
  std::int32_t CocSellTax{};
  std::int32_t CocSellCost{};
};

// Prices of further attempts and of stamina.
struct ConfigBuyCost {
  std::int32_t Id{};
  std::int32_t SectionCost{}, SectionResetCost{};
  std::int32_t ChallengeCost{}, ArenaCost{};
  std::int32_t MapEnemyCost{}, MapResourceCost{};
  std::int32_t JzjbNormalCost{};
};

// A title of nobility.
struct ConfigNobility {
  std::int32_t Id{};
  std::string Name, Icon;
  std::int32_t OpenChapter{};
  std::string DailyReward, Award;
  double Atk{}, Def{}, Inte{}, Break{}, Army{};
};

// Each row says how the lord's profile shows a bonus.
struct ConfigOutBuffChange {
  std::int32_t Id{};
  std::string Name;
  std::int32_t InformationType{}, Value{};
  std::int32_t Show{};
};

// A game server.
struct ConfigServerGame {
  std::int32_t Id{};
  std::string ServerName;
  std::int32_t SeasonNum{};
};

// An award for inviting friends.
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
