// The exile maps, on which players have their homes. Handles requests to move a home, to defend it, and to bookmark the homes of
// other players.
#include "exile.h"

#include "answers.h"
#include "chance.h"
#include "constants.h"
#include "crowd.h"
#include "data/tables/world.h"
#include "engine/utf8.h"
#include "fief.h"
#include "protocol/economy/BuildingPlayer.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

// Stores each player's home, garrison, defending generals and bookmarks, and answers the requests
// that read or change them. A home is a region (StateId) and an index that runs through all the
// region's maps, so StateIndex / slotsOnMap is the number of the map. No list of occupied places
// is kept: isFree looks through the homes of all players. Homes are created on demand by baseOf or
// settleSimulatedPlayers. After a change, tellExile sends the player his whole state, and
// tellOthers reports a changed home to everybody else.
struct Exile {
  std::int32_t Bu{}, Qi{}, Gong{};
  // Maps a slot of the defence to the Id of the general in it.
  OrderedMap<std::int32_t, std::int64_t> Generals;
  CLS_ExileIndex Home;  // StateId 0: no home yet
  // Maps the id of a bookmarked player to the name that this player gave the bookmark.
  OrderedMap<std::int64_t, std::string> Marks;
};

using exile::slotsOnMap;

// The player's own home counts as occupied too, so a move to the place where he already lives is
// refused.
bool isFree(World& world, const CLS_ExileIndex& place) {
  return std::ranges::none_of(world.players, [&](const auto& entry) {
    const auto& home = entry.second->template of<Exile>().Home;
    return home.StateId == place.StateId && home.StateIndex == place.StateIndex;
  });
}

bool isMap(std::int32_t state, std::int32_t number) {
  return std::ranges::any_of(table<ConfigArmyMap>(), [&](const auto& map) { return map.State == state && map.Num == number; });
}

// Returns the first free place from `place` on. If the rest of its region (ConfigState) is full, searches the next region.
CLS_ExileIndex freeFrom(World& world, CLS_ExileIndex place) {
  // The search only goes forward, and places before the start are reached only by coming round
  // through the other regions. After the last region it continues with region 1. It ends only at a
  // free place, so there must be one, and `place` must start on an existing map because the start
  // itself isn't checked.
  while (!isFree(world, place))
    if (!isMap(place.StateId, ++place.StateIndex / slotsOnMap))
      place = {isMap(place.StateId + 1, 0) ? place.StateId + 1 : 1, 0};
  return place;
}

// Gives homes and defenders to simulated players who have none yet. The new homes are in the same region (ConfigState) as the
// player's home.
void settleSimulatedPlayers(Player& player) {
  // baseOf comes first because it gives the player a home if he has none, and so a region for the
  // others to join.
  const auto state = exile::baseOf(player).ExileIndex.StateId;
  for (auto* lord : simulatedPlayers(player.world)) {
    // Ids up to 16 go to map 0, larger even ids to map 1 and odd ones to map 2. The factor 7
    // spreads neighbouring ids out: with 100 slots on a map, id 20 starts at slot 40 of map 1 and
    // id 22 at slot 54. freeFrom resolves collisions.
    const auto id = std::int32_t(lord->id()), map = id <= 16 ? 0 : 1 + id % 2;
    auto& base = lord->of<Exile>();
    if (base.Home.StateId == 0) base.Home = freeFrom(player.world, {state, map * slotsOnMap + id * 7 % slotsOnMap});
    // size() is read before the new entry is inserted, so the generals get the slots 0, 1, 2 and
    // so on.
    if (base.Generals.empty())
      for (const auto& general : lord->warriors) base.Generals[std::int32_t(base.Generals.size())] = general.Id;
  }
}

// Equal places mean that something about the home has changed but not its position. An empty
// `from` belongs to a home that has just been created.
void tellOthers(const Player& player, const CLS_ExileIndex& from, const CLS_ExileIndex& to) {
  for (const auto& [id, other] : player.world.players)
    if (other.get() != &player) other->tell(G2C_Exile_NotifyMove{from, to});
}

// Doesn't check the target, so the caller must pass an existing, free place. The old home is kept
// for the message to the others.
void move(Player& player, const CLS_ExileIndex& to) {
  const auto from = std::exchange(player.of<Exile>().Home, to);
  tellExile(player);
  tellOthers(player, from, to);
}

// Nobody moves here: both places are the simulated player's present home, and only this player is
// told.
const Crowd moves("moves", 1, [](Player& player, int count) {
  const auto home = entryFor(count, simulatedPlayers(player.world))->of<Exile>().Home;
  player.tell(G2C_Exile_NotifyMove{home, home});
});

