/*
 * Keeps the server's answers about card draws in TheBanquetHallDataPro and sends the draw request.
 * SendDrawLuck compares the tokens held with those needed: it either sends at once or hands the
 * same send action to a popup's OK button. The answer later fills ListAward.
 */
#include "handlers/Draw.h"

#include <algorithm>

#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/row_name.h"
#include "data/tables/items.h"
#include "data/tables/market.h"
#include "net/Handlers.h"
#include "stores/TheBanquetHallDataPro.h"
#include "stores/draw_pools.h"
#include "ui/UIManager.h"

namespace {

using Hall = TheBanquetHallDataPro;

// Drawn awards and claimed awards go to separate fields, ListAward and ListAward1, so one answer
// doesn't overwrite the other.
const Handlers handlers{
    on<G2C_Draw_GetInfo>("ReceiveDrawGetInfo",
                         [](const auto& answer) {
                           Hall::Instance().DrawScore = answer.body.DrawScore;
                           Hall::Instance().ListDrawFlag = answer.body.ListDrawFlag;
                         })
        .reads()
        .announce("UI_G2C_Draw_GetInfo"),
    on<G2C_Draw_Luck>("ReceiveDrawLuck", [](const auto& answer) { Hall::Instance().ListAward = answer.body.ListAward; })
        .announce("UI_G2C_Draw_Luck"),
    on<G2C_Draw_GetAward>("ReceiveDrawGetAward", [](const auto& answer) { Hall::Instance().ListAward1 = answer.body.ListAward; })
        .announce("UI_G2C_Draw_GetAward"),
};

// Gives an empty text for a type other than the two listed here.
std::string currencyName(EAwardType type) {
  const bool named = type == EAwardType::元宝 || type == EAwardType::金币;
  return named ? nameOf(UIDataManager::GetItemConfigByAwardType(type)) : "";
}

}  // namespace

void GameMsgHandler::SendDrawLuck(int drawpoolid, int drawtype) {
  // Captures by value, because the popup may call this after SendDrawLuck has returned.
  const auto draw = [=] { send(C2G_Draw_Luck{.DrawPoolId = drawpoolid, .DrawType = drawtype}); };
  const auto* pool = ConfigUtil::mConfigDrawData[drawpoolid];
  if (!pool) return;

  const int token = draw_pools::ticket(*pool);
  const auto single = draw_pools::cost(pool->SugarOneCost), whole = draw_pools::cost(pool->SugarTenCost);
  const int needed = EDrawType(drawtype) == EDrawType::五次 ? pool->SugarTenReward : 1;
  const int held = UserDataManagerClient::GetItemNumer(token);
  if (held >= needed) return draw();

  // Tokens already held reduce the price of a multiple draw. With 5 needed, 2 held, 100 for one
  // and 450 for all, it is 450 - 2 * 100 = 250. With 4 held and 300 for all, the result would be
  // -100, so it is raised to 0.
  const auto price = needed == 1 ? single.Count : std::max<std::int64_t>(0, whole.Count - held * single.Count);
  MainManager::UI().ShowPopUp({.Text = Util::StringFormat("DrawCard_buytips", price, currencyName(single.Type), needed - held,
                                                          nameOf(ConfigUtil::mConfigItemData[token])),
                               .PopType = ePopUpType::TypeOKCancel,
                               .OKButtonClick = draw});
}
