// Requests from members of a clan: donations, sciences, the clan's shop, cities, chests, daily activities and salaries.
#include "answers.h"
#include "awards.h"
#include "bonuses.h"
#include "cities.h"
#include "clans.h"
#include "constants.h"
#include "data/tables/buildings.h"
#include "data/tables/clans.h"
#include "data/tables/countries.h"
#include "data/tables/items.h"
#include "data/tables/lord.h"
#include "deeds.h"
#include "engine/split.h"
#include "mails.h"
#include "midnight.h"
#include "protocol/economy/City.h"
#include "protocol/social/GuildSalary.h"
#include "rules/prices.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

using enum EProtocolResult;

// Read and change these counters through today(), which discards those of an earlier day first.
struct ClanDay {  // a member's counters, which are reset each day
  DateTime Day{0};
  OrderedMap<std::int32_t, std::int32_t> Donated, Bought;  // Donated is keyed by ConfigDonate::Id, Bought by ConfigBossStory::Id
  // Both numbers count refreshes used, not refreshes left. Their sum also decides which rows of
  // ConfigBossStory the shop shows, so on a new day the shop starts again at the top of the table.
  std::int32_t FreeRefreshes{}, Refreshes{};
  std::vector<std::int32_t> Claimed;  // ids of chests (ConfigActiveAward) that the player has claimed
  // Set once the player has been given the day's chests for the clan's cities. It belongs to the
  // player, so changing the clan on the same day doesn't bring a second set.
  bool GotChests{};
};

// The outer key is the clan's Uid, the inner one an Affair. The counts are kept per clan rather
// than per player, so what a member has done still counts after he leaves. affairsEnd empties the
// whole map at midnight.
struct DaysAffairs {
  OrderedMap<std::int64_t, OrderedMap<std::int32_t, std::int32_t>> ByClanAndAffair;
};

// LastId numbers the chests of one player, so two players can hold chests with the same id. Held
// also carries the points for the luxury chest.
struct ClanChests {
  CLS_GuildBoxInfo Held;
  std::int64_t LastId{};
};

enum Affair { Donating = 1, OpeningChests = 2, Shopping = 3 };  // activities that earn points for the clan; ids in ConfigLiveness
// A player can buy perGoods of each item until the next refresh, and the shop shows shelf items at
// once. Each opened chest adds luxuryPerChest points towards the luxury chest. livelyPerFellow is
// the invented activity per fellow member in timesOf().
constexpr std::int32_t perGoods = 3, shelf = 8, luxuryPerChest = 200, livelyPerFellow = 2;

// On a new day all counters return to their defaults, and only Day is carried over, as isNewDay()
// left it. The result refers to the stored object, so callers can change the counters directly.
ClanDay& today(Player& player) {
  auto& day = player.of<ClanDay>();
  if (isNewDay(day.Day)) day = {.Day = day.Day};
  return day;
}

// Expects a player with a clan, because GuildUid is the key. Callers have gone through clans::of()
// before, which refuses players without one. Missing entries are created with 0.
void countAction(Player& player, Affair affair) {
  ++player.world.of<DaysAffairs>().ByClanAndAffair[player.base.GuildUid][affair];
}

// The comparison uses 64 bits, so a large price can't wrap around; the cast afterwards is reached
// only with a price that the player can pay. Only Owned falls. Total and ThisWeek record what was
// earned, and spending must not lower them.
void spendContribution(Player& player, std::int64_t price) {
  auto& owned = player.of<Contributions>().Owned;
  if (owned < price) refuse(个人贡献不足);
  owned -= std::int32_t(price);
}

// --- the clan's shop; each refresh replaces three of the eight items

CLS_AwardItem refreshTicket() { return {.Type = EAwardType::道具, .ConfigId = number(EGlobalId::势力商店刷新道具), .Count = 1}; }

