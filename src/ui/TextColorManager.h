#pragma once
// The game's text colours, by number and by quality.
#include <string>
#include <string_view>

#include "engine/color.h"

namespace textColor {  // the numbers of those that most texts have
inline constexpr int white = 1, gray = 2, cream = 3, sand = 4, green = 10, red = 11, dim = 17;
}

class TextColorManager {
public:
  static Color GetColorByIndex(int index);  // white where there is none
  static Color GetColorByQuality(int quality);
  static std::string GetColorStringByQuality(int quality) { return GetHtmlColorString(GetColorByQuality(quality)); }
  static std::string GetHtmlColorString(Color color) { return color.hex(); }       // "RRGGBBAA"
  static std::string GetHtmlColorStringByIndex(int index, std::string_view text);  // the text, in its colour tag
};
