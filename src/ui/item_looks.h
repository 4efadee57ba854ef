#pragma once
// How items and buttons look, by quality and by use.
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
const char* mItemQuality(int quality);     // sprite of an item's frame, 1 white to 6 red
const char* mWarriorQuality(int quality);  // of a general's

void SetIconByMoneyType(ui::Image& image, EAwardType type);
void setNameColorByItemID(ui::Text& name, std::int32_t id);  // where it has a gradient: the item's colours

// A button that can't be used is grey and deaf.
void setButtonEnable(ui::Button& button, bool enable);
void SetButtonToGrey(ui::Button& button, ButtonType type, bool enable);  // in the look of its type

}  // namespace UIDataManager
