/*
 * Builds the rich text for equipment tooltips out of a piece's record and its table rows. The
 * table baseValues drives the base lines, the range lines and the names of values, so these agree
 * on attributes, labels and order. The affix lines list the affixes that the piece has, followed
 * by the levels at which further ones unlock. Each line carries its own break, and
 * withoutLastBreak() trims the end of a finished text.
 */
#include "ui/equip_texts.h"

#include <fmt/format.h>

#include <algorithm>

#include "app/Util.h"
#include "app/combat_property.h"
#include "data/global_constants.h"
#include "data/tables/items.h"
#include "engine/split.h"
#include "protocol/core/WarriorRecords.h"
#include "ui/TextColorManager.h"

using LanguageManager::GetTextByKey;

namespace {

struct BaseValue {
  EPassiveType attribute;
  const char *label, *rangeLabel;
  // A pointer to the column, so that one loop can read a different column of the row for each
  // attribute.
  std::string ConfigEquip::* range;  // lowest and highest value: "low|high"
};
// The order here is the order of the lines in the texts.
const BaseValue baseValues[]{
    {EPassiveType::攻击, "Equip_info_attack", "LangIns_298", &ConfigEquip::Atk},
    {EPassiveType::防御, "Equip_info_defence", "LangIns_299", &ConfigEquip::Def},
    {EPassiveType::谋略, "Equip_info_clevers", "LangIns_301", &ConfigEquip::Inte},
    {EPassiveType::兵力, "Equip_info_soldier", "LangIns_300", &ConfigEquip::Army},
    {EPassiveType::攻城, "攻城", "LangIns_302", &ConfigEquip::Break},
};

bool isShare(std::int32_t passiveType) {  // true if the value is a share in 1/10000: 500 means 5%
  return passiveType == 131 || passiveType == 132 || (passiveType >= 201 && passiveType <= 206) || passiveType == 211 ||
         passiveType == 212 || passiveType == 702 || (passiveType >= 705 && passiveType <= 709);
}

}  // namespace

// --- names --------------------------------------------------------------------------------------------------------------

const char* equipTexts::kind(std::int32_t equipType) {
  switch (equipType) {
    case 1: return "主角武器";
    case 2: return "主角铠甲";
    case 3: return "主角头盔";
    case 4: return "主角战靴";
    case 5: return "主角马鞍";
    case 6: return "主角军印";
    case 7: return "主角时装";
    case 11: return "武将武器";
    case 12: return "武将头盔";
    case 13: return "武将铠甲";
    case 14: return "武将战靴";
    case 81: return "神装武器";
    case 82: return "神装头盔";
    case 83: return "神装铠甲";
    case 84: return "神装战靴";
    default: return "";
  }
}

const char* equipTexts::valueName(EPassiveType attribute) {
  // Finds the entry by its attribute; those that aren't base values have none.
  const auto value = std::ranges::find(baseValues, attribute, &BaseValue::attribute);
  return value == std::end(baseValues) ? "" : value->label;
}

// --- base values --------------------------------------------------------------------------------------------------------

std::string equipTexts::baseLines(const CLS_EquipInfo& equip, const CLS_EquipInfo* other) {
  std::string lines;
  for (const auto& value : baseValues) {
    const auto id = std::int32_t(value.attribute);
    const float own =
        Util::GetCombatProperty(id, equip.CombatPropertyBase) + Util::GetCombatProperty(id, equip.CombatPropertyIntensify);
    // A value that the piece lacks gets no line, even if `other` has it.
    if (own == 0) continue;
    // Without `other`, the value is compared with itself, so no arrow appears. With a base of 50
    // and an enhancement of 10, the piece counts 60 and gets an upward arrow against a base of 55.
    const float others = other ? Util::GetCombatProperty(id, other->CombatPropertyBase) : own;
    const char* mark = others < own ? "  <color=#9CF33F>▲</color>" : others > own ? "  <color=#FE2F2F>▼</color>" : "";
    lines += GetTextByKey(value.label) + formatText(" +{0:0.00}", own) + mark + "\n";
  }
  return lines;
}

