#include "handlers/Purchase.h"

#include <algorithm>
#include <set>

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/pending_purchases.h"
#include "data/tables/offers.h"
#include "engine/format.h"
#include "handlers/Preference.h"
#include "net/Handlers.h"
#include "net/ReconnetManager.h"
#include "protocol/EProtocolResult.h"
#include "sdk/AttributionSDK.h"
#include "ui/UIManager.h"

namespace {

CLS_PurchaseData reported;     // its answer is awaited: one at a time, since a refusal doesn't name its own
std::set<std::string> putOff;  // for a while

void reportNext() {
  reported = {};
  if (MainManager::Reconnet().session() != ReconnetManager::Session::InGame) return;  // the login reports them all
  for (const auto& purchase : PaidPurchases::ofPlayer()) {
    if (putOff.contains(purchase.PurchaseID)) continue;
    try {
      send(C2G_Purchase_Complete{purchase});
      reported = purchase;
      return;
    } catch (const WireError& error) {
      UTLog::Error("purchase {} is paid for but can't be reported, ask the support for it: {}", purchase.PurchaseID,
                   error.what());
    }
  }
}

void track(const CLS_PurchaseData& purchase) {
  const bool google = AppMain::Instance().PayType == EKoreaPayType::Google;
  MainManager::Attribution().TrackRichEvent(
      "af_purchase", {{"af_content_id", purchase.PurchaseID}, {"af_content_type", google ? "GooglePlay" : "OneStore"}});
}

// Whether the server has decided on this purchase, and won't deliver however often it is told. Any other refusal may pass: that
// of a login that has expired, or of a fault.
bool decides(EProtocolResult result) {
  using enum EProtocolResult;
  static constexpr EProtocolResult all[]{成功, ID错误, 配置ID错误, 对象ID错误, 购买次数上限, 购买数量已达上限};
  return std::ranges::count(all, result) > 0;
}

// The server has refused it for now: he has paid, and gets it later.
void putOffReported() {
  constexpr float pause = 30;
  putOff.insert(reported.PurchaseID);
  MainManager::UI().setHurryPrompt("Purchase_PaidAndComing");
  Util::DelayCall(
      pause,
      [] {
        putOff.clear();
        if (reported.PurchaseID.empty()) reportNext();
      },
      "paidPurchases");
}

// Refusals come here, too.
void answered(const Received<G2C_Purchase_Complete>& answer) {
  const bool delivered = answer.header.Success();
  const auto purchase = delivered ? answer.body.PurchaseData : reported;
  if (decides(answer.header.Result)) {
    const auto offer = parseInt(purchase.configID);
    if (offer) GameMsgHandler::RefreshPageByConfigId(*offer);
    else UTLog::Error("purchase {} was for an unknown offer: \"{}\"", purchase.PurchaseID, purchase.configID);
    PaidPurchases::remove(reported.PurchaseID);
    PaidPurchases::remove(purchase.PurchaseID);
  } else {
    putOffReported();
  }
  if (delivered) track(purchase);
  reportNext();
}

const Handlers handlers{
    on<G2C_Purchase_Complete>("ReceivePurchaseComplete", answered).caresForItself(),
};

}  // namespace

void GameMsgHandler::KeepPurchase(const KestoSDK::PurchaseCompleteData& data, std::int64_t player) {
  PaidPurchases::add({.IsNeedToHandle = data.IsNeedToHandle,
                      .PayLoad = data.PayLoad,
                      .ProductID = data.ProductID,
                      .configID = data.UniqueID,
                      .PurchaseID = data.PurchaseID,
                      .Receipt = data.Receipt,
                      .StoreTypeText = data.StoreTypeText},
                     player);
}

void GameMsgHandler::SendPurchaseComplete(const KestoSDK::PurchaseCompleteData& data) {
  KeepPurchase(data, UserDataManagerClient::GetUserUUID());
  if (reported.PurchaseID.empty()) reportNext();
}

void GameMsgHandler::ReportPaidPurchases() {
  putOff.clear();
  reportNext();
}

void GameMsgHandler::RefreshPageByConfigId(int configId) {
  const auto* offer = ConfigUtil::mConfigRechargeData.find(configId);
  if (!offer) return;
  using enum ERechargeType;
  const auto type = ERechargeType(offer->RechargeType);
  if (type != 充值获得月卡 && type != 充值获得元宝) OfferSales::delivered(configId);  // those may be bought again at once
  switch (type) {
    case 充值获得会员卡:
    case 充值获得月卡: return;  // the lord's record tells
    case 充值获得基金: return Send_C2G_LvFund_Info();
    case 充值获得元宝: return MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Preference_RefreshTotalUp);
    case 充值获得每月礼包: return Send_C2G_MonthlyBag_Info();
    case 充值获得必买礼包: return Send_C2G_MustBuy_Info();
    case 充值获得每日礼包: return RequestDailyGift();
  }
  UTLog::Error("offer {} has the unknown type {}: no screen shows that it was bought", configId, offer->RechargeType);
}
