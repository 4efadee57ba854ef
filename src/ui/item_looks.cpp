/*
 * Maps qualities, money types and button types to sprites and colours, and applies them to
 * controls. Qualities go through lookOf(), which tolerates values outside the tables. Buttons go
 * through setButtonEnable(), which keeps the ability to click and the grey look in step.
 */
#include "ui/item_looks.h"

#include <algorithm>

#include "data/tables/items.h"
#include "engine/ui/button.h"
#include "engine/ui/image.h"
#include "engine/ui/text.h"
#include "resources/LoadSpriteManager.h"
#include "ui/UIBase.h"

namespace {

// Ordered by quality, starting with quality 1 at index 0.
constexpr std::array itemFrames{
    "ui_common_icon_djk_bai", "ui_common_icon_djk_lv",    "ui_common_icon_djk_lan",
    "ui_common_icon_djk_zi",  "ui_common_icon_djk_cheng", "ui_common_icon_djk_hong",
};
constexpr std::array warriorFrames{
    "ui_common_icon_wjk_bai", "ui_common_icon_wjk_lv",    "ui_common_icon_wjk_lan",
    "ui_common_icon_wjk_zi",  "ui_common_icon_wjk_cheng", "ui_common_icon_wjk_hong",
};
// Indexed by the quality itself, unlike the frames. Entry 0 repeats entry 1, so quality 0 looks
// like quality 1.
constexpr std::array<ui::Text::Gradient, 7> nameColors{{
    {{255, 255, 255}, {161, 161, 161}},
    {{255, 255, 255}, {161, 161, 161}},
    {{104, 246, 1}, {5, 162, 7}},
    {{0, 193, 255}, {0, 100, 255}},
    {{233, 0, 251}, {109, 0, 202}},
    {{255, 218, 0}, {252, 133, 0}},
    {{255, 128, 112}, {226, 24, 24}},
}};

// Returns the entry with this index. If the index is out of range, returns the first or last entry.
template <class Looks>
const auto& lookOf(const Looks& looks, int index) {
  // Clamps as int before the conversion, since a negative index would turn into a huge
  // std::size_t. The table must not be empty.
  return looks[std::size_t(std::clamp(index, 0, int(looks.size()) - 1))];
}

const char* spriteOf(ButtonType type) {
  switch (type) {
    case ButtonType::yellow1:
    case ButtonType::yellow2:
    case ButtonType::yellow5:
    case ButtonType::yellow8: return "ui/button";
    case ButtonType::green3:
    case ButtonType::green6: return "ui/button_jade";
    default: return "ui/button_plain";
  }
}

// Changes the image on the button's own node and a text found below it; either may be absent.
void setDisabled(Node& button, bool disabled) {
  if (auto* image = button.get<ui::Image>()) {
    image->setHit(!disabled);
    UIBase::ChangeSpriteToGray(*image, disabled);
  }
  if (auto* text = button.getBelow<ui::Text>()) text->setHit(!disabled);
}

}  // namespace

// Quality 3 takes index 2, "ui_common_icon_djk_lan". Quality 0 gets the first frame and quality 9
// the last.
const char* UIDataManager::mItemQuality(int quality) { return lookOf(itemFrames, quality - 1); }
const char* UIDataManager::mWarriorQuality(int quality) { return lookOf(warriorFrames, quality - 1); }

void UIDataManager::SetIconByMoneyType(ui::Image& image, EAwardType type) {
  // For a type without a row, the image keeps its sprite.
  if (const auto* money = ConfigUtil::mResourceItemConfigData[type])
    LoadSpriteManager::Instance().setImageSprite(&image, money->Resource, true);
}

void UIDataManager::setNameColorByItemID(ui::Text& name, std::int32_t id) {
  const auto* item = ConfigUtil::mConfigItemData[id];
  // Only a name that already has a gradient is recoloured; a name in a plain colour stays as it
  // is.
  if (item && name.gradient()) name.setGradient(lookOf(nameColors, item->Quality));
}

void UIDataManager::setButtonEnable(ui::Button& button, bool enable) {
  button.setInteractable(enable);
  setDisabled(button.node(), !enable);
}

// Sets the sprite for the type in both cases, and greys the button only if `enable` is false; with
// true it becomes usable again.
void UIDataManager::SetButtonToGrey(ui::Button& button, ButtonType type, bool enable) {
  if (auto* image = button.node().get<ui::Image>()) image->setSprite(spriteOf(type));
  setButtonEnable(button, enable);
}
