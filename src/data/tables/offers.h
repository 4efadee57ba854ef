#pragma once
// Offers that players buy with real money or ingots, and free offers. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

enum class ERechargeType {
  充值获得会员卡 = 100,    // member card
  充值获得月卡 = 200,      // monthly card
  充值获得基金 = 300,      // growth fund
  充值获得元宝 = 400,      // ingots
  充值获得每月礼包 = 500,  // monthly gift bag
  充值获得必买礼包 = 700,  // gift bag that can be bought only a few times
  充值获得每日礼包 = 800,  // daily gift bag
};

// A product that players buy with real money.
struct ConfigRecharge {
  std::int32_t Id{};
  std::int32_t RechargeType{};
  std::int32_t RmbCost{};
  std::int32_t RechargeGem{}, FirstGiveGem{};
  std::string Name, Resource = "0";
  std::int32_t JumpId{}, RechargeBox{};
};

// A tab of the offers screen.
struct ConfigPreference {
  std::int32_t PreferenceId{};
  std::int32_t VipLevel{};
  std::string Tips = "0";
  std::string Name, Desc;
  std::string BGResource, Resource, Icon;
};

// The bonus for the first payment with real money.
struct ConfigFirstRecharge {
  std::int32_t Id{};
  std::int32_t Price{};
  std::string Warrior, Reward;
};

// An award for all payments since the player created his lord.
struct ConfigRechargeGift {
  std::int32_t Id{};
  std::int32_t Price{};
  std::string Name, Reward;
};

// An award for payments while this offer lasts.
struct ConfigLimitRecharge {
  std::int32_t Id{};
  std::int32_t Price{};
  std::string Name, Reward;
};

// A gift bag. The player gets one for each day on which he pays enough, and a final one when he has got all others.
struct ConfigLimitRechargeDaily {
  std::int32_t Id{};
  std::int32_t Type{}, Consume{};
  std::string Reward;
};

// A gift bag that players buy with ingots.
struct ConfigTotalBuyGift {
  std::int32_t Id{};
  std::int32_t Price{}, OriginalPrice{};
  std::string Name, Reward;
};

// An award for players who have bought the growth fund.
struct ConfigFund {
  std::int32_t Id{};
  std::int32_t Level{};
  std::string Name, Reward;
};

// A chest for all players. They can open it when `Count` players of the server have bought the growth fund.
struct ConfigFundGift {
  std::int32_t Id{};
  std::int32_t Count{};
  std::string Reward;
};

// A card that players buy with real money: the member card and the monthly card.
struct ConfigMemberCard {
  std::int32_t Id{};
  std::int32_t Time{};
  std::int32_t Price{};
  std::string Name, Desc, PowerDesc, Reward;
};

// A meal, which gives stamina. Players can claim it for free at certain hours.
struct ConfigGetEnergy {
  std::int32_t Id{};
  std::string TimeOpenEnd;
  std::int32_t Cost{};
  std::string Award, EnergyName, Resource;
};

// A gift bag that players can buy every day.
struct ConfigGiftbagDaily {
  std::int32_t Id{};
  std::int32_t Type{};
  std::string Name, Desc;
  std::int32_t Number{}, Price{};
  std::string Reward;
};

// A gift bag that players can buy from a certain level on.
struct ConfigGiftbagLevel {
  std::int32_t Id{};
  std::string Name, Desc;
  std::int32_t Rank{};
  std::int32_t Number{}, Price{};
  std::string Reward;
};

// A gift bag that players can buy every month.
struct ConfigGiftbagMonthly {
  std::int32_t Id{};
  std::string Name;
  std::int32_t Number{}, CostPrice{}, Price{};
  std::string Reward;
};

// A gift bag that players can buy only a few times.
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
