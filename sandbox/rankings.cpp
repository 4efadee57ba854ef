// Calculates a ranking whenever a client requests it. Clients keep the ranking until version() changes, which happens every
// minute.
#include "rankings.h"

#include <fmt/format.h>

#include <algorithm>

#include "answers.h"
#include "clans.h"
#include "data/tables/items.h"
#include "simulated_players.h"
#include "tables.h"

namespace {

// Ranks clans and lords from the current state of the world, and looks up the player, general or
// piece of equipment behind an entry. rankings::all() gathers the candidates, from clanEntries()
// for clans or from entryOf() for each lord, then sorts and shortens the list. placeOf() searches
// that same list. No result is stored, so each call repeats the whole calculation. The version
// counts whole minutes: it is equal at 10:05:00 and 10:05:59, and one higher at 10:06:00.
std::int64_t version() { return DateTime::Now().Ticks / TimeSpan::FromSeconds(60).Ticks; }

// Calls `visit` for each piece of the owner's equipment, including pieces that his generals wear.
template <class Visit>
void eachPiece(const Player& owner, Visit visit) {
  for (const auto& piece : owner.equips) visit(piece);
  for (const auto& general : owner.warriors)
    for (const auto& [slot, piece] : general.DictEquiped) visit(piece);
}

std::vector<CLS_TopData> clanEntries(World& world) {
  std::vector<CLS_TopData> list;
  for (const auto& clan : clans::all(world)) {
    const auto details = clans::details(world, clan);
    // Puid holds the leader, so placeOf() finds a clan's place only for its leader; other members
    // get 0. Others joins the leader's name and the number of cities, such as "name|3".
    list.push_back({.Uid = clan.Uid,
                    .Puid = clan.Leader,
                    .PlayerName = clan.Name,
                    .Score = details.CombatPower,
                    .Others = details.LeaderName + "|" + std::to_string(details.CountCity)});
  }
  return list;
}

const Answers rankingRules{
    answer([](Player&, const C2G_Top_TopVersion&) { return G2C_Top_TopVersion{version()}; }),
    answer([](Player& player, const C2G_Top_Toplist& request) {
      return G2C_Top_Toplist{
          .TopVersion = version(), .TopType = request.TopType, .ListTopData = rankings::all(player.world, request.TopType)};
    }),
    answer([](Player& player, const C2G_Top_InfoPlayer& request) {
      Player* other = player.world.find(request.Uid);
      if (!other) refuse(EProtocolResult::玩家不存在);
      return G2C_Top_InfoPlayer{cardOf(*other)};
    }),
    answer([](Player& player, const C2G_Top_InfoWarrior& request) {
      // The request doesn't say who owns the general, so all lords are searched.
      for (const auto& [id, owner] : player.world.players)
        for (const auto& general : owner->warriors)
          if (general.Id == request.Uid) return G2C_Top_InfoWarrior{general};
      refuse(EProtocolResult::错误的武将ID);
    }),
    answer([](Player& player, const C2G_Top_InfoEquip& request) {
      G2C_Top_InfoEquip reply;
      for (const auto& [id, owner] : player.world.players)
        eachPiece(*owner, [&](const CLS_EquipInfo& piece) {
          // eachPiece() can't stop early, so the search runs on after a match. An Id that is still
          // 0 afterwards means that nothing was found.
          if (piece.Id == request.Uid) reply.InfoEquip = piece;
        });
      if (!reply.InfoEquip.Id) refuse(EProtocolResult::错误的装备ID);
      return reply;
    }),
};

}  // namespace

// Gives at most one entry per lord. The result is empty if he has no generals, or no piece that
// fits the ranking.
std::optional<CLS_TopData> rankings::entryOf(const Player& lord, ETopType type,
                                             std::int64_t (*equipValue)(const CLS_EquipInfo&)) {
  std::optional<CLS_TopData> best;
  const auto enter = [&](std::int64_t id, std::int64_t score, std::string others) {
    // Among equal scores the first candidate stays.
    if (!best || score > best->Score) best = {id, lord.id(), lord.base.Name, score, std::move(others)};
  };
  switch (type) {
    case ETopType::玩家等级:
    case ETopType::玩家战力:
      enter(lord.id(), type == ETopType::玩家等级 ? lord.base.Level : lord.combatPower(),
            fmt::format("{}|{}", lord.base.HeadIndex, lord.misc.TitleId));
      break;
    case ETopType::武将战力:
      for (const auto& general : lord.warriors) enter(general.Id, general.CombatPower, std::to_string(general.ConfigId));
      break;
    default:
      // Any type not named above is taken as an equipment ranking. The clan ranking must therefore
      // not get here; all() handles it separately.
      eachPiece(lord, [&](const CLS_EquipInfo& piece) {
        if (EEquipType(piece.EquipType) == rules::rankedSlot(type) && row<ConfigEquip>(piece.ConfigId))
          enter(piece.Id, equipValue(piece), std::to_string(piece.ConfigId));
      });
  }
  return best;
}

std::vector<CLS_TopData> rankings::all(World& world, ETopType type) {
  constexpr std::size_t most = 100;
  // Called for its effect on the world, as the result is dropped. It must stay ahead of the loops
  // that read the world.
  simulatedPlayers(world);
  std::vector<CLS_TopData> list;
  if (type == ETopType::势力战力) list = clanEntries(world);
  else
    for (const auto& [id, lord] : world.players)
      if (auto entry = entryOf(*lord, type)) list.push_back(std::move(*entry));
  // A stable sort keeps lords with equal scores in the order in which they were collected.
  std::ranges::stable_sort(list, std::greater(), &CLS_TopData::Score);
  // Without the condition, resize() would fill a short list with empty entries.
  if (list.size() > most) list.resize(most);
  return list;
}

std::int32_t rankings::placeOf(const Player& lord, ETopType type) {
  const auto list = all(lord.world, type);
  // Searches by Puid, because Uid may be the id of a general or a piece of equipment.
  const auto own = std::ranges::find(list, lord.id(), &CLS_TopData::Puid);
  return own == list.end() ? 0 : std::int32_t(own - list.begin()) + 1;
}
