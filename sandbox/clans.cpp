/*
 * Keeps the world's clans and ties players, offices and cities to them. The clans live in one
 * vector, which all() fills on first use. Membership is stored in the player as GuildUid, so
 * members() searches the players, while leader and governors are stored in the clan.
 * updateRecord() copies clan data into a player's data; after changing a leader, governor, city or
 * capital, call tellMembers() or settle() to renew these copies. Pointers and references to clans
 * become invalid when a clan is founded, because the vector can move its elements.
 */
#include "clans.h"

#include "answers.h"
#include "cities.h"
#include "clanwar.h"
#include "data/tables/buildings.h"
#include "data/tables/clans.h"
#include "data/tables/countries.h"
#include "exile.h"
#include "mails.h"
#include "protocol/core/player_flags.h"
#include "royal_city.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

// LastId 0 means that the first clans haven't been created yet. Ids start at 1, so a GuildUid of 0
// can stand for no clan.
struct Clans {
  std::vector<Clan> All;
  std::int64_t LastId{};
};

// populate() goes by position: the second city gets a governor, and the last one appears in the
// log as conquered.
struct Founding {
  std::string_view name;
  std::vector<std::int32_t> cities;  // the capital first
};

// The first clans and their cities. Clan 0 consists of the simulated players with the indexes 6, 12 and 18, clan 1 of those with
// 7, 13 and 19, and so on. Simulated players with the indexes 0 to 5 have no clan, so that real players can recruit them.
const Founding foundings[]{
    {"虎豹营", {102, 103, 104, 302, 304}}, {"白毦军", {602, 603, 604, 902, 904}}, {"解烦卫", {1002, 1003, 1004, 1202, 1204}},
    {"陷阵盟", {202, 203, 204}},           {"西凉铁骑", {702, 703, 704}},         {"锦帆会", {1102, 1103, 1104}},
};
// The first three clans take in anyone, and join() picks one of them by the player's country.
// longestLog is the number of entries kept per clan.
constexpr std::size_t countries = 3, longestLog = 200;

std::string nameOf(World& world, std::int64_t player) {
  const auto* lord = world.find(player);
  return lord ? lord->base.Name : "";
}

EGuildOffice officeOf(const Player& member, const Clan& clan) {
  // Tested first, so a leader who also governs a city keeps the office of leader. The office is
  // worked out from the clan here; GuildOffice in the player's data is a copy.
  if (member.id() == clan.Leader) return EGuildOffice::诸侯;
  const auto cities = clans::citiesOf(member.world, clan);
  const bool governs = std::ranges::any_of(cities, [&](const auto& city) { return city.second == member.id(); });
  return governs ? EGuildOffice::太守 : EGuildOffice::成员;
}

// Copies the clan's data into the player's data, and sends the changes to his client.
void updateRecord(Player& player, const Clan& clan) {
  // An empty Clan stands for having none: its Uid of 0 resets the office to 平民 and the state to
  // the player's personal one.
  auto& lord = player.base;
  lord.GuildUid = clan.Uid;
  lord.StateId = clan.Uid ? clan.StateId : lord.StateIdPersonal;  // members fight from their clan's state
  lord.GuildOffice = std::int32_t(clan.Uid ? officeOf(player, clan) : EGuildOffice::平民);
  lord.GuildName = clan.Name;
  lord.GuildState = clan.StateId;
  lord.MyCapitalCity = clan.Capital;
  player.misc.ListAlliance = clan.Allies;
  player.misc.ListGuildCityMy.clear();
  player.misc.ListGuildCityAlliance.clear();
  // Sorts a city into the player's lists: his own clan's cities and those of its allies. Cities of
  // other clans go into neither.
  const auto held = [&](std::int32_t city, const Clan& by) {
    if (by.Uid == clan.Uid) player.misc.ListGuildCityMy.push_back(city);
    if (clans::allied(clan, by.Uid)) player.misc.ListGuildCityAlliance.push_back(city);
  };
  for (const auto& other : player.world.of<Clans>().All)
    for (const auto& [city, governor] : other.Cities) held(city, other);
  // The capitals of countries aren't stored in Cities; royal_city knows who holds them.
  for (const auto& country : table<ConfigCountry>())
    if (const auto* winner = royal_city::holderOf(player.world, country.Capital)) held(country.Capital, *winner);
  player.tellChanges();
}

