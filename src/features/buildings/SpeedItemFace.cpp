/*
 * Combines an item's row in the item table with its row in the speed-up shop to fill the icon and
 * the texts.
 */
#include "features/buildings/SpeedItemFace.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/row_name.h"
#include "data/tables/buildings.h"
#include "data/tables/items.h"
#include "resources/LoadSpriteManager.h"
#include "stores/GeneralSpeedDataPro.h"

const ConfigShopSpeedUp* speedUpGoodsOf(std::int32_t item) {
  const auto& all = ConfigUtil::mConfigShopSpeedUpData;
  const auto at = std::ranges::find(all, item, &ConfigShopSpeedUp::ItemId);
  // Points into the table itself, so the caller must not delete it.
  return at == all.end() ? nullptr : &*at;
}

void SpeedItemFace::show(std::int32_t id) {
  const auto* item = ConfigUtil::mConfigItemData[id];
  const auto* goods = speedUpGoodsOf(id);
  // The saved time comes from the shop's row, so it stays blank for items without one, and also
  // while the screen is used for materials.
  const bool savesTime = goods && GeneralSpeedDataPro::Instance().CurGeneralType != GeneralSpeedDataPro::materails;
  MainManager::LoadSprite().setImageSprite(*Img_Icon, item ? item->Icon : "");
  Txt_time.show(savesTime ? LanguageManager::GetTextByKey(goods->Desc) : "");
  Txt_Itemname.show(nameOf(item));
  Txt_Des.show(item ? LanguageManager::GetTextByKey(item->Desc) : "");
}
