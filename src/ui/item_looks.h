#pragma once
// Sprites and colours of items, generals, currencies and buttons.
#include <array>
#include <cstdint>

#include "engine/node.h"
#include "protocol/core/ItemRecords.h"

namespace ui {
class Button;
class Image;
class Text;
}  // namespace ui

enum class ButtonType { yellow1 = 1, yellow2, green3, blue4, yellow5, green6, gray7, yellow8 };

namespace UIDataManager {

inline constexpr int Max_QualityNum = 6;
const char* mItemQuality(int quality);     // frame sprite for an item; quality 1 is white, 6 is red
const char* mWarriorQuality(int quality);  // frame sprite for a general

void SetIconByMoneyType(ui::Image& image, EAwardType type);
void setNameColorByItemID(ui::Text& name, std::int32_t id);  // uses the colours of the item's quality, if the text has a gradient

// A disabled button is gray and ignores taps.
void setButtonEnable(ui::Button& button, bool enable);
void SetButtonToGrey(ui::Button& button, ButtonType type, bool enable);  // also sets the sprite for the type of button

}  // namespace UIDataManager