// Sends the list of the clan's members to all of them.
void showMembers(World& world, const Clan& clan) {
  const auto list = clans::memberList(world, clan);
  for (auto* member : clans::members(world, clan)) member->tell(list);
}

// If the leader has left the clan, the member with the highest office becomes the leader. If several members have this office,
// the one with the most contribution points is chosen.
void ensureLeader(World& world, Clan& clan) {
  const auto* leader = world.find(clan.Leader);
  // Being in the world isn't enough: the leader must still belong to this clan.
  if (leader && leader->base.GuildUid == clan.Uid) return;
  const auto heirs = clans::members(world, clan);
  // When the last member has gone, the clan stays, with 0 as its leader.
  if (heirs.empty()) return void(clan.Leader = 0);
  // Pairs compare by office first, so a governor with 100 points comes before an ordinary member
  // with 5000.
  const auto merit = [&](Player* heir) { return std::pair(officeOf(*heir, clan), heir->of<Contributions>().Total); };
  clans::handOver(clan, **std::ranges::max_element(heirs, {}, merit), EGameLogType::诸侯禅让);
}

// dismiss() replaces a departing leader at once. This check also covers a leader who leaves or
// disappears in another way.
const EverySecond leading{[](Player& player) {
  for (auto& clan : player.world.of<Clans>().All) ensureLeader(player.world, clan);
}};

Clan& establish(Player& leader, std::string name) {
  auto& known = leader.world.of<Clans>();
  // This can move the other clans in memory, so don't use references to them afterwards.
  Clan& clan = known.All.emplace_back();
  clan.Uid = ++known.LastId;
  // Leader, name and state have to be set before admit(), which copies them into the player's data
  // and derives his office from them.
  clan.Leader = leader.id();
  clan.Name = std::move(name);
  clan.StateId = leader.base.StateId;
  // A new clan starts with the level 0 row of each science.
  for (const auto& science : table<ConfigCityScience>())
    if (science.Level == 0) clan.Sciences.push_back(science.Id);
  // Comes last, because it already sends the clan's data to the leader.
  clans::admit(leader, clan);
  return clan;
}

void populate(World& world) {
  const auto lords = simulatedPlayers(world);
  const auto count = std::size(foundings);
  for (std::size_t n = 0; n < count; ++n) {
    // With six foundings, clan 0 gets leader 18, governor 12 and member 6, and clan 5 gets 23, 17
    // and 11. So at least 24 simulated players are needed.
    Player &leader = *lords[n + 3 * count], &governor = *lords[n + 2 * count], &member = *lords[n + count];
    const auto& cities = foundings[n].cities;
    Clan& clan = establish(leader, std::string(foundings[n].name));
    // The first three clans must be open to all, because join() puts players into them without an
    // application.
    const bool open = n < countries;
    clan.JoinMode = open ? EGuildJoinMode::自由加入 : EGuildJoinMode::审核加入;
    clan.Exp = open ? 4200 : 1500;
    clan.Fund = 60'000;
    clan.Gold = 12'000;
    clan.Manifesto = "同心戮力，共图天下。";
    clan.Notice = "每日捐献，晚间集结攻城。";
    clan.Capital = cities.front();
    // A governor of 0 means that the post is vacant.
    for (const auto city : cities) clan.Cities[city] = 0;
    clans::admit(governor, clan);
    clans::admit(member, clan);
    // Set after admit(), when the governor's data still call him an ordinary member. tellMembers()
    // at the end of the loop corrects this.
    clan.Cities[cities[1]] = governor.id();
    clans::record(clan, EGameLogType::任命太守, {governor.base.Name, known<ConfigCity>(cities[1]).Name});
    clans::record(clan, EGameLogType::势力捐献, {member.base.Name, "1"});
    clans::record(clan, EGameLogType::势力玩家返利记录, {governor.base.Name, "太守", "800"});
    // These two entries just fill the log; no city changes hands. For the first clan they name the
    // cities 304 and 102 + 3 = 105.
    clans::recordWar(clan, EGameLogType::城池攻破, leader, cities.back());
    clans::recordWar(clan, EGameLogType::城池被攻破, governor, cities.front() + 3);
    // The indexes 0 to 5 belong to the simulated players without a clan, so each first clan has
    // one applicant.
    clan.Applicants = {lords[n]->id()};
    // Clan 1 is courted by clan 4, 2 by 5 and 3 by 6. Just the id is stored, so it doesn't matter
    // that the other clan is founded later in this loop.
    if (open) clan.Suitors = {clan.Uid + std::int64_t(countries)};
    clans::tellMembers(world, clan);
  }
}

}  // namespace

