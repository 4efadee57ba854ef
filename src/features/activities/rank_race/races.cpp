/*
 * Joins the design table of the ranking events with the server's records, so that screens get
 * values they can display directly. recordOf() is the single access to the stored record; bagOf()
 * uses it to turn a purchase limit into a remaining number. Nothing is cached here, so a screen
 * has to call again after the record changes.
 */
#include "features/activities/rank_race/races.h"

#include "app/CommonTool.h"
#include "data/ShopData.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/server_clock.h"
#include "data/tables/events.h"
#include "engine/format.h"
#include "engine/split.h"
#include "stores/ScrambleManager.h"

CLS_AcitvityRank_Info races::recordOf(std::int32_t race) {
  return ScrambleManager::Instance().m_ConfigActivityRank.get(race, {race, DateTime(0), DateTime(0)});
}

std::vector<races::RankRange> races::rangesOf(const ConfigActivityRank& race) {
  // The limit itself still belongs to the daily awards: if the constant is 7, a difference of 7
  // gives daily awards and 8 gives weekly ones.
  const bool weekly = CommonTool::DateDiff(UserDataManagerClient::GetSeverOpenTime(), UIDataManager::ServerDateTime()) >
                      UIDataManager::constant(EGlobalId::开服排名每日奖励发放持续天数);
  const auto awards = race.rankAwards(weekly);
  const auto all = UIDataManager::GetGlobalConfigData(EGlobalId::活动排行名字设定);
  std::vector<RankRange> ranges;
  // A setting of "1_1|2_3|4_10" gives the labels "1", "2-3" and "4-10". Ranges and awards are
  // paired by position, so the loop stops at an unreadable range instead of skipping it, which
  // would shift the later awards. It also stops when the awards run out.
  for (const auto range : split(all, '|')) {
    const auto ends = splitInts(range, '_');
    if (ends.empty() || ranges.size() == awards.size()) break;
    ranges.push_back(
        {formatText(ends.front() == ends.back() ? "{0}" : "{0}-{1}", ends.front(), ends.back()), awards[ranges.size()]});
  }
  return ranges;
}

races::GiftBag races::bagOf(const ConfigActivityRank& race, int number) {
  const auto record = recordOf(race.ActivityRankType);
  // The parts are separated by '|': the first is the currency and the third the amount, so
  // "2|0|300" means 300 of currency 2.
  auto price = splitInts(number == 1 ? race.GoodsPrice1 : race.GoodsPrice2, '|');
  if (price.size() != 3) price = {0, 0, 0};  // invalid price: currency 0 doesn't exist, so nobody can buy the gift bag
  const auto currency = EAwardType(price[0]);
  if (number == 1)
    return {1, race.GoodsBox1, race.GoodsName1, race.Goods1, currency, price[2], race.GoodsBuyLimit1 - record.BuyCount1};
  return {2, race.GoodsBox2, race.GoodsName2, race.Goods2, currency, price[2], race.GoodsBuyLimit2 - record.BuyCount2};
}

bool races::GiftBag::affordable() const {
  // Without an amount for this currency the answer is no, even at a price of 0.
  const auto owned = ShopData::GetOwnMoney(currency);
  return owned && *owned >= price;
}
