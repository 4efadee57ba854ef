#pragma once
// Measures and shortens texts.
#include <string_view>

namespace ui {
class Text;
}

namespace UIDataManager {

int CalculateLengthOfText(std::string_view message, const ui::Text& text);  // width in points, at the font size of `text`
void StripLengthWithSuffix(std::string_view str, ui::Text& text);           // shows `str`, shortened with "…" if it is too long

}  // namespace UIDataManager
