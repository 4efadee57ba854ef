#pragma once
// Texts by the room that they take.
#include <string_view>

namespace ui {
class Text;
}

namespace UIDataManager {

int CalculateLengthOfText(std::string_view message, const ui::Text& text);  // points, in the font and size of `text`
void StripLengthWithSuffix(std::string_view str, ui::Text& text);           // shows what fits, and "…" for the rest

}  // namespace UIDataManager
