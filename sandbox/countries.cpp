// The three countries. Their kings choose policies. Players earn merit points, which bring them official ranks and awards.
#include "data/tables/countries.h"

#include <algorithm>

#include "answers.h"
#include "bonuses.h"
#include "clans.h"
#include "constants.h"
#include "data/tables/wars.h"
#include "mails.h"
#include "midnight.h"
#include "protocol/world/Country.h"
#include "royal_city.h"
#include "tables.h"

namespace {

using enum EProtocolResult;
using royal_city::countryOf;

// The state that all players of one country share. A PolicyId of 0 means that no policy is in
// force.
struct Realm {
  std::string Manifesto;
  CLS_CountryInfoPolicy Policy;
  // Ids of the clans that the king has declared loyal or traitors, keyed by ConfigCountryCorps::Id.
  OrderedMap<std::int32_t, std::int64_t> Corps;
};
struct Realms {
  OrderedMap<std::int32_t, Realm> ByCountry;
};

// Bought is emptied at midnight. TargetsRewarded keeps its entries, so that each target rewards a
// player once.
struct Subject {
  OrderedMap<std::int32_t, std::int32_t> Bought;  // number of today's purchases, keyed by ConfigCountryShop::Id
  std::vector<std::int32_t> TargetsRewarded;
};

// A policy expires here, on access, and not by a timer. Read a realm through this function: a
// Realm taken directly from Realms can still contain a policy whose time is over. Expiry sets
// PolicyId to 0 but leaves the two dates.
Realm& realmOf(Player& player) {
  auto& realm = player.world.of<Realms>().ByCountry[countryOf(player)];
  if (realm.Policy.DtPolicyEnd <= DateTime::Now()) realm.Policy.PolicyId = 0;
  return realm;
}

// Checks the king's right before it hands out the realm. Handlers that change the realm start with
// this call, so that other players are refused before anything is written.
Realm& ruledBy(Player& player) {
  if (royal_city::holderFor(player).LeaderPuid != player.id()) refuse(只有国王才有权限);
  return realmOf(player);
}

// The last row whose two conditions are met wins, so the table must list the offices from lowest
// to highest. Returns 0 if the player qualifies for none. MeritTotal counts here, not Merit, so
// spending points in the shop costs nobody his office.
std::int32_t officeOf(const Player& player) {
  std::int32_t office = 0;
  for (const auto& row : table<ConfigCountryOfficial>())
    if (player.base.Level >= row.PlayerLevel && player.misc.InfoMerit.MeritTotal >= row.MeritTotal) office = row.Id;
  return office;
}

// Shared by the handler that opens the chest and by the midnight job that mails it, so that a
// player gets the chest from one of them, not both.
bool canOpenMeritBox(const Player& player) {
  const auto& merit = player.misc.InfoMerit;
  return !merit.MeritBoxGet && merit.MeritDaily >= number(EGlobalId::军功宝箱需求军功);
}

const AtMidnight newDay{[](World& world, DateTime) {
  for (const auto& [id, player] : world.players) {
    player->of<Subject>().Bought.clear();
    // This must come before the two resets below, which erase the day's merit and the record that
    // the chest was opened.
    if (canOpenMeritBox(*player)) postEarned(*player, "军功宝箱", goods(constant(EGlobalId::军功宝箱奖励内容)));
    player->misc.InfoMerit.MeritDaily = 0;
    player->misc.InfoMerit.MeritBoxGet = false;
    if (const auto* office = row<ConfigCountryOfficial>(officeOf(*player)))
      post(*player, {.MailInfo = {.Title = "官职俸禄"},  // title: salary of an official
                     .Body = "主公现任" + office->Name + "，这是朝廷发放的俸禄。",
                     .listAward = goods(office->Award)});
  }
}};

// Counts the cities with a CityType from `firstKind` to `lastKind`. In the result, Limit is the number of all these cities, and
// Value is the number of those that the player's country holds.
CLS_CountInfo citiesOf(Player& player, int firstKind = 1, int lastKind = 5) {
  const auto king = royal_city::holderFor(player);
  CLS_CountInfo count;
  for (const auto& city : table<ConfigCity>()) {
    if (city.CityType < firstKind || city.CityType > lastKind) continue;
    const auto* holder = clans::holderOf(player.world, city.Id);
    // The king's city counts through the royal record, even if the holder found above belongs to
    // no clan of this country. Without a king, GuildUid is 0 and the record's CityUid is ignored.
    const bool royal = king.GuildUid != 0 && city.Id == king.CityUid;
    // The condition adds at most 1, so a city that meets both parts isn't counted twice.
    count.Value += royal || (holder && clans::country(*holder) == countryOf(player));
    ++count.Limit;
  }
  return count;
}

CLS_CountryInfoCorps corpsOf(Player& player) {
  CLS_CountryInfoCorps all;
  for (const auto& corps : table<ConfigCountryCorps>()) {
    const auto* clan = clans::find(player.world, realmOf(player).Corps.get(corps.Id));
    const auto* leader = clan ? player.world.find(clan->Leader) : nullptr;
    // Each corps in the table gets an entry. If its clan or the clan's leader can't be found, the
    // entry keeps just the id and so appears vacant.
    all.DictInfo[corps.Id] = {.CorpsId = corps.Id};
    if (leader) all.DictInfo[corps.Id] = {corps.Id, clan->Uid, clan->Name, leader->base.Name, leader->base.HeadIndex};
  }
  return all;
}

// Returns the targets of the player's country. To reach a target, the country must hold a number of cities. The next target opens
// when the previous one has been reached.
OrderedMap<std::int32_t, CLS_CountryTargetInfoNode> targetsOf(Player& player) {
  using enum ECountryTargetState;
  const auto held = std::int32_t(citiesOf(player).Value);
  OrderedMap<std::int32_t, CLS_CountryTargetInfoNode> targets;
  // The first target of the country is open from the start. The chain follows the order of the
  // table, after the rows of other countries are skipped.
  bool open = true;
  for (const auto& target : table<ConfigCountryTarget>()) {
    if (target.Country != countryOf(player)) continue;
    const bool rewarded = std::ranges::count(player.of<Subject>().TargetsRewarded, target.Id) > 0;
    // The order of the tests matters: a collected target stays collected even if the country loses
    // cities later. Example with targets of 3, 5 and 8 cities, none collected: with 4 cities held,
    // the first is 已完成, the second 未完成 and the third 未开启.
    const auto state = rewarded ? 已领取 : !open ? 未开启 : held >= target.TargetArgs ? 已完成 : 未完成;
    targets[target.Id] = {.ConfigId = target.Id, .CountTotal = held, .State = state};
    open = state == 已完成 || state == 已领取;
  }
  return targets;
}

// The policy's bonus goes to every player of the country, that of a corps just to members of the
// clan appointed to it.
const BonusRule decrees{[](Player& player, Bonuses& all) {
  const auto& realm = realmOf(player);
  if (const auto* policy = row<ConfigCountryPolicy>(realm.Policy.PolicyId)) add(all, policy->OutBuff);
  for (const auto& [corps, clan] : realm.Corps)
    if (const auto* config = row<ConfigCountryCorps>(corps); config && clan == player.base.GuildUid) add(all, config->OutBuff);
}};

const Answers countryRules{
    answer([](Player& player, const C2G_Country_Info&) {
      // Matches targets that are reached but not yet collected, so the last field of the reply
      // tells whether a reward is waiting.
      const auto reached = [](const auto& target) { return target.second.State == ECountryTargetState::已完成; };
      const auto realm = realmOf(player);
      return G2C_Country_Info{{countryOf(player),
                               royal_city::timesFor(player),
                               royal_city::holderFor(player),
                               {countryOf(player), realm.Manifesto, officeOf(player), citiesOf(player)},
                               realm.Policy,
                               std::ranges::any_of(targetsOf(player), reached)}};
    }),
    answer([](Player& player, const C2G_Country_Manifesto& request) {
      return G2C_Country_Manifesto{ruledBy(player).Manifesto = request.Manifesto};
    }),
    answer([](Player& player, const C2G_Country_CityCount&) {
      auto capital = citiesOf(player, 2, 2);
      capital.Limit = 1;  // a country can't hold the capitals of the two others
      return G2C_Country_CityCount{citiesOf(player, 1, 1), capital, citiesOf(player, 3, 3), citiesOf(player, 4, 5)};
    }),
    answer([](Player& player, const C2G_Country_PolicySet& request) {
      auto& policy = ruledBy(player).Policy;
      if (!row<ConfigCountryPolicy>(request.ConfigId)) refuse(配置ID错误);
      // ruledBy() has already cleared an expired policy, so any other id here belongs to one still
      // in force. The king can't replace it early.
      if (policy.PolicyId != 0) refuse(尚有国策生效中);
      // The policy lasts a full day from this moment, not until midnight: chosen at 15:00, it ends
      // at 15:00 the next day.
      policy = {request.ConfigId, DateTime::Now(), DateTime::Now().AddDays(1)};
      return G2C_Country_PolicySet{request.ConfigId, policy};
    }),

    answer([](Player& player, const C2G_Country_CorpsInfo&) { return G2C_Country_CorpsInfo{corpsOf(player)}; }),
    answer([](Player& player, const C2G_Country_CorpsListGuild&) {
      G2C_Country_CorpsListGuild reply;
      for (const auto& clan : clans::all(player.world)) {
        const auto* leader = player.world.find(clan.Leader);
        // Leaves out the clan that the player leads himself, as a king can't appoint his own clan.
        if (!leader || leader == &player || clans::country(clan) != countryOf(player)) continue;
        reply.DictGuild[clan.Uid] = {clan.Uid, clan.Name, leader->base.Name, clans::level(clan),
                                     std::int32_t(clans::citiesOf(player.world, clan).size())};
      }
      return reply;
    }),
    answer([](Player& player, const C2G_Country_CorpsSet& request) {
      auto& corps = ruledBy(player).Corps;
      if (!row<ConfigCountryCorps>(request.CorpsId)) refuse(配置ID错误);
      if (request.GuildUid == player.base.GuildUid) refuse(不能任命国王自己的势力为军团);
      if (clans::country(clans::withId(player.world, request.GuildUid)) != countryOf(player)) refuse(不是相同的国家);
      // A clan holds at most one corps, so it gives up its old one first. If clan 7 has corps 1
      // and is appointed to corps 2, corps 1 becomes vacant. A clan that held corps 2 is replaced
      // by the next line.
      corps.eraseIf([&](const auto& held) { return held.second == request.GuildUid; });
      corps[request.CorpsId] = request.GuildUid;
      return G2C_Country_CorpsSet{request.CorpsId, request.GuildUid, corpsOf(player)};
    }),

    answer([](Player& player, const C2G_Country_ShopInfo&) { return G2C_Country_ShopInfo{player.of<Subject>().Bought}; }),
    answer([](Player& player, const C2G_Country_ShopBuy& request) {
      auto& bought = player.of<Subject>().Bought;
      const auto& wares = known<ConfigCountryShop>(request.ConfigId);
      if (officeOf(player) < highestLeft<ConfigCountryOfficial>(wares.OfficialLevel)) refuse(国家官职不够);
      if (bought.get(wares.Id) >= wares.BuyLimit) refuse(兑换次数已满);
      if (player.misc.InfoMerit.Merit < wares.Price) refuse(军功不足);
      // Takes points from Merit alone. MeritTotal and MeritDaily stay, so a purchase affects
      // neither the office nor the daily chest.
      player.misc.InfoMerit.Merit -= wares.Price;
      ++bought[wares.Id];
      return G2C_Country_ShopBuy{wares.Id, player.giveBought(goods(wares.ListListGoods)), bought};
    }),

    answer([](Player& player, const C2G_Country_TargetInfo&) { return G2C_Country_TargetInfo{targetsOf(player)}; }),
    answer([](Player& player, const C2G_Country_TargetGet& request) {
      // The state is worked out anew for the claim. If the country has lost the needed cities
      // since the client last asked, the claim is refused.
      if (targetsOf(player).get(request.ConfigId).State != ECountryTargetState::已完成) refuse(活动奖励条件未达成);
      // Must precede the reply, whose list of targets has to show this one as collected.
      player.of<Subject>().TargetsRewarded.push_back(request.ConfigId);
      return G2C_Country_TargetGet{request.ConfigId, player.give(known<ConfigCountryTarget>(request.ConfigId).Award),
                                   targetsOf(player)};
    }),
    answer([](Player& player, const C2G_Country_MeritBoxGet&) {
      if (!canOpenMeritBox(player)) refuse(活动奖励条件未达成);
      player.misc.InfoMerit.MeritBoxGet = true;
      return G2C_Country_MeritBoxGet{player.give(constant(EGlobalId::军功宝箱奖励内容))};
    }),
};

}  // namespace