CLS_GuildShopInfo shopOf(Player& player) {
  // Called just for its refusal: a player without a clan gets no further.
  clans::of(player);
  const auto& day = today(player);
  CLS_GuildShopInfo shop{.Contribution = player.of<Contributions>().Owned,
                         .RefreshFreeTotal = day.FreeRefreshes,
                         .RefreshTotal = day.Refreshes,
                         .RefreshItemCount = std::int32_t(player.owned(refreshTicket()))};
  const auto& all = table<ConfigBossStory>();
  for (std::int32_t place = 0; place < shelf; ++place) {
    // The offer is calculated, not stored. Each refresh moves the window of eight rows on by
    // three, so five items stay. With 10 rows and two refreshes, the window starts at row 6 and
    // shows 6, 7, 8, 9, 0, 1, 2 and 3.
    const auto id = all[std::size_t(place + 3 * (day.FreeRefreshes + day.Refreshes)) % all.size()].Id;
    shop.GoodsInfo.push_back({.Id = id, .Count = perGoods - day.Bought.get(id), .AmoutCanBuy = perGoods});
  }
  return shop;
}

// --- cities

std::string governorName(const World& world, std::int64_t governor) {
  // A vacant post or an unknown player gives an empty name.
  const auto* lord = world.find(governor);
  return lord ? lord->base.Name : "";
}

// A governor of 0 leaves the post vacant. ledBy() refuses everyone but the leader, and
// governorOf() refuses cities that the clan doesn't hold. The latter returns a reference into the
// clan's data, so the exchange both stores the new governor and yields the old one for the log.
void appoint(Player& leader, std::int32_t city, std::int64_t governor) {
  Clan& clan = clans::ledBy(leader);
  const auto before = std::exchange(clans::governorOf(leader.world, clan, city), governor);
  // The dismissal is handled before the appointment. Ids that belong to no player are skipped, so
  // filling a vacant post records just the appointment, and vacating one just the dismissal.
  for (const auto& [id, what] : {std::pair{before, EGameLogType::撤销太守}, std::pair{governor, EGameLogType::任命太守}})
    if (auto* lord = leader.world.find(id)) {
      const auto name = known<ConfigCity>(city).Name;
      clans::record(clan, what, {lord->base.Name, name});
      if (lord != &leader)  // mail about the appointment or dismissal
        clans::write(*lord, clan, what == EGameLogType::任命太守 ? "任命太守" : "撤销太守",
                     what == EGameLogType::任命太守 ? "主公已受命为" + name + "太守。" : "主公不再担任" + name + "太守。");
    }
  // The members' data contain a copy of their office, which depends on who governs a city, so it
  // has to be calculated again.
  clans::tellMembers(leader.world, clan);
}

// --- chests; each day, each city of the clan gives chests to all members; they expire after a day

void addChest(Player& player, EGuildBoxType type, std::int32_t config, std::int32_t city) {
  auto& chests = player.of<ClanChests>();
  // At the limit the chest is dropped without an error. Chests that have expired still count here
  // until chestsOf() removes them.
  if (std::ssize(chests.Held.DictBox) >= number(EGlobalId::势力宝箱玩家拥有上限)) return;
  const auto id = ++chests.LastId;
  chests.Held.DictBox[id] = {type, id, config, DateTime::Now().AddDays(1).Ticks, city};
}

// Returns the id of the item with which a player can give this chest to all members of his clan.
std::int32_t itemWith(std::int32_t chest) {
  // The link is stored on the item: UseEffect marks it as one that gives a chest, and
  // UseEffectArgs is the chest's id in ConfigRechargeBox.
  for (const auto& item : table<ConfigItem>())
    if (item.UseEffect == int(EUseEffect::充值势力宝箱) && item.UseEffectArgs == chest) return item.Id;
  refuse(配置ID错误);
}

