/*
 * Splits a string of text keys at "|" and shows a row for each: "a|b" gives two rows, with
 * pictures ui_gcwf_bg01 and ui_gcwf_bg02.
 */
#include "features/activities/SiegeRules.h"

#include "engine/split.h"

void SolGongItem::SetData(int index, const std::string& key) {
  Img_bg.show("ui_gcwf_bg0" + std::to_string(index + 1));
  Txt_Dec.say(key);
}

void SiegeRules::CreateGongChengScroll(std::string_view keys) {
  const auto parts = split(keys, '|');
  const std::vector<std::string> steps(parts.begin(), parts.end());
  steps_.show(steps, [](SolGongItem& row, const auto& entry, int index) { row.SetData(index, entry); });
}
