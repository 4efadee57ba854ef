/*
 * Matches equipment with generals. misfitOf() compares a piece with the general and the player's
 * level, and the two text functions turn its result into a reason. The list and the search for
 * better pieces treat an empty reason from GetCurEquipState() as "suits the general", so a change
 * to that function also changes sorting and recommendations.
 */
#include "features/generals/equipment.h"

#include <algorithm>
#include <tuple>

#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/tables/items.h"
#include "data/tables/warriors.h"

namespace {

// All flags start as true, so a piece or general without a config row counts as unsuitable in
// every respect.
struct Misfit {
  bool troopType = true, owner = true, level = true;
};

// Returns what prevents a general from wearing a piece of equipment.
Misfit misfitOf(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general) {
  const auto* row = ConfigUtil::mConfigEquipData[piece.ConfigId];
  const auto* wearer = ConfigUtil::mConfigWarriorData[general.ConfigId];
  if (!row || !wearer) return {};
  // A limit of 0 means that the piece is open to all troop types or all generals.
  return {.troopType = row->WarriorJobLimit != 0 && row->WarriorJobLimit != wearer->Job,
          .owner = row->WarriorIdLimit != 0 && row->WarriorIdLimit != wearer->Id,
          .level = row->Level > UserDataManagerClient::GetUserLevel()};
}

}  // namespace

std::string GetCurEquipState(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general) {
  const auto misfit = misfitOf(piece, general);
  // The owner is tested first here, whereas equipRefusal() tests the troop type first. For a piece
  // that fails both, the two functions give different reasons.
  return misfit.owner ? "LangWarrior_85" : misfit.troopType ? "LangWarrior_81" : "";
}

std::string equipRefusal(const CLS_EquipInfo& piece, const CLS_WarriorInfo& general) {
  const auto misfit = misfitOf(piece, general);
  return misfit.troopType ? "Ins_20190829_022" : misfit.owner ? "Ins_20190829_023" : misfit.level ? "Ins_20190829_042" : "";
}

std::vector<Equip> GetCurWarEquipTypeList(EEquipType slot, const CLS_WarriorInfo& general) {
  std::vector<Equip> pieces;
  for (const auto& [id, piece] : UserDataManagerClient::GetWarriorEquipInfos())
    if (piece->EquipType == int(slot) && ConfigUtil::mConfigEquipData.find(piece->ConfigId)) pieces.push_back(piece);
  // With std::greater, true comes before false, so suitable pieces lead; then the higher level
  // wins, then the higher quality. The loop above admits only pieces with a config row, which is
  // why `row` isn't tested here.
  std::ranges::stable_sort(pieces, std::greater(), [&](const Equip& piece) {
    const auto* row = ConfigUtil::mConfigEquipData[piece->ConfigId];
    return std::tuple(GetCurEquipState(*piece, general).empty(), row->Level, row->Quality);
  });
  return pieces;
}

std::vector<std::int64_t> GetBetterEquipId(const CLS_WarriorInfo& general) {
  std::vector<std::int64_t> better;
  for (const auto slot : equipSlots) {
    const auto* worn = general.DictEquiped.find(int(slot));
    // Starts from the worn piece, or from null if the slot is empty, in which case the first
    // suitable piece is taken whatever its score.
    const CLS_EquipInfo* best = worn;
    for (const auto& [id, piece] : UserDataManagerClient::GetWarriorEquipInfos()) {
      const auto* row = ConfigUtil::mConfigEquipData[piece->ConfigId];
      if (piece->EquipType != int(slot) || !row || row->Level > UserDataManagerClient::GetUserLevel()) continue;
      // A piece with the same score as the best so far doesn't replace it, so equal equipment
      // isn't recommended.
      if (GetCurEquipState(*piece, general).empty() && (!best || piece->Score > best->Score)) best = piece.get();
    }
    // The pointers differ only if the loop has found a piece, so `best` isn't null here.
    if (best != worn) better.push_back(best->Id);
  }
  return better;
}

int equipRoom() { return UIDataManager::constant(EGlobalId::玩家最大拥有装备数量); }