std::vector<Clan>& clans::all(World& world) {
  // establish() raises LastId before it admits anyone, so a call of all() from there on doesn't
  // start populate() a second time.
  if (world.of<Clans>().LastId == 0) populate(world);
  return world.of<Clans>().All;
}

// Returns null for an unknown id. The pointer leads into the vector and is valid until a clan is
// founded.
Clan* clans::find(World& world, std::int64_t id) {
  const auto at = std::ranges::find(all(world), id, &Clan::Uid);
  return at == all(world).end() ? nullptr : &*at;
}

Clan& clans::withId(World& world, std::int64_t id) {
  if (auto* clan = find(world, id)) return *clan;
  refuse(EProtocolResult::势力不存在);
}

// Refuses a player without a clan, so code that must also work for such players has to test
// GuildUid first.
Clan& clans::of(Player& player) {
  if (!player.base.GuildUid) refuse(EProtocolResult::你尚未加入势力);
  return withId(player.world, player.base.GuildUid);
}

void clans::checkMember(Player& player) {
  // Unlike of(), this passes the player's name along with the refusal.
  if (!player.base.GuildUid) refuse(EProtocolResult::你尚未加入势力, player.base.Name);
}

Clan& clans::ledBy(Player& player) {
  if (of(player).Leader != player.id()) refuse(EProtocolResult::只有诸侯才有权限);
  return of(player);
}

std::int32_t clans::level(const Clan& clan) {
  // Exp is a running total, and a row's exp is the total at which its level ends. With rows of
  // 1000, 3000 and 0, a clan with 1500 has the second level, and so does one with exactly 1000. A
  // row with 0 has no end.
  for (const auto& level : table<ConfigForceLevel>())
    if (level.exp == 0 || clan.Exp < level.exp) return level.Id;
  return table<ConfigForceLevel>().back().Id;
}

std::int32_t clans::country(const Clan& clan) {
  const auto* state = row<ConfigState>(clan.StateId);
  // An unknown state counts as country 1, so callers get a usable number.
  return state ? state->Country : 1;
}

std::int32_t clans::combatPower(World& world, const Clan& clan) {
  std::int32_t sum = 0;
  for (const auto* member : members(world, clan)) sum += member->combatPower();
  return sum;
}

// Looks just at this clan's own list, so an alliance has to be entered on both sides to be seen
// from both.
bool clans::allied(const Clan& clan, std::int64_t other) { return std::ranges::count(clan.Allies, other) > 0; }

// A clan whose leader can't be found is treated like one with a simulated leader.
bool clans::hasSimulatedLeader(World& world, const Clan& clan) {
  const auto* leader = world.find(clan.Leader);
  return !leader || isSimulated(*leader);
}

// --- members ------------------------------------------------------------------------------------------------------------

