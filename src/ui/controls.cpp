/*
 * Holds the parts of the controls that need the full UIBase or the sprite loader. A control enters
 * itself in its owner's list when it is constructed, and bind() later gives it its node and
 * component. Texts and images are then shown through that component, so show() and say() need a
 * bound control.
 */
#include "ui/controls.h"

#include <typeindex>
#include <unordered_map>

#include "net/current_request.h"
#include "resources/LoadSpriteManager.h"
#include "ui/UIBase.h"

// The owner stores a bare pointer, which is why controls can't be copied and must live as members
// of their screen.
ControlBase::ControlBase(UIBase* owner, std::string_view path) : path_(path) { owner->controls_.push_back(this); }

void ControlBase::setOpen(bool open) const {
  // A background refresh thus leaves a panel open or closed as the player last had it.
  if (!isBackgroundRefresh()) setActive(open);
}

std::string_view controlKind(const std::type_info& component) {
  static const std::unordered_map<std::type_index, std::string_view> kinds{
      {typeid(ui::Text), "text"},         {typeid(ui::Image), "image"},       {typeid(ui::RawImage), "raw"},
      {typeid(ui::Button), "button"},     {typeid(ui::Toggle), "toggle"},     {typeid(ui::Input), "input"},
      {typeid(ui::Slider), "slider"},     {typeid(ui::Dropdown), "dropdown"}, {typeid(ui::Scrollbar), "scrollbar"},
      {typeid(ui::ScrollView), "scroll"},
  };
  const auto kind = kinds.find(component);
  // A component type without an entry counts as a plain group, so a new kind of control needs a
  // line in the table.
  return kind == kinds.end() ? "group" : kind->second;
}

void Text::show(std::string text) const { (*this)->setText(std::move(text)); }
void Text::say(std::string_view key) const { show(LanguageManager::GetTextByKey(key)); }

void Image::show(std::string_view sprite, bool nativeSize, bool gray) const {
  LoadSpriteManager::Instance().setImageSprite(get(), sprite, nativeSize, gray);
}

// This list must match the extern declarations in controls.h: a type declared there but left out
// here fails to link.
template class Control<ui::Text>;
template class Control<ui::Image>;
template class Control<ui::RawImage>;
template class Control<ui::Button>;
template class Control<ui::Toggle>;
template class Control<ui::Input>;
template class Control<ui::Slider>;
template class Control<ui::Scrollbar>;
template class Control<ui::Dropdown>;
template class Control<ui::ScrollView>;