// Brings the player's chests up to date before returning them, so even a request that just looks
// at them can change them. Expired chests are removed before new ones are added, which frees room
// below the limit. Refuses players without a clan.
CLS_GuildBoxInfo& chestsOf(Player& player) {
  auto& held = player.of<ClanChests>().Held;
  held.BoxLuxuryExpGet = number(EGlobalId::势力豪礼宝箱领取经验);
  held.DictBox.eraseIf([](const auto& chest) { return chest.second.TicksExpire <= DateTime::Now().Ticks; });
  const auto cities = clans::citiesOf(player.world, clans::of(player));
  // The test for cities comes first, so GotChests stays false while the clan has none, and a city
  // won later that day still brings chests. Each city gives as many as the CityBox of its 武神像
  // building says: two cities with 2 and 3 give five chests.
  if (!cities.empty() && !std::exchange(today(player).GotChests, true))
    for (const auto& [city, governor] : cities)
      for (auto left = cities::buildingOf(player.world, city, EBuildingType::武神像).CityBox; left > 0; --left)
        addChest(player, EGuildBoxType::势力宝箱城池, known<ConfigCity>(city).CityType, city);
  return held;
}

// Serves the requests for one chest and for all chests, which differ in their reply type. Each
// chest is erased as soon as it is opened, so an id that occurs twice in the list is refused the
// second time.
template <class Reply>
Reply openChests(Player& player, const std::vector<std::int64_t>& ids) {
  auto& held = chestsOf(player);
  Reply reply;
  for (const auto id : ids) {
    const auto* chest = held.DictBox.find(id);
    if (!chest) refuse(该奖励不可领取);
    // The type decides which table ConfigId refers to: ConfigGuildBox for chests from cities,
    // otherwise ConfigRechargeBox.
    const bool ofCity = chest->GuildBoxType == EGuildBoxType::势力宝箱城池;
    const auto award = ofCity ? known<ConfigGuildBox>(chest->ConfigId).Award : known<ConfigRechargeBox>(chest->ConfigId).Award;
    // chest points into DictBox and must not be used after this line, so the award has been looked
    // up before.
    held.DictBox.erase(id);
    addAwards(reply.ListAward, player.give(award));
    held.BoxLuxuryExp += luxuryPerChest;
    countAction(player, OpeningChests);
  }
  // Copied after the loop, so that the client sees the remaining chests and the new points.
  reply.BoxInfo = held;
  return reply;
}

// --- daily activities of the clan (affairs); the award chests for affair 2 have the ids 201, 202...

// Returns how often the clan's members have done an activity today. Adds an invented number, because simulated members
// never do any activity.
std::int32_t timesOf(World& world, const Clan& clan, std::int32_t affair) {
  // One member is left out of the count, so a clan of one gets nothing added. A clan of four gets
  // 2 * 3 = 6 added to each affair, whether or not the other three are simulated.
  const auto fellows = std::int32_t(clans::members(world, clan).size()) - 1;
  return world.of<DaysAffairs>().ByClanAndAffair.get(clan.Uid).get(affair) + livelyPerFellow * fellows;
}

// Combines the clan's progress, which is the same for all its members, with the chests that this
// player has claimed today. The result is keyed by the affair's id.
OrderedMap<std::int32_t, CLS_Liveness_Info> affairsOf(Player& player) {
  OrderedMap<std::int32_t, CLS_Liveness_Info> affairs;
  for (const auto& affair : table<ConfigLiveness>()) affairs[affair.Id].Num = timesOf(player.world, clans::of(player), affair.Id);
  // Integer division leads from a chest to its affair: 201 / 100 = 2. The state tells whether the
  // chest was claimed, not whether it was earned; earnedChests() decides that.
  for (const auto& chest : table<ConfigActiveAward>())
    affairs[chest.Id / 100].DictAwardState[chest.Id] = std::ranges::count(today(player).Claimed, chest.Id) > 0;
  return affairs;
}

// A chest is earned when the clan's count reaches the chest's Count. In a clan of four, a chest
// with Count 10 needs four real actions, since 6 are added. Chests claimed today are left out.
std::vector<std::int32_t> earnedChests(Player& player) {
  std::vector<std::int32_t> earned;
  for (const auto& [id, affair] : affairsOf(player))
    for (const auto& [chest, claimed] : affair.DictAwardState)
      if (!claimed && affair.Num >= known<ConfigActiveAward>(chest).Count) earned.push_back(chest);
  return earned;
}

