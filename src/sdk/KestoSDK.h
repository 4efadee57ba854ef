#pragma once
// Client of the publisher's services: accounts, terms of use, purchases and notifications. Callbacks are called on the main
// thread. They may be empty.
#include <memory>
#include <optional>
#include <set>
#include <string>
#include <vector>

#include "app/Singleton.h"
#include "data/pending_purchases.h"
#include "engine/signal.h"
#include "engine/task.h"
#include "sdk/KestoServices.h"
#include "sdk/platform/AccountPlatform.h"
#include "sdk/platform/OneStorePlugin.h"
#include "sdk/platform/PurchasePackage.h"

class KestoSDK : public Singleton<KestoSDK> {
public:
  static constexpr int GameID = 100;
  using OnFail = OnFailDetailCallback;

  void InitSDK(StoreType storeType);  // selects the app store and prepares notifications; can be called repeatedly
  void SetTestMode();
  void SetProductionMode();
  void ChangeStoreForTestOnly(StoreType storeType) { m_StoreType = storeType; }
  void OnPausePassport();
  void OnResumePassport();

  // --- notifications; enabled unless the player disables them
  bool IsEnablePushService() const;
  void EnablePushService();
  void DisablePushService();
  void RemoveToken();  // ends notifications from the publisher to this device

  // --- accounts
  void Logout() { RemoveToken(); }
  using OnLoginSuccess = std::function<void(bool isGuest, const std::string& id, const std::string& token)>;
  void TryToPassportAutoLogin(OnLoginSuccess success, std::function<void()> needToLogin, OnFail fail);
  void LoginToPassport(LoginPassportMode mode, OnLoginSuccess success, OnFail fail);
  void SwitchGuestUserToPassport(OnSuccessVoid success, OnFail fail);
  void PassportLogOut(OnSuccessVoid success = {}, OnFail fail = {});
  void abandonLogin() { ++login_; }  // ignores the answers to an unfinished login, as each new login and logout does
  void UnRegister(OnSuccessVoid success, OnFail fail);  // `success` isn't called for guests
  void CancelUnregister(OnSuccessVoid success, OnFail fail);
  AccountPlatform::Player GetPassportUser() const;
  const std::string& GetUID() const { return m_UID; }  // publisher's id of the player who logged in last, or ""

  // --- friends on the account platform Passport, and the terms of use
  struct PassportFriendData {
    bool IsOnline = false;
    std::string PlayerID, NickName, ProfileURL;
  };
  struct PassportFriendInvitationData {
    bool IsRecommendFriend = false, IsAllowMessage = false;
    std::string MessengerOS, PlayerID, NickName, ProfileURL;
    AccountPlatform::Profile PassportProfile;
  };
  using OnSuccessGetPassportGameFriend = std::function<void(const std::vector<PassportFriendData>& friends)>;
  void GetPassportGameFriends(OnSuccessGetPassportGameFriend success, OnFail fail);
  // Finds friends who don't play yet. RecentInvitationFriendList() then returns them. Ignore the argument of `success`: it
  // contains the friends who already play.
  void GetPassportFriendsForInvitation(OnSuccessGetPassportGameFriend success, OnFail fail);
  const std::vector<PassportFriendInvitationData>& RecentInvitationFriendList() const { return m_RecentInvitationFriendList; }
  void SendPassportInvitationMessage(const std::string& friendID, int eventID, int templateID, OnSuccessVoid success,
                                     OnFail fail);
  void GetTermData(std::function<void(const std::string& privacy, const std::string& policy)> success, OnFail fail);

  // --- purchases
  struct PurchaseProductData {
    std::string _id;
    std::string uniqueID;  // id of the offer in the game's table ConfigRecharge
    int gameID = 0;
    std::string name;
    int price = 0;
    std::string productID, store;
  };
  struct PurchaseCompleteData {
    bool IsNeedToHandle = false;  // true if the player paid earlier, but the purchase wasn't delivered
    std::string PayLoad, ProductID;
    std::string UniqueID;
    std::string PurchaseID, Receipt, StoreTypeText;
  };
  using OnSuccessPurchaseComplete = std::function<void(const PurchaseCompleteData& data)>;
  using OnSuccessPutPreOrder = std::function<void(const std::string& purchaseID, const std::string& receipt)>;

