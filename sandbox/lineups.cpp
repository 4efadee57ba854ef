/*
 * Keeps one line-up per purpose for a player, together with the battle he has begun. A battle only
 * begins if the line-up holds a general and no soldiers are lacking. Its random code goes to the
 * client and is also stored here, and lineups::end() compares the two and then clears the stored
 * one. The check before a battle, the price shown to the player and the purchase share
 * lackingFor() and priceOf(), so they agree on what is missing.
 */
#include "lineups.h"

#include <algorithm>
#include <set>

#include "answers.h"
#include "chance.h"
#include "changan.h"
#include "cheats.h"
#include "data/tables/warriors.h"
#include "data/tables/wars.h"
#include "events.h"
#include "exile.h"
#include "generals.h"
#include "protocol/economy/Item.h"
#include "tables.h"

namespace {

// All zeros mean that there is no battle, because real codes start at 1.
struct BattleBegun {
  std::int32_t Purpose{}, What{};
  std::int64_t Code{};
};

struct LineUps {
  std::vector<CLS_PveTypeArmyInfo> Saved;
  BattleBegun Begun;
};

// Adds an empty line-up at the first request for a purpose. The reference points into a vector, so
// don't keep it across a call that may add another purpose.
CLS_PveTypeArmyInfo& lineUpOf(Player& player, std::int32_t purpose) {
  auto& saved = player.of<LineUps>().Saved;
  const auto at = std::ranges::find(saved, purpose, &CLS_PveTypeArmyInfo::PveType);
  return at != saved.end() ? *at : saved.emplace_back(CLS_PveTypeArmyInfo{.PveType = purpose});
}

// Returns how many soldiers of each troop type the player lacks for his line-up.
std::vector<CLS_AwardItem> lackingFor(Player& player, std::int32_t purpose) {
  // The order matters: a general's `Job` minus 1 is the index into this list, so job 2 counts
  // towards the second troop type.
  std::vector<CLS_AwardItem> lacking{
      {.Type = EAwardType::步兵兵力}, {.Type = EAwardType::骑兵兵力}, {.Type = EAwardType::弓兵兵力}};
  for (const auto& [slot, general] : lineups::generalsOf(player, ETeamType(purpose))) {
    const auto* config = row<ConfigWarrior>(general.ConfigId);
    if (!config || config->Job < 1 || config->Job > int(lacking.size())) continue;  // skips siege engines, which need no soldiers
    if (const auto* troops = general.CombatProperty.find(int(EPassiveType::兵力)))
      lacking[std::size_t(config->Job - 1)].Count += std::int64_t(*troops);
  }
  // Subtracts the stock only after adding up all generals, because generals of the same type share
  // it. A surplus of one type becomes 0 and can't offset a lack of another.
  for (auto& each : lacking) each.Count = std::max<std::int64_t>(each.Count - player.owned(each), 0);
  return lacking;
}

// Rounds up: 1 to 100 soldiers cost 1, and 101 cost 2. So the price is 0 only if no soldier is
// lacking, which the start of a battle relies on.
std::int64_t priceOf(const std::vector<CLS_AwardItem>& soldiers) {
  std::int64_t all = 0;
  for (const auto& each : soldiers) all += each.Count;
  return (all + 99) / 100;
}

// A value of 100 changes nothing. For example, `HarmDealt` 150 adds 5000 and `HarmTaken` 20 adds
// 8000.
void cheat(const Cheats& cheats, CLS_WarriorInfo& general) {
  using enum EPassiveType;
  constexpr float fullRage = 1000, percent = 100;  // `percent`: 1 % in units of 1/10000
  auto& all = general.CombatProperty;
  if (cheats.SwiftSkills) all[int(出场怒气)] = all[int(怒气恢复)] = fullRage;
  all[int(比例增伤)] += percent * float(cheats.HarmDealt - 100);
  all[int(比例减伤)] += percent * float(100 - cheats.HarmTaken);
}

const Answers lineUps{
    answer([](Player& player, const C2G_Pve_ArmyInfo& request) { return G2C_Pve_ArmyInfo{lineUpOf(player, request.PveType)}; }),
    answer([](Player& player, const C2G_Pve_ArmyChange& request) {
      constexpr int slots = 10;
      std::set<std::int64_t> generals;
      for (const auto& [slot, id] : request.ArmyInfo.DictWarrior) {
        if (slot < 0 || slot >= slots) refuse(EProtocolResult::布阵位置错误);
        generals::of(player, id);  // refuses generals that the player doesn't have
        if (!generals.insert(id).second) refuse(EProtocolResult::武将重复布阵);
      }
      // Replaces the whole line-up, and only after the loop has accepted each slot, so a refused
      // request leaves the old one unchanged.
      return G2C_Pve_ArmyChange{lineUpOf(player, request.ArmyInfo.PveType) = request.ArmyInfo};
    }),
    answer([](Player& player, const C2G_Pve_GoBattle& request) {
      G2C_Pve_GoBattle reply{.PveType = request.PveType,
                             .BattleId = request.BattleId,
                             .DictWarrior = lineups::generalsOf(player, ETeamType(request.PveType))};
      // Also refuses a stored line-up whose generals have all left the player, because
      // generalsOf() skips them.
      if (reply.DictWarrior.empty()) refuse(EProtocolResult::布阵位置错误);
      if (priceOf(lackingFor(player, request.PveType)) > 0) refuse(EProtocolResult::兵力不足);
      // Changes only the copies in the reply. The player's own generals keep their normal values.
      for (auto& [slot, general] : reply.DictWarrior) cheat(player.of<Cheats>(), general);
      reply.BattleCode = chance().between(1, std::numeric_limits<int>::max());
      // Replaces a battle that was begun but not ended, so the earlier code is no longer accepted.
      player.of<LineUps>().Begun = {request.PveType, request.BattleId, reply.BattleCode};
      return reply;
    }),
    answer([](Player& player, const C2G_Pve_SupplyInfo& request) {
      return G2C_Pve_SupplyInfo{request.PveType, priceOf(lackingFor(player, request.PveType))};
    }),
    answer([](Player& player, const C2G_Pve_Supply& request) {
      const auto soldiers = lackingFor(player, request.PveType);
      player.pay({{.Type = EAwardType::元宝, .Count = priceOf(soldiers)}});
      for (const auto& each : soldiers) player.gain(each);
      return G2C_Pve_Supply{request.PveType};
    }),

    answer([](Player& player, const C2G_Item_CombatUse& request) {
      if (request.Count < 1) refuse(EProtocolResult::数量不合法);
      player.pay({{.Type = EAwardType::道具, .ConfigId = request.Id, .Count = request.Count}});
      return G2C_Item_CombatUse{request.Id, request.Count, request.CombatType, player.items};
    }),
};

}  // namespace