std::vector<Player*> clans::members(World& world, const Clan& clan) {
  std::vector<Player*> found;
  for (const auto& [id, player] : world.players)
    if (player->base.GuildUid == clan.Uid) found.push_back(player.get());
  // Highest office first; members with equal offices stay in the order of world.players. The
  // office is worked out anew, because the copy in the player's data can lag behind while a leader
  // or governor is being changed.
  std::ranges::stable_sort(found, std::greater(), [&](const Player* member) { return officeOf(*member, clan); });
  return found;
}

Clan& clans::found(Player& leader, std::string name) {
  // Creates the first clans if that hasn't happened yet. Otherwise establish() would raise LastId,
  // and populate() would never run.
  all(leader.world);
  return establish(leader, std::move(name));
}

G2C_Guild_ListMbs clans::memberList(World& world, const Clan& clan) {
  G2C_Guild_ListMbs list;
  for (auto* member : members(world, clan)) list.ListMember.push_back(memberInfo(*member));
  return list;
}

// Checks neither whether the clan has room nor whether the player is in another clan; callers have
// to do this.
void clans::admit(Player& player, Clan& clan) {
  // He can belong to one clan at a time, so his applications and invitations at all clans are
  // removed.
  for (auto& other : player.world.of<Clans>().All) {
    std::erase(other.Applicants, player.id());
    std::erase(other.Invited, player.id());
  }
  player.misc.set(EFlagBool::是否显示势力邀请按钮, false);
  player.of<Contributions>().Joined = DateTime::Now();
  record(clan, EGameLogType::加入势力, {player.base.Name});
  // This makes him a member by setting GuildUid, so the new list of members has to be sent after
  // it.
  updateRecord(player, clan);
  showMembers(player.world, clan);
  exile::followClans(player.world);
  exile::refreshHome(player);
}

void clans::dismiss(Player& player, EGameLogType why) {
  // Has to be looked up now, because updateRecord() below clears the player's GuildUid.
  Clan& clan = of(player);
  // Frees his posts in ordinary cities as well as in capitals of countries.
  for (auto* cities : {&clan.Cities, &clan.RoyalGovernors})
    for (auto& [city, governor] : *cities)
      if (governor == player.id()) governor = 0;
  if (clan.Impeachment.ImpeachPuid == player.id()) clan.Impeachment = {};
  record(clan, why, {player.base.Name});
  // Comes before ensureLeader(), which recognises a departed leader by his GuildUid and chooses
  // the heir among those who remain.
  updateRecord(player, {});
  ensureLeader(player.world, clan);
  showMembers(player.world, clan);
  exile::followClans(player.world);
  exile::refreshHome(player);
  if (why == EGameLogType::被踢出势力) write(player, clan, "逐出势力", "主公已被逐出本势力。");  // mail: you were expelled
}

void clans::handOver(Clan& clan, Player& to, EGameLogType how) {
  // The log entry needs the old leader's name, so it is written before Leader changes. If he no
  // longer exists, nothing is recorded.
  if (Player* from = to.world.find(clan.Leader)) {
    record(clan, how, {from->base.Name, to.base.Name});
    if (how == EGameLogType::诸侯弹劾)
      write(*from, clan, "诸侯弹劾", "众人弹劾主公，" + to.base.Name + "已接任诸侯。");  // mail: you were impeached
  }
  clan.Leader = to.id();
  // An impeachment was aimed at the previous leader, so it ends with the change.
  clan.Impeachment = {};
  tellMembers(to.world, clan);
  write(to, clan, "接任诸侯", "主公已成为本势力的诸侯。");  // mail: you are the new leader
}

void clans::write(Player& to, const Clan& clan, std::string title, std::string words) {
  post(to, {.MailInfo = {.MailType = EMailType::势力邮件, .Title = std::move(title), .SenderName = clan.Name},
            .Body = std::move(words)});
}

void clans::join(Player& player, bool asLeader) {
  // Countries count from 1 and the vector from 0, so a player from country 2 joins the clan at
  // index 1. The temporary Clan carries just the state that country() needs.
  if (!player.base.GuildUid) admit(player, all(player.world).at(std::size_t(country({.StateId = player.base.StateId}) - 1)));
  // Sets the leader directly, without the log entry and mails of handOver().
  if (asLeader) of(player).Leader = player.id();
  tellMembers(player.world, of(player));
}

