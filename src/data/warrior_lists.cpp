/*
 * Moves generals between the player's list and a second list of removed ones, and sorts generals
 * for display. The second list belongs to the account and exists separately for each purpose.
 * CurrentWarrioDataSyste selects it, so this variable must have the same value when a general is
 * removed and when he is put back or forgotten. Changes are announced with GeneralsChanged.
 */
#include "data/warrior_lists.h"

#include <algorithm>
#include <tuple>

#include "data/account.h"
#include "data/player_news.h"
#include "data/tables/warriors.h"

namespace {

struct TakenOut {
  OrderedMap<WarriorPackType, WarriorList> byPack;
};

// `pack` is the purpose for which the player chooses generals. Returns true if the chosen generals disappear from his list.
bool takesGeneralsOut(WarriorPackType pack) {
  using enum WarriorPackType;
  return pack == StartWarSystem || pack == RecruitSystem || pack == Market || pack == HireWar;
}

WarriorList& takenOut() { return account<TakenOut>().byPack[UIDataManager::CurrentWarrioDataSyste]; }

WarriorList::const_iterator find(const WarriorList& warriors, std::int64_t id) {
  return std::ranges::find(warriors, id, [](const Warrior& warrior) { return warrior->Id; });
}

int materialOf(const ConfigWarrior* row) { return row ? row->IsMaterial : 0; }

}  // namespace

const WarriorList& UIDataManager::GetWarDataList() { return takenOut(); }

void UIDataManager::AddNoShowWarData(const Warrior& warrior) {
  if (!takesGeneralsOut(CurrentWarrioDataSyste)) return;
  auto& out = takenOut();
  // A general who is removed twice gets one entry. He is stored here before the erase below,
  // because `warrior` may refer to an element of the player's list.
  if (find(out, warrior->Id) == out.end()) out.push_back(warrior);
  auto& store = UserDataManager::Instance();
  if (const auto listed = find(store.WarriorData, warrior->Id); listed != store.WarriorData.end())
    store.WarriorData.erase(listed);
  store.warriorsListed();
  notifyChanged<GeneralsChanged>();
}

void UIDataManager::DeleteNoShowWarData(std::int64_t id) {
  auto& store = UserDataManager::Instance();
  // A general who is already in the player's list must not be added a second time.
  if (GetAWarriorData(id)) return;
  auto& out = takenOut();
  if (const auto warrior = find(out, id); warrior != out.end()) {
    const auto* newest = store.warriors.find(id);  // newer data, because the server may have changed the general in the meantime
    store.WarriorData.push_back(newest ? *newest : *warrior);
    // The erase comes last, because `warrior` points into this list and may still be read in the
    // line above.
    out.erase(warrior);
  }
  store.warriorsListed();
  notifyChanged<GeneralsChanged>();
}

void UIDataManager::ClearNoShowWarData() {
  takenOut().clear();
  notifyChanged<GeneralsChanged>();
}

Warrior UIDataManager::GetAWarriorData(std::int64_t id) {
  const auto& pack = UserDataManager::Instance().WarriorData;
  const auto warrior = find(pack, id);
  return warrior == pack.end() ? nullptr : *warrior;
}

bool UIDataManager::hasFighterBesides(const std::vector<std::int64_t>& without) {
  return std::ranges::any_of(UserDataManager::Instance().WarriorData, [&without](const Warrior& one) {
    const auto* row = ConfigUtil::mConfigWarriorData[one->ConfigId];
    // A general without a row doesn't count as a fighter here, although SetWarriorSort() treats
    // him as one who isn't upgrade material.
    return row && row->IsMaterial == 0 && std::ranges::count(without, one->Id) == 0;
  });
}

WarriorList UIDataManager::SetWarriorSort(const WarriorList& warriors, bool showMeterial, WarriorMeterialType meterialType) {
  struct Placed {
    Warrior warrior;
    int material, quality;
  };
  std::vector<Placed> generals, materials;
  for (const auto& warrior : warriors) {
    const auto* row = ConfigUtil::mConfigWarriorData[warrior->ConfigId];
    const Placed placed{warrior, materialOf(row), row ? row->Quality : 0};
    // The enum's numbers are compared with the column IsMaterial, so Experience selects 1 and
    // LStar selects 2. Changing the order of the enum would break this.
    const bool wanted = meterialType == WarriorMeterialType::All || placed.material == int(meterialType);
    // Generals who aren't upgrade material are kept whatever `meterialType` is. Locked material
    // joins their group, so it is sorted to the front with the other locked ones.
    if (placed.material == 0) generals.push_back(placed);
    else if (showMeterial && wanted) (warrior->Lock ? generals : materials).push_back(placed);
  }
  std::ranges::stable_sort(generals, std::greater(), [](const Placed& general) {
    const auto& warrior = *general.warrior;
    // The values are compared from left to right, highest first: a locked general of quality 3
    // comes before an unlocked one of quality 5.
    return std::tuple(warrior.Lock, general.quality, warrior.Satr, warrior.Level, std::string_view(warrior.MarkName));
  });
  std::ranges::stable_sort(materials, std::greater(),
                           [](const Placed& material) { return std::pair(material.material, material.warrior->Level); });

  WarriorList sorted;
  for (const auto* group : {&generals, &materials})
    for (const auto& placed : *group) sorted.push_back(placed.warrior);
  return sorted;
}
