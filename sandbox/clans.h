#pragma once
// The clans and their cities. At the beginning, each country has two clans with simulated leaders. Players can join the first
// clan without an application. The second clan accepts applications after some seconds.
//
//   Clan& clan = clans::of(player);                      refuses if the player has no clan
//   const Clan* holder = clans::holderOf(world, city);   null for a free city and for a royal city
//
// Other modules store their data about a clan in records of their own: world.of<ClanBosses>().ByClan[clan.Uid].
#include "World.h"
#include "protocol/social/Guild.h"

struct Clan {
  std::int64_t Uid{}, Leader{};
  std::string Name, Manifesto, Notice;
  std::int32_t StateId{}, Exp{};
  std::int64_t Fund{}, Gold{};
  EGuildJoinMode JoinMode{};
  std::int32_t Capital{};  // id of a city; 0 if the clan has no cities
  // Player id of each city's governor, keyed by ConfigCity::Id; 0: no governor. Doesn't contain royal cities (capitals of
  // countries). To get all cities, call clans::citiesOf().
  OrderedMap<std::int32_t, std::int64_t> Cities;
  OrderedMap<std::int32_t, std::int64_t> RoyalGovernors;  // governors of royal cities; by default, the clan's leader
  std::vector<std::int64_t> Allies, Suitors;              // ids of clans; `Suitors` have asked for an alliance
  std::vector<std::int64_t> Applicants, Invited;          // ids of players
  std::vector<std::int32_t> Sciences;                     // ConfigCityScience::Id of each science's current level
  std::vector<CLS_GameLog> Log;                           // the oldest entry first
  CLS_GuildImpeachInfo Impeachment;
  std::string GoddessName;
  std::int32_t GoddessCity{};
};

struct Contributions {  // contribution points that a player has earned in clans
  std::int32_t Owned = 1000, Total = 1000, ThisWeek{}, LastWeek{};
  DateTime Joined, Left{0};
};

namespace clans {

std::vector<Clan>& all(World& world);  // founding a clan invalidates references to the elements
Clan* find(World& world, std::int64_t id);
Clan& withId(World& world, std::int64_t id);  // refuses the request if the id is unknown
Clan& of(Player& player);
// Refuses the request if the player has no clan. Unlike a refusal by of(), this one has a detail, so the client shows the reason.
void checkMember(Player& player);
Clan& ledBy(Player& player);  // refuses the request if the player isn't a clan's leader

std::int32_t level(const Clan& clan);
std::int32_t country(const Clan& clan);
std::int32_t combatPower(World& world, const Clan& clan);
bool allied(const Clan& clan, std::int64_t other);
bool hasSimulatedLeader(World& world, const Clan& clan);  // also true if the clan has no leader

// --- members
std::vector<Player*> members(World& world, const Clan& clan);  // the leader first
Clan& found(Player& leader, std::string name);
void admit(Player& player, Clan& clan);
void dismiss(Player& player, EGameLogType why);
void handOver(Clan& clan, Player& to, EGameLogType how);
void write(Player& to, const Clan& clan, std::string title, std::string words);  // sends mail in the clan's name
void join(Player& player, bool asLeader);          // testers only: adds the player to a clan, unless he has one
void tellMembers(World& world, const Clan& clan);  // sends the clan's new name, offices, cities and allies to its members
G2C_Guild_ListMbs memberList(World& world, const Clan& clan);

// --- cities
Clan* holderOf(World& world, std::int32_t city);
// Returns the cities that the clan holds, including royal cities. Key: ConfigCity::Id; value: player id of the governor, or 0 if
// there is none.
OrderedMap<std::int32_t, std::int64_t> citiesOf(World& world, const Clan& clan);
std::int64_t& governorOf(World& world, Clan& clan, std::int32_t city);  // refuses the request if the clan doesn't hold the city
void checkHolds(Player& player, std::int32_t city);     // refuses the request if the player's clan doesn't hold the city
// Gives the city to the clan `by`, or to no clan if it is null. `time`: since when the clan holds the city.
void seize(World& world, std::int32_t city, Clan* by, DateTime time = DateTime::Now());
// Chooses a capital for each clan that has none, and calls tellMembers() for all clans. seize() already does this.
void settle(World& world);
CLS_StrategyCityInfo cityInfo(World& world, std::int32_t city);  // contains no data about a siege

// --- the log; entries about wars name a lord and a city
void record(Clan& clan, EGameLogType type, std::vector<std::string> args);
void recordWar(Clan& clan, EGameLogType type, const Player& lord, std::int32_t city);
std::vector<CLS_GameLog> logOf(const Clan& clan, std::initializer_list<EGameLogType> types);
void tellUnreadWars(Player& player);  // notifies the player if the log has unread entries about wars

// --- data for messages
CLS_GuildInfoBase summary(World& world, const Clan& clan, const Player& seenBy);
CLS_GuildInfoDetails details(World& world, const Clan& clan);
CLS_PubPlayerBase publicOf(const Player& player);
CLS_GuildMbsInfo memberInfo(Player& player);

// --- awards for members

// Gives the player or his clan an award that concerns clans, such as contribution points. Returns false for other awards.
bool gain(Player& player, const CLS_AwardItem& what);
bool hasChests(Player& player);
bool hasRoomForChest(Player& player);
bool hasLivenessAward(Player& player);

}  // namespace clans
