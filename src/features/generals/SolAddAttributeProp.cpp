#include "features/generals/SolAddAttributeProp.h"

#include "app/CommonTool.h"
#include "data/tables/items.h"
#include "engine/format.h"
#include "resources/LoadSpriteManager.h"
#include "ui/item_looks.h"

void SolAddAttributeProp::OnLoadedUIObj() {
  setOnClick([this] { ClickCurrItem(); }, Img_AddAttributeIcon);
}

void SolAddAttributeProp::SetAddAttributeProp(const CLS_ItemInfo& item, bool chosen, std::function<void()> clickItem) {
  ClickCurrItem = std::move(clickItem);
  Txt_AddAttributenNum->setText(item.Count > 0 ? std::to_string(item.Count) : "");
  Tran_ChooseFrame.setActive(chosen);
  const auto* row = ConfigUtil::mConfigItemData[item.Id];
  if (!row) return;
  const bool none = item.Count < 1;
  MainManager::LoadSprite().setImageSprite(*Img_AddAttributeIcon, row->Icon, true, none);
  MainManager::LoadSprite().setImageSprite(*Img_AddAttributeFrame, UIDataManager::mItemQuality(row->Quality), true, none);
}

void SolGrowth::show(std::string_view name, float value, int limit) {
  CommonTool::SetString(*Txt_GrowName, name);
  Txt_Grow->setText(fmt::format("{} / {}", numberText(value), limit));
  Tran_GrowSlider->setValue(limit > 0 ? value / float(limit) : 0);
}