// Doesn't check whether the chests were earned, so pass ids that come from earnedChests(). An
// empty list is refused.
template <class Reply>
Reply claim(Player& player, const std::vector<std::int32_t>& chests) {
  if (chests.empty()) refuse(您没有可以领取的奖励);
  Reply reply;
  for (const auto chest : chests) {
    addAwards(reply.ListAward, player.give(known<ConfigActiveAward>(chest).Award));
    today(player).Claimed.push_back(chest);
  }
  // Calculated after the chests were marked as claimed, so that the reply shows them as such.
  reply.DictLivenessInfo = affairsOf(player);
  return reply;
}

// Returns the chest that the clan has earned by its activities of the day, or null if it hasn't earned any.
const ConfigForceBox* chestOfDay(World& world, const Clan& clan) {
  // Each affair adds Score for every time it was done, but at most ScoreLimit. With a Score of 5,
  // a limit of 100 and 30 times, it adds 100 instead of 150.
  std::int32_t score = 0;
  for (const auto& affair : table<ConfigLiveness>())
    score += std::min(affair.Score * timesOf(world, clan, affair.Id), affair.ScoreLimit);
  // The loop doesn't stop at the first match, so the last matching row wins. This relies on rows
  // sorted by rising Score: with tiers at 50, 100 and 200, a score of 120 gives the tier at 100.
  const ConfigForceBox* reached = nullptr;
  for (const auto& tier : table<ConfigForceBox>())
    if (tier.Score <= score) reached = &tier;
  return reached;
}

// Mails each member his share of the chest that his clan has reached. The contents depend on his
// office: ForceBox2 for the leader, ForceBox3 for governors, ForceBox for the others. Clans below
// the lowest tier get no mail.
const AtMidnight affairsEnd{[](World& world, DateTime) {
  for (const auto& clan : clans::all(world)) {
    const auto* chest = chestOfDay(world, clan);
    if (!chest) continue;
    for (auto* member : clans::members(world, clan)) {
      const auto office = EGuildOffice(member->base.GuildOffice);
      post(*member, {.MailInfo = {.MailType = EMailType::势力邮件, .Title = "势力活跃宝箱"},  // title: chest for clan activities
                     .Body = "昨日势力政务已结算，这是主公应得的一份。",
                     .listAward = goods(office == EGuildOffice::诸侯   ? chest->ForceBox2
                                        : office == EGuildOffice::太守 ? chest->ForceBox3
                                                                       : chest->ForceBox)});
    }
  }
  // This has to follow the loop, because chestOfDay() reads these counts.
  world.of<DaysAffairs>() = {};
}};

// Runs each midnight, but acts just when the day that ended closes a week. Then the revenue of the
// cities goes into the clan's Gold, from which the leader can pay salaries.
const AtMidnight revenuesCome{[](World& world, DateTime ended) {
  if (!endsWeek(ended)) return;
  for (auto& clan : clans::all(world))
    for (const auto& [city, governor] : clans::citiesOf(world, clan)) clan.Gold += cities::revenueOf(world, city, ended).soFar;
  // Goes through all players, including those without a clan, so that the weekly counts of
  // everyone change over at the same time.
  for (const auto& [id, player] : world.players) {
    auto& contributions = player->of<Contributions>();
    contributions.LastWeek = std::exchange(contributions.ThisWeek, 0);
  }
}};

// Works on a copy and leaves the clan's data alone. Number and order of the sciences stay the
// same, which the handler for C2G_Guild_ScienceLevelUp needs to find the place to write to.
std::vector<std::int32_t> sciencesOf(const Clan& clan) {
  auto all = clan.Sciences;
  for (auto& science : all) science = highestLeft<ConfigCityScience>(science, 100);
  return all;
}

const BonusRule sciences{[](Player& player, Bonuses& all) {
  // Without this test, clans::of() would refuse, and a player without a clan couldn't get his
  // bonuses calculated.
  if (!player.base.GuildUid) return;
  for (const auto science : sciencesOf(clans::of(player)))
    if (const auto* level = row<ConfigCityScience>(science)) addAttributes(all, *level);
}};

