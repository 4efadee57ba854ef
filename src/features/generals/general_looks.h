#pragma once
// Sprites, colours and texts that show a general's properties.
#include <string>
#include <string_view>

#include "engine/color.h"

const char* GetWarriorQualificationFrameBgNameByQuailty(int quality);  // sprite name; empty if this quality has none
const char* getIconStringByForceType(int force);
Color QualityTxtColor(int quality);
const char* auraOf(int quality);  // effect around a general of this quality; null if there is none

std::string packCountText(int generals);     // such as "12/50"; the first number is red if it exceeds the maximum
std::string textsOf(std::string_view keys);  // returns the texts for text keys that are separated by "|"
