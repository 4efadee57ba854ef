#pragma once
// Tables for clans: levels, donations, sciences, the shop, the boss, the goddess and award chests. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A level of a clan.
struct ConfigForceLevel {
  std::int32_t Id{};
  std::int32_t exp{};
};

// A donation that members can make to their clan.
struct ConfigDonate {
  std::int32_t Id{};
  std::string Name;
  std::int32_t MoneyType{}, Price{};
  std::int32_t Exp{}, Contribution{}, Fund{};
  std::int32_t DonateCount{};
};

// A science of a clan at one level.
struct ConfigCityScience {
  std::int32_t Id{}, NextId{};
  std::string Name, Icon, Introduce;
  std::int32_t Level{}, Maxlevel{};
  std::int32_t ConditionBuild{};
  std::string ConditionDesc;
  std::int32_t ResourceCost{};
  double Atk{}, Def{}, Inte{}, Break{};
  std::int32_t Army{};
};

// An item in the clan's shop. Players pay with contribution points.
struct ConfigBossStory {
  std::int32_t Id{};
  std::int32_t ConfigId{};
  std::int32_t Price{}, Discount{};
  std::int32_t OpenLevel{};
};

// A boss that a clan can fight. When the clan has defeated it, the next boss appears.
struct ConfigCityBOSS {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Level{};
  std::int32_t BossHp{}, GateHp{};
  std::int32_t StageId{};
  std::int32_t Interval{};
};

// Awards for players who have fought the boss of their clan, by their rank in damage.
struct ConfigBossRank {
  std::int32_t Id{};
  std::int32_t BOSSLevel{}, AwardType{};
  std::int32_t RankMin{}, RankMax{};
  std::string Award, KillAward;
};

// A level of a clan's goddess, a member whom the leader has chosen.
struct ConfigGoddess {
  std::int32_t Id{};
  std::int32_t Class{}, Level{}, Exp{};
  std::string ClassName;
  std::int32_t KeeperStage{}, KeeperNum{}, KeeperReviveTime{};
  std::int32_t ImprisonTime{};
  std::string Buff;
};

// A gift that gives the clan's goddess experience.
struct ConfigGoddessIdolize {
  std::int32_t Id{};
  std::int32_t ItemCost{}, GoddessExp{}, DayLimit{};
};

// A gift that shortens the captivity of the clan's goddess.
struct ConfigGoddessSave {
  std::int32_t Id{};
  std::int32_t ItemCost{}, TimeCut{}, DayLimit{};
};

// An activity that earns points for the clan.
struct ConfigLiveness {
  std::int32_t Id{};
  std::string Name, Image;
  std::int32_t Score{}, ScoreLimit{};
};

// A chest that members of a clan can open when the clan has done an activity `Count` times in a day.
struct ConfigActiveAward {
  std::int32_t Id{};
  std::int32_t Count{};
  std::string Award;
};

// A daily award for a clan's activity points (ConfigLiveness).
struct ConfigForceBox {
  std::int32_t Id{};
  std::int32_t Score{}, ForceBoxWorth{};
  std::string ForceBox, ForceBox2, ForceBox3;
};

// A chest that each member of a clan gets daily for each city of the clan.
struct ConfigGuildBox {
  std::int32_t Id{};
  std::string name, Icon, Award;
};

// A chest for all members of a clan when one of them buys ingots.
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
