/*
 * Turns the state of an award into a button and caption, and progress into a coloured text.
 */
#include "ui/claims.h"

#include <fmt/format.h>

#include "app/CommonTool.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

void showClaimButton(const Button& button, const Text& caption, EGetState state) {
  // Indexed by the value of EGetState, so the order must follow the enum: 已领取 is 2 and takes
  // "SeasonActivity_14".
  constexpr const char* captions[]{"SeasonActivity_13", "SeasonActivity_15", "SeasonActivity_14"};
  CommonTool::SetString(*caption, captions[int(state)]);
  UIDataManager::SetButtonToGrey(*button, ButtonType::yellow5, state == EGetState::可领取);
}

// 3 of 5 falls short and gets a red 3, while 5 of 5 gets a white 5.
std::string amountOf(std::int64_t has, std::int64_t needed) { return amountOf(has, needed, has < needed); }

std::string amountOf(std::int64_t has, std::int64_t of, bool fallsShort) {
  return fmt::format(
      "{}/{}", TextColorManager::GetHtmlColorStringByIndex(fallsShort ? textColor::red : textColor::white, std::to_string(has)),
      of);
}
