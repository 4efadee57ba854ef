/*
 * Turns bond records into display text by joining them with the bond and general tables. The
 * records tell which members the player has; names, quality and bonuses come from the tables.
 */
#include "features/generals/bonds.h"

#include <fmt/format.h>

#include <algorithm>
#include <map>

#include "data/LanguageManager.h"
#include "data/tables/warriors.h"
#include "engine/split.h"
#include "engine/ui/text.h"
#include "ui/TextColorManager.h"

std::vector<CLS_WarriorCollect> bondsOf(const CLS_WarriorInfo& general) {
  std::vector<CLS_WarriorCollect> bonds;
  for (const auto& [id, bond] : general.DictWarriorCollect) bonds.push_back(bond);
  // Sorting by id makes the order independent of how the dictionary stores its entries.
  std::ranges::sort(bonds, {}, &CLS_WarriorCollect::CollectId);
  return bonds;
}

void showBondName(ui::Text& text, const CLS_WarriorCollect& bond) {
  const auto* row = ConfigUtil::mConfigWarriorCollectData[bond.CollectId];
  // For an unknown bond the text is emptied and its colour stays as it was.
  text.setText(row ? LanguageManager::GetTextByKey(row->CollectName1) : "");
  if (row) text.setColor(TextColorManager::GetColorByQuality(row->Quality));
}

std::string bondMembers(const CLS_WarriorCollect& bond) {
  // The ordered map lists the members by ascending id. A member without a config row is left out,
  // and its comma with it.
  std::map<std::int32_t, bool> members;
  for (const auto& [id, owned] : bond.DictHas) members[id] = owned;
  std::string names;
  for (const auto& [id, owned] : members)
    if (const auto* member = ConfigUtil::mConfigWarriorData[id])
      names += fmt::format("{}<color=#{}>{}</color>", names.empty() ? "" : ", ", owned ? "fbd69b" : "ffffff",
                           LanguageManager::GetTextByKey(member->Name));
  return fmt::format("{} {} {}", LanguageManager::GetTextByKey("LangWarrior_59"), names,
                     LanguageManager::GetTextByKey("LangWarrior_82"));
}

std::vector<std::string> bondBonuses(const CLS_WarriorCollect& bond) {
  constexpr std::size_t most = 4;
  const auto* row = ConfigUtil::mConfigWarriorCollectData[bond.CollectId];
  if (!row) return {};
  std::map<int, int> gains;
  // A text such as "1_50|2_30" gives attribute 1 a bonus of 50 and attribute 2 a bonus of 30.
  // Entries that don't consist of two numbers are skipped, and a repeated attribute keeps its last
  // value.
  for (const auto entry : split(row->CollectData, '|'))
    if (const auto pair = splitInts(entry, '_'); pair.size() == 2) gains[pair[0]] = pair[1];

  // One missing member is enough to leave all lines without highlight.
  const bool complete = std::ranges::all_of(bond.DictHas, [](const auto& member) { return member.second; });
  std::vector<std::string> lines;
  for (const auto& [attribute, value] : gains) {
    const auto line = fmt::format("{}  +{}", LanguageManager::GetTextByKey(fmt::format("Attribute_{}", attribute)), value);
    // `gains` is ordered by attribute number, so if there are more than four bonuses, those with
    // the lowest numbers are shown.
    if (lines.size() < most) lines.push_back(complete ? fmt::format("<color=#9cf33f>{}</color>", line) : line);
  }
  return lines;
}
