#include "handlers/Purchase.h"

#include <algorithm>
#include <functional>
#include <set>

#include "app/AppMain.h"
#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/account.h"
#include "data/pending_purchases.h"
#include "data/tables/offers.h"
#include "engine/format.h"
#include "engine/real_time.h"
#include "handlers/Preference.h"
#include "net/AwaitedRequests.h"
#include "net/Handlers.h"
#include "net/ReconnetManager.h"
#include "protocol/EProtocolResult.h"
#include "sdk/AttributionSDK.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

namespace {

// The purchase whose report the server hasn't answered yet. The client reports only one purchase at a time, because a refusal
// doesn't say to which purchase it belongs.
CLS_PurchaseData reported;
// Rewards that the player has already seen. Each entry contains the id of the purchase and the type of the message that brought
// the reward.
std::set<std::pair<std::string, EProtocolId>> shownRewards;
// The reward of the last delivered offer, until the message with it arrives. The server can send it before or after its answer.
struct AwaitedReward {
  std::string awards;  // written as in the tables
  double since = 0;    // time of the answer
};
std::set<std::string> putOff;  // ids of purchases that reportNext() skips for a short time or until the next login

CLS_PurchaseData dataOf(const KestoSDK::PurchaseCompleteData& data) {
  return {.IsNeedToHandle = data.IsNeedToHandle,
          .PayLoad = data.PayLoad,
          .ProductID = data.ProductID,
          .configID = data.UniqueID,
          .PurchaseID = data.PurchaseID,
          .Receipt = data.Receipt,
          .StoreTypeText = data.StoreTypeText};
}

std::string supportText(const std::string& id) { return Util::StringFormat("Purchase_AskSupport", id); }

// Shows a message that asks the player to contact the support, because a paid purchase can't be delivered. It closes when the
// player confirms it, when the purchase is accepted after all, or when he leaves his account. In the last case, it appears again
// after his next login. Calls `confirmed` when he has confirmed it.
void sendToSupport(const CLS_PurchaseData& purchase, std::string_view why, std::function<void()> confirmed) {
  if (!putOff.insert(purchase.PurchaseID).second) return;
  UTLog::Error("purchase {} of offer {} is paid, but won't be delivered ({}). The player must contact the support",
               purchase.PurchaseID, purchase.configID, why);
  MainManager::UI().ShowPopUp(
      {.Text = supportText(purchase.PurchaseID), .OKButtonClick = std::move(confirmed), .mCanBack = false}, EUIOderType::NetUI,
      EUIDestroyType::Destroy_Dont);
}

void reportNext() {
  reported = {};
  if (MainManager::Reconnet().session() != ReconnetManager::Session::InGame) return;  // the next login reports all purchases
  for (const auto& order : StoreOrders::paid()) {
    const auto& purchase = order.purchase;
    if (!order.accepted || putOff.contains(purchase.PurchaseID)) continue;
    try {
      send(C2G_Purchase_Complete{purchase});
      AwaitedRequests::Instance().hideRefusal();  // answered() shows its own message after a refusal
      reported = purchase;
      return;
    } catch (const WireError& error) {
      sendToSupport(purchase, error.what(), [id = purchase.PurchaseID] { StoreOrders::remove(id); });
    }
  }
}

void track(const CLS_PurchaseData& purchase) {
  const bool google = AppMain::Instance().PayType == EKoreaPayType::Google;
  MainManager::Attribution().TrackRichEvent(
      "af_purchase", {{"af_content_id", purchase.PurchaseID}, {"af_content_type", google ? "GooglePlay" : "OneStore"}});
}

// Returns true if the server will never deliver this purchase. Other refusals may be temporary, for example because of an expired
// login, a server error, or a server that doesn't know a new offer yet.
bool isFinal(EProtocolResult result) {
  using enum EProtocolResult;
  static constexpr EProtocolResult all[]{ID错误, 对象ID错误, 购买次数上限, 购买数量已达上限};
  return std::ranges::count(all, result) > 0;
}

// Returns the awards of an offer. Returns an empty string for ingots and the growth fund, because no message announces them.
std::string rewardOf(const CLS_PurchaseData& purchase) {
  const auto* offer = ConfigUtil::mConfigRechargeData.find(parseInt(purchase.configID).value_or(0));
  const auto in = [&](const auto& table) {
    const auto* row = table.find(offer->Id);
    return row ? row->Reward : "";
  };
  using enum ERechargeType;
  switch (offer ? ERechargeType(offer->RechargeType) : 充值获得元宝) {
    case 充值获得会员卡:
    case 充值获得月卡: return in(ConfigUtil::mConfigMemberCardData);
    case 充值获得每月礼包: return in(ConfigUtil::mConfigGiftbagMonthlyData);
    case 充值获得必买礼包: return in(ConfigUtil::mConfigGiftbagMustBuyData);
    case 充值获得每日礼包: return in(ConfigUtil::mConfigGiftbagDailyData);
    case 充值获得元宝:
    case 充值获得基金: break;
  }
  return "";
}

// Shows the awaited reward after a login, because the connection broke before the server announced it.
void showLostReward() {
  constexpr double longestBreak = 60;  // seconds; if more have passed since the answer, this server doesn't announce the reward
  const auto lost = std::exchange(account<AwaitedReward>(), {});
  if (realTime() - lost.since < longestBreak) MainManager::OpenUI().OpenGeneralAward(lost.awards);
}

void settle(const CLS_PurchaseData& purchase) {
  if (const auto offer = parseInt(purchase.configID)) GameMsgHandler::RefreshPageByConfigId(*offer);
  else
    UTLog::Error("purchase {} is settled, but its screen isn't refreshed: the offer \"{}\" isn't a number", purchase.PurchaseID,
                 purchase.configID);
  StoreOrders::remove(purchase.PurchaseID);
}

// Tells the player that his purchase will arrive later, and reports it again after a pause.
void tryLater(const CLS_PurchaseData& purchase) {
  constexpr float pause = 30;
  putOff.insert(purchase.PurchaseID);
  prompt("Purchase_PaidAndComing");
  Util::DelayCall(
      pause,
      [id = purchase.PurchaseID] {
        putOff.erase(id);
        if (reported.PurchaseID.empty()) reportNext();
      },
      purchase.PurchaseID);
}

// Handles the answer to a reported purchase. Also runs if the server refuses the report.
void answered(const Received<G2C_Purchase_Complete>& answer) {
  const auto purchase = std::exchange(reported, {});
  if (answer.header.Success()) {
    StoreOrders::rememberDelivered(purchase);
    settle(answer.body.PurchaseData);
    StoreOrders::remove(purchase.PurchaseID);
    track(answer.body.PurchaseData);
    if (std::ranges::count(shownRewards, purchase.PurchaseID, &std::pair<std::string, EProtocolId>::first) == 0)
      account<AwaitedReward>() = {rewardOf(purchase), realTime()};
  } else if (isFinal(answer.header.Result)) {
    sendToSupport(purchase, nameOf(answer.header.Result), [purchase] { settle(purchase); });
  } else {
    tryLater(purchase);
  }
  reportNext();
}

const Handlers handlers{
    on<G2C_Purchase_Complete>("ReceivePurchaseComplete", answered).recoveredBySender(),
};

}  // namespace