// Each member profits from all cities of the clan, whoever governs them. The level of the 府衙
// building sets the strength, capped by the city's BuildLimit.
const BonusRule returnsOfCities{[](Player& player, Bonuses& all) {
  if (!player.base.GuildUid) return;
  for (const auto& [city, governor] : clans::citiesOf(player.world, clans::of(player))) {
    const auto level =
        std::min(cities::buildingOf(player.world, city, EBuildingType::府衙).Level, known<ConfigCity>(city).BuildLimit);
    // CityBuffId lists the first level of each bonus, and later levels have consecutive ids. For
    // "101|201" and level 3, the rows 103 and 203 apply.
    for (const auto firstLevel : splitInts(known<ConfigCity>(city).CityBuffId, '|'))
      if (const auto* buff = levelRow<ConfigCityBuff>(firstLevel + level - 1, 100)) add(all, buff->OutBuff);
  }
}};

const Answers upgrades{
    answer([](Player& player, const C2G_Guild_DonateInfo&) {
      G2C_Guild_DonateInfo reply{.ListLog = clans::logOf(clans::of(player), {EGameLogType::势力捐献}),
                                 .Contribution = player.of<Contributions>().Owned};
      // Goes through the table rather than the player's counters, so tiers without a donation are
      // listed with 0.
      for (const auto& tier : table<ConfigDonate>()) reply.DictDonateCount[tier.Id] = today(player).Donated.get(tier.Id);
      return reply;
    }),
    answer([](Player& player, const C2G_Guild_Donate& request) {
      using enum EAwardType;
      Clan& clan = clans::of(player);
      const auto& tier = known<ConfigDonate>(request.DonateId, 势力捐献ID错误);
      // The limit and the payment come before any gain, so a refusal at either point leaves the
      // clan and the player's contribution unchanged.
      if (today(player).Donated.get(tier.Id) >= tier.DonateCount) refuse(势力捐献次数已满);
      player.pay({{.Type = tier.MoneyType == 1 ? 银两 : 元宝, .Count = tier.Price}});
      player.gain({.Type = 个人贡献, .Count = tier.Contribution});
      clan.Fund += tier.Fund;
      clan.Exp += tier.Exp;
      ++today(player).Donated[tier.Id];
      countAction(player, Donating);
      did(player, Deed::ClanHelped);
      clans::record(clan, EGameLogType::势力捐献, {player.base.Name, std::to_string(tier.Id)});
      // Create this after Fund, Exp and the log have been changed: details is calculated once,
      // here, and Log.back() has to be the entry just recorded. Contribution differs for each
      // receiver.
      const auto toldTo = [&, details = clans::details(player.world, clan)](Player& member) {
        return G2C_Guild_Donate{tier.Id, clan.Log.back(), details, member.of<Contributions>().Owned};
      };
      // The donor is left out because he gets the same message as the reply.
      for (auto* member : clans::members(player.world, clan))
        if (member != &player) member->tell(toldTo(*member));
      return toldTo(player);
    }),

    answer([](Player& player, const C2G_Guild_ScienceInfo&) { return G2C_Guild_ScienceInfo{sciencesOf(clans::of(player))}; }),
    answer([](Player& player, const C2G_Guild_ScienceLevelUp& request) {
      Clan& clan = clans::ledBy(player);
      const auto sciences = sciencesOf(clan);
      // The client names the level that the clan has now, not the one it wants.
      const auto science = std::ranges::find(sciences, request.ID);
      if (science == sciences.end()) refuse(配置ID错误);
      const auto& now = known<ConfigCityScience>(*science);
      // The price stands in the row of the current level, the required clan level in the row of
      // the next one. If NextId leads to no row, the science is at its highest level.
      const auto* next = row<ConfigCityScience>(now.NextId);
      if (!next) refuse(次数已达上限);
      if (clans::level(clan) < next->ConditionBuild) refuse(等级不足);
      if (clan.Fund < now.ResourceCost) refuse(势力资金不足);
      clan.Fund -= now.ResourceCost;
      clan.Sciences[std::size_t(science - sciences.begin())] = next->Id;
      return G2C_Guild_ScienceLevelUp{clans::details(player.world, clan)};
    }),

    answer([](Player& player, const C2G_Guild_ShopInfo&) { return G2C_Guild_ShopInfo{shopOf(player)}; }),
    answer([](Player& player, const C2G_Guild_ShopBuy& request) {
      // Calculated anew, so that just the items now on offer can be bought, and Count already
      // takes earlier purchases into account: after buying 1 of 3, an Amount of 3 is refused.
      const auto offers = shopOf(player).GoodsInfo;
      const auto offer = std::ranges::find(offers, request.Config, &CLS_ShopGoodsInfo::Id);
      if (offer == offers.end()) refuse(商城ID错误);
      // Without this, a negative amount would give a negative price and add contribution points.
      if (request.Amount < 1) refuse(数量不合法);
      if (request.Amount > offer->Count) refuse(购买次数上限);
      const auto& wares = known<ConfigBossStory>(offer->Id);
      if (clans::level(clans::of(player)) < wares.OpenLevel) refuse(等级不足);
      // Multiplied in 64 bits to avoid an overflow. Paying comes before the item and the counters,
      // so a player with too few points gets nothing.
      spendContribution(player, std::int64_t(rules::clanShopPrice(wares)) * request.Amount);
      player.gain({.Type = EAwardType::道具, .ConfigId = wares.ConfigId, .Count = request.Amount});
      today(player).Bought[wares.Id] += request.Amount;
      countAction(player, Shopping);
      return G2C_Guild_ShopBuy{shopOf(player)};
    }),
    answer([](Player& player, const C2G_Guild_ShopRefresh&) {
      auto& day = today(player);
      const auto& vip = player.privileges();
      // Free refreshes are used up first. With ForceRefreshFree 1 and ForceRefreshNumber 5, the
      // first refresh is free, the next five cost a ticket each, and the seventh is refused.
      const bool free = day.FreeRefreshes < vip.ForceRefreshFree;
      if (!free && day.Refreshes >= vip.ForceRefreshNumber) refuse(刷新次数达到上限);
      if (!free) player.pay({refreshTicket()});
      ++(free ? day.FreeRefreshes : day.Refreshes);
      // Five items stay on offer after a refresh; clearing the counts lets the player buy three of
      // each again.
      day.Bought.clear();
      return G2C_Guild_ShopRefresh{shopOf(player)};
    }),
};