const Answers answersOfTheMaps{
    answer([](Player& player, const C2G_Exile_MapInfo& request) {
      settleSimulatedPlayers(player);
      const auto home = exile::baseOf(player).ExileIndex;
      G2C_Exile_MapInfo reply{request.StateId, request.MapIndex};
      // A negative StateId asks for the map with the player's own home.
      if (request.StateId < 0) reply = {home.StateId, home.StateIndex / slotsOnMap};
      for (const auto& [id, lord] : player.world.players)
        if (const auto& place = lord->of<Exile>().Home;
            place.StateId == reply.StateId && place.StateIndex / slotsOnMap == reply.MapIndex)
          reply.DictSimple[place.StateIndex] = exile::baseOf(*lord);
      return reply;
    }),

    answer([](Player& player, const C2G_Exile_Move& request) {
      const auto& to = request.ExileIndex;
      // The sign is tested separately because the division rounds towards zero: -1 / slotsOnMap is
      // 0 and would pass as map 0.
      if (to.StateIndex < 0 || !isMap(to.StateId, to.StateIndex / slotsOnMap)) refuse(EProtocolResult::配置ID错误);
      if (!isFree(player.world, to)) refuse(EProtocolResult::流亡军迁移目标已经被占领);
      if (!exile::armiesOf(player).empty()) refuse(EProtocolResult::流亡军出征中不能迁移);
      const CLS_AwardItem order{.Type = EAwardType::道具, .ConfigId = 64000902, .Count = 1};
      // The payment follows all the checks above, so a request that they refuse costs nothing. The
      // item is used first; without it the ingot price is converted to gold, for example 50 ingots
      // at a rate of 10 to 500 gold.
      if (player.owned(order) > 0) player.pay({order});
      else player.payGold(number(EGlobalId::元宝转换金币比例) * number(EGlobalId::固定迁城令购买价格));
      move(player, to);
      return G2C_Exile_Move{};
    }),

    answer([](Player& player, const C2G_Exile_ListMyGuild&) {
      G2C_Exile_ListMyGuild reply;
      // A GuildUid of 0 means no clan. Without this test, a player without a clan would get a list
      // of all others who have none. The player himself is listed with his clan.
      for (const auto& [id, lord] : player.world.players)
        if (player.base.GuildUid != 0 && lord->base.GuildUid == player.base.GuildUid)
          reply.DictExile[id] = {id, exile::baseOf(*lord).ExileIndex, lord->base.Name, lord->base.HeadIndex, lord->base.Level};
      return reply;
    }),
    answer([](Player& player, const C2G_Exile_ListMark&) {
      G2C_Exile_ListMark reply;
      // Only the bookmark's name is stored; the rest is read from the other player now, so it is
      // up to date. Bookmarks of players who can't be found are left out of the reply.
      for (const auto& [id, name] : player.of<Exile>().Marks)
        if (auto* lord = player.world.find(id)) {
          const auto base = exile::baseOf(*lord);
          reply.DictExile[id] = {id, base.ExileIndex, name, base.Name, base.HeadIndex, base.Level, base.GuildUid, base.GuildName};
        }
      return reply;
    }),
    answer([](Player& player, const C2G_Exile_Mark& request) {
      auto& marks = player.of<Exile>().Marks;
      if (!player.world.find(request.MarkPuid)) refuse(EProtocolResult::玩家不存在);
      if (utf8::isBlank(request.MarkName)) refuse(EProtocolResult::名字长度太短);
      // The limit applies only to new bookmarks, so an existing one can still be renamed when the
      // list is full.
      if (!marks.contains(request.MarkPuid) && std::ssize(marks) >= number(EGlobalId::流亡军收藏玩家上限))
        refuse(EProtocolResult::数量不合法);
      marks[request.MarkPuid] = request.MarkName;
      return G2C_Exile_Mark{request.MarkPuid, request.MarkName};
    }),
    answer([](Player& player, const C2G_Exile_MarkRemove& request) {
      // A MarkPuid of 0 removes all bookmarks.
      player.of<Exile>().Marks.eraseIf([&](const auto& mark) { return request.MarkPuid == 0 || mark.first == request.MarkPuid; });
      return G2C_Exile_MarkRemove{request.MarkPuid};
    }),
};

const Answers answersOfTheFort{
    answer([](Player& player, const C2G_Exile_DefenseSoldiers& request) {
      auto& exile = player.of<Exile>();
      const auto limit =
          fief::configOf({.Type = int(EBuildingType::要塞), .Level = fief::levelOf(player, EBuildingType::要塞)}).DefendArmy;
      // The first number is widened so that the sum is computed in 64 bits and large counts can't
      // overflow before the comparison with the limit.
      const std::int64_t more = std::int64_t(request.ExileSoldiersBu) + request.ExileSoldiersQi + request.ExileSoldiersGong;
      // Each count is tested, not just the sum: 500, -400 and 0 add up to a harmless-looking 100.
      if (std::min({request.ExileSoldiersBu, request.ExileSoldiersQi, request.ExileSoldiersGong}) < 0)
        refuse(EProtocolResult::数量不合法);
      // The limit covers the soldiers already in the fort as well as the new ones.
      if (exile.Bu + exile.Qi + exile.Gong + more > limit) refuse(EProtocolResult::流亡军防守兵力超过上限);
      player.pay({{.Type = EAwardType::步兵兵力, .Count = request.ExileSoldiersBu},
                  {.Type = EAwardType::骑兵兵力, .Count = request.ExileSoldiersQi},
                  {.Type = EAwardType::弓兵兵力, .Count = request.ExileSoldiersGong}});
      exile.Bu += request.ExileSoldiersBu;
      exile.Qi += request.ExileSoldiersQi;
      exile.Gong += request.ExileSoldiersGong;
      tellExile(player);
      return G2C_Exile_DefenseSoldiers{};
    }),

    answer([](Player& player, const C2G_Exile_DefenseArmy& request) {
      // Replaces the whole line-up, so slots missing from the request become empty. The flag is
      // then recalculated for all the player's generals, which clears it for those who were taken
      // out.
      player.of<Exile>().Generals = request.DictWarriorUid;
      for (auto& general : player.warriors)
        general.InExileDef =
            std::ranges::any_of(request.DictWarriorUid, [&](const auto& slot) { return slot.second == general.Id; });
      tellExile(player);
      return G2C_Exile_DefenseArmy{};
    }),
};

}  // namespace

