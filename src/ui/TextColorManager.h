#pragma once
// Returns the game's text colours, by index or by the quality of an item or general.
#include <string>
#include <string_view>

#include "engine/color.h"

namespace textColor {  // indices of the most common colours
inline constexpr int white = 1, gray = 2, cream = 3, sand = 4, green = 10, red = 11, dim = 17;
}

class TextColorManager {
public:
  static Color GetColorByIndex(int index);  // white if the index is unknown
  static Color GetColorByQuality(int quality);
  static std::string GetColorStringByQuality(int quality) { return GetHtmlColorString(GetColorByQuality(quality)); }
  static std::string GetHtmlColorString(Color color) { return color.hex(); }       // "RRGGBBAA"
  static std::string GetHtmlColorStringByIndex(int index, std::string_view text);  // returns the text in a colour tag
};
