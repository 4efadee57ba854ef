#pragma once
// Wars of countries: the royal city, the treasure of Chang'an, offices and policies.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// Chests, by victories.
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

// Awards by rank: the first stage.
struct ConfigKingCityRankAward1 {
  std::int32_t Id{};
  std::int32_t IntervalMin{}, IntervalMax{};
  std::string Award, icon;
  std::int32_t Quality{};
};

// Later.
struct ConfigKingCityRankAward2 {
  std::int32_t Id{};
  std::int32_t IntervalMin{}, IntervalMax{};
  std::string Award, icon;
  std::int32_t Quality{};
};

// A county's chests, by rank.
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

// Stages of the warm-up, and the bonus that each brings.
struct ConfigBankActive {
  std::int32_t Id{};
  std::int32_t StageId{};
  std::string Award;
  double Atk{}, Def{}, Inte{};
  std::int32_t GoldenTake{};  // in 1/10000
};

// The strongholds.
struct ConfigBankNew {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Prepose{};  // falls first; 0: none
  std::int64_t TotalHp{}, TotalArmy{}, HpLimit{};
  std::int32_t StageId{};
  std::int32_t WallDefence{};
};

// Boxes for the harm that a country has done.
struct ConfigBankTotalDmg {
  std::int32_t Id{};
  std::int32_t Difficulty{}, TotalDmg{};
  std::string Award;
};

struct ConfigBankZone {
  std::int32_t Id{};
  std::string Name, Resource;
};

// Awards by rank: clans,
struct ConfigBankZoneFR {
  std::int32_t Id{};
  std::int32_t type{}, RankMin{}, RankMax{};
  std::string Award;
};

// players,
struct ConfigBankZonePR {
  std::int32_t Id{};
  std::int32_t type{}, RankMin{}, RankMax{};
  std::string Award;
};

// countries.
struct ConfigBankCountryPR {
  std::int32_t Id{};
  std::int32_t type{}, RankMin{}, RankMax{};
  std::string Award;
};

struct ConfigCountryCorps {
  std::int32_t Id{};
  std::int32_t Type{};  // 0 the king's own, 1 loyal, 2 traitors
  std::string Name, Desc, OutBuff;
};

struct ConfigCountryOfficial {
  std::int32_t Id{};
  std::string Name;
  std::int32_t MeritTotal{}, PlayerLevel{};  // what the office asks for
  std::string Award;
};

struct ConfigCountryPolicy {
  std::int32_t Id{};
  std::string Name, Des, Resource, OutBuff;
};

struct ConfigCountryShop {
  std::int32_t Id{};
  std::int32_t OfficialLevel{};  // from this office on
  std::string ListListGoods;     // an award
  std::int32_t BuyLimit{}, Price{};
};

struct ConfigCountryTarget {
  std::int32_t Id{};
  std::int32_t Country{};
  std::string Name, Des, Award;
  std::int32_t TargetArgs{};  // cities to be held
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
