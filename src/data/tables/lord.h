#pragma once
// Data about lords: levels, VIP levels, portraits, titles of nobility, servers.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigRoleLevel {
  std::int32_t Id{};
  std::int32_t Exp{};        // total experience at which the level ends
  std::int32_t CostLimit{};  // stamina regenerates up to this value
  std::string Award;         // award for reaching the level
};

struct ConfigHeadIcon {
  std::int32_t Id{};
  std::string Icon;
};

// Rights at a VIP level. Most columns whose name ends in Num or Number are daily limits.
struct ConfigVipPrivilege {
  std::int32_t Id{};                       // VIP level
  std::int32_t FreeBiuld{};                // construction can be finished for free if at most this many milliseconds are left
  std::int32_t FreeConscription{};         // like FreeBiuld, but for recruiting
  std::int32_t WorkerNum{}, ScienceNum{};  // how many buildings and sciences can be in progress at once
  std::int32_t ArmyAtkNum{};               // how many armies can march on the exile maps at once
  // QuickConscription 1: the player can recruit missing soldiers on the line-up screen. If AutoBattle isn't 1, the button for
  // automatic battles is grey, but it works.
  std::int32_t QuickConscription{}, AutoBattle{};
  std::int32_t SectionBuyNumber{}, SectionResetNumber{};
  std::int32_t ChallengeNum{}, ChallengeBuyNum{};
  std::int32_t ArenaBuyNumber{};
  std::int32_t MapEnemyAttackNum{}, MapEnemyBuyNum{};
  // MapResourceCorpsNum: how many resource points (places on the world map) the player can occupy at once.
  std::int32_t MapResourceAttackNum{}, MapResourceCorpsNum{}, MapResourceBuyNum{};
  std::int32_t ForceRefreshFree{}, ForceRefreshNumber{};
  std::int32_t TreasureHuntNum{};
  std::int32_t JzjbNormalNumber{};
  std::int32_t ExchangeBuyCost{}, ExchangeSellCost{};  // fees in gold for an order at the exchange
  std::int32_t CocSellTax{};                           // tax on sales in auctions, in 1/10000
  std::int32_t CocSellCost{};                          // fee in gold for offering goods in an auction
};

// Prices of repeated purchases: row 1 for the first purchase of the day, row 2 for the second, and so on.
struct ConfigBuyCost {
  std::int32_t Id{};
  std::int32_t SectionCost{}, SectionResetCost{};  // prices for stamina, and for more attempts at a battle of the story
  std::int32_t ChallengeCost{}, ArenaCost{};
  std::int32_t MapEnemyCost{}, MapResourceCost{};
  std::int32_t JzjbNormalCost{};
};

// Titles of nobility, numbered from 1.
struct ConfigNobility {
  std::int32_t Id{};
  std::string Name, Icon;
  std::int32_t OpenChapter{};  // chapter of tasks (ConfigBuilt::Id) that the player must complete
  std::string DailyReward, Award;
  double Atk{}, Def{}, Inte{}, Break{}, Army{};
};

// How the lord's profile shows a bonus.
struct ConfigOutBuffChange {
  std::int32_t Id{};
  std::string Name;
  std::int32_t InformationType{}, Value{};  // heading under which the bonus is listed; format of its value
  std::int32_t Show{};
};

// Game servers, each with its season.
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
