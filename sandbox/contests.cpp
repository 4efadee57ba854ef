// The daily contests in which clans fight for royal cities (capitals of countries) and county cities. A contest for a royal city
// has a preliminary round and, in the evening, a final between the best clans.
#include <algorithm>

#include "answers.h"
#include "cities.h"
#include "clans.h"
#include "clanwar.h"
#include "constants.h"
#include "data/rank_rows.h"
#include "data/tables/countries.h"
#include "data/tables/wars.h"
#include "duels.h"
#include "engine/split.h"
#include "lineups.h"
#include "mails.h"
#include "midnight.h"
#include "protocol/world/Metro.h"
#include "royal_city.h"
#include "spoils.h"
#include "tables.h"

namespace {

using enum EProtocolResult;

constexpr int secondsOfRest = 600, secondsOfSearch = 30, secondsUntilKeeper = 8, countyCity = 3;
constexpr std::int32_t finalists = 3;  // maximum number of clans in the final

struct ContestScores {
  OrderedMap<std::int32_t, OrderedMap<std::int64_t, std::int64_t>> ByCityAndClan;
};

struct Capitals {
  // Keyed by the capital's id: the clan that holds it. Without an entry, the first clan of the country holds it.
  OrderedMap<std::int32_t, std::int64_t> Holders;
  DateTime ContestOpens{0};
  DateTime Day{0};  // the day for which Finalists is valid
  OrderedMap<std::int32_t, std::vector<std::int64_t>> Finalists;
};

struct Contestant {
  std::int32_t RoyalWins{};
  std::vector<std::int32_t> Chests;
  std::int32_t Stage{};     // royal_city::Stage that a tester has set; 0: the stage depends on the time of day
  std::int32_t City{};      // id of the city for which the player fights
  DateTime SearchBegun{0};  // 0: not searching
};

enum RoyalHour { PreliminaryBegins, PreliminaryEnds, FinalBegins };  // the final ends at midnight
DateTime todayAt(RoyalHour hour, DateTime today = DateTime::Now()) {
  const int minute = minuteOf(split(constant(EGlobalId::王城争夺开启时间), '|').at(hour));
  return today.Date().AddSeconds(60 * minute);
}

std::int32_t capitalOf(const Player& player) { return known<ConfigCountry>(royal_city::countryOf(player)).Capital; }
bool isCapital(std::int32_t city) { return std::ranges::count(table<ConfigCountry>(), city, &ConfigCountry::Capital) > 0; }

// --- scores; the first clans in the list begin with some points

template <class Node>
std::vector<Node> rankingOf(Player& player, std::int32_t city) {
  const auto scores = player.world.of<ContestScores>().ByCityAndClan.get(city);
  std::vector<Node> ranking;
  std::int64_t headStart = 120;
  for (const auto& clan : clans::all(player.world)) {
    if (city == capitalOf(player) && clans::country(clan) != royal_city::countryOf(player)) continue;
    const auto score = scores.get(clan.Uid) + headStart;
    if (score > 0) ranking.push_back({.GuildUid = clan.Uid, .GuildName = clan.Name, .Score = score});
    headStart = std::max<std::int64_t>(headStart - 25, 0);
  }
  std::ranges::stable_sort(ranking, std::greater(), &Node::Score);
  for (std::int32_t rank = 0; auto& node : ranking) node.Rank = ++rank;
  return ranking;
}

// Returns true if the final has begun and the player's clan takes part in it. If a tester has set a stage, only checks whether
// this stage is the final.
bool inFinal(Player& player, DateTime now = DateTime::Now()) {
  using royal_city::Stage;
  if (const auto stage = Stage(player.of<Contestant>().Stage); stage != Stage::ByTheHour) return stage == Stage::Final;
  const auto today = now.Date();
  if (now < todayAt(FinalBegins, now)) return false;
  auto& capitals = player.world.of<Capitals>();
  if (std::exchange(capitals.Day, today) != today) capitals.Finalists.clear();
  const auto city = capitalOf(player);
  if (!capitals.Finalists.contains(city))
    for (const auto& clan : rankingOf<CLS_KingTopScoreNode>(player, city))
      if (clan.Rank <= finalists) capitals.Finalists[city].push_back(clan.GuildUid);
  return std::ranges::count(capitals.Finalists[city], player.base.GuildUid) > 0;
}

template <class Node>
Node ownOf(const Player& player, const std::vector<Node>& ranking) {
  const auto own = std::ranges::find(ranking, player.base.GuildUid, &Node::GuildUid);
  return own == ranking.end() ? Node{} : *own;
}

// Says which rank the player's clan has reached. The first clan gets the city.
std::string describeRank(const ConfigCity& city, std::int32_t rank) {
  const auto prize = rank == 1 ? fmt::format("，{}归本势力所有", city.Name) : "";  // the city belongs to your clan
  return fmt::format("主公的势力在{}争夺中位列第{}名{}。", city.Name, rank, prize);
}

// Mails the members of a clan that it has lost a city.
void mailLoss(World& world, const Clan& loser, const Clan& winner, const ConfigCity& city) {
  for (auto* member : clans::members(world, loser))  // text: the contest is over, and the clan WINNER has taken the city
    clans::write(*member, loser, "城池失守", fmt::format("{}争夺已经结束，该城被势力“{}”夺取。", city.Name, winner.Name));
}

// Mails awards to the members of clans that have fought for a county city. The awards depend on the clan's rank. The first clan
// also gets the city, unless it hasn't fought and only has the points with which it began.
const AtMidnight countiesEnd{[](World& world, DateTime ended) {
  auto& scores = world.of<ContestScores>().ByCityAndClan;
  for (const auto& county : table<ConfigCity>()) {
    if (county.CityType != countyCity || !scores.contains(county.Id)) continue;
    Clan* winner = nullptr;
    for (const auto& [id, player] : world.players) {
      if (!scores[county.Id].contains(player->base.GuildUid)) continue;
      const auto rank = ownOf(*player, rankingOf<CLS_MetroTopScoreNode>(*player, county.Id)).Rank;
      if (rank == 1) winner = &clans::of(*player);
      if (const auto* award = row<ConfigCityBattleAward>(rank))
        post(*player, {.MailInfo = {.Title = "郡城争夺奖励"},  // title: awards of a county contest
                       .Body = describeRank(county, rank),
                       .listAward = goods(award->Award)});
    }
    const auto* holder = clans::holderOf(world, county.Id);
    if (!winner || winner == holder) continue;
    if (holder) mailLoss(world, *holder, *winner, county);
    clans::seize(world, county.Id, winner, ended.AddDays(1));
    cities::rebuildWalls(world, county.Id);
    cities::announceConquest(world, county.Id, *winner);
  }
  scores.eraseIf([](const auto& contest) { return !isCapital(contest.first); });
}};

template <class Band>
std::string awardFor(std::int32_t rank) {
  const auto* band = rowOfRank(table<Band>(), rank);
  return band ? band->Award : "";
}

void enthrone(World& world, std::int32_t capital, std::int64_t winner) {
  const auto* before = royal_city::holderOf(world, capital);
  if (before && before->Uid != winner) {
    mailLoss(world, *before, clans::withId(world, winner), known<ConfigCity>(capital));
    clanwar::loseCity(world, clans::withId(world, before->Uid), capital);
  }
  world.of<Capitals>().Holders[capital] = winner;
  cities::rebuildWalls(world, capital);
  if (auto* clan = clans::find(world, winner)) clan->RoyalGovernors.erase(capital);
  clans::settle(world);
}

// Ends the contests for royal cities. If clans have fought for a city, the clan with the highest score gets it, and the members
// of the clans that have fought get awards by mail.
void endRoyalContests(World& world, DateTime end) {
  auto& scores = world.of<ContestScores>().ByCityAndClan;
  for (const auto& [id, player] : world.players) {
    const auto city = capitalOf(*player);
    if (!scores.get(city).contains(player->base.GuildUid)) continue;
    const auto ranking = rankingOf<CLS_KingTopScoreNode>(*player, city);
    if (ranking.empty()) continue;
    enthrone(world, city, ranking.front().GuildUid);
    const auto rank = ownOf(*player, ranking).Rank;
    const auto award =
        inFinal(*player, end) ? awardFor<ConfigKingCityRankAward2>(rank) : awardFor<ConfigKingCityRankAward1>(rank);
    if (!award.empty())
      post(*player, {.MailInfo = {.Title = "王城争夺奖励"},
                     .Body = describeRank(known<ConfigCity>(city), rank),
                     .listAward = goods(award)});
  }
  for (const auto& [id, player] : world.players) {
    auto& contestant = player->of<Contestant>();
    postUnopened<ConfigKingCityAward>(*player, "王城争夺", contestant.RoyalWins, contestant.Chests);
    const bool royal = isCapital(contestant.City);
    if (royal && contestant.SearchBegun.Ticks) player->tell(G2C_King_NotifyMatchingEnd{});
    // Keeps `City`, because the player may still be in a battle for this city. The battle then counts for the next contest.
    contestant = {.City = contestant.City, .SearchBegun = royal ? DateTime(0) : contestant.SearchBegun};
  }
  scores.eraseIf([](const auto& contest) { return isCapital(contest.first); });
  // Tells the members of each clan which cities their clan holds now.
  for (const auto& clan : clans::all(world)) clans::tellMembers(world, clan);
}

void restUntil(World& world, DateTime opens) { world.of<Capitals>().ContestOpens = opens; }

void checkStage(Player& player, royal_city::Stage stage) {
  const auto now = DateTime::Now();
  const auto times = royal_city::timesFor(player);
  if (now < times.DtKingPvp1Start) refuse(王城争夺尚未开启);
  if (stage == royal_city::Stage::Preliminary && now >= times.DtKingPvp1End) refuse(王城争夺尚不在预赛阶段);
  if (stage == royal_city::Stage::Final && now < times.DtKingPvp2Start) refuse(王城争夺不在正赛阶段);
}

const AtMidnight capitalsFall{[](World& world, DateTime ended) {
  endRoyalContests(world, ended.AddDays(1).AddSeconds(-1));
  restUntil(world, todayAt(PreliminaryBegins));
}};

// Adds points to the score of the player's clan, if he has one. After a victory, also gives the player merit and returns this
// award.
std::vector<CLS_AwardItem> score(Player& player, bool won, std::int32_t points) {
  const auto city = player.of<Contestant>().City;
  const bool royal = city == capitalOf(player);
  if (city && player.base.GuildUid) player.world.of<ContestScores>().ByCityAndClan[city][player.base.GuildUid] += points;
  if (!won) return {};
  player.of<Contestant>().RoyalWins += royal;
  const CLS_AwardItem merit{.Type = EAwardType::军功,
                            .Count = number(royal ? EGlobalId::王城争夺单场胜利获得军功 : EGlobalId::郡城争夺单场胜利获得军功)};
  player.gain(merit);
  return {merit};
}

template <class Reply>
Reply settle(Player& player, std::int32_t battle, bool won, EGlobalId forVictory, EGlobalId forDefeat) {
  return duels::report(player, [&](Player& opponent) {
    Reply result{.BattleUid = battle};
    for (auto* one : {&player, &opponent}) {
      const bool victory = won == (one == &player);
      result.DictBattleResult[one->id()] = victory;
      result.DictScoreModify[one->id()] = number(victory ? forVictory : forDefeat);
      if (const auto awards = score(*one, victory, result.DictScoreModify[one->id()]); victory) result.ListAward = awards;
    }
    return result;
  });
}

// --- the search for an opponent from another clan; if nobody is found for a county city, the server provides an opponent

template <class Reply>
Reply search(Player& player, std::int32_t city) {
  clans::checkMember(player);
  auto& contestant = player.of<Contestant>();
  contestant.City = city;
  contestant.SearchBegun = DateTime::Now();
  return {contestant.SearchBegun, contestant.SearchBegun.AddSeconds(secondsOfSearch)};
}

void stopSearch(Player& player) { player.of<Contestant>().SearchBegun = DateTime(0); }
const NewSession forgottenSearch{stopSearch};

void match(Player& attacker, Player& defender, bool royal) {
  auto battle = royal ? duels::begin(attacker, defender, ETeamType::王城争夺正赛, EBattleType::王城争夺)
                      : duels::begin(attacker, defender, ETeamType::城战系统, EBattleType::郡城战斗);
  battle.CityUid = attacker.of<Contestant>().City;
  battle.CampUid = 1;
  for (auto* player : {&attacker, &defender}) {
    stopSearch(*player);
    if (royal) player->tell(G2C_King_NotifyMatchingKing{battle});
    else player->tell(G2C_Metro_NotifyMatchingMetro{battle});
  }
}

const EverySecond searches{[](Player& player) {
  const auto& own = player.of<Contestant>();
  if (own.SearchBegun.Ticks == 0) return;
  const bool royal = own.City == capitalOf(player);
  const auto endSearch = [&] {
    stopSearch(player);
    royal ? player.tell(G2C_King_NotifyMatchingEnd{}) : player.tell(G2C_Metro_NotifyMatchingEnd{});
  };
  if (!player.base.GuildUid) return endSearch();  // the player has left his clan meanwhile
  for (const auto& [id, other] : player.world.players) {
    if (!other->client || other->base.GuildUid == player.base.GuildUid) continue;
    if (const auto& his = other->of<Contestant>(); his.SearchBegun.Ticks && his.City == own.City)
      return match(player, *other, royal);
  }
  if ((DateTime::Now() - own.SearchBegun).TotalSeconds() < (royal ? secondsOfSearch : secondsUntilKeeper)) return;
  if (royal) return endSearch();
  stopSearch(player);
  player.tell(G2C_Metro_NotifyMatchingNpc{table<ConfigCityKeeper>().front().Id});
}};

const Answers royal{
    answer([](Player& player, const C2G_King_InfoAcitvity&) {
      return G2C_King_InfoAcitvity{royal_city::countryOf(player), royal_city::timesFor(player), royal_city::holderFor(player)};
    }),
    answer([](Player& player, const C2G_King_Info&) {
      const auto& own = player.of<Contestant>();
      return G2C_King_Info{{royal_city::timesFor(player), own.RoyalWins, own.Chests,
                            rankingOf<CLS_KingTopScoreNode>(player, capitalOf(player)), inFinal(player)}};
    }),
    answer([](Player& player, const C2G_King_TopScore&) {
      const auto ranking = rankingOf<CLS_KingTopScoreNode>(player, capitalOf(player));
      return G2C_King_TopScore{player.of<Contestant>().RoyalWins, ownOf(player, ranking), ranking};
    }),
    answer([](Player& player, const C2G_King_Prelim& request) {
      clans::checkMember(player);
      checkStage(player, royal_city::Stage::Preliminary);
      if (!row<ConfigKingCityKeeper>(request.ConfigId)) refuse(配置ID错误);
      player.of<Contestant>().City = capitalOf(player);
      return G2C_King_Prelim{request.ConfigId};
    }),
    answer([](Player& player, const C2G_King_PrelimEnd& request) {
      const auto& keeper = known<ConfigKingCityKeeper>(lineups::end(player, ETeamType::王城争夺预赛, request.BattleKey));
      const auto points = request.BattleResult ? keeper.WinScore : keeper.LoseScore;
      const auto awards = score(player, request.BattleResult, points);
      return G2C_King_PrelimEnd{request.BattleResult, {{player.id(), points}}, player.of<Contestant>().RoyalWins, awards};
    }),
    answer([](Player& player, const C2G_King_BoxGet& request) {
      auto& own = player.of<Contestant>();
      const auto& chest = known<ConfigKingCityAward>(request.ConfigId);
      if (own.RoyalWins < chest.Id) refuse(王城争夺胜场不足);
      if (std::ranges::count(own.Chests, chest.Id)) refuse(王城争夺胜场宝箱已领取);
      own.Chests.push_back(chest.Id);
      return G2C_King_BoxGet{chest.Id, own.Chests, player.give(chest.Award)};
    }),
    answer([](Player& player, const C2G_King_MatchingJudge&) {
      checkStage(player, royal_city::Stage::Final);
      if (!inFinal(player)) refuse(王城争夺没有正赛资格);
      return G2C_King_MatchingJudge{};
    }),
    answer([](Player& player, const C2G_King_Matching&) {
      checkStage(player, royal_city::Stage::Final);
      if (!inFinal(player)) refuse(王城争夺没有正赛资格);
      return search<G2C_King_Matching>(player, capitalOf(player));
    }),
    answer([](Player& player, const C2G_King_MatchingCancel&) { return stopSearch(player), G2C_King_MatchingCancel{}; }),
    answer([](Player& player, const C2G_King_MatchingBalance& request) {
      lineups::end(player, ETeamType::王城争夺正赛, request.BattleUid);
      return settle<G2C_King_MatchingBalance>(player, request.BattleUid, request.BattleResult,
                                              EGlobalId::王城争夺与玩家对战胜利获得积分,
                                              EGlobalId::王城争夺与玩家对战失败获得积分);
    }),
};

const Answers countyRules{
    answer([](Player&, const C2G_Metro_Info&) {
      const auto today = DateTime::Now().Date();
      CLS_MetroPvpInfo info{.MetroPvpState = EMetroPvpState::开放中, .DtMetroPvpStart = today, .DtMetroPvpEnd = today.AddDays(1)};
      for (const auto& city : table<ConfigCity>())
        if (city.CityType == countyCity) info.ListMetroCityUid.push_back(city.Id);
      return G2C_Metro_Info{info};
    }),
    answer([](Player& player, const C2G_Metro_TopScore& request) {
      const auto ranking = rankingOf<CLS_MetroTopScoreNode>(player, request.Uid);
      return G2C_Metro_TopScore{request.Uid, ownOf(player, ranking), ranking};
    }),
    answer([](Player& player, const C2G_Metro_Matching& request) {
      if (const auto* city = row<ConfigCity>(request.CityUid); !city || city->CityType != countyCity) refuse(此城池不是郡城);
      return search<G2C_Metro_Matching>(player, request.CityUid);
    }),
    answer([](Player& player, const C2G_Metro_MatchingCancel&) { return stopSearch(player), G2C_Metro_MatchingCancel{}; }),
    answer([](Player& player, const C2G_Metro_AttackNpcBalance& request) {
      lineups::end(player, ETeamType::城战系统, request.BattleKey);
      const auto points = number(request.BattleResult ? EGlobalId::郡城争夺战与玩家对战胜利获得积分
                                                      : EGlobalId::郡城争夺战与玩家对战失败获得积分) /
                          2;
      return G2C_Metro_AttackNpcBalance{
          request.BattleResult, {{player.id(), points}}, score(player, request.BattleResult, points)};
    }),
    answer([](Player& player, const C2G_Metro_AttackPlayerBalance& request) {
      lineups::end(player, ETeamType::城战系统, request.BattleUid);
      return settle<G2C_Metro_AttackPlayerBalance>(player, request.BattleUid, request.BattleResult,
                                                   EGlobalId::郡城争夺战与玩家对战胜利获得积分,
                                                   EGlobalId::郡城争夺战与玩家对战失败获得积分);
    }),
};

}  // namespace

