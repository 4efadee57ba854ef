#include "features/activities/SiegeRules.h"

#include "app/CommonTool.h"
#include "engine/split.h"
#include "resources/LoadSpriteManager.h"

void SolGongItem::SetData(int index, const std::string& key) {
  MainManager::LoadSprite().setImageSprite(*Img_bg, "ui_gcwf_bg0" + std::to_string(index + 1));
  CommonTool::SetString(*Txt_Dec, key);
}

void SiegeRules::CreateGongChengScroll(std::string_view keys) {
  const auto parts = split(keys, '|');
  const std::vector<std::string> steps(parts.begin(), parts.end());
  steps_.show(int(steps.size()), [steps](SolGongItem& row, int index) { row.SetData(index, steps[std::size_t(index)]); });
}
