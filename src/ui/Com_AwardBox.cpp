/*
 * Shows a chest according to its claim state and handles taps on it. LoadData() stores the state
 * and the awards, which the label's colour and the tap handler read later.
 */
#include "ui/Com_AwardBox.h"

#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"

using enum EGetState;

void Com_AwardBox::OnLoadedUIObj() {
  Txt_Des.setActive(false);
  setOnClick([this] { OnAwardBoxClick(); }, node());
}

void Com_AwardBox::LoadData(EGetState state, std::string awards) {
  AwardState = state;
  _awardStr = std::move(awards);
  // The effect takes the place of the image while the awards can be claimed.
  _effect.setActive(state == 可领取);
  _boxImage.setActive(state != 可领取);
  _boxImage.show(state == 已领取 ? "ui_icon_sectionbox_31" : "ui_icon_sectionbox_02", false, state == 不可领取);
}

void Com_AwardBox::LoadNum(std::int64_t threshold) { setLabel(std::to_string(threshold)); }

void Com_AwardBox::setLabel(std::string text) {
  Txt_Des.setActive(true);
  Txt_Des.show(std::move(text));
  // The colour is chosen here only, so set the label again after LoadData() changes the state.
  Txt_Des->setColor(TextColorManager::GetColorByIndex(AwardState == 可领取   ? textColor::green
                                                      : AwardState == 已领取 ? textColor::gray
                                                                             : textColor::white));
}

void Com_AwardBox::OnAwardBoxClick() {
  if (AwardState != 可领取) MainManager::OpenUI().OpenAwardBox(_awardStr);
  // Runs a copy, so the callback may replace HandleBoxClick.
  if (const auto owner = HandleBoxClick) owner();
}
