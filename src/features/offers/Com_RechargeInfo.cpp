#include "features/offers/Com_RechargeInfo.h"

#include "data/LanguageManager.h"
#include "data/tables/clans.h"
#include "features/offers/offer_widgets.h"
#include "resources/LoadSpriteManager.h"
#include "sdk/SDKManager.h"

void Com_RechargeInfo::OnLoadedUIObj() {
  setOnClick([this] { PayforPerson(); }, Btn_ToBuy);
}

void Com_RechargeInfo::Init(const ConfigRecharge& data, bool boughtBefore, const ConfigRechargeBox* boxinfo) {
  id_ = data.Id;
  const auto* product = SDKManager::Instance().productOf(data.Id);
  Txt_ToBuy->setText(inWon(product ? product->price : data.RmbCost));
  Txt_Need->setText("x" + std::to_string(data.RechargeGem));
  Txt_Count->setText(std::to_string(data.FirstGiveGem));
  MainManager::LoadSprite().setImageSprite(*Img_NeedMoney, data.Resource, true);
  if (boxinfo) Txt_Clanboxtxt->setText(LanguageManager::GetTextByKey(boxinfo->Name) + "*1");
  Img_HeadIcon.setActive(!boughtBefore);
  Tran_Snacke.setActive(!boughtBefore);
  Tran_Clanbox.setActive(boughtBefore && boxinfo);
}

void Com_RechargeInfo::PayforPerson() {
  SDKManager::Instance().Pay(id_);
}
