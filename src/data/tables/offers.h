#pragma once
// Offers that players buy with real money or ingots, and free offers.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

enum class ERechargeType {
  充值获得会员卡 = 100,    // member card
  充值获得月卡 = 200,      // monthly card
  充值获得基金 = 300,      // growth fund
  充值获得元宝 = 400,      // ingots
  充值获得每月礼包 = 500,  // monthly gift bag
  充值获得必买礼包 = 700,  // must-buy gift bag
  充值获得每日礼包 = 800,  // daily gift bag
};

// Products in the app store.
struct ConfigRecharge {
  std::int32_t Id{};
  std::int32_t RechargeType{};  // kind of product, such as ingots (ERechargeType)
  std::int32_t RmbCost{};
  std::int32_t RechargeGem{}, FirstGiveGem{};  // ingots, and additional ingots if the player buys this product for the first time
  std::string Name, Resource;
  std::int32_t JumpId{}, RechargeBox{};
};

// Tabs of the offers screen.
struct ConfigPreference {
  std::int32_t PreferenceId{};
  std::int32_t VipLevel{};
  std::string Tips;  // "1": the offer has no end, so its remaining time isn't shown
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

// Awards for players who have bought the growth fund, by the lord's level.
struct ConfigFund {
  std::int32_t Id{};
  std::int32_t Level{};
  std::string Name, Reward;
};

// Awards for all players, by the number of players who have bought the growth fund.
struct ConfigFundGift {
  std::int32_t Id{};
  std::int32_t Count{};
  std::string Reward;
};

struct ConfigMemberCard {
  std::int32_t Id{};
  std::int32_t Time{};  // days; -1: unlimited
  std::int32_t Price{};
  std::string Name, Desc, PowerDesc, Reward;
};

// Meals: at certain hours, the player gets free stamina.
struct ConfigGetEnergy {
  std::int32_t Id{};
  std::string TimeOpenEnd;
  std::int32_t Cost{};  // price in ingots for a missed meal
  std::string Award, EnergyName, Resource;
};

struct ConfigGiftbagDaily {
  std::int32_t Id{};
  std::int32_t Type{};
  std::string Name, Desc;
  std::int32_t Number{}, Price{};  // Number: how often the player can buy the gift bag per day
  std::string Reward;
};

struct ConfigGiftbagLevel {
  std::int32_t Id{};
  std::string Name, Desc;
  std::int32_t Rank{};  // required level of the lord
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