const Answers cities{
    answer([](Player& player, const C2G_Guild_ListCity&) {
      G2C_Guild_ListCity reply{.CapitalCity = clans::of(player).Capital};
      for (const auto& [id, governor] : clans::citiesOf(player.world, clans::of(player))) {
        const auto city = clans::cityInfo(player.world, id);
        reply.ListCity.push_back({id, governor, governorName(player.world, governor), city.Prosperity, city.Revenue, city.Level});
      }
      return reply;
    }),
    answer([](Player& player, const C2G_Guild_SetCapitalCity& request) {
      Clan& clan = clans::ledBy(player);
      // Called for its check: it refuses a city that the clan doesn't hold.
      clans::governorOf(player.world, clan, request.Uid);
      clan.Capital = request.Uid;
      clans::tellMembers(player.world, clan);
      return G2C_Guild_SetCapitalCity{};
    }),
    answer([](Player& player, const C2G_Guild_SetCityLeader& request) {
      const auto* governor = player.world.find(request.LeaderPuid);
      if (!governor || governor->base.GuildUid != player.base.GuildUid) refuse(对方不是势力成员);
      // Otherwise the log would show a dismissal and an appointment of the same player.
      if (clans::governorOf(player.world, clans::ledBy(player), request.Uid) == governor->id()) refuse(对方已经是这个城的太守了);
      appoint(player, request.Uid, governor->id());
      return G2C_Guild_SetCityLeader{};
    }),
    answer([](Player& player, const C2G_Guild_RemoveCityLeader& request) {
      appoint(player, request.Uid, 0);
      return G2C_Guild_RemoveCityLeader{};
    }),
    answer([](Player& player, const C2G_City_BuffInfo&) {
      G2C_City_BuffInfo reply;
      for (const auto& city : table<ConfigCity>()) reply.DictCity[city.Id] = clans::cityInfo(player.world, city.Id);
      return reply;
    }),
};

