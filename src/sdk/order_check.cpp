/*
 * Repeats a search for paid purchases until no order is open. The timed CheckRecentOrderState()
 * starts the one without a delay, which loads the products if necessary and recovers the store's
 * purchases. For ONE store it also asks KestoSDK about the recent order, and checked() or
 * checkFailed() takes the answer and may set the timer again. OrderChecks carries the state from
 * one round to the next.
 */
#include "sdk/order_check.h"

#include "app/AppMain.h"
#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/pending_purchases.h"
#include "handlers/Purchase.h"
#include "sdk/SDKManager.h"

namespace {

constexpr float pause = 5, longPause = 60;  // seconds between two checks; the long pause is for orders that may never be paid

struct OrderChecks : Singleton<OrderChecks> {
  // `mNeedCheck` starts as true, so that the first round asks even if the device has no open order
  // stored. `mIsChecking` allows one request at a time.
  bool mNeedCheck = true, mIsChecking = false;
};

void checked(const KestoSDK::PurchaseCompleteData& data) {
  OrderChecks::Instance().mIsChecking = false;
  OrderChecks::Instance().mNeedCheck = data.IsNeedToHandle;
  // After a purchase is found, the next round follows in 5 seconds. Otherwise an open order is
  // checked again after 60 seconds, and without one the series ends.
  if (data.IsNeedToHandle) {
    UIDataManager::SendPurchaseComplete(data);
    return UIDataManager::CheckRecentOrderState(pause);
  }
  logs::info("KestoSDK CheckRecentOrderState IsNeedToHandle = false");
  if (KestoSDK::Instance().HasOpenOrder()) UIDataManager::CheckRecentOrderState(longPause);
}

void checkFailed(KestoErrorType type, int code, const std::string& message) {
  // `mNeedCheck` keeps its value, so a failed request doesn't count as an answer.
  OrderChecks::Instance().mIsChecking = false;
  UIDataManager::CheckRecentOrderState(pause);
  logs::info("KestoSDK error  errorType = {}errorCode = {}errorMessage = {} and click try again", nameOf(type), code, message);
}

// Returns true if the server has sent the player's data. Purchases can't be delivered earlier.
bool hasLord() { return UserDataManagerClient::GetUserInfoBase() != nullptr; }

void recoverStorePurchases() {
  auto& store = KestoSDK::Instance();
  if (!hasLord()) return;
  store.RecoverStorePurchases();
  // Stores other than ONE store repeat from here, because CheckRecentOrderState() returns before
  // its request for them.
  if (AppMain::Instance().PayType != EKoreaPayType::OneStore && store.HasOpenOrder()) UIDataManager::CheckRecentOrderState(pause);
}

}  // namespace

void UIDataManager::SendPurchaseComplete(const KestoSDK::PurchaseCompleteData& data) {
  logs::info("Send Purchase Complete");
  GameMsgHandler::SendPurchaseComplete(data);
}

void UIDataManager::CheckRecentOrderState(float seconds) {
  constexpr char next[] = "CheckRecentOrderState";
  Util::KillTimer(next);  // otherwise, each visit to a city would begin another series of checks
  Util::DelayCall(seconds, [] { CheckRecentOrderState(); }, next);
}

void UIDataManager::CheckRecentOrderState() {
  auto& store = SDKManager::Instance();
  // The same function handles success and failure, so purchases are recovered even if the products
  // can't be loaded.
  if (store.mPurchaseProductData.empty()) store.LoadProducts(recoverStorePurchases, recoverStorePurchases);
  else recoverStorePurchases();

  auto& checks = OrderChecks::Instance();
  if (AppMain::Instance().PayType != EKoreaPayType::OneStore || checks.mIsChecking || !hasLord()) return;
  if (!checks.mNeedCheck && !KestoSDK::Instance().HasOpenOrder()) return;
  // Set before the request, so that an answer given during the call isn't overwritten.
  checks.mIsChecking = true;
  KestoSDK::Instance().CheckRecentOrderState(checked, checkFailed);
}
