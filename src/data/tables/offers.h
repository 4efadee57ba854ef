#pragma once
// What real money, ingots and membership bring. Rewards are awards.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

enum class ERechargeType {
  充值获得会员卡 = 100,    // member card
  充值获得月卡 = 200,      // monthly card
  充值获得基金 = 300,      // growth fund
  充值获得元宝 = 400,      // ingots
  充值获得每月礼包 = 500,  // monthly bag
  充值获得必买礼包 = 700,  // must-buy
  充值获得每日礼包 = 800,  // daily bag
};

// Products of the app store.
struct ConfigRecharge {
  std::int32_t Id{};
  std::int32_t RechargeType{};  // ERechargeType
  std::int32_t RmbCost{};
  std::int32_t RechargeGem{}, FirstGiveGem{};  // ingots; more of them the first time
  std::string Name, Resource;
  std::int32_t JumpId{}, RechargeBox{};
};

// The tabs of the offers screen.
struct ConfigPreference {
  std::int32_t PreferenceId{};
  std::int32_t VipLevel{};
  std::string Tips;  // "1": a fixed line in place of the time that is left
  std::string Name, Desc;
  std::string BGResource, Resource, Icon;
};

struct ConfigFirstRecharge {
  std::int32_t Id{};
  std::int32_t Price{};
  std::string Warrior, Reward;
};

struct ConfigRechargeGift {
  std::int32_t Id{};
  std::int32_t Price{};
  std::string Name, Reward;
};

struct ConfigLimitRecharge {
  std::int32_t Id{};
  std::int32_t Price{};
  std::string Name, Reward;
};

struct ConfigLimitRechargeDaily {
  std::int32_t Id{};
  std::int32_t Type{}, Consume{};
  std::string Reward;
};

struct ConfigTotalBuyGift {
  std::int32_t Id{};
  std::int32_t Price{}, OriginalPrice{};
  std::string Name, Reward;
};

// Growth fund: awards by the lord's level, and
struct ConfigFund {
  std::int32_t Id{};
  std::int32_t Level{};
  std::string Name, Reward;
};

// by how many players have bought it.
struct ConfigFundGift {
  std::int32_t Id{};
  std::int32_t Count{};
  std::string Reward;
};

struct ConfigMemberCard {
  std::int32_t Id{};
  std::int32_t Time{};  // -1: without end
  std::int32_t Price{};
  std::string Name, Desc, PowerDesc, Reward;
};

// Meals that restore stamina.
struct ConfigGetEnergy {
  std::int32_t Id{};
  std::string TimeOpenEnd;
  std::int32_t Cost{};  // ingots, once the time is over
  std::string Award, EnergyName, Resource;
};

struct ConfigGiftbagDaily {
  std::int32_t Id{};
  std::int32_t Type{};
  std::string Name, Desc;
  std::int32_t Number{}, Price{};  // how often it may be bought
  std::string Reward;
};

struct ConfigGiftbagLevel {
  std::int32_t Id{};
  std::string Name, Desc;
  std::int32_t Rank{};  // the lord's level
  std::int32_t Number{}, Price{};
  std::string Reward;
};

struct ConfigGiftbagMonthly {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Number{}, CostPrice{}, Price{};
  std::string Reward;
};

struct ConfigGiftbagMustBuy {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Number{}, Price{};
  std::string Reward;
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigRecharge> mConfigRechargeData;
inline constinit const DataConfigDictionary<ConfigPreference> mConfigPreferenceData;
inline constinit const DataConfigDictionary<ConfigFirstRecharge> mConfigFirstRechargeData;
inline constinit const DataConfigDictionary<ConfigRechargeGift> mConfigRechargeGiftData;
inline constinit const DataConfigDictionary<ConfigLimitRecharge> mConfigLimitRechargeData;
inline constinit const DataConfigDictionary<ConfigLimitRechargeDaily> mConfigLimitRechargeDailyData;
inline constinit const DataConfigDictionary<ConfigTotalBuyGift> mConfigTotalBuyGiftData;
inline constinit const DataConfigDictionary<ConfigFund> mConfigFundData;
inline constinit const DataConfigDictionary<ConfigFundGift> mConfigFundGiftData;
inline constinit const DataConfigDictionary<ConfigMemberCard> mConfigMemberCardData;
inline constinit const DataConfigDictionary<ConfigGetEnergy> mConfigGetEnergyData;
inline constinit const DataConfigDictionary<ConfigGiftbagDaily> mConfigGiftbagDailyData;
inline constinit const DataConfigDictionary<ConfigGiftbagLevel> mConfigGiftbagLevelData;
inline constinit const DataConfigDictionary<ConfigGiftbagMonthly> mConfigGiftbagMonthlyData;
inline constinit const DataConfigDictionary<ConfigGiftbagMustBuy> mConfigGiftbagMustBuyData;

}  // namespace ConfigUtil
