#pragma once
// What clans build, buy and fight together.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigForceLevel {
  std::int32_t Id{};
  std::int32_t exp{};  // in all, at which the level ends; 0: the last
};

struct ConfigDonate {
  std::int32_t Id{};
  std::string Name;
  std::int32_t MoneyType{}, Price{};  // 1 silver, else ingots
  std::int32_t Exp{}, Contribution{}, Fund{};
  std::int32_t DonateCount{};
};

// A clan's technology at one level.
struct ConfigCityScience {
  std::int32_t Id{}, NextId{};
  std::string Name, Icon, Introduce;
  std::int32_t Level{}, Maxlevel{};
  std::int32_t ConditionBuild{};  // the clan's level
  std::string ConditionDesc;
  std::int32_t ResourceCost{};
  double Atk{}, Def{}, Inte{}, Break{};
  std::int32_t Army{};
};

// The clan's shop.
struct ConfigBossStory {
  std::int32_t Id{};
  std::int32_t ConfigId{};           // item
  std::int32_t Price{}, Discount{};  // percent that is paid
  std::int32_t OpenLevel{};          // of the clan
};

struct ConfigCityBOSS {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Level{};
  std::int32_t BossHp{}, GateHp{};
  std::int32_t StageId{};
  std::int32_t Interval{};  // between attacks
};

// Awards by the harm done to the boss.
struct ConfigBossRank {
  std::int32_t Id{};
  std::int32_t BOSSLevel{}, AwardType{};  // 1: of clans
  std::int32_t RankMin{}, RankMax{};
  std::string Award, KillAward;
};

// The goddess: the id is advance * 100 + level.
struct ConfigGoddess {
  std::int32_t Id{};
  std::int32_t Class{}, Level{}, Exp{};
  std::string ClassName;
  std::int32_t KeeperStage{}, KeeperNum{}, KeeperReviveTime{};  // her guard
  std::int32_t ImprisonTime{};
  std::string Buff;
};

// Gifts.
struct ConfigGoddessIdolize {
  std::int32_t Id{};
  std::int32_t ItemCost{}, GoddessExp{}, DayLimit{};
};

// What shortens her captivity.
struct ConfigGoddessSave {
  std::int32_t Id{};
  std::int32_t ItemCost{}, TimeCut{}, DayLimit{};
};

// What makes a clan lively.
struct ConfigLiveness {
  std::int32_t Id{};
  std::string Name, Image;
  std::int32_t Score{}, ScoreLimit{};
};

// Chests for it.
struct ConfigActiveAward {
  std::int32_t Id{};
  std::int32_t Count{};
  std::string Award;
};

// The clan's grand chests, by its score: for members, the leader, the prefect.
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
