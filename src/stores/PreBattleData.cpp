/*
 * Builds the line-up for a battle by moving generals between three places: the active slots, the
 * backup list and the bag, which holds those who are available but not placed. The bag is sorted
 * by strength, and the automatic line-up relies on this order. The limits and the team type must
 * be set before the lists are filled, because they decide who is available and how many generals
 * fit. Totals and checks are calculated from the lists on each call, so there are no stored sums
 * to update after a move.
 */
#include "stores/PreBattleData.h"

#include <algorithm>
#include <functional>
#include <map>
#include <tuple>

#include "app/Util.h"
#include "app/combat_property.h"
#include "data/UserDataManagerClient.h"
#include "data/arms.h"
#include "data/tables/teams.h"
#include "data/tables/warriors.h"

namespace {

// Returns a shared empty row if the general is missing from the table, so callers can read fields
// without a check. `general` itself must not be null.
const ConfigWarrior& rowOf(const Warrior& general) {
  static const ConfigWarrior unknown;
  const auto* row = ConfigUtil::mConfigWarriorData[general->ConfigId];
  return row ? *row : unknown;
}

// Defence is blocked only by an attack under way, but an attack or a treasure hunt is also blocked
// by defence duty. For types that aren't listed here, no general counts as busy.
bool isBusyFor(ETeamType type, const CLS_WarriorInfo& general) {
  switch (type) {
    case ETeamType::资源点系统: return general.InGrab;
    case ETeamType::征讨匪寇: return general.InBandits;
    case ETeamType::流亡军防守: return general.InExileAtt;
    case ETeamType::流亡军进攻:
    case ETeamType::摸金寻宝: return general.InExileAtt || general.InExileDef;
    default: return false;
  }
}

bool canJoin(ETeamType type, const Warrior& general) {
  const auto* row = ConfigUtil::mConfigWarriorData.find(general->ConfigId);  // null if designers have removed the general
  return row && row->IsMaterial == 0 && !isBusyFor(type, *general);
}

template <class Value>
int sum(const WarriorList& generals, Value value) {
  int all = 0;
  for (const auto& general : generals) all += value(general);
  return all;
}

int property(const Warrior& general, EPassiveType id) { return Util::GetCombatPropertyInt(int(id), general->CombatProperty); }

struct Army {
  WarriorList generals;
  // `soldiers` is the number of soldiers that the army needs. It only counts the troop type that strongestArmy() is adding now.
  int power = 0, soldiers = 0;
};

// Adds new armies to `bySize`: each existing army plus one general from `copies`. The generals in `copies` have the same
// ConfigId, and an army can contain only one of them. `bySize[n]` contains armies of n generals. Leaves out an army if it needs
// more soldiers than `stock`, or if another army of the same size is at least as strong and doesn't need more soldiers.
template <class Needs>
void extendArmies(std::vector<std::vector<Army>>& bySize, const WarriorList& copies, Needs needs, std::int64_t stock) {
  const auto beats = [](const Army& one, const Army& other) {
    return one.power >= other.power && one.soldiers <= other.soldiers;
  };
  // Goes from large armies to small ones, so that an army that has just received one of `copies`
  // isn't extended with a second one. With 4 lists, `size` takes the values 2, 1 and 0; armies of
  // the largest size can't grow.
  for (auto size = bySize.size() - 1; size-- > 0;)
    for (const auto& army : bySize[size])
      for (const auto& general : copies) {
        Army larger{army.generals, army.power + general->CombatPower, army.soldiers + needs(general)};
        auto& rivals = bySize[size + 1];
        // An army with power 900 and 300 soldiers rules out one with 850 and 320. One with 950 and
        // 400 stays, because it is stronger but needs more soldiers.
        if (larger.soldiers > stock || std::ranges::any_of(rivals, [&](const Army& rival) { return beats(rival, larger); }))
          continue;
        // After this, no army in the list beats another: more power always costs more soldiers.
        std::erase_if(rivals, [&](const Army& rival) { return beats(larger, rival); });
        larger.generals.push_back(general);
        rivals.push_back(std::move(larger));
      }
}

// `armies` must not be empty, because the result of the search is dereferenced without a check.
const Army& strongest(const std::vector<Army>& armies) { return *std::ranges::max_element(armies, {}, &Army::power); }

std::vector<ConfigTeamNnlocked> backupPositionsByLevel() {
  std::vector rows(ConfigUtil::mConfigTeamNnlockedData.begin(), ConfigUtil::mConfigTeamNnlockedData.end());
  std::ranges::stable_sort(rows, {}, &ConfigTeamNnlocked::Level);
  return rows;
}

}  // namespace

