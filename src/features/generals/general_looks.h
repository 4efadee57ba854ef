#pragma once
// Sprites, colours and texts that show a general's properties.
#include <string>
#include <string_view>

#include "engine/color.h"

const char* GetWarriorQualificationFrameBgNameByQuailty(int quality);  // name of a sprite, or an empty text
const char* getIconStringByForceType(int force);
Color QualityTxtColor(int quality);
const char* auraOf(int quality);  // name of the effect around a general of this quality; null for the lowest quality

std::string packCountText(int generals);  // number and maximum, such as "12/50". Red if the player has more generals than allowed
std::string textsOf(std::string_view keys);  // joins the texts of keys such as "a|b". Unknown keys are left out
