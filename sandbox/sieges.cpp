// The world map and the sieges of its cities. A city has several camps, each with guards and a wall. One camp is the inner city,
// which can be attacked as soon as the wall of another camp has fallen. When the inner city's wall falls, the attacker's clan
// gets the city.
#include <algorithm>
#include <tuple>

#include "answers.h"
#include "awards.h"
#include "bandits.h"
#include "cheats.h"
#include "cities.h"
#include "clans.h"
#include "constants.h"
#include "crowd.h"
#include "data/tables/battles.h"
#include "data/tables/buildings.h"
#include "data/tables/countries.h"
#include "duels.h"
#include "engine/split.h"
#include "events.h"
#include "lineups.h"
#include "mails.h"
#include "protocol/world/Camp.h"
#include "protocol/world/Map.h"
#include "protocol/world/Strategy.h"
#include "rules/cities.h"
#include "tables.h"

namespace {

using enum EProtocolResult;

// innerCity is compared with camp ids, county with the CityType of a city's configuration.
constexpr std::int32_t innerCity = 1, county = 3;
// An attacker waits 2 seconds before findOpponent chooses his opponent. A defender watches for 15
// seconds, and if nobody attacks him in that time, he repairs the wall.
constexpr int mustersADay = 3, secondsOfMuster = 2, secondsOfWatch = 15;

struct BesiegedCamp {
  OrderedMap<std::int32_t, DateTime> GuardsBack;  // times at which beaten guards return; keyed by CLS_CampNpcInfo::Uid
  DateTime GuardBack{0};                          // return time of guards without an entry; older versions stored only this
  // Names of players who have finished a battle as attackers here, the latest first and each name
  // once; reward keeps this order.
  std::vector<std::string> Attackers;
};

// Progress of the siege of one city. It starts empty, and conquer replaces it as a whole, so
// beaten guards, attackers and scores don't outlive a change of owner.
struct Siege {
  OrderedMap<std::int32_t, BesiegedCamp> Camps;
  // Has one entry per player, found by Puid. Defenders who win a battle are listed too.
  std::vector<CLS_StrategyTopScoreNode> Scores;
  // Until this time checkAttack refuses attacks on the city. The initial 0 lies in the past, so it
  // means no protection.
  DateTime PeaceUntil{0};
};

struct Sieges {
  OrderedMap<std::int32_t, Siege> ByCity;
};

// A player's place in the queue at a camp. City, Camp and Attacks stay set after the wait has
// ended, because the handlers that settle a battle read from them where it took place and on which
// side the player fought.
struct AtTheWalls {
  std::int32_t City{}, Camp{};
  bool Attacks{};
  DateTime Until{0};  // the player waits for an opponent until this time; 0: he isn't waiting
  // The day on which the player's MassTimes were last refilled.
  DateTime MustersOf{0};
};

const ConfigCity& configOf(std::int32_t city) { return known<ConfigCity>(city, 城池ID错误); }

// Creates an empty siege on first access. The returned reference points into the world's state, so
// assigning to it changes the siege itself.
Siege& siegeOf(World& world, std::int32_t city) { return world.of<Sieges>().ByCity[configOf(city).Id]; }

// The check comes before the access, because the access adds a camp that isn't there yet, and an
// unknown id must not leave an entry behind.
BesiegedCamp& campOf(World& world, std::int32_t city, std::int32_t camp) {
  if (!row<ConfigGuard>(camp)) refuse(ID错误);
  return siegeOf(world, city).Camps[camp];
}

// Returns the guards of a camp, including beaten ones. If no clan holds the city, its garrison counts as one of level 1.
OrderedMap<std::int32_t, CLS_CampNpcInfo> guardsOf(World& world, std::int32_t city, std::int32_t camp) {
  const bool held = clans::cityInfo(world, city).CityInfoBase.GuildUid != 0;
  const auto& garrison = held ? cities::buildingOf(world, city, EBuildingType::守备营) : known<ConfigBuilding>(22'220'501);
  const auto& besieged = campOf(world, city, camp);
  OrderedMap<std::int32_t, CLS_CampNpcInfo> guards;
  // Guards are numbered from 1, and the garrison's configuration sets how many there are. They
  // aren't stored: each call builds them anew, and only their return times persist.
  for (std::int32_t id = 1; id <= garrison.GuardNum; ++id) {
    // No timer revives a guard; he is alive as soon as his return time has passed. If he returns
    // at 12:00:30, then at 12:00:10 he has 20 seconds left and is beaten. At 12:00:40 the
    // difference of -10 seconds is raised to 0, and he is alive.
    const auto left = std::max(besieged.GuardsBack.get(id, besieged.GuardBack) - DateTime::Now(), TimeSpan{});
    guards[id] = {id, rules::guardStage(garrison, configOf(city)), left == TimeSpan{}, left};
  }
  return guards;
}

constexpr auto isAlive = [](const auto& guard) { return guard.second.IsAlive; };

// Describes a city as this player sees it. Ownership depends on the player's own lists of cities,
// so a description made for one player must not be sent to another.
CLS_StrategyCityInfo describe(Player& player, std::int32_t city) {
  const auto& config = configOf(city);
  const auto siege = player.world.of<Sieges>().ByCity.get(city);
  auto info = clans::cityInfo(player.world, city);
  auto& base = info.CityInfoBase;
  // A city that no clan holds shows the country of its region.
  if (base.GuildUid == 0) base.CountryId = known<ConfigState>(config.State).Country;
  using enum EOwnership;
  const auto among = [city](const auto& cities) { return std::ranges::count(cities, city) > 0; };
  base.Ownership = std::uint8_t(among(player.misc.ListGuildCityMy)         ? 我方
                                : among(player.misc.ListGuildCityAlliance) ? 同盟
                                                                           : 其他);
  base.TsCooldownProtected = std::max(siege.PeaceUntil - DateTime::Now(), TimeSpan{});
  // Only camps with an entry are checked. A camp without one has no beaten guards, and a city
  // without camps here counts as fully guarded.
  base.IsNpcAllAlive = std::ranges::all_of(
      siege.Camps, [&](const auto& camp) { return std::ranges::all_of(guardsOf(player.world, city, camp.first), isAlive); });
  if (config.Activity == 1 && config.CityType == county) info.CityInfoMetro.MetroCityStatus = EMetroCityStatus::开放中;
  return info;
}

template <class Message>
void tellEverybody(World& world, const Message& message) {
  for (const auto& [id, player] : world.players) player->tell(message);
}

// The city's id is the first argument of the notification. The meaning of the other two depends on
// the type: for a beaten guard they are the player's name and the guard's stage, for a conquest
// the clan's name and its country.
void report(World& world, EGameNotifyType type, std::int32_t city, std::string first, std::string second) {
  tellEverybody(world, G2C_Info_PushGameNotify{{type, {std::to_string(city), std::move(first), std::move(second)}}});
}

// --- before a battle

// Returns the player's clan if he may attack the city; otherwise refuses the request.
Clan& checkAttack(Player& player, std::int32_t city) {
  // Membership is checked first, since the rest of the function needs the player's clan.
  clans::checkMember(player);
  auto& clan = clans::of(player);
  // This is null if no clan holds the city. Then the test for the player's own clan and its allies
  // is skipped, and the city can be attacked.
  const auto* holder = clans::holderOf(player.world, city);
  if (configOf(city).Neutral == 1) refuse(不能进攻郡城);
  if (holder && (holder == &clan || clans::allied(clan, holder->Uid))) refuse(只能进攻相邻的敌方城池);
  if (siegeOf(player.world, city).PeaceUntil > DateTime::Now()) refuse(敌方城池在攻击保护期内);
  return clan;
}

// A city without a holder can't be defended either, because a null holder never equals the
// player's clan.
void checkDefence(Player& player, std::int32_t city) {
  clans::checkMember(player);
  if (clans::holderOf(player.world, city) != &clans::of(player)) refuse(只能防守己方城池);
}

template <class Reply>
Reply joinQueue(Player& player, std::int32_t city, std::int32_t camp, bool attacks) {
  if (lineups::generalsOf(player, ETeamType::城战系统).empty()) refuse(布阵位置错误);
  if (cities::wallOf(player.world, city, camp).Value == 0) refuse(城墙已经被攻破);
  auto& waiting = player.of<AtTheWalls>();
  // This replaces an earlier wait, so a player stands at one camp at a time. MustersOf has to be
  // carried over: without it, the next request for the map would refill the player's musters on
  // the same day.
  waiting = {city, camp, attacks, DateTime::Now().AddSeconds(attacks ? secondsOfMuster : secondsOfWatch), waiting.MustersOf};
  return {DateTime::Now(), waiting.Until};
}

// Returns the connected players who wait at the camp on one side. Until is only tested for being
// set, so a player whose time has just run out still counts until the check that runs every second
// clears it.
std::vector<Player*> waitingAt(World& world, std::int32_t city, std::int32_t camp, bool attacking) {
  std::vector<Player*> all;
  for (const auto& [id, player] : world.players)
    if (const auto& at = player->of<AtTheWalls>(); player->client && at.Until.Ticks && at.City == city && at.Camp == camp)
      if (at.Attacks == attacking) all.push_back(player.get());
  return all;
}

// Starts a battle against a player who defends the camp. If no player defends it, the opponent is one of the camp's guards. If
// all guards are beaten, the opponent is the wall.
void findOpponent(Player& player, const AtTheWalls& at) {
  const auto guards = guardsOf(player.world, at.City, at.Camp);
  const auto next = std::ranges::find_if(guards, isAlive);
  // Defenders come before guards, even if all guards are alive. The first one in the order of the
  // world's players is chosen.
  if (const auto defenders = waitingAt(player.world, at.City, at.Camp, false); !defenders.empty()) {
    Player& defender = *defenders.front();
    // This ends the defender's watch, so that no second attacker is matched with him and his watch
    // doesn't end in a repair of the wall during the duel.
    defender.of<AtTheWalls>().Until = DateTime(0);
    G2C_Strategy_NotifyMatchingAttackPlayer match{duels::begin(player, defender, ETeamType::城战系统, EBattleType::城池攻打)};
    match.BattleInfo.CityUid = at.City;
    match.BattleInfo.CampUid = at.Camp;
    for (auto* fighter : {&player, &defender}) fighter->tell(match);
  } else if (next != guards.end()) {
    CLS_CampNpc guard{.NpcUid = next->first, .StageId = next->second.StageId};
    // The stage's Name holds the line-up, with entries separated by '|'. For example,
    // "301_2|305_4" puts monster 301 at position 2 and monster 305 at position 4, each with the
    // army from its own configuration.
    for (const auto entry : split(known<ConfigStage>(guard.StageId).Name, '|')) {
      const auto parts = splitInts(entry, '_');  // monster and position
      guard.DictMonster[parts.at(1)] = {parts[1], parts[0], known<ConfigMonster>(parts[0]).Army};
    }
    player.tell(G2C_Strategy_NotifyMatchingAttackNpc{at.City, at.Camp, guard});
  } else {
    player.tell(G2C_Strategy_NotifyMatchingAttackWall{at.City, at.Camp,
                                                      cities::buildingOf(player.world, at.City, EBuildingType::城墙).Level,
                                                      cities::wallOf(player.world, at.City, at.Camp)});
  }
}

// A wait left over from an earlier session ends here, so the player isn't drawn into a battle he
// no longer expects.
const NewSession forgottenQueue{[](Player& player) { player.of<AtTheWalls>().Until = DateTime(0); }};

// Rewards a watch during which no attacker came.
void repairWall(Player& player, const AtTheWalls& at) {
  const auto before = cities::wallOf(player.world, at.City, at.Camp);
  // Negative damage raises the wall, here by a tenth of its limit: 500 for a limit of 5000. The
  // wall is read again afterwards, so the message reports the real gain.
  cities::damageWall(player.world, at.City, at.Camp, -before.Limit / 10);
  const auto now = cities::wallOf(player.world, at.City, at.Camp).Value;
  player.tell(G2C_Strategy_NotifyMatchingEndDefense{at.City, at.Camp, now, now - before.Value});
}

// False if the player has left his clan, or if another clan has taken the city.
bool canStillFight(Player& player, const AtTheWalls& at) {
  // The checks were written for requests and refuse by throwing. Here no request is being
  // answered, so the refusal becomes a plain false. An attacker also gets false once the city's
  // protection has begun.
  try {
    at.Attacks ? void(checkAttack(player, at.City)) : checkDefence(player, at.City);
    return true;
  } catch (const Refusal&) {
    return false;
  }
}

// Ends a wait for one of three reasons, tested in this order: the player may no longer fight here,
// the wall has fallen, or the time is up. Only the last one leads to a battle or a repair.
const EverySecond waits{[](Player& player) {
  auto& at = player.of<AtTheWalls>();
  if (at.Until.Ticks == 0) return;
  const bool isOver = at.Until <= DateTime::Now(), isAllowed = canStillFight(player, at);
  const bool hasFallen = cities::wallOf(player.world, at.City, at.Camp).Value == 0;
  if (!isOver && isAllowed && !hasFallen) return;
  // The wait is cleared before anything is sent or started, so that its end is handled once and
  // not again in the next second.
  at.Until = DateTime(0);
  if (!isAllowed) player.tell(G2C_Strategy_MatchingCancel{});
  else if (hasFallen) player.tell(G2C_Strategy_NotifyMatchingEndDefense{at.City, at.Camp});  // also ends an attacker's wait
  else at.Attacks ? findOpponent(player, at) : repairWall(player, at);
}};

// --- after a battle

std::vector<CLS_AwardItem> reward(Player& player, std::int64_t merit) {
  // Credits the camp where the player last queued, so it must run before he queues elsewhere.
  const auto& at = player.of<AtTheWalls>();
  auto& scores = siegeOf(player.world, at.City).Scores;
  auto own = std::ranges::find(scores, player.id(), &CLS_StrategyTopScoreNode::Puid);
  // A new entry goes to the end with a score of 0. The iterator is assigned again because the
  // insertion invalidates the old one.
  if (own == scores.end()) own = scores.insert(own, {player.id(), player.base.Name, 0, at.Attacks});
  own->Score += merit;
  if (auto& names = campOf(player.world, at.City, at.Camp).Attackers; at.Attacks) {
    // Moves the name to the front instead of listing it twice: if C attacks after A and B in the
    // list A, B, C, it becomes C, A, B.
    std::erase(names, player.base.Name);
    names.insert(names.begin(), player.base.Name);
  }
  // Silver is 20 times the merit, so 50 merit bring 1000 silver.
  std::vector<CLS_AwardItem> awards{{.Type = EAwardType::军功, .Count = merit}, {.Type = EAwardType::银两, .Count = 20 * merit}};
  player.give(awards);
  addAwards(awards, seasons::spoils(player, seasons::winter));
  return awards;
}

// Mails the player if another clan has taken the city during his attack.
void mailIfTaken(Player& attacker) {
  const auto city = attacker.of<AtTheWalls>().City;
  const auto* holder = clans::holderOf(attacker.world, city);
  // Protection that is still running is the sign that the conquest is recent. Without this test,
  // every battle at a city held by another clan would send the mail.
  if (!holder || holder->Uid == attacker.base.GuildUid || siegeOf(attacker.world, city).PeaceUntil <= DateTime::Now()) return;
  post(attacker, {.MailInfo = {.Title = "城池已被占领"},  // title: the city has been taken
                  .Body = fmt::format("主公攻城之时，{}已被势力“{}”抢先占领。", configOf(city).Name, holder->Name)});
}

const Crowd siegesOfOthers("sieges", 1, [](Player& player, int count) {
  player.tell(G2C_Strategy_NotifyRefreshCityInfo{describe(player, entryFor(count, table<ConfigCity>()).Id)});
});
const Crowd severalCities("cities", 1, [](Player& player, int count) {
  G2C_Strategy_NotifyRefreshCitys push;
  for (int i = 0; i < 5; ++i) {
    // Each count covers its own block of five: count 3 asks for entries 15 to 19, count 4 for 20
    // to 24.
    const auto city = entryFor(5 * count + i, table<ConfigCity>()).Id;
    push.DictCity[city] = describe(player, city);
  }
  player.tell(push);
});
// Only sends the message; no city changes hands.
const Crowd conquests("conquests", 20, [](Player& player, int count) {
  const auto city = std::to_string(entryFor(count, table<ConfigCity>()).Id);
  player.tell(G2C_Info_PushGameNotify{{EGameNotifyType::势力占领城池, {city, "天下盟", "1"}}});
});
const Crowd attacksOnTheClan("attacks", 5, [](Player& player, int) {
  if (player.base.GuildUid) player.tell(G2C_Guild_NotifySituation{});
});

// Notifies the clan that holds the city, and updates the city on all players' maps.
void alarm(Player& attacker, std::int32_t city) {
  if (const auto* holder = clans::holderOf(attacker.world, city))
    for (auto* member : clans::members(attacker.world, *holder)) member->tell(G2C_Guild_NotifySituation{});
  // The description is built separately for each player because ownership differs between them.
  // Players without a connection are skipped.
  for (const auto& [id, other] : attacker.world.players)
    if (other->client) other->tell(G2C_Strategy_NotifyRefreshCityInfo{describe(*other, city)});
}

// Adds the attack to the logs of the attacker's clan and of the clan that holds the city. Replaces the entry of the player's
// previous attack on this city.
void recordAttack(Player& attacker, std::int32_t city) {
  using enum EGameLogType;
  // The second clan is null if nobody holds the city; then only the attacker's clan gets an entry.
  for (auto [clan, what] : {std::pair{&clans::of(attacker), 正在进攻}, {clans::holderOf(attacker.world, city), 正在被进攻}}) {
    if (!clan) continue;
    clans::recordWar(*clan, what, attacker, city);
    // This must be a copy. The new entry matches the condition below as well, so it is erased
    // together with the older one and then added again at the end.
    const auto line = clan->Log.back();
    std::erase_if(clan->Log, [&](const CLS_GameLog& each) { return each.GameLogType == what && each.Args == line.Args; });
    clan->Log.push_back(line);
  }
}

std::vector<CLS_AwardItem> conquer(Player& player, std::int32_t city) {
  auto& world = player.world;
  auto& clan = clans::of(player);
  auto* loser = clans::holderOf(world, city);
  // The first award is for taking a city that no clan holds. Taking it from another clan brings an
  // empty prize.
  const auto prize = loser ? std::vector<CLS_AwardItem>{} : goods(configOf(city).FirstAward);
  player.give(prize);
  // This has to happen before the city changes hands, because alarm looks up the current holder
  // and would otherwise notify the conquerors.
  if (loser) {
    clans::recordWar(*loser, EGameLogType::城池被攻破, player, city);
    alarm(player, city);
  }
  clans::recordWar(clan, EGameLogType::城池攻破, player, city);
  clans::seize(world, city, &clan);
  // Fallen walls would keep the new owner from defending and others from attacking, since
  // joinQueue refuses camps whose wall is at 0.
  cities::rebuildWalls(world, city);
  // The setting is in minutes: 30 would protect the city for 1800 seconds. All other fields start
  // empty again.
  siegeOf(world, city) = {.PeaceUntil = DateTime::Now().AddSeconds(60.0 * number(EGlobalId::城破后保护时间))};
  // Comes last, so that the descriptions sent to the players show the new holder and the
  // protection.
  cities::announceConquest(world, city, clan);
  return prize;
}

const Answers onTheMap{
    answer([](Player& player, const C2G_Strategy_Map&) {
      const auto today = DateTime::Now().Date();
      // Stores today and compares the previous value, so the musters are refilled by the first
      // request for the map on each day and not by later ones.
      if (std::exchange(player.of<AtTheWalls>().MustersOf, today) != today) player.base.MassTimes = mustersADay;
      G2C_Strategy_Map reply{.MetroPvpInfo = {0, EMetroPvpState::开放中, today, today.AddDays(2), {}},
                             .ListAlliance = player.misc.ListAlliance,
                             .ListGuildCityMy = player.misc.ListGuildCityMy,
                             .ListGuildCityAlliance = player.misc.ListGuildCityAlliance,
                             .BanditsInfo = bandits::around(player),
                             .StrategyIsOpen = true};
      for (const auto& city : table<ConfigCity>()) reply.DictCity[city.Id] = describe(player, city.Id);
      return reply;
    }),
    answer([](Player& player, const C2G_Map_ListCity&) {
      G2C_Map_ListCity reply{{}, player.misc.ListAlliance, player.misc.ListGuildCityMy, player.misc.ListGuildCityAlliance};
      for (const auto& config : table<ConfigCity>()) {
        const auto city = describe(player, config.Id);
        const auto& base = city.CityInfoBase;
        reply.DictCity[city.Uid] = {city.Uid,
                                    base.Ownership,
                                    base.GuildName,
                                    city.LeaderName,
                                    city.Prosperity,
                                    city.Level,
                                    base.GuildName.empty() ? 0 : base.CountryId};
      }
      return reply;
    }),
    answer([](Player& player, const C2G_Strategy_CityInfo& request) {
      return G2C_Strategy_CityInfo{describe(player, request.Uid)};
    }),
    answer([](Player& player, const C2G_Strategy_Mass& request) {
      // All checks come before the deduction, so a refused muster costs nothing.
      auto& clan = checkAttack(player, request.CityUid);
      if (player.base.MassTimes < 1) refuse(城池战斗集结次数不足);
      --player.base.MassTimes;
      clans::recordWar(clan, EGameLogType::城池战斗集结, player, request.CityUid);
      for (auto* member : clans::members(player.world, clan)) member->tell(G2C_Guild_NotifySituation{});
      return G2C_Strategy_Mass{};
    }),
};

const Answers atTheWalls{
    answer([](Player& player, const C2G_Camp_Info& request) {
      cities::checkEntry(player, request.CityUid);
      // With this cheat, looking at the camps revives all guards: each camp is reset and keeps
      // only its list of attackers.
      if (player.of<Cheats>().TirelessGuards)
        for (auto& [id, camp] : siegeOf(player.world, request.CityUid).Camps) camp = {.Attackers = camp.Attackers};
      G2C_Camp_Info reply{.CityUid = request.CityUid};
      for (const auto& row : table<ConfigGuard>())
        reply.DictCamp[row.Id] = {row.Id, guardsOf(player.world, request.CityUid, row.Id)};
      return reply;
    }),
    answer([](Player& player, const C2G_Strategy_FightInfo& request) {
      auto& world = player.world;
      const auto city = describe(player, request.Uid);
      CLS_StrategyFightInfo fight{city.Uid, city.Level, city.CityInfoBase, {}, siegeOf(world, city.Uid).Scores};
      for (const auto& row : table<ConfigGuard>()) {
        const auto& camp = campOf(world, city.Uid, row.Id);
        const auto players = [&](bool attacking) { return std::int32_t(waitingAt(world, city.Uid, row.Id, attacking).size()); };
        const auto guards = std::ranges::count_if(guardsOf(world, city.Uid, row.Id), isAlive);
        fight.DictCamp[row.Id] = {
            row.Id, cities::wallOf(world, city.Uid, row.Id), camp.Attackers, std::int32_t(guards), players(true), players(false)};
      }
      return G2C_Strategy_FightInfo{fight};
    }),
    answer([](Player& player, const C2G_Strategy_Attack& request) {
      checkAttack(player, request.CityUid);
      const auto hasFallen = [&](const ConfigGuard& camp) {
        return cities::wallOf(player.world, request.CityUid, camp.Id).Value == 0;
      };
      // The inner city opens once any wall is at 0. If its own wall is the fallen one, joinQueue
      // refuses the attack instead.
      if (request.CampUid == innerCity && std::ranges::none_of(table<ConfigGuard>(), hasFallen))
        refuse(尚未攻破任意城墙无法攻击内城);
      // joinQueue can still refuse, so the log entries and the alarm follow it. A refused attack
      // leaves no trace in them.
      const auto reply = joinQueue<G2C_Strategy_Attack>(player, request.CityUid, request.CampUid, true);
      recordAttack(player, request.CityUid);
      alarm(player, request.CityUid);
      return reply;
    }),
    answer([](Player& player, const C2G_Strategy_Defense& request) {
      checkDefence(player, request.CityUid);
      return joinQueue<G2C_Strategy_Defense>(player, request.CityUid, request.CampUid, false);
    }),
    answer([](Player& player, const C2G_Strategy_MatchingCancel&) {
      player.of<AtTheWalls>().Until = DateTime(0);
      return G2C_Strategy_MatchingCancel{};
    }),

    answer([](Player& player, const C2G_Strategy_AttackNpcBalance& request) {
      lineups::end(player, ETeamType::城战系统, request.BattleCode);
      // Comes before the test of the result, so a player who lost his battle also learns that the
      // city is gone.
      mailIfTaken(player);
      if (EBattleResult(request.BattleResult) != EBattleResult::胜利) return G2C_Strategy_AttackNpcBalance{};
      const auto& at = player.of<AtTheWalls>();
      // In a held city the garrison building sets how long guards stay away, otherwise the city's
      // own configuration does.
      const auto seconds = clans::holderOf(player.world, at.City)
                               ? cities::buildingOf(player.world, at.City, EBuildingType::守备营).GuardReviveTime
                               : configOf(at.City).ReviveTime;
      const auto guards = guardsOf(player.world, at.City, at.Camp);
      auto beaten = std::ranges::find_if(guards, isAlive);  // another player may have beaten the guard of this battle meanwhile
      // If no guard is left alive, the first one is beaten again and his return time starts anew.
      // The player gets his reward in any case.
      if (beaten == guards.end()) beaten = guards.begin();
      campOf(player.world, at.City, at.Camp).GuardsBack[beaten->first] = DateTime::Now().AddSeconds(seconds);
      report(player.world, EGameNotifyType::城池战击杀NPC, at.City, player.base.Name, std::to_string(beaten->second.StageId));
      return G2C_Strategy_AttackNpcBalance{reward(player, 50)};
    }),
    answer([](Player& player, const C2G_Strategy_AttackWallBalance& request) {
      lineups::end(player, ETeamType::城战系统, request.BattleCode);
      mailIfTaken(player);
      const auto at = player.of<AtTheWalls>();
      const auto* holder = clans::holderOf(player.world, at.City);
      // The wall now belongs to the new holder, so it takes no damage. The player still gets the
      // reward for an ordinary hit.
      if (holder && siegeOf(player.world, at.City).PeaceUntil > DateTime::Now()) {  // the city was conquered during this battle
        player.tell(G2C_Info_PushGameNotify{
            {EGameNotifyType::势力占领城池, {std::to_string(at.City), holder->Name, std::to_string(clans::country(*holder))}}});
        return G2C_Strategy_AttackWallBalance{.ListAward = reward(player, 20)};
      }
      if (!player.base.GuildUid)  // the player has been expelled from his clan during this battle
        return G2C_Strategy_AttackWallBalance{.ListAward = reward(player, 20)};
      // Negative damage would repair the wall, as in repairWall, so it counts as 0.
      cities::damageWall(player.world, at.City, at.Camp, std::max<std::int64_t>(request.WallHpDamage, 0));
      const auto wall = cities::wallOf(player.world, at.City, at.Camp);
      G2C_Strategy_AttackWallBalance reply{.ListAward = reward(player, wall.Value == 0 ? 100 : 20)};
      // Runs after reward, because conquer clears the scores. In the opposite order the winner's
      // merit would be entered in the new, empty siege.
      if (at.Camp == innerCity && wall.Value == 0) reply.ListAwardFirst = conquer(player, at.City);
      return reply;
    }),
    answer([](Player& player, const C2G_Strategy_AttackPlayerBalance& request) {
      return duels::report(player, [&](Player& opponent) {
        mailIfTaken(player.of<AtTheWalls>().Attacks ? player : opponent);
        // Both names are references to the players, not copies, so the reward reaches the real
        // winner. A BattleResult other than 0 means that the reporting player has won.
        auto [winner, loser] = request.BattleResult ? std::tie(player, opponent) : std::tie(opponent, player);
        const auto& at = winner.of<AtTheWalls>();
        using enum EGameNotifyType;
        // The winner's side decides the news: an attacker who beat a defender, or a defender who
        // beat an attacker.
        const auto news = at.Attacks ? 城池战攻击玩家击杀防守玩家 : 城池战防守玩家击杀攻击玩家;
        report(player.world, news, at.City, winner.base.Name, loser.base.Name);
        return G2C_Strategy_AttackPlayerBalance{
            request.BattleUid, {{winner.id(), true}, {loser.id(), false}}, reward(winner, 100)};
      });
    }),
};

}  // namespace

void cities::announceConquest(World& world, std::int32_t city, const Clan& by) {
  report(world, EGameNotifyType::势力占领城池, city, by.Name, std::to_string(clans::country(by)));
  for (const auto& [id, player] : world.players) {
    if (!player->client) continue;
    player->tellChanges();  // sends the player the changed list of his clan's cities
    player->tell(G2C_Strategy_NotifyRefreshCityInfo{describe(*player, city)});
  }
}
