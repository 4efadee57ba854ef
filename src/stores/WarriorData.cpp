/*
 * Keeps the filtered and sorted list of generals in step with the player's full list. The
 * constructor subscribes to two events of UserDataManager: a changed list rebuilds the shown one
 * through SetScreeningWarList(), while an updated general is replaced in place. The rebuild asks
 * WarriorFilter::admits() about each general and adds the market's rules.
 */
#include "stores/WarriorData.h"

#include <algorithm>

#include "data/level_row.h"
#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "rules/generals.h"

WarriorData::WarriorData() {
  auto& store = UserDataManager::Instance();
  store.warriorsListed.add(scope_, [this] { SetScreeningWarList(); });
  store.warriorUpdated.add(scope_, [this](const Warrior& news) {  // the list isn't sorted again, so generals keep their positions
    // A general whose new data no longer matches the filter stays in the list until the next
    // rebuild.
    for (auto& shown : WarPackShowWarriorData)
      if (shown->Id == news->Id) shown = news;
  });
  SetScreeningWarList();
}

bool WarriorFilter::admits(const CLS_WarriorInfo& warrior) const {
  constexpr int siegeAndMaterial = 4;
  const auto chosen = [](int choice, int value) { return choice == 0 || choice == value; };
  const auto* row = ConfigUtil::mConfigWarriorData[warrior.ConfigId];
  // With materialApart set, a material general of Job 2 matches choice 4 and not choice 2; without
  // it, he matches 2. A general without a table row is rejected.
  return row && chosen(professionalKeyChoose, row->IsMaterial && materialApart ? siegeAndMaterial : row->Job) &&
         chosen(forcesKeyChoose, row->Force) && chosen(starKeyChoose, warrior.Satr);
}

void WarriorData::SetScreeningWarList() {
  const bool onMarket = UIDataManager::CurrentWarrioDataSyste == WarriorPackType::Market;
  WarPackShowWarriorData = UIDataManager::SetWarriorSort(UserDataManager::Instance().WarriorData, true, WarriorMeterialType::All);
  // std::erase_if keeps the order of the remaining generals, so the list needs no second sort.
  std::erase_if(WarPackShowWarriorData, [&](const Warrior& warrior) {
    return !filter.admits(*warrior) || (onMarket && (warrior->Lock || warrior->Binding));
  });
}

int WarriorData::indexOf(std::int64_t id) const {
  const auto at = std::ranges::find(WarPackShowWarriorData, id, [](const Warrior& warrior) { return warrior->Id; });
  return at == WarPackShowWarriorData.end() ? -1 : int(at - WarPackShowWarriorData.begin());
}

OrderedMap<std::int32_t, float> WarriorData::GetBaseProperty(const CLS_WarriorInfo& warrior) {
  const auto own = rules::ownAttributes(warrior, ConfigUtil::mConfigWarriorData[warrior.ConfigId],
                                        ConfigUtil::mConfigWarriorStarData[warrior.ConfigId],
                                        ConfigUtil::mConfigWarriorAdvanceData[warrior.ConfigId],
                                        levelRow(ConfigUtil::mConfigWarriorIntensifyData, warrior.IntensifyId));
  using enum EPassiveType;
  return {{int(攻击), float(own.Atk)},
          {int(防御), float(own.Def)},
          {int(谋略), float(own.Inte)},
          {int(兵力), float(own.Army)},
          {int(攻城), float(own.Break)}};
}