void PreBattleData::SetWarriorNum(int actionNum, int backupNum, int troops, ETeamType type) {
  mMaxActionNum = actionNum;
  // The player's level can lower the number of backup positions, but never raise it above
  // `backupNum`.
  mMaxBackupNum = std::min(backupNum, GetUnlockBackupNum());
  mTroops = troops;
  mTeamType = type;
}

// Requires at least one busy general, so the result is false if the player has no generals or if
// they are unavailable only for other reasons.
bool PreBattleData::areAllAway(ETeamType type) {
  const auto& all = UserDataManagerClient::GetWarriorData();
  return std::ranges::any_of(all, [type](const Warrior& general) { return isBusyFor(type, *general); }) &&
         std::ranges::none_of(all, [type](const Warrior& general) { return canJoin(type, general); });
}

// --- the bag ------------------------------------------------------------------------------------------------------------

void PreBattleData::RemoveWarriorMaterial() {
  // Besides material, this removes generals who are busy for the current team type and those
  // without a row in the table.
  std::erase_if(mWarriorBagList, [this](const Warrior& general) { return !canJoin(mTeamType, general); });
}

void PreBattleData::SortBagList() {
  // Sorts in descending order; each further field only decides between generals who are equal in
  // all fields before it.
  std::ranges::stable_sort(mWarriorBagList, std::greater(), [](const Warrior& general) {
    return std::tuple(general->CombatPower, general->Lock, rowOf(general).Quality, general->Satr, general->Level,
                      std::string_view(general->MarkName));
  });
}

void PreBattleData::AddBagListItem(const Warrior& general) {
  if (!general) return;
  mWarriorBagList.push_back(general);
  SortBagList();
}

// Removes the first match and returns it, or returns null if there is none. Because of the
// sorting, the first match is also the strongest.
template <class Wanted>
Warrior PreBattleData::takeFromBag(Wanted wanted) {
  const auto at = std::ranges::find_if(mWarriorBagList, wanted);
  if (at == mWarriorBagList.end()) return nullptr;
  Warrior general = *at;
  mWarriorBagList.erase(at);
  return general;
}

int PreBattleData::GetIndex(const Warrior& general, bool remove) const {
  const auto at = std::ranges::find(mWarriorBagList, general);
  const int index = at == mWarriorBagList.end() ? -1 : int(at - mWarriorBagList.begin());
  // With `remove`, returns the index before the general's, but at least 0: 3 becomes 2, and both 0
  // and "not found" become 0. Without it, -1 means "not found".
  return remove ? std::max(index - 1, 0) : index;
}

// --- whole line-ups -----------------------------------------------------------------------------------------------------

void PreBattleData::InitActionList() {
  mWarriorActionList = {};
  mWarriorBackupList.clear();
  mWarriorBagList = UserDataManagerClient::GetWarriorData();
  RemoveWarriorMaterial();
  SortBagList();
}

void PreBattleData::RefreshData(const LineUpMap& lineUp) {
  InitActionList();
  // Taking generals out of the bag ensures that nobody is placed twice. An id that isn't in the
  // bag gives null: an active slot then stays empty, and a backup is skipped, because the backup
  // list must not contain null.
  const auto take = [this](std::int64_t id) { return takeFromBag([id](const Warrior& general) { return general->Id == id; }); };
  for (int slot = 0; slot < MAX_WARRIOR_NUM; ++slot)
    if (const auto* id = lineUp.find(slot)) mWarriorActionList[std::size_t(slot)] = take(*id);
  for (const auto& [position, id] : lineUp)
    if (const auto general = position >= MAX_WARRIOR_NUM ? take(id) : nullptr) mWarriorBackupList.push_back(general);
}

// Fills the line-up with the strongest army for which the player has enough soldiers. The strongest generals stand in the front
// row.
Warrior PreBattleData::AutoOnBattle() {
  InitActionList();
  const auto army = strongestArmy();
  for (std::size_t i = 0; i < army.size(); ++i) {
    // The bag is sorted, so each pass takes the strongest remaining member of the army.
    const auto best = takeFromBag([&](const Warrior& general) { return std::ranges::count(army, general) > 0; });
    if (CheckActionCheckNum()) mWarriorActionList[i] = best;
    else mWarriorBackupList.push_back(best);
  }
  if (!army.empty() || mWarriorBagList.empty()) return leftWithoutSoldiers();
  // No general has enough soldiers. Adds the strongest general, because the player can still recruit soldiers for him.
  return mWarriorActionList[0] = takeFromBag([](const Warrior&) { return true; });
}

