// The rankings, computed whenever someone looks: their version is the minute.
#include "rules/rankings.h"

#include <algorithm>

#include "answers.h"
#include "clans.h"
#include "data/tables/items.h"
#include "neighbours.h"
#include "protocol/social/Top.h"

namespace {

std::int64_t version() { return DateTime::Now().Ticks / TimeSpan::FromSeconds(60).Ticks; }

CLS_TopData entry(const Player& owner, std::int64_t id, std::int64_t score, std::string others) {
  return {.Uid = id, .Puid = owner.id(), .PlayerName = owner.base.Name, .Score = score, .Others = std::move(others)};
}

// All pieces of equipment, worn or not.
template <class Visit>
void eachPiece(const Player& owner, Visit visit) {
  for (const auto& piece : owner.equips) visit(piece);
  for (const auto& general : owner.warriors)
    for (const auto& [slot, piece] : general.DictEquiped) visit(piece);
}

void enter(std::vector<CLS_TopData>& list, const Player& player, ETopType type) {
  const auto portrait = std::to_string(player.base.HeadIndex) + "|" + std::to_string(player.misc.TitleId);
  switch (type) {
    case ETopType::玩家等级: list.push_back(entry(player, player.id(), player.base.Level, portrait)); break;
    case ETopType::玩家战力: list.push_back(entry(player, player.id(), player.combatPower(), portrait)); break;
    case ETopType::武将战力:
      for (const auto& general : player.warriors)
        list.push_back(entry(player, general.Id, general.CombatPower, std::to_string(general.ConfigId)));
      break;
    case ETopType::势力战力: break;
    default:
      eachPiece(player, [&](const CLS_EquipInfo& piece) {
        if (EEquipType(piece.EquipType) == rules::rankedSlot(type))
          list.push_back(entry(player, piece.Id, piece.Score, std::to_string(piece.ConfigId)));
      });
  }
}

std::vector<CLS_TopData> clanEntries(World& world) {
  std::vector<CLS_TopData> list;
  for (const auto& clan : clans::all(world)) {
    const auto told = clans::details(world, clan);
    list.push_back({.Uid = clan.Uid,
                    .Puid = clan.Leader,
                    .PlayerName = clan.Name,
                    .Score = told.CombatPower,
                    .Others = told.LeaderName + "|" + std::to_string(told.CountCity)});
  }
  return list;
}

const Answers rankings{
    answer([](Player&, const C2G_Top_TopVersion&) { return G2C_Top_TopVersion{version()}; }),
    answer([](Player& player, const C2G_Top_Toplist& request) {
      neighbours(player.world);
      G2C_Top_Toplist reply{.TopVersion = version(), .TopType = request.TopType};
      for (const auto& [id, other] : player.world.players) enter(reply.ListTopData, *other, request.TopType);
      if (request.TopType == ETopType::势力战力) reply.ListTopData = clanEntries(player.world);
      std::ranges::stable_sort(reply.ListTopData, std::greater(), &CLS_TopData::Score);
      if (reply.ListTopData.size() > 100) reply.ListTopData.resize(100);
      return reply;
    }),
    answer([](Player& player, const C2G_Top_InfoPlayer& request) {
      Player* other = player.world.find(request.Uid);
      if (!other) refuse(EProtocolResult::玩家不存在);
      return G2C_Top_InfoPlayer{cardOf(*other)};
    }),
    answer([](Player& player, const C2G_Top_InfoWarrior& request) {
      for (const auto& [id, owner] : player.world.players)
        for (const auto& general : owner->warriors)
          if (general.Id == request.Uid) return G2C_Top_InfoWarrior{general};
      refuse(EProtocolResult::错误的武将ID);
    }),
    answer([](Player& player, const C2G_Top_InfoEquip& request) {
      G2C_Top_InfoEquip reply;
      for (const auto& [id, owner] : player.world.players)
        eachPiece(*owner, [&](const CLS_EquipInfo& piece) {
          if (piece.Id == request.Uid) reply.InfoEquip = piece;
        });
      if (!reply.InfoEquip.Id) refuse(EProtocolResult::错误的装备ID);
      return reply;
    }),
};

}  // namespace
