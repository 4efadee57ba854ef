#pragma once
// Events, seasons, the daily sign-in and rank races.
#include <array>
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

struct ConfigActivity {
  std::int32_t ActivityId{};
  std::int32_t ActivityType{};
  std::int32_t Enter{};    // the screen that lists the event: 1 events, 2 special events
  std::int32_t Display{};  // 1: the event is listed
  std::string Name, Desc, Desc2;
  std::int32_t Tips{};  // 1: the event is always open
  std::string TimeOpenEnd, TimeOpenWeekay;
  std::int32_t OpenLevel{}, Version{};
  std::string Resource;
  double ActivityValue{};
  std::int32_t Icon{};
  std::string Award;
};

struct ConfigActivityCarousel {
  std::int32_t ActivityId{};
  std::string BannerName, Desc;
};

// Buttons for events on the city screen.
struct ConfigActivityIcon {
  std::int32_t Id{};
  std::string IconName;  // name of the control
  std::int32_t Oder{};
  std::int32_t Type{};      // 2: the button is hidden while the main row is folded
  std::string Branch;       // ids of the buttons in this button's submenu, or "0"
  std::int32_t BtnType{};   // 1: the button is in the main row, 2: in a submenu
  std::int32_t SystemId{};  // the button's feature (ENameSyOpen)
};

struct ConfigCityActivity {
  std::int32_t Id{};
  std::int32_t ActivityType{};
  std::string Tips;  // status that the screen shows; "1": always open, any other text: the event is over
  std::string Name, Desc, Desc2;
  std::string TimeOpenEnd;
  std::int32_t OpenLevel{}, Version{};
  std::string Resource;
  double ActivityValue{};
  std::int32_t Icon{};
};

struct ConfigTodayActivity {
  std::int32_t Id{};
  std::int32_t ActivityDay{};  // 1 Monday to 7 Sunday
  std::int32_t ActivityOrder{};
  std::string ActivityName, ActivityDes, ActivityResource;
  std::string ActivityGoTo;
  std::int32_t SysID{};
};

// A rank race: an event in which players or clans compete for ranks. Races of players also offer two gift bags and a task.
struct ConfigActivityRank {
  std::int32_t ActivityRankType{};
  std::string ActivityRank, LabelName, BGResource, Resource, Desc;
  std::int32_t Oder{};
  std::string RankAwardForce;  // for the race of clans: one award for each rank, joined by "|"
  std::string RankAward1, RankAward2, RankAward3, RankAward4, RankAward5;
  std::string GoodsBox1, GoodsName1, Goods1;
  std::string GoodsPrice1;  // EAwardType of the currency, 0 and the price, such as "2|0|60"
  std::int32_t GoodsBuyLimit1{};
  std::string GoodsBox2, GoodsName2, Goods2, GoodsPrice2;
  std::int32_t GoodsBuyLimit2{};
  std::string TaskDesc, RankTaskAction;
  std::int32_t RankTaskArgs{};
  std::string TaskAward, Link;
  std::string RankAwardWeek1, RankAwardWeek2, RankAwardWeek3, RankAwardWeek4, RankAwardWeek5;

  std::array<std::string, 5> rankAwards(bool weekly) const {  // awards for five ranges of ranks
    if (weekly) return {RankAwardWeek1, RankAwardWeek2, RankAwardWeek3, RankAwardWeek4, RankAwardWeek5};
    return {RankAward1, RankAward2, RankAward3, RankAward4, RankAward5};
  }
};

struct ConfigActivityShop {
  std::int32_t Id{};
  std::int32_t Type{}, ConfigId{}, Count{};  // the goods: EAwardType, id and count
  std::int32_t MoneyType{}, Price{};
  std::int32_t BuyLimit{};  // -1: unlimited
  std::int32_t Location{}, ShopResetMode{};
};

// Awards of the daily sign-in, one row for each day.
struct ConfigSign {
  std::int32_t Id{};
  std::string Award;
  std::int32_t NeedVip{};
  std::string VipShow;
  std::int32_t VipMultiple{};
};

struct ConfigOnLineReward {
  std::int32_t Id{};
  std::int32_t OnLineTime{};  // seconds that the player must wait for this gift after the previous one
  std::string Award;
};

// Compensation for the soldiers wounded in one day.
struct ConfigWoundedDaily {
  std::int32_t Id{};
  std::int32_t ArmyCost{};
  std::string Award;
};

