/*
 * Fills and shows a panel that describes one ConfigEquip row. The panel hides itself as soon as
 * its objects are loaded and again when Img_DesBg is tapped. In between, show() activates it and
 * writes the texts, colours and icons anew for the given row.
 */
#include "features/smithy/ProductDescription.h"

#include "app/CommonTool.h"
#include "app/Util.h"
#include "data/tables/items.h"
#include "engine/split.h"
#include "features/smithy/recipes.h"
#include "ui/TextColorManager.h"
#include "ui/equip_texts.h"
#include "ui/item_looks.h"

using LanguageManager::GetTextByKey;

namespace {

std::string ranges(const ConfigEquip& row) {
  const std::pair<const char*, std::string_view> values[]{{"public_stats_name_101", row.Atk},
                                                          {"public_stats_name_102", row.Def},
                                                          {"public_stats_name_100", row.Army},
                                                          {"public_stats_name_103", row.Inte},
                                                          {"public_stats_name_104", row.Break}};
  std::string lines;
  // A range is written as "min|max", so "10|20" becomes "name  10 - 20". An attribute gets no line
  // if its text doesn't split into exactly two parts or if its upper end is "0".
  for (const auto& [name, range] : values)
    if (const auto ends = split(range, '|'); ends.size() == 2 && ends[1] != "0")
      lines += fmt::format("{}  {} - {}\n", GetTextByKey(name), ends[0], ends[1]);
  return equipTexts::withoutLastBreak(lines);
}

}  // namespace

void ProductDescription::OnLoadedUIObj() {
  hide();
  setOnClick([this] { hide(); }, Img_DesBg);
}

void ProductDescription::show(const ConfigEquip& row) {
  mUIShowObj->setActive(true);
  Img_frame.show(UIDataManager::mItemQuality(row.Quality));
  Img_EquipIcon.show(row.Icon);
  Txt_EquipName.say(row.Name);
  Txt_EquipName->setColor(TextColorManager::GetColorByQuality(row.Quality));
  // Types 11 to 14 become the indices 0 to 3 of mWarriorTagName. A type such as 81 gives 70, which
  // lies outside the array, so the text stays empty.
  const int kind = row.EquipType - W_Arms;
  const bool ofGenerals = kind >= 0 && kind < int(std::size(mWarriorTagName));
  Txt_EquipType.show(ofGenerals ? GetTextByKey("public_equip_type") + GetTextByKey(mWarriorTagName[kind]) : "");
  Txt_EquipLv.say("public_equip_level", row.Level);
  Txt_desc1.setActive(CommonTool::IsValidConfigKey(row.TemplateDesc1));
  Txt_desc1.say(row.TemplateDesc1);
  Txt_Ranges.show(ranges(row));
  for (const auto* part : {&Txt_Senior, &Txt_SeniorText}) part->setActive(CommonTool::IsValidConfigKey(row.TemplateDesc2));
  Txt_SeniorText.say(row.TemplateDesc2);
}