// Reading can change the world: the first call for a player without a home chooses one, stores it
// and tells the other players. Later calls only return a copy of the current data.
CLS_ExileInfoSimple exile::baseOf(Player& player) {
  constexpr int middleOfMap = 20;
  const auto& base = player.base;
  auto& home = player.of<Exile>().Home;
  if (home.StateId == 0) {
    // New players settle in the region where others already live, so that they have neighbours.
    const auto settled = std::ranges::find_if(
        player.world.players, [](const auto& entry) { return entry.second->template of<Exile>().Home.StateId != 0; });
    // If nobody has a home yet, the player's own StateId decides, raised to at least 1 because 0
    // stands for having no home.
    const auto state = settled == player.world.players.end() ? base.StateId : settled->second->of<Exile>().Home.StateId;
    home = freeFrom(player.world, {std::max(state, 1), middleOfMap});
    tellOthers(player, {}, home);
  }
  return {base.Puid, home, base.Name, base.HeadIndex, base.Level, base.GuildUid, base.GuildName};
}

// Returns the stored map itself and not a copy, so the caller sees later changes to the line-up.
const OrderedMap<std::int32_t, std::int64_t>& exile::guardOf(Player& player) { return player.of<Exile>().Generals; }

std::int32_t exile::garrisonOf(Player& player) {
  const auto& fort = player.of<Exile>();
  return fort.Bu + fort.Qi + fort.Gong;
}

void exile::refreshHome(Player& player) {
  // Reads Home directly, because baseOf would create a home for a player who has none.
  if (const auto home = player.of<Exile>().Home; home.StateId != 0) tellOthers(player, home, home);
}

// The start is in the first half of a random map, and freeFrom moves on from there if it is taken.
// The old home still counts as occupied during the search, so the player always ends up somewhere
// else.
void exile::moveAtRandom(Player& player) {
  const auto& map = oneOf(table<ConfigArmyMap>());
  move(player, freeFrom(player.world, {map.State, map.Num * slotsOnMap + chance().between(0, slotsOnMap / 2)}));
}

void exile::giveFort(Player& player) {
  for (auto& building : fief::buildingsOf(player))
    if (building.Type == int(EBuildingType::要塞) && fief::configOf(building).CanUp) {
      // The level is raised before describe is called, so that the client receives the new one.
      ++building.Level;
      player.tell(G2C_BuildingPlayer_NotifyBuilt{.Building = fief::describe(player, building)});
    }
}

// Builds the complete state anew for each message. It goes through the armies of all players,
// because an army is stored with its sender and not with its target. One attack thus appears in
// two places: in the sender's DictArmyAtt, and in the target's DictArmyInva while it marches or
// fights. On its way back it is in the sender's DictArmyAttBack and no longer shown to the target.
void tellExile(Player& player) {
  using enum EExileArmyState;
  const auto& fort = player.of<Exile>();
  CLS_ExileInfoMy own{exile::baseOf(player), {fort.Bu, fort.Qi, fort.Gong, fort.Generals}};
  for (const auto& [id, lord] : player.world.players)
    for (const auto& [army, treasure] : exile::armiesOf(*lord)) {
      const auto state = army.ArmyState;
      if (id == player.id()) (state == 进攻撤回途中 ? own.DictArmyAttBack : own.DictArmyAtt)[army.ArmyUid] = army;
      // From here on only armies aimed at this player matter.
      if (army.InfoSimpleOpp.Puid != player.id()) continue;
      if (state == 进攻途中 || state == 进攻战斗中)
        own.DictArmyInva[army.ArmyUid] = {army.ArmyUid,  exile::baseOf(*lord), state,          army.DtStart,       army.DtEnd,
                                          army.VectorMy, army.VectorMyExit,    army.VectorOpp, army.VectorOppEntry};
      if (state == 支援途中 || state == 支援驻扎中)
        own.DictArmySupport[army.ArmyUid] = {army.ArmyUid,  exile::baseOf(*lord), army.DtStart,   army.DtEnd,
                                             army.VectorMy, army.VectorMyExit,    army.VectorOpp, army.VectorOppEntry};
    }
  player.tell(G2C_Exile_PushExileInfoMy{own});
}

static const Crowd unchangedFort("fort", 1, [](Player& player, int) { tellExile(player); });
