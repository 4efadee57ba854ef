#pragma once
// The sprites, colours and texts by which the general screens tell what kind of general somebody is.
#include <string>
#include <string_view>

#include "engine/color.h"

const char* GetWarriorQualificationFrameBgNameByQuailty(int quality);  // a sprite; empty where there is none
const char* getIconStringByForceType(int force);
Color QualityTxtColor(int quality);
const char* auraOf(int quality);  // the effect about him; none about common men

std::string packCountText(int generals);     // of as many as there is room for; red where they are more
std::string textsOf(std::string_view keys);  // "a|b": their texts beside each other; what is no key is left out
