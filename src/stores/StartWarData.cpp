/*
 * Turns the text of a battle's conditions into a map from condition to required count, then checks
 * generals against that map. SetFightingCond() replaces the previous conditions, even if the new
 * text sets none.
 */
#include "stores/StartWarData.h"

#include <algorithm>

#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "engine/log.h"
#include "engine/split.h"

bool StartWarData::Condition::isMetBy(const CLS_WarriorInfo& general) const {
  const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
  if (!row) return false;
  // Quality is a minimum, whereas job and id must match exactly.
  return (kind == Job && row->Job == value) || (kind == Quality && row->Quality >= value) ||
         (kind == General && row->Id == value);
}

void StartWarData::SetFightingCond(std::string_view text) {
  CondNum.clear();
  if (text == "0") return;
  for (const auto item : split(text, '|')) {
    // Repeated conditions add up: "1_2_1|1_2_1" requires two generals with job 2.
    if (const auto numbers = splitInts(item, '_'); numbers.size() == 3) CondNum[{numbers[0], numbers[1]}] += numbers[2];
    else logs::warning("ignored the line-up condition \"{}\", because its format isn't kind_value_count", item);
  }
}

bool StartWarData::CondYes() const {
  return std::ranges::all_of(CondNum, [](const auto& demand) {
    // Entries with Id 0 don't count. One general can count towards several conditions.
    const auto counts = [&](const Warrior& general) { return general->Id != 0 && demand.first.isMetBy(*general); };
    return std::ranges::count_if(UIDataManager::GetWarDataList(), counts) >= demand.second;
  });
}

bool StartWarData::JudgeCurItemCondConf(const CLS_WarriorInfo& warData) const {
  return !GetSpecial() || std::ranges::any_of(CondNum, [&](const auto& demand) { return demand.first.isMetBy(warData); });
}
