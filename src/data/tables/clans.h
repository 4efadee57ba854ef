#pragma once
// Tables for clans: levels, donations, sciences, the shop, the boss, the goddess and award chests.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigForceLevel {
  std::int32_t Id{};
  std::int32_t exp{};  // total experience at which the level ends; 0: the last level
};

struct ConfigDonate {
  std::int32_t Id{};
  std::string Name;
  std::int32_t MoneyType{}, Price{};  // currency (1 silver, otherwise ingots) and price
  std::int32_t Exp{}, Contribution{}, Fund{};
  std::int32_t DonateCount{};
};

// A science of the clan at one level.
struct ConfigCityScience {
  std::int32_t Id{}, NextId{};
  std::string Name, Icon, Introduce;
  std::int32_t Level{}, Maxlevel{};
  std::int32_t ConditionBuild{};  // required level of the clan
  std::string ConditionDesc;
  std::int32_t ResourceCost{};
  double Atk{}, Def{}, Inte{}, Break{};
  std::int32_t Army{};
};

// Goods in the clan's shop, despite the name of the table.
struct ConfigBossStory {
  std::int32_t Id{};
  std::int32_t ConfigId{};           // id of an item
  std::int32_t Price{}, Discount{};  // Discount: percentage of the price that the player pays
  std::int32_t OpenLevel{};          // required level of the clan
};

struct ConfigCityBOSS {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Level{};
  std::int32_t BossHp{}, GateHp{};
  std::int32_t StageId{};
  std::int32_t Interval{};
};

// Awards for damage to the clan boss, by rank.
struct ConfigBossRank {
  std::int32_t Id{};
  std::int32_t BOSSLevel{}, AwardType{};  // the client only shows rows whose AwardType is 1
  std::int32_t RankMin{}, RankMax{};
  std::string Award, KillAward;
};

// The clan's goddess (a member whom the leader has chosen) at one level. The id is Class * 100 + Level.
struct ConfigGoddess {
  std::int32_t Id{};
  std::int32_t Class{}, Level{}, Exp{};
  std::string ClassName;
  std::int32_t KeeperStage{}, KeeperNum{}, KeeperReviveTime{};  // guards: ConfigStage::Id, number, seconds until they revive
  std::int32_t ImprisonTime{};
  std::string Buff;
};

// Gifts that give the goddess experience.
struct ConfigGoddessIdolize {
  std::int32_t Id{};
  std::int32_t ItemCost{}, GoddessExp{}, DayLimit{};
};

// Gifts that shorten the goddess's captivity.
struct ConfigGoddessSave {
  std::int32_t Id{};
  std::int32_t ItemCost{}, TimeCut{}, DayLimit{};
};

// Activities with which clan members earn activity points for their clan.
struct ConfigLiveness {
  std::int32_t Id{};
  std::string Name, Image;
  std::int32_t Score{}, ScoreLimit{};
};

// A chest that clan members can claim when they have together done an activity (ConfigLiveness) `Count` times in one day.
struct ConfigActiveAward {
  std::int32_t Id{};
  std::int32_t Count{};
  std::string Award;
};

// Daily chests for the clan's activity points. ForceBox is for members, ForceBox2 for the leader, ForceBox3 for governors of
// cities.
struct ConfigForceBox {
  std::int32_t Id{};
  std::int32_t Score{}, ForceBoxWorth{};
  std::string ForceBox, ForceBox2, ForceBox3;
};

struct ConfigGuildBox {
  std::int32_t Id{};
  std::string name, Icon, Award;
};

struct ConfigRechargeBox {
  std::int32_t Id{};
  std::string Name, Icon, Award;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigForceLevel> mConfigForceLevelData;
inline constinit const DataConfigDictionary<ConfigDonate> mConfigDonateData;
inline constinit const DataConfigDictionary<ConfigCityScience> mConfigCityScienceData;
inline constinit const DataConfigDictionary<ConfigBossStory> mConfigBossStoryData;
inline constinit const DataConfigDictionary<ConfigCityBOSS> mConfigCityBOSSData;
inline constinit const DataConfigDictionary<ConfigBossRank> mConfigBossRankData;
inline constinit const DataConfigDictionary<ConfigGoddess> mConfigGoddessData;
inline constinit const DataConfigDictionary<ConfigGoddessIdolize> mConfigGoddessIdolizeData;
inline constinit const DataConfigDictionary<ConfigGoddessSave> mConfigGoddessSaveData;
inline constinit const DataConfigDictionary<ConfigLiveness> mConfigLivenessData;
inline constinit const DataConfigDictionary<ConfigActiveAward> mConfigActiveAwardData;
inline constinit const DataConfigDictionary<ConfigForceBox> mConfigForceBoxData;
inline constinit const DataConfigDictionary<ConfigGuildBox> mConfigGuildBoxData;
inline constinit const DataConfigDictionary<ConfigRechargeBox> mConfigRechargeBoxData;

}  // namespace ConfigUtil
