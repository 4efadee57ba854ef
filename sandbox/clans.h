#pragma once
// The clans and the cities that they hold. The neighbours run two in each country: the first takes in anybody at once, the
// second approves applications a little later.
//
//   Clan& clan = clans::of(player);                      refuses who has none
//   const Clan* holder = clans::holderOf(world, city);   none for a free city
//
// What another module remembers of a clan is a record of its own: world.of<Bosses>().ByClan[clan.Uid].
#include "World.h"
#include "protocol/social/Guild.h"

struct Clan {
  std::int64_t Uid{}, Leader{};
  std::string Name, Manifesto, Notice;
  std::int32_t StateId{}, Exp{};
  std::int64_t Fund{}, Gold{};
  EGuildJoinMode JoinMode{};
  std::int32_t Capital{};                         // 0 without cities
  OrderedMap<std::int32_t, std::int64_t> Cities;  // taken in sieges, with their governors, 0 for none; clans::citiesOf has all
  OrderedMap<std::int32_t, std::int64_t> RoyalGovernors;  // by royal city; without an entry the leader governs it
  std::vector<std::int64_t> Allies, Suitors;              // clans; those that ask for an alliance
  std::vector<std::int64_t> Applicants, Invited;          // players
  std::vector<std::int32_t> Sciences;                     // the row of each one's level
  std::vector<CLS_GameLog> Log;                           // of all kinds, the oldest first
  CLS_GuildImpeachInfo Impeachment;
  std::string GoddessName;
  std::int32_t GoddessCity{};
};

struct Contributions {  // what a player has done for his clans
  std::int32_t Owned = 1000, Total = 1000, ThisWeek{}, LastWeek{};
  DateTime Joined, Left{0};
};

namespace clans {

std::vector<Clan>& all(World& world);  // founding one moves the others
Clan* find(World& world, std::int64_t id);
Clan& named(World& world, std::int64_t id);  // refuses where there is none
Clan& of(Player& player);
Clan& ledBy(Player& player);  // refuses all but the leader

std::int32_t level(const Clan& clan);
std::int32_t country(const Clan& clan);
std::int32_t combatPower(World& world, const Clan& clan);
bool allied(const Clan& clan, std::int64_t other);
bool runsItself(World& world, const Clan& clan);  // nobody plays its leader

// --- members
std::vector<Player*> members(World& world, const Clan& clan);  // the leader first
Clan& found(Player& leader, std::string name);
void admit(Player& player, Clan& clan);
void dismiss(Player& player, EGameLogType why);
void handOver(Clan& clan, Player& to, EGameLogType how);
void write(Player& to, const Clan& clan, std::string title, std::string words);  // what others have decided about him
void join(Player& player, bool asLeader);                                        // the open clan of his country, without any ado
void tellMembers(World& world, const Clan& clan);  // after a change of name, offices, cities or allies
G2C_Guild_ListMbs memberList(World& world, const Clan& clan);

// --- cities
Clan* holderOf(World& world, std::int32_t city);
OrderedMap<std::int32_t, std::int64_t> citiesOf(World& world,
                                                const Clan& clan);      // and their governors, the royal city among them
std::int64_t& governorOf(World& world, Clan& clan, std::int32_t city);  // refuses cities of others
void seize(World& world, std::int32_t city, Clan* by);                  // none sets it free
void settle(World& world);  // after a change of cities: each clan has a capital of its own, and its members are told
CLS_StrategyCityInfo cityInfo(World& world, std::int32_t city);  // holder, governor, wealth; nothing of sieges

// --- the log. Wars name a lord and a city.
void record(Clan& clan, EGameLogType type, std::vector<std::string> args);
void recordWar(Clan& clan, EGameLogType type, const Player& lord, std::int32_t city);
std::vector<CLS_GameLog> logOf(const Clan& clan, std::initializer_list<EGameLogType> types);
void tellUnreadWars(Player& player);  // repeats a notice that the player missed

// --- as messages show them
CLS_GuildInfoBase summary(World& world, const Clan& clan, const Player& seenBy);
CLS_GuildInfoDetails details(World& world, const Clan& clan);
CLS_PubPlayerBase publicOf(const Player& player);
CLS_GuildMbsInfo memberInfo(Player& player);

// --- what waits for a member
bool gain(Player& player, const CLS_AwardItem& what);  // contribution, and what goes to his clan; false for other kinds
bool hasChests(Player& player);
bool hasLivenessAward(Player& player);

}  // namespace clans
