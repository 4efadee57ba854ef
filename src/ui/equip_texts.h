#pragma once
// Texts about a piece of equipment, for tips and pages. Each line ends with a line break.
#include <cstdint>
#include <string>
#include <vector>

struct CLS_EquipInfo;
struct CLS_EquipSuffix;
struct ConfigEquip;
enum class EPassiveType;

namespace equipTexts {

const char* kind(std::int32_t equipType);       // a text key; "" if it isn't equipment
const char* valueName(EPassiveType attribute);  // the name of a base value; "" for other attributes

// With `other`, arrows show which of the two pieces is better.
std::string baseLines(const CLS_EquipInfo& equip, const CLS_EquipInfo* other = nullptr);
std::string rangeLines(const ConfigEquip& row);            // the possible values of a piece
std::vector<int> affixLevels(const CLS_EquipInfo& equip);  // the enhancement levels that each unlock one more affix
std::string affixLines(const CLS_EquipInfo& equip);        // the affixes, and the levels that unlock more

std::string affix(const CLS_EquipSuffix& affix);  // in the colour of its quality; "" without an affix

std::string withoutLastBreak(std::string lines);

}  // namespace equipTexts
