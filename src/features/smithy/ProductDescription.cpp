#include "features/smithy/ProductDescription.h"

#include "app/CommonTool.h"
#include "app/Util.h"
#include "data/tables/items.h"
#include "engine/split.h"
#include "features/smithy/recipes.h"
#include "resources/LoadSpriteManager.h"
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
  MainManager::LoadSprite().setImageSprite(*Img_frame, UIDataManager::mItemQuality(row.Quality));
  MainManager::LoadSprite().setImageSprite(*Img_EquipIcon, row.Icon);
  CommonTool::SetString(*Txt_EquipName, row.Name);
  Txt_EquipName->setColor(TextColorManager::GetColorByQuality(row.Quality));
  const int kind = row.EquipType - W_Arms;
  const bool ofGenerals = kind >= 0 && kind < int(std::size(mWarriorTagName));
  Txt_EquipType->setText(ofGenerals ? GetTextByKey("public_equip_type") + GetTextByKey(mWarriorTagName[kind]) : "");
  Txt_EquipLv->setText(Util::StringFormat("public_equip_level", row.Level));
  Txt_desc1.setActive(CommonTool::IsValidConfigKey(row.TemplateDesc1));
  CommonTool::SetString(*Txt_desc1, row.TemplateDesc1);
  Txt_Ranges->setText(ranges(row));
  for (const auto* part : {&Txt_Senior, &Txt_SeniorText}) part->setActive(CommonTool::IsValidConfigKey(row.TemplateDesc2));
  CommonTool::SetString(*Txt_SeniorText, row.TemplateDesc2);
}