// Returns the generals of the strongest army for which the player has enough soldiers. Chooses the generals of one troop type
// (infantry, cavalry, archers…) after another, because each type has its own stock of soldiers.
WarriorList PreBattleData::strongestArmy() const {
  std::map<int, std::map<int, WarriorList>> byTroopType;  // keyed by troop type and ConfigId
  for (const auto& general : mWarriorBagList) byTroopType[rowOf(general).Job][general->ConfigId].push_back(general);
  // The index is the number of generals. With 5 active and 2 backup positions there are 8 lists,
  // for 0 to 7 generals.
  std::vector<std::vector<Army>> bySize(std::size_t(1 + mMaxActionNum + std::min(mMaxBackupNum, MAX_BACKUP_NUM)));
  // The single army without generals is the seed from which all others grow.
  bySize[0] = {{}};
  for (const auto& [job, characters] : byTroopType) {
    const auto needs = [this](const Warrior& general) { return soldiersFor(general); };
    for (const auto& [id, copies] : characters) extendArmies(bySize, copies, needs, soldierArm(job).owned());
    // The next troop type uses another stock, so the soldiers used so far no longer matter: only
    // the strongest army of each size is kept, and its `soldiers` starts at 0 again. Sizes stay
    // separate because a smaller army leaves more positions for later types.
    for (auto& armies : bySize)
      if (!armies.empty()) armies = {{.generals = strongest(armies).generals, .power = strongest(armies).power}};
  }
  std::vector<Army> all;
  for (const auto& armies : bySize) all.insert(all.end(), armies.begin(), armies.end());
  // `all` contains at least the empty army, which is the result if no general has enough soldiers.
  return strongest(all).generals;
}

Warrior PreBattleData::leftWithoutSoldiers() const {
  // The bag is sorted by strength, so this is the strongest general with a ConfigId that isn't in the line-up yet.
  const auto best =
      std::ranges::find_if(mWarriorBagList, [this](const Warrior& general) { return CheckName(general->ConfigId); });
  // Null means that the player needs no hint about missing soldiers.
  if (best == mWarriorBagList.end() || hasSoldiersFor(*best)) return nullptr;
  const auto weaker = [&](const Warrior& placed) { return placed->CombatPower < (*best)->CombatPower; };
  // The general is worth reporting only if there is room for him or if he is stronger than someone
  // in the line-up.
  return CheckActionCheckNum() || std::ranges::any_of(placed(), weaker) ? *best : nullptr;
}

int PreBattleData::soldiersFor(const Warrior& general) const {
  const bool needsThem = mTroops > 0 && soldierArm(rowOf(general).Job).stock;  // siege engines need no soldiers
  return needsThem ? property(general, EPassiveType::兵力) : 0;
}

bool PreBattleData::hasSoldiersFor(const Warrior& general) const {
  const int job = rowOf(general).Job, needed = soldiersFor(general);
  // Adds the soldiers of placed generals with the same troop type, so `general` must not be placed
  // yet. With 1000 in stock and 700 in use, he may need up to 300.
  return needed == 0 || soldierArm(job).owned() >= GetHp(job) + needed;
}

PreBattleData::LineUpMap PreBattleData::lineUpMap() const {
  LineUpMap lineUp;
  int position = 0;
  for (const auto& general : mWarriorActionList) {
    if (general) lineUp[position] = general->Id;
    // Also counts empty slots, so that each general keeps his slot number and the backups start
    // after the last active slot, as RefreshData() expects.
    ++position;
  }
  for (const auto& general : mWarriorBackupList) lineUp[position++] = general->Id;
  return lineUp;
}

// --- moves --------------------------------------------------------------------------------------------------------------

EWarriorAction PreBattleData::areaOf(const Warrior& general) const {
  // Without this check, null would match an empty active slot and be reported as `Action`.
  if (!general) return EWarriorAction::None;
  if (std::ranges::count(mWarriorActionList, general)) return EWarriorAction::Action;
  if (std::ranges::count(mWarriorBackupList, general)) return EWarriorAction::Backup;
  return std::ranges::count(mWarriorBagList, general) ? EWarriorAction::Bag : EWarriorAction::None;
}