const Answers awards{
    answer([](Player& player, const C2G_Guild_BoxInfo&) { return G2C_Guild_BoxInfo{chestsOf(player)}; }),
    answer(
        [](Player& player, const C2G_Guild_BoxGet& request) { return openChests<G2C_Guild_BoxGet>(player, {request.BoxUid}); }),
    answer([](Player& player, const C2G_Guild_BoxGetAll&) {
      // openChests() erases from DictBox, so the ids are copied first instead of passing through
      // the map while it changes.
      std::vector<std::int64_t> all;
      for (const auto& [id, chest] : chestsOf(player).DictBox) all.push_back(id);
      return openChests<G2C_Guild_BoxGetAll>(player, all);
    }),
    answer([](Player& player, const C2G_Guild_BoxLuxuryGet&) {
      auto& held = chestsOf(player);
      if (held.BoxLuxuryExp < held.BoxLuxuryExpGet) refuse(势力豪礼宝箱领取经验不足);
      // Points above the threshold are kept: with 1150 points and a threshold of 1000, 150 remain.
      // The braces below are evaluated from left to right, so held is copied after the awards were
      // given.
      held.BoxLuxuryExp -= held.BoxLuxuryExpGet;
      return G2C_Guild_BoxLuxuryGet{player.give(constant(EGlobalId::势力豪礼宝箱内容)), held};
    }),

    answer([](Player& player, const C2G_Guild_GetActive&) { return G2C_Guild_GetActive{affairsOf(player)}; }),
    answer([](Player& player, const C2G_Guild_ActiveAward& request) {
      auto chests = earnedChests(player);
      // Leaves one chest or none. If the requested chest isn't earned or was already claimed, the
      // list is empty and claim() refuses.
      std::erase_if(chests, [&](std::int32_t chest) { return chest != request.BoxID; });
      return claim<G2C_Guild_ActiveAward>(player, chests);
    }),
    answer([](Player& player, const C2G_Guild_ActiveAwardAll&) {
      return claim<G2C_Guild_ActiveAwardAll>(player, earnedChests(player));
    }),
};

const Answers salaries{
    answer([](Player& player, const C2G_GuildSalary_ListMbs&) {
      G2C_GuildSalary_ListMbs reply{.DtAutoBalance = mondayAfter(DateTime::Now())};
      for (auto* member : clans::members(player.world, clans::of(player))) {
        const auto& contributions = member->of<Contributions>();
        // Simulated members earn no points by activities, so a number is invented from their
        // level: level 30 shows 600.
        const auto lastWeek = isSimulated(*member) ? 20 * member->base.Level : contributions.LastWeek;
        reply.ListMember.push_back({clans::publicOf(*member), lastWeek, contributions.ThisWeek});
      }
      return reply;
    }),
    answer([](Player& player, const C2G_GuildSalary_Pay& request) {
      Clan& clan = clans::ledBy(player);
      std::int64_t sum = 0;
      // The first pass checks all entries and adds them up before anything is paid, so one wrong
      // entry stops the whole payment. Negative amounts are refused, because they would lower the
      // sum.
      for (const auto& [id, gold] : request.DictPay) {
        const auto* member = player.world.find(id);
        if (!member || member->base.GuildUid != clan.Uid) refuse(对方不是势力成员);
        if (gold < 0) refuse(数量不合法);
        sum += gold;
      }
      if (sum > clan.Gold) refuse(势力收入不足);
      clan.Gold -= sum;
      for (const auto& [id, gold] : request.DictPay) {
        // An entry of 0 is allowed, but leaves no log entry and sends no mail.
        if (gold == 0) continue;
        Player& member = *player.world.find(id);
        member.gain({.Type = EAwardType::金币, .Count = gold});
        // The receivers haven't sent a request themselves, so they have to be told about the gold.
        member.tellChanges();
        const auto office = EGuildOffice(member.base.GuildOffice);
        const auto* word = office == EGuildOffice::诸侯 ? "诸侯" : office == EGuildOffice::太守 ? "太守" : "成员";
        clans::record(clan, EGameLogType::势力玩家返利记录, {member.base.Name, word, std::to_string(gold)});
        if (&member != &player)  // mail about the salary
          clans::write(member, clan, "势力俸禄", "诸侯发放俸禄" + std::to_string(gold) + "金币，已入库。");
      }
      return G2C_GuildSalary_Pay{request.DictPay};
    }),
    answer([](Player& player, const C2G_GuildSalary_ListCity&) {
      G2C_GuildSalary_ListCity reply;
      for (const auto& [id, governor] : clans::citiesOf(player.world, clans::of(player))) {
        const auto city = clans::cityInfo(player.world, id);
        // This list shows the revenue per day, unlike the list for C2G_Guild_ListCity, which shows
        // what has accumulated so far.
        reply.ListCity.push_back({id, governor, governorName(player.world, governor), city.Prosperity,
                                  std::int32_t(cities::revenueOf(player.world, id).perDay)});
      }
      return reply;
    }),
    answer([](Player& player, const C2G_Guild_ListLogRebate&) {
      return G2C_Guild_ListLogRebate{clans::logOf(clans::of(player), {EGameLogType::势力玩家返利记录})};
    }),
};

}  // namespace

