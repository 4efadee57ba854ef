/*
 * Stands between the game and the SDKs: forwards requests to the platform's SDK, keeps the
 * callback of each kind of request, and calls it when the SDK answers. It also runs the sale of an
 * offer. Pay() loads the product list if necessary, marks the offer as being paid, and leaves the
 * purchase to KestoSDK. Payments that finish outside Pay() arrive through the signals connected in
 * the constructor.
 */
#include "sdk/SDKManager.h"

#include <algorithm>

#include "app/AppMain.h"
#include "app/UTLog.h"
#include "app/prompt.h"
#include "data/TVCharacterDataPro.h"
#include "data/pending_purchases.h"
#include "handlers/Purchase.h"
#include "sdk/KoreaSDK.h"
#include "sdk/order_check.h"
#include "sdk/record_json.h"

namespace {

bool hasPlatform() { return AppMain::Instance().SDKType == ESDKType::Korea; }

void logFailure(KestoErrorType type, int code, const std::string& message) {
  UTLog::Log("ErrorType type = {}errorCode = {}errorMessage = {}", nameOf(type), code, message);
}

// Calls a copy of the stored callback, because the call can replace the original.
template <class Info>
void answer(SDKManager::Callback<Info> callback, const Info& info) {
  if (callback) callback(&info);
}

}  // namespace

std::string SendInfo::confirmedUid() { return SDKManager::Instance().GetSdkInfo().Uid; }

// KestoSDK signals `recovered` for an accepted payment that no open purchase awaits, and `refused`
// for a receipt that the publisher rejects.
SDKManager::SDKManager() {
  if (hasPlatform()) sdk = std::make_unique<KoreaSDK>();
  else sdk = std::make_unique<NullSDK>();
  KestoSDK::Instance().recovered.add(scope(), UIDataManager::SendPurchaseComplete);
  KestoSDK::Instance().refused.add(scope(), GameMsgHandler::ShowRefusedPurchase);
}

// --- requests -----------------------------------------------------------------------------------------------------------

void SDKManager::Init(Callback<InitCallbackInfo> callback) {
  if (hasPlatform()) {
    _handleInitCallback = std::move(callback);
    sdk->OnStart({});
  } else if (callback) {
    // NullSDK::OnStart() does nothing and would never answer, so the callback is called here.
    IsSelfLogin = true;
    callback(nullptr);
  }
}

void SDKManager::Login(const LoginInfo& loginInfo, Callback<LoginCallbackInfo> callback) {
  // Stored before the call, because KoreaSDK answers at once if it can reuse the automatic login.
  _handleLoginCallback = std::move(callback);
  sdk->Login(loginInfo);
}

void SDKManager::Logout(const LogoutInfo& logoutInfo, Callback<LogoutCallbackInfo> callback) {
  if (!hasPlatform()) return callIfSet(callback, nullptr);
  _handleLogoutCallback = std::move(callback);
  sdk->Logout(logoutInfo);
}

void SDKManager::QuitGame(const QuitGameInfo& quitGameInfo, Callback<QuitGameCallbackInfo> callback) {
  _handleQuitGameCallback = std::move(callback);
  sdk->Quit(quitGameInfo);
}

void SDKManager::CreateRole() {
  // The flag is cleared as it is read, so a new character is reported only once.
  if (std::exchange(TVCharacterDataPro::Instance().IsCreateRole, false)) sdk->CreateRole();
}

// --- answers ------------------------------------------------------------------------------------------------------------

void SDKManager::InitCallback(const std::string& attachJson) {
  const auto info = recordJson::parse<InitCallbackInfo>(attachJson);
  // Only the text "1" counts as true here.
  IsSelfLogin = info.IsSelfLogin == "1";
  SdkPlatform = info.SdkPlatform;
  answer(_handleInitCallback, info);
}

void SDKManager::InitCallback_Kroea(bool isSelfLogin, std::int32_t sdkPlatform, bool isAutoLogin, IDPCode idpCodeEnum) {
  // Both fields are set before the callback runs, so that it can already read them.
  IsSelfLogin = isSelfLogin;
  SdkPlatform = sdkPlatform;
  answer(_handleInitCallback, {.outcome = {.IsSDK = true},
                               .IsSelfLogin = isSelfLogin ? "True" : "False",
                               .IsAutoLogin = isAutoLogin,
                               .IdpCode = idpCodeEnum});
}

void SDKManager::LoginCallback(const std::string& attachJson) {
  answer(_handleLoginCallback, recordJson::parse<LoginCallbackInfo>(attachJson));
}

