#pragma once
// Contests for cities, the event "treasure of Chang'an", and the officials and policies of countries. Columns: see
// content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A chest of the royal city contest.
struct ConfigKingCityAward {
  std::int32_t Id{};
  std::string Award;
};

// A computer opponent in the preliminary round of the royal city contest.
struct ConfigKingCityKeeper {
  std::int32_t Id{};
  std::int32_t Difficulty{};
  std::int32_t StageId{};
  std::int32_t WinScore{}, LoseScore{};
};

// Awards for members of a clan, by the clan's rank in the preliminary round of the royal city contest.
struct ConfigKingCityRankAward1 {
  std::int32_t Id{};
  std::int32_t IntervalMin{}, IntervalMax{};
  std::string Award, icon;
  std::int32_t Quality{};
};

// Awards for members of a clan, by the clan's rank in the final round of the royal city contest.
struct ConfigKingCityRankAward2 {
  std::int32_t Id{};
  std::int32_t IntervalMin{}, IntervalMax{};
  std::string Award, icon;
  std::int32_t Quality{};
};

// Awards for the members of a clan, by the clan's rank in the contest for a county city.
struct ConfigCityBattleAward {
  std::int32_t Id{};
  std::string Award, icon;
  std::int32_t Quality{};
};

// The computer opponent in the contest for a county city.
struct ConfigCityKeeper {
  std::int32_t Id{};
  std::int32_t StageId{};
};

// The title, the description and the picture of the Chang'an event.
struct ConfigBankMain {
  std::int32_t Id{};
  std::string Name, Desc, Resource;
};

// A fight against bandits in the warm-up phase of the Chang'an event.
struct ConfigBankActive {
  std::int32_t Id{};
  std::int32_t StageId{};
  std::string Award;
  double Atk{}, Def{}, Inte{};
  std::int32_t GoldenTake{};
};

// A stronghold in the Chang'an event. Players conquer them one after the other.
struct ConfigBankNew {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Prepose{};
  std::int64_t TotalHp{}, TotalArmy{}, HpLimit{};
  std::int32_t StageId{};
  std::int32_t WallDefence{};
};

// A chest that players can open when their country has done `TotalDmg` damage in the Chang'an event.
struct ConfigBankTotalDmg {
  std::int32_t Id{};
  std::int32_t Difficulty{}, TotalDmg{};
  std::string Award;
};

// A war zone of the Chang'an event. The leader of a clan chooses one.
struct ConfigBankZone {
  std::int32_t Id{};
  std::string Name, Resource;
};

// Awards of the Chang'an event for members of a clan, by the clan's rank in its war zone.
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

// A corps. A king can appoint clans to a corps, which gives their members a bonus or a penalty.
struct ConfigCountryCorps {
  std::int32_t Id{};
  std::int32_t Type{};
  std::string Name, Desc, OutBuff;
};

// An official rank in a country. The first row is the lowest rank.
struct ConfigCountryOfficial {
  std::int32_t Id{};
  std::string Name;
  std::int32_t MeritTotal{}, PlayerLevel{};
  std::string Award;
};

// A policy that a king can choose for all players of his country.
struct ConfigCountryPolicy {
  std::int32_t Id{};
  std::string Name, Des, Resource, OutBuff;
};

// An item in the country's shop. Players pay with merit points.
struct ConfigCountryShop {
  std::int32_t Id{};
  std::int32_t OfficialLevel{};
  std::string ListListGoods;
  std::int32_t BuyLimit{}, Price{};
};

// A goal of a country. When it is reached, all players of the country can claim the awards.
struct ConfigCountryTarget {
  std::int32_t Id{};
  std::int32_t Country{};
  std::string Name, Des, Award;
  std::int32_t TargetArgs{};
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
