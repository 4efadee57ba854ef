#pragma once
// What a piece of equipment is worth, line by line, as its tips and the pages about it list it. Lines end with a break.
#include <cstdint>
#include <string>
#include <vector>

struct CLS_EquipInfo;
struct CLS_EquipSuffix;
struct ConfigEquip;
enum class EPassiveType;

namespace equipTexts {

const char* kind(std::int32_t equipType);       // a text key; empty for what is no equipment
const char* valueName(EPassiveType attribute);  // of the base values; empty for others

// By another's side a piece shows which of the two is better.
std::string baseLines(const CLS_EquipInfo& equip, const CLS_EquipInfo* other = nullptr);
std::string rangeLines(const ConfigEquip& row);            // of a piece that isn't rolled yet
std::vector<int> affixLevels(const CLS_EquipInfo& equip);  // each gives it one more, as far as it can rise
std::string affixLines(const CLS_EquipInfo& equip);        // and when the next ones open

std::string affix(const CLS_EquipSuffix& affix);  // in the colour of its quality; empty where there is none

std::string withoutLastBreak(std::string lines);

}  // namespace equipTexts
