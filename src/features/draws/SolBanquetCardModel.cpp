#include "features/draws/SolBanquetCardModel.h"

#include "app/CommonTool.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/items.h"
#include "data/tables/market.h"
#include "resources/LoadSpriteManager.h"
#include "stores/draw_pools.h"

void SolBanquetCardModel::OnLoadedUIObj() {
  setOnClick([this] { onDraw(); }, Btn_chouka);
}

void SolBanquetCardModel::SetData(EDrawType type, const ConfigDraw& pool) {
  const bool once = type == EDrawType::一次;
  const auto cost = draw_pools::cost(once ? pool.ItemOneCost : pool.ItemTenCost);
  if (const auto* item = cost.Type == EAwardType::道具 ? ConfigUtil::mConfigItemData[cost.ConfigId] : nullptr)
    MainManager::LoadSprite().setImageSprite(*Img_costtype, item->Icon);
  const int held = UserDataManagerClient::GetItemNumer(draw_pools::ticket(pool));
  Txt_costcount->setText(LanguageManager::GetProgressString(1, held, cost.Count, true));
  CommonTool::SetString(*Txt_Btnchouka, once ? pool.ButtonName2 : pool.ButtonName1);
}
