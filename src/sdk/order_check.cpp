#include "sdk/order_check.h"

#include "app/AppMain.h"
#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "data/pending_purchases.h"
#include "handlers/Purchase.h"
#include "sdk/SDKManager.h"

namespace {

constexpr float pause = 5;  // seconds between two checks

struct OrderChecks : Singleton<OrderChecks> {
  bool mNeedCheck = true, mIsChecking = false;
};

void checked(const KestoSDK::PurchaseCompleteData& data) {
  OrderChecks::Instance().mIsChecking = false;
  OrderChecks::Instance().mNeedCheck = data.IsNeedToHandle;
  if (!data.IsNeedToHandle) return logs::info("KestoSDK CheckRecentOrderState IsNeedToHandle = false");
  UIDataManager::SendPurchaseComplete(data);
  UIDataManager::CheckRecentOrderState(pause);
}

void checkFailed(KestoErrorType type, int code, const std::string& message) {
  OrderChecks::Instance().mIsChecking = false;
  UIDataManager::CheckRecentOrderState(pause);
  logs::info("KestoSDK error  errorType = {}errorCode = {}errorMessage = {} and click try again", nameOf(type), code, message);
}

// Returns true if the server has sent the player's data. Purchases can't be delivered earlier.
bool hasLord() { return UserDataManagerClient::GetUserInfoBase() != nullptr; }

void recoverStorePurchases() {
  if (hasLord()) KestoSDK::Instance().RecoverStorePurchases();
}

}  // namespace

void UIDataManager::SendPurchaseComplete(const KestoSDK::PurchaseCompleteData& data) {
  logs::info("Send Purchase Complete");
  GameMsgHandler::SendPurchaseComplete(data);
}

void UIDataManager::CheckRecentOrderState(float seconds) {
  Util::DelayCall(seconds, [] { CheckRecentOrderState(); });
}

void UIDataManager::CheckRecentOrderState() {
  auto& store = SDKManager::Instance();
  if (store.mPurchaseProductData.empty()) store.LoadProducts(recoverStorePurchases);
  else recoverStorePurchases();

  auto& checks = OrderChecks::Instance();
  if (AppMain::Instance().PayType != EKoreaPayType::OneStore || checks.mIsChecking || !hasLord()) return;
  if (!checks.mNeedCheck && !KestoSDK::Instance().HasOpenOrder()) return;
  checks.mIsChecking = true;
  KestoSDK::Instance().CheckRecentOrderState(checked, checkFailed);
}