void GameMsgHandler::SendPurchaseComplete(const KestoSDK::PurchaseCompleteData& data) {
  auto order = StoreOrders::find(data.PayLoad).value_or(StoreOrder());
  order.purchase = dataOf(data);
  order.accepted = true;
  if (order.buyer.account == 0) order.buyer = LordId::current();
  StoreOrders::save(order);
  if (order.buyer.isCurrent()) OfferSales::countAcceptedPayment(order.purchase.configID);
  for (const auto& id : {data.PurchaseID, data.PayLoad}) {  // the publisher may have refused the receipt at first
    putOff.erase(id);
    MainManager::UI().WithdrawPopUp(supportText(id));
  }
  if (reported.PurchaseID.empty()) reportNext();
}

void GameMsgHandler::ShowRefusedPurchase(const KestoSDK::PurchaseCompleteData& data) {
  const auto order = StoreOrders::find(data.PayLoad);
  const auto buyer = order ? order->buyer.account : 0;
  if (buyer != 0 && buyer != LordId::current().account) return;  // the buyer reads the message after his next login
  // The offer stays on sale, because the game server doesn't know of the purchase.
  sendToSupport(dataOf(data), "the publisher refuses the receipt", [id = data.PurchaseID] { StoreOrders::remove(id); });
}

bool GameMsgHandler::isNewReward(EProtocolId message) {
  if (!std::exchange(account<AwaitedReward>(), {}).awards.empty()) return true;
  return reported.PurchaseID.empty() || shownRewards.emplace(reported.PurchaseID, message).second;
}

void GameMsgHandler::ReportPaidPurchases() {
  showLostReward();
  putOff.clear();
  reportNext();
}

void GameMsgHandler::RefreshPageByConfigId(int configId) {
  const auto* offer = ConfigUtil::mConfigRechargeData.find(configId);
  if (!offer) return;
  using enum ERechargeType;
  const auto type = ERechargeType(offer->RechargeType);
  // Blocks the offer until the server has sent the offer's new state. Monthly cards and ingots aren't blocked, because the
  // player can buy them again at once.
  if (type != 充值获得月卡 && type != 充值获得元宝) OfferSales::markDelivered(configId);
  switch (type) {
    case 充值获得会员卡:
    case 充值获得月卡: return;  // the server sends the player's new data without a request
    case 充值获得基金: return Send_C2G_LvFund_Info();
    case 充值获得元宝: return MessageDispatcher::SendMessage(DispatcherName::UI_G2C_Preference_RefreshTotalUp);
    case 充值获得每月礼包: return Send_C2G_MonthlyBag_Info();
    case 充值获得必买礼包: return Send_C2G_MustBuy_Info();
    case 充值获得每日礼包: return RequestDailyGift();
  }
  UTLog::Error("offer {} has the unknown type {}: no screen shows that it was bought", configId, offer->RechargeType);
}
