#pragma once
// Events, seasons, the daily sign-in and rank races. Columns: see content/tables.
#include <array>
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// An event.
struct ConfigActivity {
  std::int32_t ActivityId{};
  std::int32_t ActivityType{};
  std::int32_t Enter{};
  std::int32_t Display{};
  std::string Name, Desc, Desc2;
  std::int32_t Tips{};
  std::string TimeOpenEnd, TimeOpenWeekay;
  std::int32_t OpenLevel{}, Version{};
  std::string Resource;
  double ActivityValue{};
  std::int32_t Icon{};
  std::string Award;
};

// The banner of a special event on the city screen.
struct ConfigActivityCarousel {
  std::int32_t ActivityId{};
  std::string BannerName, Desc = "0";
};

// A button for events on the city screen.
struct ConfigActivityIcon {
  std::int32_t Id{};
  std::string IconName;
  std::int32_t Oder{};
  std::int32_t Type{};
  std::string Branch = "0";
  std::int32_t BtnType{};
  std::int32_t SystemId{};
};

// An entry on the screen that explains sieges and cities.
struct ConfigCityActivity {
  std::int32_t Id{};
  std::int32_t ActivityType{};
  std::string Tips;
  std::string Name, Desc, Desc2;
  std::string TimeOpenEnd;
  std::int32_t OpenLevel{}, Version{};
  std::string Resource;
  double ActivityValue{};
  std::int32_t Icon{};
};

// An event in the weekly calendar.
struct ConfigTodayActivity {
  std::int32_t Id{};
  std::int32_t ActivityDay{};
  std::int32_t ActivityOrder{};
  std::string ActivityName, ActivityDes, ActivityResource;
  std::string ActivityGoTo;
  std::int32_t SysID{};
};

// A rank race, in which players or clans compete for a high rank.
struct ConfigActivityRank {
  std::int32_t ActivityRankType{};
  std::string ActivityRank, LabelName, BGResource, Resource, Desc;
  std::int32_t Oder{};
  std::string RankAwardForce;
  std::string RankAward1, RankAward2, RankAward3, RankAward4, RankAward5;
  std::string GoodsBox1, GoodsName1, Goods1;
  std::string GoodsPrice1;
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

// An item in the shop of the Jingzhou event.
struct ConfigActivityShop {
  std::int32_t Id{};
  std::int32_t Type{}, ConfigId{}, Count{};
  std::int32_t MoneyType{}, Price{};
  std::int32_t BuyLimit{};
  std::int32_t Location{}, ShopResetMode{};
};

// The award for one daily sign-in.
struct ConfigSign {
  std::int32_t Id{};
  std::string Award;
  std::int32_t NeedVip{};
  std::string VipShow = "0";
  std::int32_t VipMultiple{};
};

// A free gift. Players claim the gifts one after the other.
struct ConfigOnLineReward {
  std::int32_t Id{};
  std::int32_t OnLineTime{};
  std::string Award;
};

// A compensation for players when `ArmyCost` of their soldiers were wounded in a day.
struct ConfigWoundedDaily {
  std::int32_t Id{};
  std::int32_t ArmyCost{};
  std::string Award;
};

// A compensation for players when `ArmyCost` of their soldiers were wounded in a week.
struct ConfigWoundedTotal {
  std::int32_t Id{};
  std::int32_t ArmyCost{};
  std::string Award;
};

// A tab of the Jingzhou event. Constants 375 to 378 in GlobalConfig say which tab is which.
struct ConfigJingzhouDispatch {
  std::int32_t Id{};
  std::string Name, Desc1, Desc2, Desc3, image = "0", ItemShow, Icon;
};

// An award for signing in to the Jingzhou event.
struct ConfigJingzhouSignin {
  std::int32_t Id{};
  std::int32_t Order{};
  std::string Award;
};

// A chest that players can open after `Cumulate` days with a sign-in to the Jingzhou event.
struct ConfigJingzhouCumulate {
  std::int32_t Id{};
  std::int32_t Cumulate{};
  std::string CuConfig, Award;
};

// A period of a season: spring, summer, autumn and winter.
struct ConfigSeason {
  std::int32_t Id{};
  std::int32_t SeasonPeriod{};
  std::string Name, Desc, resource1, resource2;
  std::string OutBuffEffect;
};

// An award for which players exchange tokens of the season's contest for cities.
struct ConfigSeasonAttackCity {
  std::int32_t Id{};
  std::string Name;
  std::int32_t ItemCost{}, Number{};
  std::string Award;
};

// An award that players can claim in one period of a season.
struct ConfigSeasonAward {
  std::int32_t Id{};
  std::int32_t SeasonPeriod{}, Oder{}, Type{}, Score{}, ExchangeNum{};
  std::string ExchangeCost, Award;
};

// Awards for players at the end of a season, by their rank.
struct ConfigSeasonRank {
  std::int32_t Id{};
  std::int32_t RankMin{}, RankMax{};
  std::string Award;
};

// Awards for players at the end of each period of a season (spring, summer, autumn, winter), by their rank.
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

// The bonuses and recommended generals of a season.
struct ConfigSeasonWelfare {
  std::int32_t Id{};
  std::string SeasonInDes, SeasonInSen;
  std::string SeasonWu;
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
