// The cities that clans conquer. Players donate materials for the buildings, repair the walls and make traps.
#include "protocol/economy/City.h"

#include "answers.h"
#include "cheats.h"
#include "cities.h"
#include "clans.h"
#include "crowd.h"
#include "data/building_types.h"
#include "data/tables/buildings.h"
#include "data/tables/countries.h"
#include "fief.h"
#include "midnight.h"
#include "protocol/economy/Wall.h"
#include "protocol/world/Strategy.h"
#include "rules/cities.h"
#include "tables.h"

namespace {

// Keeps the buildings and walls of the cities in one list per world and answers the players'
// requests about them. A request first passes visitedBy, which asks whether the player can enter,
// or heldBy, which asks whether his clan holds the city; then it is checked, paid for and applied.
// The HP of a wall is never stored: hpOf derives it from a building's level, the traps and the
// damage, so code that raises a level or adds traps must also look after the damage of fallen
// walls. Revenue is likewise calculated on demand. The functions in the namespace cities give
// other code access to the same state.
struct CityBuilding {
  std::int32_t Pos{}, Type{}, Level{};
  OrderedMap<std::int32_t, std::int32_t> Brought;  // materials donated for the next level; keyed by ConfigItem::Id
};

// Stores the damage instead of the HP, so a standing wall gains HP by itself when its building
// rises or traps are added.
struct CampWall {
  std::int32_t Uid{};
  // Can exceed the wall's limit, because the first visit sets it without asking for the limit.
  // hpOf then reports 0 HP.
  std::int64_t Damage{};
  std::int32_t Bowls{}, Frise{}, Trap{};
  // Repairs are refused until this time. Zero means that the wall isn't burning.
  DateTime BurnsTill{0};
};

struct City {
  std::int32_t Id{};
  std::vector<CityBuilding> Buildings;
  std::vector<CampWall> Walls;
  DateTime RevenueSince{0};  // earlier revenue was plundered
  // Shared by all players: the first of them to enter the city triggers the simulated damage.
  bool Visited{};
};

struct Cities {
  std::vector<City> Known;
};

// Creates one building for each place at its default level, and one undamaged wall for each camp.
// The walls keep the order of the table, and visitedBy relies on it when it sets fire to the last
// one.
City newCity(std::int32_t id) {
  City city{.Id = id};
  for (const auto& place : table<ConfigBuildingCity>())
    city.Buildings.push_back({.Pos = place.Id, .Type = place.BuildingType, .Level = place.LevelDefault});
  for (const auto& camp : table<ConfigGuard>()) city.Walls.push_back({.Uid = camp.Id});
  return city;
}

// Refuses the request if there is no such city. The first call creates all cities, so references to them stay valid.
City& cityAt(World& world, std::int32_t id) {
  auto& all = world.of<Cities>().Known;
  // Comparing the sizes avoids the search in later calls. Cities that already exist are left
  // alone, so they keep their state if the table has more rows than the list.
  if (all.size() < table<ConfigCity>().size())
    for (const auto& config : table<ConfigCity>())
      if (!std::ranges::count(all, config.Id, &City::Id)) all.push_back(newCity(config.Id));
  const auto at = std::ranges::find(all, id, &City::Id);
  if (at == all.end()) refuse(EProtocolResult::城池ID错误);
  return *at;
}

// Returns the city if the player can enter it. Otherwise, refuses the request.
City& visitedBy(Player& player, std::int32_t id) {
  // Must come first, so that a refused player doesn't use up the city's first visit.
  cities::checkEntry(player, id);
  auto& city = cityAt(player.world, id);
  if (!std::exchange(city.Visited, true)) {  // simulates damage from an earlier siege, and a fire, which prevents repairs
    // Takes the greater value, so damage that the wall already has isn't reduced. Camp 3 gets at
    // least 1,500.
    for (auto& wall : city.Walls) wall.Damage = std::max<std::int64_t>(wall.Damage, 500 * wall.Uid);
    city.Walls.back().BurnsTill = DateTime::Now().AddSeconds(600);
  }
  return city;
}

// Returns the city if the player's clan holds it. Otherwise, refuses the request.
City& heldBy(Player& player, std::int32_t id) {
  clans::checkHolds(player, id);
  return cityAt(player.world, id);
}

// The last two digits of the id are the level, and the digits before them the type: type 3 at
// level 7 gives 22'000'307. A level must therefore stay below 100.
std::int32_t idOf(const CityBuilding& building) {
  return highestLeft<ConfigBuilding>(22'000'000 + building.Type * 100 + building.Level, 100);
}
const ConfigBuilding& configOf(const CityBuilding& building) { return known<ConfigBuilding>(idOf(building)); }

// Returns the materials that the building's next level costs: ore and cloth, or better ore and hides if the building has already
// reached level 10. With the cheat FreeCity, the cost is one piece of ore, because the client can't send an empty donation.
OrderedMap<std::int32_t, std::int32_t> needsOf(Player& player, const CityBuilding& building) {
  if (player.of<Cheats>().FreeCity) return {{65'000'001, 1}};
  // From level 9 to 10, a building costs 50 ore and 30 cloth. From level 10 to 11, it costs 55 of
  // the better ore and 33 hides.
  const int quality = building.Level < 10 ? 1 : 2;
  return {{65'000'000 + quality, 5 * (building.Level + 1)}, {65'000'100 + quality, 3 * (building.Level + 1)}};
}

// Two limits apply: that of the building's own table row, and the highest level that this city
// permits.
bool canGrow(std::int32_t city, const CityBuilding& building) {
  return fief::canRise(configOf(building)) && building.Level < known<ConfigCity>(city).BuildLimit;
}

CLS_CityBuildingInfo describe(Player& player, const CityBuilding& building) {
  // Takes the level from the id of the table row and not from the building, so the client is told
  // a level that matches the row in use.
  CLS_CityBuildingInfo info{building.Pos, building.Type, idOf(building) % 100, {}};
  for (const auto& [item, need] : needsOf(player, building))
    info.DictNeedInfo[item] = {item, building.Brought.get(item, 0), need, 0};
  return info;
}

// The city must have a building of this type, because the result of the search is used without a
// test. If there are several, the first one counts.
const ConfigBuilding& levelOf(const City& city, EBuildingType type) {
  return configOf(*std::ranges::find(city.Buildings, int(type), &CityBuilding::Type));
}
constexpr std::int32_t innerCity = 1;  // id of the inner city's camp

// Returns the building whose level determines the strength of a camp's wall.
const ConfigBuilding& keeperOf(const City& city, std::int32_t camp) {
  return levelOf(city, camp == innerCity ? EBuildingType::府衙 : EBuildingType::城墙);
}

// Applies to all three kinds of traps. Making traps must use the same value as hpOf, or a fallen
// wall would stand up again.
constexpr std::int64_t hpOfTrap = 100;

CLS_CountInfo hpOf(const City& city, const CampWall& wall) {
  // With 1,000 HP from the building, three traps and 400 damage, the limit is 1,300 and 900 HP are
  // left.
  const std::int64_t whole = keeperOf(city, wall.Uid).WallHp + hpOfTrap * (wall.Bowls + wall.Frise + wall.Trap);
  return {std::max<std::int64_t>(whole - wall.Damage, 0), whole};
}

CLS_WallInfo tellWall(Player& player, const City& city) {
  CLS_WallInfo info{.Uid = city.Id, .Level = levelOf(city, EBuildingType::城墙).Level};
  for (const auto& wall : city.Walls) {
    const auto& config = keeperOf(city, wall.Uid);
    auto& camp = info.DictCampWall[wall.Uid];
    camp = {.Uid = wall.Uid,
            .WallHp = hpOf(city, wall),
            .TsCooldownRepair = std::max(wall.BurnsTill - DateTime::Now(), TimeSpan{}),
            .Bowls = wall.Bowls,
            .Frise = wall.Frise,
            .Trap = wall.Trap};
    // These are the amounts that C2G_Wall_Repair takes for the inner city, so change both
    // together.
    for (const auto item : {65'000'001, 65'000'101})
      camp.DictNeedInfo[item] = {item, std::int32_t(player.owned({.Type = EAwardType::道具, .ConfigId = item})),
                                 config.Level + 1};
  }
  return info;
}

CampWall& wallAt(City& city, std::int32_t camp) {
  const auto at = std::ranges::find(city.Walls, camp, &CampWall::Uid);
  if (at == city.Walls.end()) refuse(EProtocolResult::ID错误);
  return *at;
}

const Answers answersOfTheCity{
    answer([](Player& player, const C2G_CityBuilding_List& request) {
      G2C_CityBuilding_List reply;
      for (const auto& building : visitedBy(player, request.Uid).Buildings)
        reply.DictBuilding[building.Pos] = describe(player, building);
      return reply;
    }),

    answer([](Player& player, const C2G_CityBuilding_Build& request) {
      auto& city = heldBy(player, request.Uid);
      auto& buildings = city.Buildings;
      const auto building = std::ranges::find(buildings, request.Pos, &CityBuilding::Pos);
      if (building == buildings.end()) refuse(EProtocolResult::ID错误);
      if (!canGrow(request.Uid, *building)) refuse(EProtocolResult::建筑升级已满级);
      const auto needs = needsOf(player, *building);
      std::vector<CLS_AwardItem> price;
      // Items that this level doesn't need have a need of 0, so a positive count of them is
      // refused. A building at level 4 needs 25 ore: if 20 have been brought, 5 more are accepted,
      // but 6 are not.
      for (const auto& [item, count] : request.DictBuildUse) {
        if (count < 0 || building->Brought.get(item, 0) + count > needs.get(item, 0)) refuse(EProtocolResult::数量不合法);
        price.push_back({.Type = EAwardType::道具, .ConfigId = item, .Count = count});
      }
      // The payment comes after the checks and before the donation is recorded, so nothing is
      // credited if it fails.
      player.pay(price);
      for (const auto& [item, count] : request.DictBuildUse) building->Brought[item] += count;
      // A donation may be partial. The level rises only with the donation that completes the last
      // material.
      if (std::ranges::all_of(needs, [&](const auto& need) { return building->Brought.get(need.first, 0) >= need.second; })) {
        // The copy keeps the old level, which is needed to tell which walls had fallen. If the
        // limit rises from 1,000 to 1,200, a wall with 1,000 damage would otherwise have 200 HP;
        // its damage becomes 1,200 instead.
        const auto before = city;
        ++building->Level;
        building->Brought.clear();
        for (auto& wall : city.Walls)  // a higher level doesn't restore a fallen wall
          if (hpOf(before, wall).Value == 0) wall.Damage = hpOf(city, wall).Limit;
      }
      return G2C_CityBuilding_Build{describe(player, *building)};
    }),

    answer([](Player& player, const C2G_City_DepotInfo& request) {
      const auto city = heldBy(player, request.CityUid).Id;
      const auto revenue = cities::revenueOf(player.world, city);
      return G2C_City_DepotInfo{.Prosperity = cities::prosperityOf(player.world, city),
                                .RevenueDay = std::int32_t(revenue.perDay),
                                .RevenueAll = std::int32_t(revenue.soFar)};
    }),

    answer([](Player& player, const C2G_Wall_Info& request) {
      return G2C_Wall_Info{request.CityUid, tellWall(player, visitedBy(player, request.CityUid))};
    }),
    answer([](Player& player, const C2G_Wall_Repair& request) {
      auto& city = heldBy(player, request.CityUid);
      auto& wall = wallAt(city, request.CampUid);
      const auto& config = keeperOf(city, wall.Uid);
      if (wall.BurnsTill > DateTime::Now()) refuse(EProtocolResult::城墙燃烧中无法修复);
      // Keeps the player from paying for a repair without effect.
      if (wall.Damage == 0) refuse(EProtocolResult::城墙不需要修复);
      if (wall.Uid == innerCity)  // repairing the inner city costs ore and cloth
        player.pay({{.Type = EAwardType::道具, .ConfigId = 65'000'001, .Count = config.Level + 1},
                    {.Type = EAwardType::道具, .ConfigId = 65'000'101, .Count = config.Level + 1}});
      else player.pay(goods(config.WallItemCost));
      // Restores a tenth of the building's share of the HP; traps don't count. damageWall stops at
      // zero damage, so the last repair may restore less than that.
      cities::damageWall(player.world, city.Id, wall.Uid, -config.WallHp / 10);
      return G2C_Wall_Repair{request.CityUid, request.CampUid, tellWall(player, city)};
    }),
    answer([](Player& player, const C2G_Wall_MakeWork& request) {
      auto& city = heldBy(player, request.CityUid);
      auto& wall = wallAt(city, request.CampUid);
      // The number of traps depends on the level of 城墙 for all camps, even for the inner city,
      // whose HP come from 府衙.
      const auto& config = levelOf(city, EBuildingType::城墙);
      // The pairs refer to the counts in the wall itself, so adding to `stock` below changes the
      // wall.
      const std::pair<std::int32_t&, std::int32_t> works[]{
          {wall.Bowls, config.WallTrap1Max}, {wall.Frise, config.WallTrap2Max}, {wall.Trap, config.WallTrap3Max}};
      // Must be tested before the type is used as an index into `works`. The types count from 0,
      // but the table rows from 1.
      const bool known = request.WallWorkType >= 0 && request.WallWorkType < std::ssize(works);
      const auto* trap = known ? row<ConfigWallTrap>(request.WallWorkType + 1) : nullptr;
      if (!trap || request.MakeCount < 1) refuse(EProtocolResult::数量不合法);
      auto& [stock, most] = works[request.WallWorkType];
      // Subtracting avoids an overflow with a huge count. With 7 of at most 10 traps, 3 more are
      // accepted and 4 refused.
      if (request.MakeCount > most - stock) refuse(EProtocolResult::数量不合法);
      auto price = goods(trap->Material);
      for (auto& part : price) part.Count *= request.MakeCount;
      player.pay(price);
      // Must run before the stock grows, because hpOf has to see the old number of traps. Three
      // traps add 300 to both the damage and the limit.
      if (hpOf(city, wall).Value == 0) wall.Damage += hpOfTrap * request.MakeCount;  // traps don't restore a fallen wall
      stock += request.MakeCount;
      return G2C_Wall_MakeWork{request.CityUid, request.CampUid, request.WallWorkType, request.MakeCount, tellWall(player, city)};
    }),
};

}  // namespace

