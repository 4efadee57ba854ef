// Tab with gift bags that are sold for ingots. Only one bag is on sale at a time. When the player has bought it, the next bag
// appears.
#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/offers.h"
#include "features/offers/BoonsTab.h"
#include "handlers/Preference.h"
#include "ui/UIManager.h"

namespace {

class CumulativeBuyTab : public BoonsTab {
  AwardIcons Tran_AddToBuyPos{this, "Tran_AddToBuyPos"};
  Text Txt_AddToBuyTheNor{this, "Txt_AddToBuyTheNor"};
  OfferButton Btn_AddBuyGif{this, "Btn_AddBuyGif", "Txt_AddBuyGif"};
  Tran Img_CostIconGift{this, "Btn_AddBuyGif/Img_CostIconGift"};
  std::int32_t NextCost = 0;

  void OnLoadedUIObj() override {
    listen(&CumulativeBuyTab::CreatAddToBuyInfo);
    setOnClick([this] { AddToBuyGiftClick(); }, Btn_AddBuyGif.button);
  }

  // Only requests the data. CreatAddToBuyInfo() opens and fills the tab when the reply arrives.
  void onSelected() override { GameMsgHandler::Send_C2G_CumulativeBuy_Info(); }

  void CreatAddToBuyInfo(const G2C_CumulativeBuy_Info& info) {
    const auto* step = stepOrLast(ConfigUtil::mConfigTotalBuyGiftData, info.NextId);
    if (!step) return;
    open();
    // NextId 0 means that no bag is left to buy. The step found above still supplies the icons and
    // the price in the text, but the button shows as claimed and loses its ingot icon.
    const bool allBought = info.NextId == 0;
    // Kept because the tap handler needs the price after this message is gone.
    NextCost = step->Price;
    Tran_AddToBuyPos.show(step->Reward);
    Txt_AddToBuyTheNor.say(allBought ? "ChargeLimit_dec8" : "ChargeLimit_Dec81", step->OriginalPrice);
    Img_CostIconGift.setActive(!allBought);
    allBought ? Btn_AddBuyGif.showClaimed() : Btn_AddBuyGif.show(ButtonType::yellow5, true, std::to_string(step->Price));
  }

  // Compares the player's ingots with the price from the latest message. At a price of 500, a
  // player with 499 gets the prompt and one with 500 gets the popup. The request leaves only from
  // the popup's OK button and is sent without a bag id or a price.
  void AddToBuyGiftClick() {
    if (UserDataManagerClient::GetUserGem() < NextCost) return prompt("Chongbang_18");
    MainManager::UI().ShowPopUpShop({.Text = Util::StringFormat("Chongbang_17", NextCost),
                                     .PopType = ePopUpType::TypeCancelOK,
                                     .OKButtonClick = [] { GameMsgHandler::Send_C2G_CumulativeBuy_Buy(); }});
  }
};

const BoonsTab::Registration<CumulativeBuyTab> registration{EPreferenceId::累计购买礼包, "Tran_AddToBuyGift"};

}  // namespace