  void GetPurchaseProducts(std::function<void(const std::vector<PurchaseProductData>& result)> success, OnFail fail);
  // Starts the purchase of a product. Fails if another purchase is in progress.
  void ShowPurchaseWindow(const std::string& productID, OnSuccessPurchaseComplete success, OnFail fail);
  bool IsPurchasing() const { return purchase_.has_value(); }
  static constexpr char storageFull[] = "the order can't be saved";  // error message if the device's storage is full
  // Error message if an earlier payment for the product is still open, or was accepted after this purchase began.
  static constexpr char alreadyPaid[] = "the player has already paid for it";
  void SendReceiptToKestoServer(const std::string& productID, const std::string& receipt, OnSuccessVoid success, OnFail fail);
  void SendPreOrderDataWithOneStore(const std::string& productID, const std::string& payload, OnSuccessVoid success, OnFail fail);
  void PutPreOrder(const std::string& payload, OnSuccessPutPreOrder success, OnFail fail);
  std::string GetRecentRandomDataWithUID() const;  // payload of the latest order on this device, or ""

  // --- purchases that were paid, but whose result the game never received
  bool HasOpenOrder() const;  // true if the publisher may still accept an order of this account
  // Only for the app store "ONE store". The callbacks get the state of the account's order that was saved last. `recovered` is
  // sent for its other orders that were paid.
  void CheckRecentOrderState(OnSuccessPurchaseComplete success, OnFail fail);
  void RecoverStorePurchases();  // continues paid purchases from Google Play and the App Store; call GetPurchaseProducts() first
  void RestorePurchases();       // only for the App Store
  // Sent for a paid purchase that no longer has a callback, for example after a restart.
  Signal<const PurchaseCompleteData&> recovered;
  Signal<const PurchaseCompleteData&> refused;  // sent for a paid purchase whose receipt the publisher refuses

private:
  friend Singleton;
  KestoSDK() = default;

  KestoServices services_;
  StoreType m_StoreType = StoreType::Google;
  std::string m_DeviceToken = "bnbfbajriEU";
  AuthType m_AuthType = AuthType::Guest;
  std::string m_LocalUID, m_UID;  // the player's ids on the account platform Passport and in the publisher's services
  std::vector<PassportFriendData> m_RecentFriendList;
  std::vector<PassportFriendInvitationData> m_RecentInvitationFriendList;
  Connection pushRegistration_;
  int login_ = 0;  // number of the latest login or logout

  void InitPushService();
  void AddToken();
  template <class Callback>
  auto unlessAbandoned(Callback callback);
  void loginPlatformPlayer(OnLoginSuccess success, OnFail fail);
  void Login(AuthType authType, const std::string& localUID, OnSuccessVoid success, OnFail fail);

  struct Purchase {
    std::string productID;
    OnSuccessPurchaseComplete success;
    OnFail fail;
    LordId buyer = LordId::current();
    int acceptedPayments = 0;  // OfferSales::acceptedPayments() when the purchase began
    std::string payload = {};  // empty until the payment begins
    std::unique_ptr<Scope> timeout = std::make_unique<Scope>();
  };
  std::optional<Purchase> purchase_;
  std::vector<PurchaseProductData> m_ProductDataList;
  std::set<std::string> settling_;  // payloads of the orders about which a request to the publisher is under way
  std::set<std::string> unknown_;   // payloads of orders with `mayBeDelivered` that the publisher didn't know when asked
  bool listensToStores_ = false;

  std::string storeText() const;
  void sendReceipt(StoreOrder order);
  Task<> confirmPayment(PurchaseCompleteData data);
  static PurchaseCompleteData completed(const StoreOrder& order, bool isNeedToHandle);
  bool isAwaited(std::string_view payload) const;  // true if the payload belongs to the current purchase
  void succeedPurchase(const PurchaseCompleteData& data);
  void failPurchase(KestoErrorType type, int code, const std::string& message);
  std::string GetUniqueIDFromProduct(const std::string& productID, std::string otherwise = "100") const;
  static std::string newPayload(std::string_view account);
  static bool isOf(std::string_view account, std::string_view payload);  // true if this account has made the order
  std::vector<StoreOrder> openOrders() const;
  void InitPurchaseModule();
  void beginPayment();
  std::string reasonNotToPay() const;

  // --- Google Play and the App Store
  struct {
    bool ready = false, starting = false;
  } packages_;
  void startPackages();
  void listenToPackages();
  void BuyProductID();
  void ProcessPurchase(const PurchasePackage::Purchase& paid);

  // --- ONE store
  struct {
    bool IsOnestoreIAPInitialized = false;
    bool IsLoginProgress = false;     // true while the game connects to the store and marks earlier purchases as used (consumed)
    bool mustSearch = false;          // true if the next purchase must first search for payments that aren't marked as used
    std::string payloadInOpenWindow;  // identifies the order whose payment window is open; "" if none is open
  } oneStore_;
  void startOneStore();
  void listenToOneStore();
  void BuyProductWithOnestoreIAP();
  StoreOrder findOrCreateOrder(const OneStorePlugin::Purchase& paid) const;
  void oneStoreConsumed(const OneStorePlugin::Purchase& paid);
  void recoverOrder(StoreOrder order, OnSuccessPurchaseComplete success, OnFail fail);
};