void cities::checkEntry(Player& player, std::int32_t city) {
  const auto& lord = player.base;
  if (!rules::canEnterCity(city, player.misc, {row<ConfigState>(lord.StateId), row<ConfigState>(lord.StateIdPersonal)}))
    refuse(EProtocolResult::你的势力没有占领这个城池);
}

const ConfigBuilding& cities::buildingOf(World& world, std::int32_t city, EBuildingType type) {
  return levelOf(cityAt(world, city), type);
}

std::int64_t cities::prosperityOf(World& world, std::int32_t city) {
  // A city of type 1 starts with 20,000, one of type 5 with 4,000.
  std::int64_t prosperity = 4'000 * (6 - known<ConfigCity>(city).CityType);
  for (const auto& building : cityAt(world, city).Buildings)
    if (const auto* level = row<ConfigBuilding>(idOf(building)))  // null if the building has been removed from the tables
      prosperity += level->Prosperity + level->ProsperityRate;
  return prosperity;
}

cities::Revenue cities::revenueOf(World& world, std::int32_t city, DateTime day) {
  const auto monday = mondayAfter(day).AddDays(-7), tomorrow = day.Date().AddDays(1);
  // On a Wednesday, Monday to Wednesday count, which makes 3 days. After plunder on that
  // Wednesday, the count is 0 for the same day and 1 on Thursday.
  const auto days = std::max((tomorrow - std::max(monday, cityAt(world, city).RevenueSince)).Days(), 0);
  // The share of the prosperity is 5% at level 1 and half a percent more per level. A prosperity
  // of 20,000 gives 1,000 a day at level 1.
  Revenue revenue{.perDay = prosperityOf(world, city) * (9 + buildingOf(world, city, EBuildingType::府衙).Level) / 200};
  // Earlier days of the week are also valued at today's prosperity, so an upgrade raises their
  // revenue too.
  revenue.soFar = days * revenue.perDay;
  // KeepRate counts ten-thousandths: 3,000 means 30%.
  revenue.kept = revenue.soFar * buildingOf(world, city, EBuildingType::府库).KeepRate / 10'000;
  return revenue;
}

