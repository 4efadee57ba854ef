/*
 * Looks up text colours in two lists: small indices address the general list directly, and indices
 * from 100 to 199 are converted to a slot in the button list. Qualities go through a table of
 * general indices.
 */
#include "ui/TextColorManager.h"

#include <fmt/format.h>

#include <algorithm>
#include <array>

namespace {

constexpr std::array<Color, 23> colorList{{
    {255, 255, 255}, {255, 255, 255}, {150, 150, 150}, {255, 243, 203}, {251, 214, 155}, {255, 185, 107},
    {198, 214, 249}, {106, 213, 248}, {59, 174, 255},  {69, 255, 248},  {156, 243, 63},  {254, 47, 47},
    {242, 64, 244},  {65, 34, 2},     {0, 0, 0},       {19, 55, 23},    {2, 36, 65},     {107, 107, 107},
    {134, 139, 182}, {48, 38, 58},    {224, 179, 99},  {98, 81, 50},    {255, 215, 0},
}};

// GetColorByIndex() returns these colours for the indices 101, 110, 111, 120, 121 and so on, up to 161.
constexpr std::array<Color, 13> buttonColorList{{
    {255, 255, 255},
    {255, 255, 255},
    {136, 135, 137},
    {255, 255, 255},
    {134, 139, 182},
    {255, 234, 193},
    {158, 161, 197},
    {65, 34, 2},
    {65, 34, 2},
    {255, 251, 238},
    {233, 210, 158},
    {65, 34, 2},
    {65, 34, 2},
}};

// Indices into colorList, not colours: quality 2 gives index 10, which is green.
constexpr std::array qualityColors{1, 1, 10, 8, 12, 5, 11};

}  // namespace

Color TextColorManager::GetColorByIndex(int index) {
  if (index >= 0 && index < int(colorList.size())) return colorList[index];
  if (index < 100 || index >= 200) return Color::white;
  // The tens choose a pair and the last digit's parity the colour within it: 110 gives 2 + 0 - 1 =
  // 1, and 111 gives slot 2. For 100 the result is -1, so the check below returns white.
  const int slot = 2 * ((index - 100) / 10) + index % 2 - 1;
  return slot >= 0 && slot < int(buttonColorList.size()) ? buttonColorList[slot] : Color::white;
}

Color TextColorManager::GetColorByQuality(int quality) {
  // Qualities outside the table use its nearest end, so 9 counts as 6.
  return colorList[qualityColors[std::clamp(quality, 0, int(qualityColors.size()) - 1)]];
}

std::string TextColorManager::GetHtmlColorStringByIndex(int index, std::string_view text) {
  if (text.empty()) return {};
  return fmt::format("<color=#{}>{}</color>", GetHtmlColorString(GetColorByIndex(index)), text);
}
