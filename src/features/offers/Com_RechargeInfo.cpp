/*
 * Fills the card of one pack from its config row and starts the payment for it. Init() stores the
 * pack's id, which the button's grey state and the payment both use, so it has to run before
 * either of them. Later OffersChanged events only check the button again.
 */
#include "features/offers/Com_RechargeInfo.h"

#include "data/LanguageManager.h"
#include "data/pending_purchases.h"
#include "data/tables/clans.h"
#include "features/offers/offer_widgets.h"
#include "sdk/SDKManager.h"

void Com_RechargeInfo::OnLoadedUIObj() {
  setOnClick([this] { PayforPerson(); }, Btn_ToBuy);
  listen<OffersChanged>([this] { showIfOnSale(); });
}

void Com_RechargeInfo::Init(const ConfigRecharge& data, bool boughtBefore, const ConfigRechargeBox* boxinfo) {
  id_ = data.Id;
  // Reads id_, so it must follow the assignment above.
  showIfOnSale();
  const auto* product = SDKManager::Instance().productOf(data.Id);
  // The product's own price has priority; RmbCost is used only if there is no product for this id.
  Txt_ToBuy.show(inWon(product ? product->price : data.RmbCost));
  Txt_Need.show("x" + std::to_string(data.RechargeGem));
  Txt_Count.show(data.FirstGiveGem);
  Img_NeedMoney.show(data.Resource, true);
  if (boxinfo) Txt_Clanboxtxt.show(LanguageManager::GetTextByKey(boxinfo->Name) + "*1");
  Img_HeadIcon.setActive(!boughtBefore);
  Tran_Snacke.setActive(!boughtBefore);
  // A repeat buyer of a pack without boxinfo sees neither bonus.
  Tran_Clanbox.setActive(boughtBefore && boxinfo);
}

void Com_RechargeInfo::showIfOnSale() {
  UIDataManager::SetButtonToGrey(*Btn_ToBuy, ButtonType::yellow5, !OfferSales::isUnderWay(id_));
}

void Com_RechargeInfo::PayforPerson() { SDKManager::Instance().Pay(id_); }
