/*
 * Handles the answers to shop requests in three ways: ordinary purchases and store refreshes make
 * the client request its bag again, answers from the city shop replace the stored cabinet data,
 * and the others just inform the player or the screens.
 */
#include "handlers/Shop.h"

#include "app/prompt.h"
#include "handlers/Item.h"
#include "net/Handlers.h"
#include "stores/TreasureCabinetDataPro.h"
#include "ui/UIManager.h"

namespace {

void bought(const Received<G2C_Shop_Buy>&) {
  // The answer's body isn't used to update the bag, so the client asks for the new contents.
  GameMsgHandler::Send_GetBagInfo();
  prompt("Buy_succeed");
}

void towerTokenBought(const Received<G2C_Tower_TokenBuy>& answer) {
  prompt("Buy_succeed");
  // The page gets the answer's body directly; if it isn't active, the player sees just the prompt.
  if (MainManager::UI().checkTargetUIActive("Page_ActivityTower")) MainManager::UI().refreshUI("Page_ActivityTower", answer.body);
}

// Shared by the city shop's information and purchase answers: both carry these three fields, so a
// purchase needs no second request.
constexpr auto keepCabinet = [](const auto& answer) {
  auto& cabinet = TreasureCabinetDataPro::Instance();
  cabinet.GoodsInfo = answer.body.GoodsInfo;
  cabinet.Contribution = answer.body.Contribution;
  cabinet.SpecialtyGoodsInfo = answer.body.SpecialtyGoodsInfo;
};

const Handlers handlers{
    on<G2C_Shop_List>("Receive_C2G_SHOP_LIST").reads().announce("Shop_GetGoodsListReceive"),
    on<G2C_Shop_Buy>("Receive_C2G_SHOP_BUY", bought)
        .gives()
        .announce(DispatcherName::Shop_BuyGoodsReceive, &G2C_Shop_Buy::DictPage),
    acts<G2C_Refresh_Diamond_Store>("Receive_G2C_Refresh_Diamond_Store", [](const auto&) { GameMsgHandler::Send_GetBagInfo(); })
        .announce("Shop_RefreshoodsReceive"),
    acts<G2C_Tower_TokenBuy>("Receive_G2C_Tower_TokenBuy", towerTokenBought),
    acts<G2C_Shop_BuyWarriorBag>("ReciveWarrior_Shop_BuyWarriorBag").announce("UI_Shop_BuyWarriorBag"),
    acts<G2C_Buy_Gold>("ReciveBuyGoldInfo").announce("Buy_GoldReceive"),

    on<G2C_City_ShopInfo>("Receive_City_ShopInfo", keepCabinet).reads().announce("UI_G2C_City_ShopInfo"),
    acts<G2C_City_ShopBuy>("Receive_City_ShopBuy", keepCabinet).announce("UI_G2C_City_ShopBuy"),
};

}  // namespace