// Credits the kinds of awards that concern clans, and returns false for all others so that the
// caller can handle them.
bool clans::gain(Player& player, const CLS_AwardItem& what) {
  using enum EAwardType;
  const auto count = std::int32_t(what.Count);
  Clan* clan = player.base.GuildUid ? find(player.world, player.base.GuildUid) : nullptr;
  Clan nobody;  // if the player has no clan, awards for the clan are added here and lost
  Clan& own = clan ? *clan : nobody;
  switch (what.Type) {
    case 个人贡献:
      // A negative count lowers just what the player owns. Total and ThisWeek ignore it, so -50
      // takes 50 from Owned and leaves the other two as they are.
      player.of<Contributions>().Owned += count;
      player.of<Contributions>().Total += std::max(count, 0);
      player.of<Contributions>().ThisWeek += std::max(count, 0);
      break;
    case 势力资金: own.Fund += count; break;
    case 势力经验: own.Exp += count; break;
    case 势力金币: own.Gold += count; break;
    case 势力豪礼宝箱经验: player.of<ClanChests>().Held.BoxLuxuryExp += count; break;
    case 充值势力宝箱: {
      // An id that isn't in ConfigRechargeBox is replaced by 1. Below, the test for a clan has to
      // come before hasRoomForChest(), which refuses players without one.
      const auto box = row<ConfigRechargeBox>(what.ConfigId) ? what.ConfigId : 1;
      // Without a clan or room for another chest, the player gets an item that he can use later.
      if (!clan || !hasRoomForChest(player)) player.gain({.Type = 道具, .ConfigId = itemWith(box), .Count = count});
      else
        for (auto* member : members(player.world, *clan)) addChest(*member, EGuildBoxType::势力宝箱充值, box, 0);
      break;
    }
    default: return false;
  }
  return true;
}

// chestsOf() first removes expired chests and adds those of the day, so the count is up to date.
bool clans::hasRoomForChest(Player& player) {
  return std::ssize(chestsOf(player).DictBox) < number(EGlobalId::势力宝箱玩家拥有上限);
}

// True if a chest can be opened or the points suffice for the luxury chest. Like
// hasLivenessAward(), it refuses players without a clan, so check for one first.
bool clans::hasChests(Player& player) {
  const auto& held = chestsOf(player);
  return !held.DictBox.empty() || held.BoxLuxuryExp >= held.BoxLuxuryExpGet;
}
bool clans::hasLivenessAward(Player& player) { return !earnedChests(player).empty(); }
