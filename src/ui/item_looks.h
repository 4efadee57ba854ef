#pragma once
// The look of items and buttons by quality, currency and type.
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
const char* mItemQuality(int quality);     // frame of an item, from 1 (white) to 6 (red)
const char* mWarriorQuality(int quality);  // frame of a general

void SetIconByMoneyType(ui::Image& image, EAwardType type);
void setNameColorByItemID(ui::Text& name, std::int32_t id);  // only changes names that have a gradient

// A disabled button is gray and ignores taps.
void setButtonEnable(ui::Button& button, bool enable);
void SetButtonToGrey(ui::Button& button, ButtonType type, bool enable);  // also sets the look of the button's type

}  // namespace UIDataManager
