// Free and paid offers. The server doesn't check receipts, because nobody pays real money here. Timed offers start again for a
// player when their time is over.
#include "data/tables/offers.h"

#include <fmt/format.h>

#include "answers.h"
#include "awards.h"
#include "data/tables/lord.h"
#include "engine/format.h"
#include "engine/split.h"
#include "events.h"
#include "mails.h"
#include "midnight.h"
#include "protocol/activity/Charge.h"
#include "protocol/activity/GiftBag.h"
#include "protocol/activity/Preference.h"
#include "protocol/activity/Purchase.h"
#include "protocol/core/player_flags.h"
#include "tables.h"

namespace {

using Counts = OrderedMap<std::int32_t, std::int32_t>;  // keyed by the id of a table row, such as ConfigGiftbagDaily::Id
using enum EProtocolResult;

enum Step { Ahead = 1, Waiting = 2, Taken = 3 };
enum Meal { TooEarly = 1, Served = 2, Cold = 3, Eaten = 4 };
constexpr int finalBag = 2;         // ConfigLimitRechargeDaily::Type of the last gift bag, which requires all the others
constexpr int fundsOfOthers = 120;  // invented buyers of the growth fund (a paid offer), added to the real ones

struct OffersToday {
  DateTime Day{0};
  Counts Meals, Bags;
  std::int32_t Charged{};
};
struct OffersOfMonth {
  std::int32_t Month{};
  Counts Bags;
};
struct OffersTimed {
  DateTime Begin{0};
  std::int32_t Charged{};
  Counts StepsTaken, DaysDone, DaysTaken;
};
struct OffersForGood {
  std::vector<std::string> Purchases;
  Counts LevelBags, MustBuys, FundSteps, FundChests;
  bool Fund{}, FirstTaken{};
  std::int32_t Charged{}, ChargeSteps{}, BuySteps{};
  DateTime CardPaid{0};  // the player has received the ingots of his monthly card up to this day
};

DateTime today() { return DateTime::Now().Date(); }
int timedDays() {
  return int(std::ranges::count_if(table<ConfigLimitRechargeDaily>(), [](const auto& row) { return row.Type != finalBag; }));
}

OffersForGood& forGood(Player& player) { return player.of<OffersForGood>(); }

OffersToday& ofToday(Player& player) {
  auto& offers = player.of<OffersToday>();
  if (isNewDay(offers.Day)) offers = {.Day = offers.Day};
  return offers;
}

OffersOfMonth& ofMonth(Player& player) {
  auto& offers = player.of<OffersOfMonth>();
  if (const int month = today().Year() * 12 + today().Month(); offers.Month != month) offers = {.Month = month};
  return offers;
}

// Returns the end of the timed offers. They last two days longer than a player needs to earn all their gift bags.
DateTime endOf(const OffersTimed& offers) { return offers.Begin.AddDays(timedDays() + 2); }

void payIngots(Player& player, std::int32_t price) { player.pay({{.Type = EAwardType::元宝, .Count = price}}); }

// --- state of the offers ------------------------------------------------------------------------------------------------

template <class Row, class State>
Counts each(State stateOf) {
  Counts states;
  for (const auto& row : table<Row>()) states[row.Id] = stateOf(row);
  return states;
}

template <class Row>
Counts bought(const Counts& counts) {
  return each<Row>([&](const Row& row) { return counts.get(row.Id); });
}

Step step(bool reached, bool taken) { return taken ? Taken : reached ? Waiting : Ahead; }

bool anyIs(const Counts& states, int state) {
  return std::ranges::any_of(states, [state](const auto& entry) { return entry.second == state; });
}

Counts meals(Player& player) {
  const int now = minuteOf(DateTime::Now());
  return each<ConfigGetEnergy>([&](const ConfigGetEnergy& meal) {
    const auto ends = split(meal.TimeOpenEnd, '|');
    if (ofToday(player).Meals.get(meal.Id)) return Eaten;
    return now < minuteOf(ends.at(0)) ? TooEarly : now < minuteOf(ends.at(1)) ? Served : Cold;
  });
}

G2C_LvFund_Info fund(Player& player) {
  const auto& own = forGood(player);
  std::int64_t buyers = fundsOfOthers;
  for (const auto& [id, other] : player.world.players) buyers += forGood(*other).Fund;
  return {own.Fund, buyers, each<ConfigFund>([&](const auto& row) {
            return step(own.Fund && player.base.Level >= row.Level, own.FundSteps.get(row.Id));
          }),
          each<ConfigFundGift>([&](const auto& row) { return step(buyers >= row.Count, own.FundChests.get(row.Id)); })};
}

Counts timedCharge(const OffersTimed& own) {
  return each<ConfigLimitRecharge>([&](const auto& row) { return step(own.Charged >= row.Price, own.StepsTaken.get(row.Id)); });
}

Counts timedBag(const OffersTimed& own) {
  return each<ConfigLimitRechargeDaily>([&](const auto& row) {
    return step(row.Type == finalBag ? int(own.DaysDone.size()) == timedDays() : own.DaysDone.contains(row.Id),
                own.DaysTaken.get(row.Id));
  });
}

template <class Row>
void postWaiting(Player& player, const std::string& title, const Counts& states) {
  std::vector<CLS_AwardItem> awards;
  for (const auto& row : table<Row>())
    if (states.get(row.Id) == Waiting) addAwards(awards, goods(row.Reward));
  postEarned(player, title, awards);
}

// Returns the player's timed offers. If their time is over, first mails the unclaimed rewards, then starts them again.
OffersTimed& timed(Player& player) {
  auto& offers = player.of<OffersTimed>();
  if (today() >= endOf(offers)) {
    postWaiting<ConfigLimitRecharge>(player, "限时累充奖励", timedCharge(offers));
    postWaiting<ConfigLimitRechargeDaily>(player, "袁绍来袭奖励", timedBag(offers));
    offers = {.Begin = today()};
  }
  return offers;
}

template <class Row>
std::int32_t nextAfter(std::int32_t steps) {
  return std::size_t(steps) < table<Row>().size() ? table<Row>()[std::size_t(steps)].Id : 0;
}

void updateRedDots(Player& player) {
  const auto set = [&](auto flag, auto value) {
    if (player.misc[flag] != value) player.misc.set(flag, value);
  };
  const auto& own = forGood(player);
  const auto* next = row<ConfigRechargeGift>(nextAfter<ConfigRechargeGift>(own.ChargeSteps));
  const auto growth = fund(player);
  set(EFlagInt::首充奖励领取标识, own.FirstTaken ? -1 : int(own.Charged > 0));
  set(EFlagInt::累计充值领取标识, next ? int(own.Charged >= next->Price) : -1);
  set(EFlagBool::体力领取标识, anyIs(meals(player), Served));
  set(EFlagBool::每日礼包领取标识, ofToday(player).Bags.get(table<ConfigGiftbagDaily>().back().Id) == 0);
  set(EFlagBool::等级礼包领取标识, std::ranges::any_of(table<ConfigGiftbagLevel>(), [&](const auto& bag) {
        return player.base.Level >= bag.Rank && player.base.Gem >= bag.Price && own.LevelBags.get(bag.Id) == 0;
      }));
  set(EFlagBool::成长基金领取标识, anyIs(growth.DictSelfInfo, Waiting) || anyIs(growth.DictGlobalInfo, Waiting));
  set(EFlagBool::限时累计充值领取标识, anyIs(timedCharge(timed(player)), Waiting));
  set(EFlagBool::限时礼包领取标识, anyIs(timedBag(timed(player)), Waiting));
}

// Updates the flags that tell the client where to show red dots, and returns `reply`. The client receives changed flags before
// the answer to its request.
template <class Reply>
Reply withRedDots(Player& player, Reply reply) {
  updateRedDots(player);
  return reply;
}

template <class Reply, class Row>
Reply claim(Player& player, std::int32_t id, const Counts& states, Counts& taken) {
  const auto& reward = known<Row>(id).Reward;
  if (states.get(id) != Waiting) refuse(states.get(id) == Taken ? 活动奖励已领取 : 活动奖励条件未达成);
  taken[id] = 1;
  return withRedDots(player, Reply{player.give(reward)});
}

template <class Reply>
Reply eat(Player& player, std::int32_t id, Meal wanted) {
  const auto& meal = known<ConfigGetEnergy>(id);
  if (const auto state = meals(player).get(id); state != wanted)
    refuse(state == Eaten ? 体力已领取 : state == Cold ? 领取时间已过 : 未到达领取时间);
  if (wanted == Cold) payIngots(player, meal.Cost);
  ofToday(player).Meals[id] = 1;
  return withRedDots(player, Reply{id, player.give(meal.Award)});
}

// --- paid offers --------------------------------------------------------------------------------------------------------

// Calls `visit` with two arguments: the message that announces an offer's reward, and the reward. Does nothing for ingots and the
// growth fund, because they have no such message.
template <class Visit>
void withReward(const ConfigRecharge& offer, Visit visit) {
  using enum ERechargeType;
  const auto id = offer.Id;
  switch (ERechargeType(offer.RechargeType)) {
    case 充值获得会员卡: return visit(G2C_Vip_PushAward{}, known<ConfigMemberCard>(id).Reward);
    case 充值获得月卡: return visit(G2C_MonthlyCard_PushAward{}, known<ConfigMemberCard>(id).Reward);
    case 充值获得每月礼包: return visit(G2C_MonthlyBag_PushAward{}, known<ConfigGiftbagMonthly>(id).Reward);
    case 充值获得必买礼包: return visit(G2C_MustBuy_PushAward{}, known<ConfigGiftbagMustBuy>(id).Reward);
    case 充值获得每日礼包: return visit(G2C_DailyBag_PushAward{}, known<ConfigGiftbagDaily>(id).Reward);
    case 充值获得元宝:
    case 充值获得基金: return;
  }
}

// Counts a payment. When the payments of one day reach the required sum, the player can claim the next gift bag. Otherwise,
// he can still earn this bag on a later day.
void countCharge(Player& player, std::int32_t won) {
  forGood(player).Charged += won;
  constexpr int wonForLevel = 50'000;  // sum of payments, in Korean won, that gives one more VIP level
  if (auto& vip = player.base.VipLevel; vip > 0)
    vip = std::max(vip, std::min(1 + forGood(player).Charged / wonForLevel, table<ConfigVipPrivilege>().back().Id));
  const auto before = std::exchange(ofToday(player).Charged, ofToday(player).Charged + won);
  auto& run = timed(player);
  run.Charged += won;
  const auto* day = row<ConfigLimitRechargeDaily>(std::int32_t(run.DaysDone.size()) + 1);
  if (day && day->Type != finalBag && before < day->Consume && before + won >= day->Consume) run.DaysDone[day->Id] = 1;
}

// Delivers an offer that the player has paid for, even if he has bought it more often than allowed.
void deliver(Player& player, const ConfigRecharge& offer) {
  using enum ERechargeType;
  const auto id = offer.Id;
  countCharge(player, offer.RmbCost);
  switch (ERechargeType(offer.RechargeType)) {
    case 充值获得元宝: {
      auto& doubled = player.misc.ListFirstDoubleAward;
      const bool first = std::ranges::count(doubled, id) == 0;
      if (first) doubled.push_back(id);
      else player.gain({.Type = EAwardType::充值势力宝箱, .ConfigId = offer.RechargeBox, .Count = 1});
      return player.gain({.Type = EAwardType::元宝, .Count = offer.RechargeGem + (first ? offer.FirstGiveGem : 0)});
    }
    case 充值获得会员卡:
      player.base.VipLevel = std::max(player.base.VipLevel, 1);
      countCharge(player, 0);  // earlier payments now count for the VIP level, too
      break;
    case 充值获得月卡: {
      auto& end = player.misc.MonthlyCardTime;
      end = DateTime(std::max(end, today().AddDays(1).Ticks)).AddDays(known<ConfigMemberCard>(id).Time).Ticks;
      forGood(player).CardPaid = today();
      break;
    }
    case 充值获得基金: forGood(player).Fund = true; break;
    case 充值获得每月礼包: ++ofMonth(player).Bags[id]; break;
    case 充值获得必买礼包: ++forGood(player).MustBuys[id]; break;
    case 充值获得每日礼包: ++ofToday(player).Bags[id]; break;
  }
  withReward(offer, [&](const auto&, const std::string& reward) { player.give(reward); });
}

// Gives the player today's ingots if he has a monthly card. Mails him the ingots for the days on which he was offline.
void payCard(Player& player) {
  constexpr int dailyIngots = 50;
  auto day = std::exchange(forGood(player).CardPaid, today());
  const auto end = DateTime(player.misc.MonthlyCardTime).Date();
  int missed = 0;
  while (day.Ticks > 0 && (day = day.AddDays(1)) < std::min(end, today())) ++missed;
  if (missed > 0)
    post(player, {.MailInfo = {.Title = "月卡元宝"},  // title: ingots of the monthly card
                  .Body = fmt::format("主公外出期间，月卡照常发放元宝，共{}天。", missed),
                  .listAward = {{.Type = EAwardType::元宝, .Count = missed * dailyIngots}}});
  if (day == today() && day < end) player.gain({.Type = EAwardType::元宝, .Count = dailyIngots});
}

const EverySecond cardAndRedDots{[](Player& player) {
  if (forGood(player).CardPaid != today()) payCard(player);
  updateRedDots(player);
}};

const Answers offers{
    answer([](Player& player, const C2G_Purchase_Complete& request) {
      const auto& purchase = request.PurchaseData;
      const auto& offer = known<ConfigRecharge>(parseInt(purchase.configID).value_or(0));
      if (auto& delivered = forGood(player).Purchases; std::ranges::count(delivered, purchase.PurchaseID) == 0) {
        delivered.push_back(purchase.PurchaseID);
        deliver(player, offer);
      }
      player.tellChanges();  // sends the new data first, because screens read it when the reward arrives
      // Announces the reward even if the client repeats its request, because the first message may have been lost.
      withReward(offer, [&](auto message, const std::string& reward) {
        message.ListAward = goods(reward);
        player.tell(withRedDots(player, message));
      });
      return withRedDots(player, G2C_Purchase_Complete{purchase});
    }),

    answer([](Player& player, const C2G_Preference_Info&) {
      using enum EPreferenceId;
      G2C_Preference_Info reply;
      const auto& run = timed(player);
      constexpr int mealsAreServed = 46;
      for (const auto id : {体力领取, 每日礼包, 必买礼包, 基金, 每月礼包, 会员卡, 首冲礼包, 袁绍来袭, 限时累计充值礼包, 等级礼包,
                            累计购买礼包, 累计充值礼包})
        reply.ListInfo.insert(int(id), {.Id = int(id),
                                        .Oder = int(reply.ListInfo.size()),
                                        .IsOpen = true,
                                        .TimeOpen = run.Begin,
                                        .TimeEnd = endOf(run),
                                        .IsShow = id != 体力领取 || events::isOpenTo(player, mealsAreServed)});
      return withRedDots(player, reply);
    }),

    // --- meals and bags
    answer([](Player& player, const C2G_Preference_SpiritInfo&) { return G2C_Preference_SpiritInfo{meals(player)}; }),
    answer([](Player& player, const C2G_Preference_SpiritGet& request) {
      return eat<G2C_Preference_SpiritGet>(player, request.Id, Served);
    }),
    answer([](Player& player, const C2G_Preference_SpiritGetadd& request) {
      return eat<G2C_Preference_SpiritGetadd>(player, request.Id, Cold);
    }),
    answer([](Player& player, const C2G_DailyBag_Info&) {
      return G2C_DailyBag_Info{bought<ConfigGiftbagDaily>(ofToday(player).Bags)};
    }),
    answer([](Player& player, const C2G_DailyBag_GetAward& request) {
      const auto& box = table<ConfigGiftbagDaily>().back();
      if (request.Id != box.Id) refuse(配置ID错误);
      if (std::exchange(ofToday(player).Bags[box.Id], 1)) refuse(奖励已领取);
      return withRedDots(player, G2C_DailyBag_PushAward{player.give(box.Reward)});
    }),
    answer([](Player& player, const C2G_LevelBag_Info&) {
      return G2C_LevelBag_Info{bought<ConfigGiftbagLevel>(forGood(player).LevelBags)};
    }),
    answer([](Player& player, const C2G_LevelBag_GetAward& request) {
      const auto& bag = known<ConfigGiftbagLevel>(request.Id);
      if (player.base.Level < bag.Rank) refuse(未达到活动开启等级);
      if (forGood(player).LevelBags.get(bag.Id) >= bag.Number) refuse(购买次数上限);
      payIngots(player, bag.Price);
      ++forGood(player).LevelBags[bag.Id];
      player.giveBought(goods(bag.Reward));
      return withRedDots(player, G2C_LevelBag_GetAward{});
    }),
    answer([](Player& player, const C2G_MonthlyBag_Info&) {
      return G2C_MonthlyBag_Info{bought<ConfigGiftbagMonthly>(ofMonth(player).Bags)};
    }),
    answer([](Player& player, const C2G_MustBuy_Info&) {
      return G2C_MustBuy_Info{bought<ConfigGiftbagMustBuy>(forGood(player).MustBuys)};
    }),
    answer([](Player& player, const C2G_CumulativeBuy_Info&) {
      return G2C_CumulativeBuy_Info{nextAfter<ConfigTotalBuyGift>(forGood(player).BuySteps)};
    }),
    answer([](Player& player, const C2G_CumulativeBuy_Buy&) {
      auto& steps = forGood(player).BuySteps;
      const auto& bag = known<ConfigTotalBuyGift>(nextAfter<ConfigTotalBuyGift>(steps), 购买次数上限);
      // If designers have removed the whole reward, the player gets the next bag without paying for this one.
      if (!existing(goods(bag.Reward)).empty()) payIngots(player, bag.Price);
      return G2C_CumulativeBuy_Buy{nextAfter<ConfigTotalBuyGift>(++steps), player.give(bag.Reward)};
    }),

    // --- the fund
    answer([](Player& player, const C2G_LvFund_Info&) { return fund(player); }),
    answer([](Player& player, const C2G_LvFund_GetSelfAward& request) {
      return claim<G2C_LvFund_GetSelfAward, ConfigFund>(player, request.Id, fund(player).DictSelfInfo, forGood(player).FundSteps);
    }),
    answer([](Player& player, const C2G_LvFund_GetGlobalAward& request) {
      return claim<G2C_LvFund_GetGlobalAward, ConfigFundGift>(player, request.Id, fund(player).DictGlobalInfo,
                                                              forGood(player).FundChests);
    }),

    // --- rewards for recharges
    answer([](Player& player, const C2G_FirstCharge_GetAward&) {
      auto& own = forGood(player);
      if (own.Charged == 0) refuse(活动奖励条件未达成);
      if (std::exchange(own.FirstTaken, true)) refuse(活动奖励已领取);
      return withRedDots(player, G2C_FirstCharge_GetAward{player.give(table<ConfigFirstRecharge>().front().Reward)});
    }),
    answer([](Player& player, const C2G_CumulativeCharge_Info&) {
      return G2C_CumulativeCharge_Info{nextAfter<ConfigRechargeGift>(forGood(player).ChargeSteps), forGood(player).Charged};
    }),
    answer([](Player& player, const C2G_CumulativeCharge_GetAward&) {
      auto& own = forGood(player);
      const auto* gift = row<ConfigRechargeGift>(nextAfter<ConfigRechargeGift>(own.ChargeSteps));
      if (!gift || own.Charged < gift->Price) refuse(活动奖励条件未达成);
      ++own.ChargeSteps;
      return withRedDots(player, G2C_CumulativeCharge_GetAward{player.give(gift->Reward)});
    }),
    answer([](Player& player, const C2G_TimedCharge_Info&) {
      return G2C_TimedCharge_Info{timed(player).Charged, timedCharge(timed(player))};
    }),
    answer([](Player& player, const C2G_TimedCharge_GetAward& request) {
      return claim<G2C_TimedCharge_GetAward, ConfigLimitRecharge>(player, request.Id, timedCharge(timed(player)),
                                                                  timed(player).StepsTaken);
    }),
    answer([](Player& player, const C2G_TimedBag_Info&) {
      return G2C_TimedBag_Info{ofToday(player).Charged, timedBag(timed(player))};
    }),
    answer([](Player& player, const C2G_TimedBag_GetAward& request) {
      return claim<G2C_TimedBag_GetAward, ConfigLimitRechargeDaily>(player, request.Id, timedBag(timed(player)),
                                                                    timed(player).DaysTaken);
    }),
};

}  // namespace