// Returns the text for the player if the move isn't allowed, otherwise an empty string. Moves to
// the bag and moves within the same area are never refused.
std::string PreBattleData::refusal(const Warrior& general, EWarriorAction to, int slot) const {
  using enum EWarriorAction;
  const auto from = areaOf(general);
  // Only checked for generals from the bag, because one who is already placed would find his own
  // ConfigId in the line-up.
  const bool twice = from == Bag && !CheckName(general->ConfigId);
  if (to == Backup && from != Backup) {
    if (CheckBackupCheckNum()) return twice ? "Ins_20190829_039" : "";
    const int level = GetUnlockBackupLevel();
    return level < 0 ? "Ins_20190829_040" : Util::StringFormat("BuZhen_01", level);
  }
  if (to != Action || from == Action) return "";
  // A free position is only needed if the slot is empty; otherwise the generals change places and
  // the number stays the same.
  if (!mWarriorActionList.at(std::size_t(slot)) && !CheckActionCheckNum())
    return from == Bag ? "Ins_20190829_039" : "Ins_20190829_051";
  return twice ? "Ins_20190829_040" : "";
}

std::string PreBattleData::move(const Warrior& general, EWarriorAction to, int slot) {
  using enum EWarriorAction;
  const auto from = areaOf(general);
  if (from == None || to == None) return "";
  if (auto why = refusal(general, to, slot); !why.empty()) return why;

  // Must be read before the general is removed. If he isn't in an active slot, the value is past
  // the end, but then `put` doesn't use it.
  const auto oldSlot = int(std::ranges::find(mWarriorActionList, general) - mWarriorActionList.begin());
  const auto put = [this](const Warrior& who, EWarriorAction area, int at) {
    if (area == Action) mWarriorActionList.at(std::size_t(at)) = who;
    else if (area == Backup) mWarriorBackupList.push_back(who);
    else AddBagListItem(who);
  };
  std::erase(mWarriorBagList, general);
  std::erase(mWarriorBackupList, general);
  // The general is now in none of the lists. If he is moved to his own slot, it is therefore
  // empty, and he doesn't change places with himself.
  std::ranges::replace(mWarriorActionList, general, Warrior());
  // If another general is already in the slot, the two generals change places.
  if (const auto displaced = to == Action ? mWarriorActionList.at(std::size_t(slot)) : nullptr) put(displaced, from, oldSlot);
  put(general, to, slot);
  return "";
}

// --- limits and totals --------------------------------------------------------------------------------------------------

WarriorList PreBattleData::placed() const {
  // The result contains no null, so callers can dereference each general.
  WarriorList generals = mWarriorBackupList;
  for (const auto& general : mWarriorActionList)
    if (general) generals.push_back(general);
  return generals;
}

int PreBattleData::GetActionNum() const { return MAX_WARRIOR_NUM - int(std::ranges::count(mWarriorActionList, Warrior())); }

// Returns true if the ConfigId is still free, that is, if no placed general has it.
bool PreBattleData::CheckName(std::int32_t configId) const {
  return std::ranges::none_of(placed(), [=](const Warrior& general) { return general->ConfigId == configId; });
}

bool PreBattleData::CanAdd() const {
  return (CheckActionCheckNum() || CheckBackupCheckNum()) &&
         std::ranges::any_of(mWarriorBagList, std::bind_front(&PreBattleData::canJoinLineUp, this));
}

int PreBattleData::GetUnlockBackupNum() {
  int open = 0;
  for (const auto& row : backupPositionsByLevel())
    if (row.Level <= UserDataManagerClient::GetUserLevel()) open = row.BackupNum;
  return open;
}

// Returns the next level that has a row in the table, or -1 if the player has reached them all.
int PreBattleData::GetUnlockBackupLevel() {
  for (const auto& row : backupPositionsByLevel())
    if (row.Level > UserDataManagerClient::GetUserLevel()) return row.Level;
  return -1;
}

int PreBattleData::GetPower() const {
  return sum(placed(), [](const Warrior& general) { return general->CombatPower; });
}

int PreBattleData::GetHp() const {
  return sum(placed(), [](const Warrior& general) { return property(general, EPassiveType::兵力); });
}

int PreBattleData::GetHp(int job) const {
  return sum(placed(),
             [=](const Warrior& general) { return rowOf(general).Job == job ? property(general, EPassiveType::兵力) : 0; });
}

int PreBattleData::GetWeight() const {
  return sum(placed(), [](const Warrior& general) { return property(general, EPassiveType::负重); });
}

bool PreBattleData::CheckHp() const {
  // Each troop type must suffice on its own: if 500 soldiers of type 1 are needed and 400 are in
  // stock, a surplus of type 2 doesn't help.
  return mTroops == 0 ||
         std::ranges::all_of(std::array{1, 2, 3}, [this](int job) { return soldierArm(job).owned() >= GetHp(job); });
}