void clans::tellMembers(World& world, const Clan& clan) {
  for (auto* member : members(world, clan)) updateRecord(*member, clan);
}

// --- cities -------------------------------------------------------------------------------------------------------------

Clan* clans::holderOf(World& world, std::int32_t city) {
  // Finds holders of ordinary cities. For the capital of a country, ask royal_city::holderOf().
  for (auto& clan : all(world))
    if (clan.Cities.contains(city)) return &clan;
  return nullptr;
}

OrderedMap<std::int32_t, std::int64_t> clans::citiesOf(World& world, const Clan& clan) {
  auto cities = clan.Cities;
  // Adds the capitals that the clan holds. Until a governor has been stored for one, the clan's
  // leader counts as its governor. Holders are compared by address, so pass the stored clan and
  // not a copy of it.
  for (const auto& country : table<ConfigCountry>())
    if (royal_city::holderOf(world, country.Capital) == &clan)
      cities.insert(country.Capital, clan.RoyalGovernors.get(country.Capital, clan.Leader));
  cities.eraseIf([](const auto& city) { return !row<ConfigCity>(city.first); });  // designers have removed this city
  return cities;
}

std::int64_t& clans::governorOf(World& world, Clan& clan, std::int32_t city) {
  const auto held = citiesOf(world, clan);
  if (!held.contains(city)) refuse(EProtocolResult::你的势力没有占领这个城池);
  if (clan.Cities.contains(city)) return clan.Cities[city];
  // A capital may have no entry yet, so its present governor is stored to give the caller
  // something to change. From then on this entry counts instead of the leader.
  return clan.RoyalGovernors[city] = held.at(city);
}

void clans::checkHolds(Player& player, std::int32_t city) {
  checkMember(player);
  if (!citiesOf(player.world, of(player)).contains(city)) refuse(EProtocolResult::你的势力没有占领这个城池);
}

// Moves the city to the clan by, or leaves it without a holder if by is null. Just the clan that
// loses the city is plundered. settle() follows the loop, when all clans have their final cities.
void clans::seize(World& world, std::int32_t city, Clan* by, DateTime time) {
  for (auto& clan : all(world)) {
    if (&clan == by) clan.Cities.insert(city, 0);
    else if (clan.Cities.erase(city)) {
      cities::plunder(world, city, clan, by, time);
      clanwar::loseCity(world, clan, city);
    }
  }
  settle(world);
}

void clans::settle(World& world) {
  // A clan that has lost its capital gets the first city it still holds, or 0 if it has none.
  for (auto& clan : all(world))
    if (const auto cities = citiesOf(world, clan); !cities.contains(clan.Capital))
      clan.Capital = cities.empty() ? 0 : cities.begin()->first;
  // Members of all clans are told, because their data also list the cities of allies.
  for (const auto& clan : all(world)) tellMembers(world, clan);
}

CLS_StrategyCityInfo clans::cityInfo(World& world, std::int32_t city) {
  const auto revenue = cities::revenueOf(world, city);
  // A part of the revenue is kept from robbers: with 900 so far and 300 kept, 600 can be robbed.
  CLS_StrategyCityInfo info{.Uid = city,
                            .Prosperity = cities::prosperityOf(world, city),
                            .Revenue = std::int32_t(revenue.soFar),
                            .RevenueCanRob = std::int32_t(revenue.soFar - revenue.kept),
                            .Level = cities::buildingOf(world, city, EBuildingType::府衙).Level};
  info.CityInfoBase.IsNpcAllAlive = true;
  info.CityInfoBase.CampLevel = cities::buildingOf(world, city, EBuildingType::守备营).Level;
  const Clan* holder = holderOf(world, city);
  if (!holder) holder = royal_city::holderOf(world, city);
  // Without a holder, the fields for governor and clan keep their defaults. The governor is taken
  // from citiesOf(), so that capitals show the leader when no one was appointed.
  if (holder) {
    info.LeaderPuid = citiesOf(world, *holder).at(city);
    info.LeaderName = nameOf(world, info.LeaderPuid);
    info.CityInfoBase.GuildUid = holder->Uid;
    info.CityInfoBase.GuildName = holder->Name;
    info.CityInfoBase.CountryId = country(*holder);
  }
  return info;
}