// Without a conqueror, the rest of the revenue goes to nobody. The revenue must be read before
// RevenueSince moves, and RevenueSince becomes the next day because the current one has just been
// shared out. A second conquest on the same day therefore yields nothing.
void cities::plunder(World& world, std::int32_t city, Clan& loser, Clan* conqueror, DateTime time) {
  const auto revenue = revenueOf(world, city, time);
  loser.Gold += revenue.kept;
  if (conqueror) conqueror->Gold += revenue.soFar - revenue.kept;
  cityAt(world, city).RevenueSince = time.Date().AddDays(1);
}

CLS_CountInfo cities::wallOf(World& world, std::int32_t city, std::int32_t camp) {
  auto& known = cityAt(world, city);
  return hpOf(known, wallAt(known, camp));
}

void cities::damageWall(World& world, std::int32_t city, std::int32_t camp, std::int64_t damage) {
  auto& wall = wallAt(cityAt(world, city), camp);
  // Stops at the limit, so excess damage doesn't have to be repaired: a hit of 300 on a wall with
  // 900 of 1,000 damage leaves 1,000.
  wall.Damage = std::clamp<std::int64_t>(wall.Damage + damage, 0, wallOf(world, city, camp).Limit);
  for (const auto& [id, player] : world.players)
    player->tell(G2C_Strategy_NotifyRefreshWallHp{city, camp, wallOf(world, city, camp)});
}

// Only repeats the current HP of a wall chosen by `count`. The wall itself takes no damage.
static const Crowd attackedWalls("walls", 1, [](Player& player, int count) {
  const auto city = entryFor(count, table<ConfigCity>()).Id, camp = entryFor(count, table<ConfigGuard>()).Id;
  player.tell(G2C_Strategy_NotifyRefreshWallHp{city, camp, cities::wallOf(player.world, city, camp)});
});

// Repairs the walls and puts out fires, but leaves the number of traps as it is.
void cities::rebuildWalls(World& world, std::int32_t city) {
  auto& rebuilt = cityAt(world, city);
  for (auto& wall : rebuilt.Walls) {
    wall.Damage = 0;
    wall.BurnsTill = DateTime(0);
  }
  rebuilt.Visited = true;  // the first visit simulates damage from an earlier siege
}

void completeCapital(Player& player) {
  const auto capital = clans::of(player).Capital;
  if (!capital) refuse(EProtocolResult::城池ID错误);
  // Asks again after each step, because both limits depend on the level. As the level rises each
  // time, the city's limit ends the loop.
  for (auto& building : cityAt(player.world, capital).Buildings)
    while (canGrow(capital, building)) ++building.Level;
}