std::int32_t royal_city::countryOf(const Player& player) { return clans::country({.StateId = player.base.StateId}); }

void royal_city::set(Player& player, Stage stage) { player.of<Contestant>().Stage = std::int32_t(stage); }

void royal_city::close(World& world) {
  endRoyalContests(world, DateTime::Now());
  restUntil(world, DateTime::Now().AddSeconds(secondsOfRest));
}

CLS_KingInfoTime royal_city::timesFor(Player& player) {
  const auto today = DateTime::Now().Date(), tomorrow = today.AddDays(1);
  const auto opens = std::max(today, player.world.of<Capitals>().ContestOpens);
  switch (Stage(player.of<Contestant>().Stage)) {
    case Stage::Preliminary: return {opens, tomorrow, tomorrow, tomorrow};
    case Stage::Final: return {opens, opens, opens, tomorrow};
    case Stage::ByTheHour: break;
  }
  return {opens, std::max(opens, todayAt(PreliminaryEnds)), std::max(opens, todayAt(FinalBegins)), tomorrow};
}

// Returns the clan that holds a capital. Until a clan wins the capital, it belongs to the country's first clan.
const Clan* royal_city::holderOf(World& world, std::int32_t capital) {
  std::int64_t first = 0;
  for (const auto& clan : clans::all(world))
    if (first == 0 && known<ConfigCountry>(clans::country(clan)).Capital == capital) first = clan.Uid;
  return clans::find(world, world.of<Capitals>().Holders.get(capital, first));
}

CLS_KingInfoCity royal_city::holderFor(Player& player) {
  const auto capital = capitalOf(player);
  const auto* clan = holderOf(player.world, capital);
  const auto* king = clan ? player.world.find(clan->Leader) : nullptr;
  if (!king) return {.CityUid = capital};
  return {capital, clan->Uid, clan->Name, king->id(), king->base.Name, king->base.HeadIndex};
}

void royal_city::crown(Player& player) { enthrone(player.world, capitalOf(player), player.base.GuildUid); }