// Compensation for the soldiers wounded in one week.
struct ConfigWoundedTotal {
  std::int32_t Id{};
  std::int32_t ArmyCost{};
  std::string Award;
};

// Tabs of the Jingzhou event.
struct ConfigJingzhouDispatch {
  std::int32_t Id{};
  std::string Name, Desc1, Desc2, Desc3, image, ItemShow, Icon;
};

struct ConfigJingzhouSignin {
  std::int32_t Id{};
  std::int32_t Order{};
  std::string Award;
};

struct ConfigJingzhouCumulate {
  std::int32_t Id{};
  std::int32_t Cumulate{};  // required number of days with a sign-in
  std::string CuConfig, Award;
};

struct ConfigSeason {
  std::int32_t Id{};
  std::int32_t SeasonPeriod{};
  std::string Name, Desc, resource1, resource2;
  std::string OutBuffEffect;
};

struct ConfigSeasonAttackCity {
  std::int32_t Id{};
  std::string Name;
  std::int32_t ItemCost{}, Number{};
  std::string Award;
};

struct ConfigSeasonAward {
  std::int32_t Id{};
  std::int32_t SeasonPeriod{}, Oder{}, Type{}, Score{}, ExchangeNum{};
  std::string ExchangeCost, Award;
};

// Awards for players at the end of a season, by rank.
struct ConfigSeasonRank {
  std::int32_t Id{};
  std::int32_t RankMin{}, RankMax{};
  std::string Award;
};

// Awards for players at the end of each period of a season (spring, summer, autumn, winter), by rank.
struct ConfigSeasonRankCurrent {
  std::int32_t Id{};
  std::int32_t RankMin{}, RankMax{};
  std::string Award;
};

// Awards for members of clans at the end of a season, by the clan's rank.
struct ConfigSeasonRankGuild {
  std::int32_t Id{};
  std::int32_t RankMin{}, RankMax{};
  std::string Award;
};

struct ConfigSeasonWelfare {
  std::int32_t Id{};
  // SeasonInDes: text keys of two bonuses. SeasonInSen: the bonuses, such as "1_500|2_500": kind, then value in 1/10000.
  std::string SeasonInDes, SeasonInSen;
  std::string SeasonWu;  // recommended generals
};

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigActivity> mConfigActivityData;
inline constinit const DataConfigDictionary<ConfigActivityCarousel> mConfigActivityCarouselData;
inline constinit const DataConfigDictionary<ConfigActivityIcon> mConfigActivityIconData;
inline constinit const DataConfigDictionary<ConfigCityActivity> mConfigCityActivityData;
inline constinit const DataConfigDictionary<ConfigTodayActivity> mConfigTodayActivityData;
inline constinit const DataConfigDictionary<ConfigActivityRank> mConfigActivityRankData;
inline constinit const DataConfigDictionary<ConfigActivityShop> mConfigActivityShopData;
inline constinit const DataConfigDictionary<ConfigSign> mConfigSignData;
inline constinit const DataConfigDictionary<ConfigOnLineReward> mConfigOnLineRewardData;
inline constinit const DataConfigDictionary<ConfigWoundedDaily> mConfigWoundedDailyData;
inline constinit const DataConfigDictionary<ConfigWoundedTotal> mConfigWoundedTotalData;
inline constinit const DataConfigDictionary<ConfigJingzhouDispatch> mConfigJingzhouDispatchData;
inline constinit const DataConfigDictionary<ConfigJingzhouSignin> mConfigJingzhouSigninData;
inline constinit const DataConfigDictionary<ConfigJingzhouCumulate> mConfigJingzhouCumulateData;
inline constinit const DataConfigDictionary<ConfigSeason> mConfigSeasonData;
inline constinit const DataConfigDictionary<ConfigSeasonAttackCity> mConfigSeasonAttackCityData;
inline constinit const DataConfigDictionary<ConfigSeasonAward> mConfigSeasonAwardData;
inline constinit const DataConfigDictionary<ConfigSeasonRank> mConfigSeasonRankData;
inline constinit const DataConfigDictionary<ConfigSeasonRankCurrent> mConfigSeasonRankCurrentData;
inline constinit const DataConfigDictionary<ConfigSeasonRankGuild> mConfigSeasonRankGuildData;
inline constinit const DataConfigDictionary<ConfigSeasonWelfare> mConfigSeasonWelfareData;

}  // namespace ConfigUtil