std::string equipTexts::rangeLines(const ConfigEquip& row) {
  std::string lines;
  for (const auto& value : baseValues) {
    const auto& range = row.*value.range;
    // For "120|180" the bar is at 3, which gives "120" and "180". Without a bar, find() returns
    // npos; min() cuts it to the size, so `high` becomes empty and the line is left out.
    const auto bar = std::min(range.find('|'), range.size());
    const auto low = range.substr(0, bar), high = range.substr(std::min(bar + 1, range.size()));
    if (!high.empty() && high != "0") lines += Util::StringFormat(value.rangeLabel, low, high) + "\n";
  }
  return lines;
}

// --- affixes ------------------------------------------------------------------------------------------------------------

std::string equipTexts::affix(const CLS_EquipSuffix& affix, bool twoDecimals) {
  const auto* row = ConfigUtil::mConfigEquipSuffixData[affix.ConfigId];
  // Callers that add a line break must check for this empty result themselves, as affixLines()
  // does.
  if (!row || affix.SuffixValue <= 0) return "";
  double value = affix.SuffixValue;
  // The two rage attributes are stored in another scale than the one shown, so a global constant
  // converts them.
  if (affix.PassiveType == std::int32_t(EPassiveType::出场怒气))
    value *= UIDataManager::constant(EGlobalId::初始怒气显示系数, 1.0);
  if (affix.PassiveType == std::int32_t(EPassiveType::怒气恢复))
    value *= UIDataManager::constant(EGlobalId::怒气恢复显示系数, 1.0);
  const bool share = isShare(affix.PassiveType);
  // A share of 500 becomes "5.00%". A plain 5 becomes "5.00", or " 5" without decimals.
  const auto number = share         ? formatText("{0:0.00}%", value / 100)
                      : twoDecimals ? formatText("{0:0.00}", value)
                                    : " " + numberText(affix.SuffixValue);
  // Affixes of quality 5 have a colour of their own.
  const auto color = row->Quality == 5 ? "EDB75B" : TextColorManager::GetColorStringByQuality(row->Quality);
  return fmt::format("<color=#{}>{} +{}</color>", color, GetTextByKey(row->Name), number);
}

std::vector<int> equipTexts::affixLevels(const CLS_EquipInfo& equip) {
  auto levels = splitInts(UIDataManager::GetGlobalConfigData(EGlobalId::装备强化词条开启等级), '|');
  // min() keeps resize() from lengthening the list, which would add levels of 0.
  levels.resize(std::min(levels.size(), std::size_t(UIDataManager::constant(EGlobalId::装备强化最多开启词条数))));
  const auto* row = ConfigUtil::mConfigEquipData.find(equip.ConfigId);
  // From the levels 5, 10 and 15, a limit of 2 leaves 5 and 10, and an IntensifyMax of 8 then
  // leaves only 5. Without a table row, no level is removed here.
  std::erase_if(levels, [row](int level) { return row && level > row->IntensifyMax; });
  return levels;
}

std::string equipTexts::affixLines(const CLS_EquipInfo& equip) {
  std::string lines;
  for (const auto* affixes : {&equip.ListSuffix, &equip.ListSuffix2})
    for (const auto& one : *affixes) {
      const auto* row = ConfigUtil::mConfigEquipSuffixData[one.ConfigId];
      const bool listed = row && row->Quality >= 2 && row->Quality <= 6;  // affixes of quality 1 aren't listed
      // affix() returns "" for a value of 0, which would leave a blank line without this check.
      if (listed && one.SuffixValue > 0) lines += affix(one) + "\n";
    }
  const auto levels = affixLevels(equip);
  // Affixes in ListSuffix2 fill the slots from the first on. With one affix and the levels 5, 10
  // and 15, the lines name 10 and 15. The affixes in ListSuffix take up no slot.
  for (std::size_t slot = equip.ListSuffix2.size(); slot < levels.size(); ++slot)
    lines += fmt::format("<color=#b59f7a>{}</color>\n", Util::StringFormat("tips_warrior_equip_01", levels[slot]));
  return lines;
}

std::string equipTexts::withoutLastBreak(std::string lines) {
  // Removes the last byte whatever it is, so the text must end with a line break or be empty.
  if (!lines.empty()) lines.pop_back();
  return lines;
}
