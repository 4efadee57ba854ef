#pragma once
// Texts about a piece of equipment. Each line of baseLines(), rangeLines() and affixLines() ends with a line break.
#include <cstdint>
#include <string>
#include <vector>

struct CLS_EquipInfo;
struct CLS_EquipSuffix;
struct ConfigEquip;
enum class EPassiveType;

namespace equipTexts {

const char* kind(std::int32_t equipType);       // text key for a type of equipment; "" if the type is unknown
const char* valueName(EPassiveType attribute);  // text key for the name of a base value; "" for other attributes

// The base values of `equip`, including its enhancement. If `other` is given, an arrow marks each value that is higher or lower
// than that of `other`. The enhancement of `other` doesn't count.
std::string baseLines(const CLS_EquipInfo& equip, const CLS_EquipInfo* other = nullptr);
std::string rangeLines(const ConfigEquip& row);            // the lowest and highest possible base values
std::vector<int> affixLevels(const CLS_EquipInfo& equip);  // enhancement levels; each unlocks one more affix
std::string affixLines(const CLS_EquipInfo& equip);        // the affixes, and the levels that unlock further affixes

// Returns the affix's name and value, in the colour of its quality, or "" if the value is 0. If `twoDecimals` is false, a value
// that isn't a percentage is written as "+ 5" instead of "+5.00".
std::string affix(const CLS_EquipSuffix& affix, bool twoDecimals = true);

std::string withoutLastBreak(std::string lines);

}  // namespace equipTexts