void SDKManager::LogoutCallback(const std::string& attachJson) {
  answer(_handleLogoutCallback, recordJson::parse<LogoutCallbackInfo>(attachJson));
}

void SDKManager::QuitGameCallback(const std::string& attachJson) {
  answer(_handleQuitGameCallback, recordJson::parse<QuitGameCallbackInfo>(attachJson));
}

// --- the store ----------------------------------------------------------------------------------------------------------

void SDKManager::LoadProducts(std::function<void()> loaded, std::function<void()> failed) {
  const auto listed = [loaded](const std::vector<KestoSDK::PurchaseProductData>& products) {
    Instance().mPurchaseProductData = products;
    callIfSet(loaded);
  };
  KestoSDK::Instance().GetPurchaseProducts(listed, [failed](KestoErrorType type, int code, const std::string& message) {
    logFailure(type, code, message);
    callIfSet(failed);
  });
}

// Compares as text, so offer 42 matches only the uniqueID "42". The pointer refers into
// mPurchaseProductData and is invalid once the list is loaded again.
const KestoSDK::PurchaseProductData* SDKManager::productOf(int configId) const {
  const auto at = std::ranges::find(mPurchaseProductData, std::to_string(configId), &KestoSDK::PurchaseProductData::uniqueID);
  return at == mPurchaseProductData.end() ? nullptr : &*at;
}

// Sells one offer. With an empty product list, it loads the list first and then calls itself
// again, so the checks at the top are repeated after the wait.
void SDKManager::Pay(int configId) {
  UTLog::Log("调起通用支付,configId:{}", configId);
  if (KestoSDK::Instance().IsPurchasing()) return prompt("Store_isPaying");
  if (OfferSales::isUnderWay(configId)) return prompt("Purchase_PaidAndComing");
  const auto buyer = LordId::current();  // he may log out before an answer arrives
  const auto notReady = [buyer] {
    if (buyer.isCurrent()) prompt("Store_notReady");
  };
  // `accepted` is counted before the list is loaded. If it was 3 and is still 3 afterwards, Pay()
  // goes on. If it is 4 and the offer isn't under way, nothing more happens, so the player doesn't
  // pay twice.
  const auto listed = [=, this, accepted = OfferSales::acceptedPayments(std::to_string(configId))] {
    // The test for an empty list also ends the recursion: without it, a store without products
    // would be asked again and again.
    if (mPurchaseProductData.empty() || !buyer.isCurrent()) return notReady();
    // If an earlier payment was accepted meanwhile, the player has received his goods, or Pay() tells him that they are coming.
    if (OfferSales::isUnderWay(configId) || OfferSales::acceptedPayments(std::to_string(configId)) == accepted) Pay(configId);
  };
  if (mPurchaseProductData.empty()) return LoadProducts(listed, notReady);
  const auto* product = productOf(configId);
  if (!product) return notReady();
  UTLog::Log("{}", recordJson::write(*product));
  // Must come before ShowPurchaseWindow(), which can fail at once. In the other order, the
  // callback's setPaying(0) would come first and the offer would stay marked.
  OfferSales::setPaying(configId);
  KestoSDK::Instance().ShowPurchaseWindow(
      product->productID,
      [](const KestoSDK::PurchaseCompleteData& data) {
        // KestoSDK::sendReceipt() confirms the payment to the store after this callback returns,
        // so the order has to be handled here and not later.
        UIDataManager::SendPurchaseComplete(data);
        OfferSales::setPaying(0);
        UTLog::Log("Purchase Success");
      },
      [configId, buyer](KestoErrorType type, int code, const std::string& message) {
        logFailure(type, code, message);
        // Comes before the check of the buyer, so that the mark is also removed if he has logged
        // out.
        OfferSales::setPaying(0);
        if (!buyer.isCurrent()) return;
        // The messages are compared with KestoSDK's constants, because both cases arrive as a
        // plain PurchaseError. When storage is full, the store's window hasn't been opened yet.
        if (message == KestoSDK::storageFull) prompt("Store_storageFull");
        else if (OfferSales::isUnderWay(configId)) {
          // That message comes from ShowRefusedPurchase(), because sendReceipt() signals `refused`
          // before it fails the purchase.
          if (type != KestoErrorType::ReceiptError) prompt("Purchase_PaidAndComing");  // a refused receipt has its own message
        } else if (message != KestoSDK::alreadyPaid) {  // otherwise, he has just received his goods
          prompt("결제가 실패되었습니다");
        }
        UIDataManager::CheckRecentOrderState(5);  // the purchase may have been paid despite the error
      });
}