OrderedMap<std::int32_t, CLS_WarriorInfo> lineups::generalsOf(Player& player, ETeamType purpose) {
  auto generals = exile::generalsOf(
      player, purpose == ETeamType::流亡军防守 ? exile::guardOf(player) : lineUpOf(player, int(purpose)).DictWarrior);
  // The bonus goes to copies, so it doesn't add up when this method runs again for the same
  // generals.
  if (const auto* bonus = purpose == ETeamType::长安夺宝 ? warBonusOf(player) : nullptr)
    for (auto& [slot, general] : generals) {
      general.CombatProperty[int(EPassiveType::攻击)] += float(bonus->Atk);
      general.CombatProperty[int(EPassiveType::防御)] += float(bonus->Def);
      general.CombatProperty[int(EPassiveType::谋略)] += float(bonus->Inte);
    }
  return generals;
}

std::int64_t lineups::begun(Player& player) { return player.of<LineUps>().Begun.Code; }

std::int32_t lineups::end(Player& player, ETeamType purpose, std::int64_t battleCode) {
  auto& begun = player.of<LineUps>().Begun;
  // Without the test for 0, a player without a battle would pass with code 0 and purpose 0,
  // because the cleared battle has the same values.
  if (battleCode == 0 || begun.Code != battleCode || begun.Purpose != int(purpose)) refuse(EProtocolResult::验证错误战斗识别码);
  float soldiers = 0;
  for (const auto& [slot, general] : generalsOf(player, purpose)) soldiers += general.CombatProperty.get(int(EPassiveType::兵力));
  // A tenth of the line-up's soldiers, rounded down: 12,345 soldiers give 1234.
  events::wounded(player, std::int64_t(soldiers / 10));  // an estimate, because some battle results don't contain the losses
  // Clears the battle while returning its id, so a second call with the same code is refused.
  return std::exchange(begun, {}).What;
}
