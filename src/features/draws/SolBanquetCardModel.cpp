/*
 * Fills the draw button with its price, the player's ticket count and its caption, all chosen by
 * the type of draw.
 */
#include "features/draws/SolBanquetCardModel.h"

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/items.h"
#include "data/tables/market.h"
#include "stores/draw_pools.h"

void SolBanquetCardModel::SetData(EDrawType type, const ConfigDraw& pool) {
  const bool once = type == EDrawType::一次;
  const auto cost = draw_pools::cost(once ? pool.ItemOneCost : pool.ItemTenCost);
  // Only a cost in items is looked up in the item table; otherwise the icon isn't touched.
  if (const auto* item = cost.Type == EAwardType::道具 ? ConfigUtil::mConfigItemData[cost.ConfigId] : nullptr)
    Img_costtype.show(item->Icon);
  const int held = UserDataManagerClient::GetItemNumer(draw_pools::ticket(pool));
  Txt_costcount.show(LanguageManager::GetProgressString(1, held, cost.Count, true));
  Txt_Btnchouka.say(once ? pool.ButtonName2 : pool.ButtonName1);
}
