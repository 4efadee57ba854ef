/*
 * Builds an entry for the player from his own data. Player rankings use his level or combat power,
 * and the others use his strongest general or his strongest piece of equipment in the ranked slot.
 * The fields are filled the way SolRankItem and RankBoard read them in list entries, so both
 * handle the result like any other entry.
 */
#include "features/social/rankings/own_entry.h"

#include <fmt/format.h>

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/features.h"
#include "data/lord.h"
#include "data/tables/items.h"
#include "rules/rankings.h"

namespace {

// Returns an iterator to the strongest entry, or end() if the list is empty.
template <class List, class Power>
auto strongest(const List& list, Power power) {
  return std::ranges::max_element(list, {}, [&](const auto& each) { return power(*each); });
}

}  // namespace

std::int64_t equipPower(const CLS_EquipInfo& equip) { return rules::equipPower(equip); }

std::optional<CLS_TopData> ownEntry(ETopType type) {
  CLS_TopData entry{.Uid = lord().Puid, .Puid = lord().Puid, .PlayerName = lord().Name};
  switch (type) {
    case ETopType::玩家等级:
    case ETopType::玩家战力:
      entry.Score = type == ETopType::玩家等级 ? lord().Level : UserDataManagerClient::GetCombatPower();
      entry.Others = fmt::format("{}|{}", lord().HeadIndex, lordMisc().TitleId);
      return entry;
    case ETopType::武将战力: {
      const auto& all = UserDataManagerClient::GetWarriorData();
      const auto best = strongest(all, [](const CLS_WarriorInfo& warrior) { return warrior.CombatPower; });
      if (best == all.end()) return {};
      // Replaces the player's id, because a tap on the row uses Uid to look up the general.
      entry.Uid = (*best)->Id;
      entry.Score = (*best)->CombatPower;
      entry.Others = std::to_string((*best)->ConfigId);
      return entry;
    }
    default: {
      auto all = GameHelper::GetAllEquip();
      // Reduces a local copy to the slot of this ranking. A piece without a config row is dropped
      // too, since its slot is unknown.
      std::erase_if(all, [slot = int(rules::rankedSlot(type))](const Equip& equip) {
        const auto* row = ConfigUtil::mConfigEquipData[equip->ConfigId];
        return !row || row->EquipType != slot;
      });
      const auto best = strongest(all, equipPower);
      // Only positive power counts: if even the strongest piece has 0, the result is empty.
      if (best == all.end() || equipPower(**best) <= 0) return {};
      entry.Uid = (*best)->Id;
      entry.Score = equipPower(**best);
      entry.Others = std::to_string((*best)->ConfigId);
      return entry;
    }
  }
}