// --- the log ------------------------------------------------------------------------------------------------------------

void clans::record(Clan& clan, EGameLogType type, std::vector<std::string> args) {
  clan.Log.push_back({DateTime::Now(), type, std::move(args)});
  // Each call adds one entry, so removing the oldest one is enough to keep the limit. The newest
  // stands at the end, where the handler for donations reads it.
  if (clan.Log.size() > longestLog) clan.Log.erase(clan.Log.begin());
}

void clans::recordWar(Clan& clan, EGameLogType type, const Player& lord, std::int32_t city) {
  record(clan, type, {lord.base.Name, std::to_string(lord.base.HeadIndex), std::to_string(city)});
}

std::vector<CLS_GameLog> clans::logOf(const Clan& clan, std::initializer_list<EGameLogType> types) {
  // Filters a copy; the clan's log keeps all types. The order stays oldest first.
  auto log = clan.Log;
  std::erase_if(log, [&](const CLS_GameLog& line) { return std::ranges::count(types, line.GameLogType) == 0; });
  return log;
}

// --- data for messages --------------------------------------------------------------------------------------------------

CLS_GuildInfoDetails clans::details(World& world, const Clan& clan) {
  // CountMember holds the present and the highest number of members: at level 3 the limit is 15 +
  // 5 * 3 = 30.
  return {.Uid = clan.Uid,
          .Name = clan.Name,
          .LeaderName = nameOf(world, clan.Leader),
          .StateId = clan.StateId,
          .Level = level(clan),
          .Exp = clan.Exp,
          .CombatPower = combatPower(world, clan),
          .Fund = clan.Fund,
          .Gold = clan.Gold,
          .JoinMode = std::uint8_t(clan.JoinMode),
          .CountMember = {std::ssize(members(world, clan)), 15 + 5 * level(clan)},
          .CapitalCity = clan.Capital,
          .CountCity = std::int32_t(citiesOf(world, clan).size()),
          .Manifesto = clan.Manifesto,
          .Notice = clan.Notice,
          .GoddessName = clan.GoddessName,
          .GoddessCity = clan.GoddessCity};
}

CLS_GuildInfoBase clans::summary(World& world, const Clan& clan, const Player& seenBy) {
  const auto whole = details(world, clan);
  return {clan.Uid,    clan.Name,      whole.LeaderName,  clan.StateId,
          whole.Level, whole.JoinMode, whole.CountMember, allied(clan, seenBy.base.GuildUid)};
}

CLS_PubPlayerBase clans::publicOf(const Player& player) {
  const auto& lord = player.base;
  // A connected player is 0 hours away. Simulated players have the absence from their profile, and
  // real players who are offline are shown as one hour away, however long it has been.
  const int hoursAway = player.client ? 0 : isSimulated(player) ? SimulatedProfile(lord.Puid).hoursAway : 1;
  // 0 stands for online; otherwise it is the moment of the last visit in ticks.
  const auto seen = hoursAway == 0 ? 0 : DateTime::Now().Ticks - hoursAway * ticksPerHour;
  return {lord.Puid,  lord.Name,     lord.HeadIndex, lord.StateId,     lord.StateIdPersonal,
          lord.Level, lord.VipLevel, lord.GuildUid,  lord.GuildOffice, player.combatPower(),
          seen,       seen};
}

CLS_GuildMbsInfo clans::memberInfo(Player& player) {
  const auto& contributions = player.of<Contributions>();
  return {publicOf(player), contributions.Owned, contributions.Total, contributions.Joined};
}
