#pragma once
// Contests for cities, the event "treasure of Chang'an", and the officials and policies of countries.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// Chests of the royal city contest. The id is the number of victories that the player needs to open the chest.
struct ConfigKingCityAward {
  std::int32_t Id{};
  std::string Award;
};

struct ConfigKingCityKeeper {
  std::int32_t Id{};
  std::int32_t Difficulty{};
  std::int32_t StageId{};
  std::int32_t WinScore{}, LoseScore{};
};

// Awards for the members of a clan, by the clan's rank in the preliminary round of the royal city contest.
struct ConfigKingCityRankAward1 {
  std::int32_t Id{};
  std::int32_t IntervalMin{}, IntervalMax{};
  std::string Award, icon;
  std::int32_t Quality{};
};

// Awards for the members of a clan, by the clan's rank in the final round of the royal city contest.
struct ConfigKingCityRankAward2 {
  std::int32_t Id{};
  std::int32_t IntervalMin{}, IntervalMax{};
  std::string Award, icon;
  std::int32_t Quality{};
};

// Awards for the members of a clan, by the clan's rank in the contest for a county city. The id is the rank.
struct ConfigCityBattleAward {
  std::int32_t Id{};
  std::string Award, icon;
  std::int32_t Quality{};
};

struct ConfigCityKeeper {
  std::int32_t Id{};
  std::int32_t StageId{};
};

struct ConfigBankMain {
  std::int32_t Id{};
  std::string Name, Desc, Resource;
};

// Fights against bandits in the warm-up phase of the Chang'an event. After his first victory, the player gets the bonuses of
// row 1; after his second victory, he gets those of row 2 instead, and so on.
struct ConfigBankActive {
  std::int32_t Id{};
  std::int32_t StageId{};
  std::string Award;
  double Atk{}, Def{}, Inte{};
  std::int32_t GoldenTake{};  // increase of the gold that players win in the event's battles, in 1/10000
};

// Strongholds that players must conquer one after the other in the Chang'an event. The last one contains the treasure.
struct ConfigBankNew {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Prepose{};  // stronghold that must be conquered first; 0: none
  std::int64_t TotalHp{}, TotalArmy{}, HpLimit{};
  std::int32_t StageId{};
  std::int32_t WallDefence{};
};

// A chest that a player can open when his country has done TotalDmg damage in the Chang'an event.
struct ConfigBankTotalDmg {
  std::int32_t Id{};
  std::int32_t Difficulty{}, TotalDmg{};
  std::string Award;
};

struct ConfigBankZone {
  std::int32_t Id{};
  std::string Name, Resource;
};

// Awards of the Chang'an event for the members of a clan, by the clan's rank in its war zone.
struct ConfigBankZoneFR {
  std::int32_t Id{};
  std::int32_t type{}, RankMin{}, RankMax{};
  std::string Award;
};

// Awards of the Chang'an event for players, by their rank in their war zone.
struct ConfigBankZonePR {
  std::int32_t Id{};
  std::int32_t type{}, RankMin{}, RankMax{};
  std::string Award;
};

// Awards of the Chang'an event for players, by their rank in their country.
struct ConfigBankCountryPR {
  std::int32_t Id{};
  std::int32_t type{}, RankMin{}, RankMax{};
  std::string Award;
};

struct ConfigCountryCorps {
  std::int32_t Id{};
  std::int32_t Type{};  // 0 the king's own clan, 1 loyal clans, 2 traitors
  std::string Name, Desc, OutBuff;
};

struct ConfigCountryOfficial {
  std::int32_t Id{};
  std::string Name;
  std::int32_t MeritTotal{}, PlayerLevel{};  // merit and level that a lord needs to become this official
  std::string Award;
};

struct ConfigCountryPolicy {
  std::int32_t Id{};
  std::string Name, Des, Resource, OutBuff;
};

struct ConfigCountryShop {
  std::int32_t Id{};
  std::int32_t OfficialLevel{};  // lowest official (ConfigCountryOfficial::Id) who can buy the item
  std::string ListListGoods;     // the item on sale: "21_1001_5" means five of item 1001 (see parseAwards())
  std::int32_t BuyLimit{}, Price{};
};

struct ConfigCountryTarget {
  std::int32_t Id{};
  std::int32_t Country{};
  std::string Name, Des, Award;
  std::int32_t TargetArgs{};  // number of cities that the country must hold
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigKingCityAward> mConfigKingCityAwardData;
inline constinit const DataConfigDictionary<ConfigKingCityKeeper> mConfigKingCityKeeperData;
inline constinit const DataConfigDictionary<ConfigKingCityRankAward1> mConfigKingCityRankAward1Data;
inline constinit const DataConfigDictionary<ConfigKingCityRankAward2> mConfigKingCityRankAward2Data;
inline constinit const DataConfigDictionary<ConfigCityBattleAward> mConfigCityBattleAwardData;
inline constinit const DataConfigDictionary<ConfigCityKeeper> mConfigCityKeeperData;
inline constinit const DataConfigDictionary<ConfigBankMain> mConfigBankMainData;
inline constinit const DataConfigDictionary<ConfigBankActive> mConfigBankActiveData;
inline constinit const DataConfigDictionary<ConfigBankNew> mConfigBankNewData;
inline constinit const DataConfigDictionary<ConfigBankTotalDmg> mConfigBankTotalDmgData;
inline constinit const DataConfigDictionary<ConfigBankZone> mConfigBankZoneData;
inline constinit const DataConfigDictionary<ConfigBankZoneFR> mConfigBankZoneFRData;
inline constinit const DataConfigDictionary<ConfigBankZonePR> mConfigBankZonePRData;
inline constinit const DataConfigDictionary<ConfigBankCountryPR> mConfigBankCountryPRData;
inline constinit const DataConfigDictionary<ConfigCountryCorps> mConfigCountryCorpsData;
inline constinit const DataConfigDictionary<ConfigCountryOfficial> mConfigCountryOfficialData;
inline constinit const DataConfigDictionary<ConfigCountryPolicy> mConfigCountryPolicyData;
inline constinit const DataConfigDictionary<ConfigCountryShop> mConfigCountryShopData;
inline constinit const DataConfigDictionary<ConfigCountryTarget> mConfigCountryTargetData;

}  // namespace ConfigUtil
