/*
 * Shows one entry of the bonus list, either as a heading or as a bonus with its value. Both
 * methods set both containers, so a row can change from one kind to the other.
 */
#include "features/social/profile/SolPersonalBuffItem.h"

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/row_name.h"
#include "data/tables/lord.h"
#include "engine/format.h"

using LanguageManager::GetTextByKey;

namespace {

// The table's format decides the scale: 2500 in format 1 and 0.25 in format 2 both mean 25
// percent. Unknown formats give an empty text.
std::string valueText(int format, float value) {
  switch (format) {
    case 0:
    case 3:
    case 4: return numberText(value);
    case 1: return numberText(value / 100) + "%";
    case 2: return numberText(value * 100) + "%";
    default: return "";
  }
}

}  // namespace

void SolPersonalBuffItem::showTitle(const char* key) {
  Tran_Title.setActive(true);
  Tran_Attribute.setActive(false);
  Txt_TitleName.say(key);
}

void SolPersonalBuffItem::showBuff(int id, float value) {
  Tran_Title.setActive(false);
  Tran_Attribute.setActive(true);
  // Without a row, a substitute text and no number appear. BuffList uses this for headings without
  // bonuses.
  const auto* row = ConfigUtil::mConfigOutBuffChangeData.find(id);
  Txt_BuffName.show(row ? nameOf(row) : GetTextByKey("LangIns_184"));
  Txt_BuffNum.show(row ? valueText(row->Value, value) : "");
}
