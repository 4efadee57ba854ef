// Tests the publisher's SDK with stand-ins for its services. No payment may be lost or credited to another account.
#include "sdk/KestoSDK.h"

#include <fmt/format.h>
#include <httplib.h>

#include <algorithm>
#include <chrono>
#include <thread>

#include "../../sandbox/PublisherServer.h"
#include "app_fixture.h"
#include "data/MemoryHelper.h"
#include "data/TVCharacterDataPro.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/lasting_keys.h"
#include "data/pending_purchases.h"
#include "engine/device.h"
#include "engine/files.h"
#include "engine/preferences.h"
#include "engine/protected_store.h"
#include "sdk/SDKManager.h"
#include "sdk/order_check.h"
#include "sdk/platform/PlatformServices.h"
#include "sdk/record_json.h"
#include "tools/standins/standins.h"
#include "ui/UIManager.h"

namespace {

using Texts = std::vector<std::string>;

// Runs the SDK against a local publisher server and reduces each operation to a short text, such
// as "ok", an offer's number like "401", or an error type and its code like "NetworkError 0".
// Between the operations, tests switch the network, the payment window, the store and the
// logged-in player.
class Publisher : public WithApp {
protected:
  Publisher() { restart(StoreType::Google); }

  static KestoSDK& sdk() { return KestoSDK::Instance(); }
  static void setServerUrl(std::string url) {
    device().provide("PublisherStandIn", [url](const std::string&) { return url; });
  }
  static void loseNetwork() { setServerUrl("http://127.0.0.1:1/"); }

  void restart(StoreType store) {
    // Acts as a restart of the game: releasing the singletons drops the SDK's state in memory, so
    // the services and both handlers must be set up again. The lists recovered and refused belong
    // to the fixture and keep their entries.
    singletons::releaseAll();
    // The window is looked up at the time of payment, so a test can replace paymentWindow without
    // a restart.
    standIns::install(server.url(), [this](const std::string&, Answer<bool> pays) { paymentWindow(pays); });
    sdk().InitSDK(store);
    sdk().recovered.add([this](const auto& data) { recovered.push_back(data.UniqueID); });
    sdk().refused.add([this](const auto& data) { refused.push_back(data.PurchaseID); });
    SDKManager::Instance();  // saves the purchases that the publisher has accepted
  }

  template <class Condition>
  static bool until(Condition condition) {
    // The condition is tested before a frame runs, so one that already holds costs no frame.
    // Otherwise frames run until it holds or 30 seconds have passed.
    for (const auto end = std::chrono::steady_clock::now() + std::chrono::seconds(30); !condition();) {
      if (std::chrono::steady_clock::now() > end) return false;
      frames(1);
      std::this_thread::sleep_for(std::chrono::milliseconds(1));
    }
    return true;
  }

  // Runs an operation and returns its result as text.
  template <class Begin>
  std::string outcome(Begin begin) {
    // Cleared before the operation begins, because a callback may answer at once. Only failures
    // are written here; the success callback that the caller passes must set the result itself.
    // Without an answer in 30 seconds, the text is "no answer".
    result.reset();
    begin([this](KestoErrorType type, int code, const std::string&) { result = fmt::format("{} {}", nameOf(type), code); });
    return until([this] { return result.has_value(); }) ? *result : "no answer";
  }
  auto ok() {
    return [this](const auto&...) { result = "ok"; };
  }
  std::string login(LoginPassportMode mode) {
    return outcome([&](auto fail) {
      sdk().LoginToPassport(mode, [this](bool guest, auto, auto) { result = guest ? "guest" : "passport"; }, fail);
    });
  }
  void enterShop(LoginPassportMode mode = LoginPassportMode::Passport) {
    login(mode);
    ASSERT_EQ(outcome([this](auto fail) { sdk().GetPurchaseProducts(ok(), fail); }), "ok");
  }
  // The result is the offer's number: buy("401") asks for offer_401 and returns "401". The
  // purchase is handed on first, so that tests find it in StoreOrders afterwards.
  std::string buy(const std::string& offer) {
    return outcome([&](auto fail) {
      const auto bought = [this](const auto& data) {
        UIDataManager::SendPurchaseComplete(data);
        result = data.UniqueID;
      };
      sdk().ShowPurchaseWindow("offer_" + offer, bought, fail);
    });
  }
  void payWhileTheNetworkGoes(const std::string& offer) {
    // The network is cut before the window says yes, so the store has the payment but the receipt
    // can't reach the publisher. The purchase ends with a network error, and the payment stays
    // pending. The window and the address are restored afterwards.
    const auto usual = std::exchange(paymentWindow, [](Answer<bool> pays) { loseNetwork(), pays(true); });
    EXPECT_EQ(buy(offer), "NetworkError 0");
    paymentWindow = usual;
    setServerUrl(server.url());
  }
  std::string checkOrder() {
    return outcome([this](auto fail) {
      const auto checked = [this](const auto& data) {
        // Data without IsNeedToHandle calls for no delivery, so it isn't passed on. A second check
        // after a delivery thus gives "nothing" instead of delivering twice.
        if (data.IsNeedToHandle) UIDataManager::SendPurchaseComplete(data);
        result = data.IsNeedToHandle ? data.UniqueID : "nothing";
      };
      sdk().CheckRecentOrderState(checked, fail);
    });
  }

  const PublisherServer server{folder / "publisher.json"};
  std::function<void(Answer<bool>)> paymentWindow = [](Answer<bool> pays) { pays(true); };
  // Shared by outcome() and the success callbacks, so only one outcome can be awaited at a time.
  std::optional<std::string> result;
  Texts recovered, refused;
};

// Follows one account: a guest is bound to a passport, keeps its UID after a restart, asks to be
// deleted and takes that back. A second cancellation finds the account active already.
TEST_F(Publisher, AGuestAccountCanBeBoundAndDeleted) {
  const auto autoLogin = [this] {
    return outcome([this](auto fail) { sdk().TryToPassportAutoLogin(ok(), [this] { result = "log in"; }, fail); });
  };
  EXPECT_EQ(autoLogin(), "log in");
  EXPECT_EQ(login(LoginPassportMode::Guest), "guest");
  const auto uid = sdk().GetUID();
  EXPECT_EQ(outcome([this](auto fail) { sdk().SwitchGuestUserToPassport(ok(), fail); }), "ok");
  restart(StoreType::Google);
  EXPECT_EQ(autoLogin(), "ok");
  EXPECT_EQ(sdk().GetUID(), uid);

  EXPECT_EQ(outcome([this](auto fail) { sdk().UnRegister(ok(), fail); }), "ok");
  EXPECT_FALSE(sdk().IsEnablePushService());
  EXPECT_EQ(autoLogin(), "UnregisteringUser 200");
  EXPECT_EQ(sdk().GetUID(), "");
  EXPECT_EQ(outcome([this](auto fail) { sdk().CancelUnregister(ok(), fail); }), "ok");
  EXPECT_EQ(outcome([this](auto fail) { sdk().CancelUnregister(ok(), fail); }), "AlreadyActiveUser 200");

  EXPECT_EQ(login(LoginPassportMode::Guest), "guest");
  EXPECT_EQ(outcome([this](auto fail) { sdk().SwitchGuestUserToPassport(ok(), fail); }), "PassportAlreadyUsedAccount 406");
}

TEST_F(Publisher, ALoginIsAbandonedByTheNextLoginAndByALogout) {
  bool answered = false;
  const auto beginLogin = [&](int framesUntilNextChoice) {
    const auto answer = [&](auto...) { answered = true; };
    sdk().LoginToPassport(LoginPassportMode::Passport, answer, answer);
    frames(framesUntilNextChoice);
  };
  for (const int framesUntilNextChoice : {0, 1}) {  // the first login waits for the platform, or for the publisher
    beginLogin(framesUntilNextChoice);
    EXPECT_EQ(login(LoginPassportMode::Guest), "guest");
  }
  const auto guest = sdk().GetUID();
  beginLogin(1);
  EXPECT_EQ(outcome([this](auto fail) { sdk().PassportLogOut(ok(), fail); }), "ok");
  // Gives the abandoned login's answer time to arrive, and the frames a chance to process it.
  // Without the wait, the test could pass although a late answer would still be handled.
  std::this_thread::sleep_for(std::chrono::milliseconds(100));
  frames(3);
  EXPECT_FALSE(answered);
  EXPECT_EQ(sdk().GetUID(), guest);
}

TEST_F(Publisher, InvitesOnlyFriendsThatThePlatformHasListed) {
  login(LoginPassportMode::Passport);
  const auto invite = [this](const char* id) {
    return outcome([&](auto fail) { sdk().SendPassportInvitationMessage(id, 1, 2, ok(), fail); });
  };
  EXPECT_EQ(invite("classmate"), "PassportError 0");
  outcome([this](auto fail) { sdk().GetPassportFriendsForInvitation(ok(), fail); });
  EXPECT_EQ(invite("classmate"), "ok");
  EXPECT_EQ(invite("hermit"), "PassportUserRejectGetMessage 0");
}

TEST_F(Publisher, ASilentServerHoldsTheLoginScreenUpForLessThanHalfAMinute) {
  httplib::Server silent;  // connections are accepted, but nothing answers, because the server isn't started
  setServerUrl(fmt::format("http://127.0.0.1:{}/", silent.bind_to_any_port("127.0.0.1")));
  // outcome() would return "no answer" after 30 seconds, so this text proves that the SDK gave up
  // by itself before that.
  EXPECT_EQ(outcome([this](auto fail) { sdk().GetTermData(ok(), fail); }), "NetworkError 0");
}

TEST_F(Publisher, AddressesDependOnTheModeAndEscapeTheirParts) {
  setServerUrl("");
  KestoServices services;
  // The second part shows the escaping: "a/b?c d:+" becomes "a%2Fb%3Fc%20d:+", so its slash and
  // question mark can't split the path or begin a query, while the colon and the plus sign stay.
  // The dots of ".." become "%2E%2E", so that the part isn't written as a step up in the path.
  const KestoServices::Request request{"PUT", KestoServices::auth, {"accounts", "a/b?c d:+", ".."}};
  EXPECT_EQ(services.address(request), "");
  device().provide("PublisherDomain", [](const std::string&) { return ".example.com"; });
  services.IsTestMode = true;
  EXPECT_EQ(services.address(request), "https://test-auth.example.com:6100/games/0/accounts/a%2Fb%3Fc%20d:+/%2E%2E");
}

TEST_F(Publisher, OnlyOnePurchaseRunsAndClosingItsWindowEndsIt) {
  enterShop();
  std::optional<Answer<bool>> window;
  // Keeps the answer instead of giving it, so the window stays open for as long as the test needs.
  paymentWindow = [&](Answer<bool> pays) { window = pays; };
  std::string first;
  sdk().ShowPurchaseWindow("offer_401", [&](const auto& data) { first = data.UniqueID; }, {});
  ASSERT_TRUE(until([&] { return window.has_value(); }));
  EXPECT_EQ(buy("402"), "PurchaseError 0");
  (*window)(true);
  EXPECT_TRUE(until([&] { return first == "401"; }));

  // The answer is dropped without being called, as when a window goes away without a decision. The
  // SDK must treat this as a failed purchase, or it would stay busy.
  paymentWindow = [](Answer<bool>) {};
  EXPECT_EQ(buy("402"), "PurchaseError 0");
  EXPECT_FALSE(sdk().IsPurchasing());
}

TEST_F(Publisher, ThePaymentWindowDoesntOpenAfterTheBuyerHasLoggedOut) {
  bool opened = false;
  paymentWindow = [&](Answer<bool>) { opened = true; };
  for (const auto store : {StoreType::Google, StoreType::OneStore}) {
    restart(store);
    UserDataManagerServer::SetUserUUID(7);
    enterShop();
    sdk().ShowPurchaseWindow("offer_401", {}, {});
    // In ONE store, the buyer logs out only while the publisher registers his order.
    if (store == StoreType::OneStore) EXPECT_TRUE(until([] { return !StoreOrders::all().empty(); }));
    // The player changes before another frame runs. In Google's round that is right after the
    // purchase began, in ONE store's as soon as the order is saved.
    UserDataManagerServer::SetUserUUID(8);
    EXPECT_TRUE(until([] { return !sdk().IsPurchasing(); }));
    EXPECT_FALSE(opened);
    EXPECT_FALSE(sdk().HasOpenOrder());
  }
}

TEST_F(Publisher, ThePaymentWindowDoesntOpenWhileTheStorageIsFull) {
  int opened = 0;
  paymentWindow = [&](Answer<bool> pays) { ++opened, pays(true); };
  for (const auto store : {StoreType::Google, StoreType::OneStore}) {
    restart(store);
    enterShop();
    opened = 0;
    {
      // The storage is full only inside this block. Since the order can't be saved, the purchase
      // must fail before the window opens. The same purchase works once the block has ended.
      const FullStorage full;
      EXPECT_EQ(buy("401"), "PurchaseError 0");
    }
    EXPECT_EQ(opened, 0);
    EXPECT_FALSE(sdk().HasOpenOrder());
    EXPECT_EQ(buy("401"), "401");
  }
}

TEST_F(Publisher, AStoreTimeoutDoesntLoseALatePayment) {
  enterShop();
  std::optional<Answer<bool>> window;
  paymentWindow = [&](Answer<bool> pays) { window = pays; };
  bool failed = false;
  sdk().ShowPurchaseWindow("offer_401", {}, [&](auto...) { failed = true; });
  ASSERT_TRUE(until([&] { return window.has_value(); }));
  // Long enough for the purchase to reach its time limit. The SDK then reports a failure and is
  // free again, but the window's answer must stay valid.
  frames(130, 1);
  EXPECT_TRUE(failed);
  EXPECT_FALSE(sdk().IsPurchasing());
  (*window)(true);
  // The purchase has already ended for its caller, so the payment comes in through the recovered
  // handler.
  EXPECT_TRUE(until([&] { return recovered == Texts{"401"}; }));
}

TEST_F(Publisher, APaymentAfterLogoutWaitsForItsBuyer) {
  UserDataManagerServer::SetUserUUID(7);
  paymentWindow = [](Answer<bool> pays) { UserDataManagerClient::Clear(), pays(true); };
  SDKManager::Instance().LoadProducts([] { SDKManager::Instance().Pay(402); });
  ASSERT_TRUE(until([] { return UserDataManagerClient::GetUserUUID() != 7 && !sdk().IsPurchasing(); }));
  // paid() doesn't show the payment to the current player. It is kept until account 7 returns, so
  // nobody else can collect it.
  EXPECT_TRUE(StoreOrders::paid().empty());
  UserDataManagerServer::SetUserUUID(7);
  ASSERT_EQ(StoreOrders::paid().size(), 1u);
  EXPECT_EQ(StoreOrders::paid()[0].purchase.configID, "402");
}

// An account has two lords, on two game servers. Both buy the same offer, and the store still has the first payment.
TEST_F(Publisher, APendingPaymentGoesToTheLordWhoOrderedIt) {
  for (const auto store : {StoreType::Google, StoreType::OneStore}) {
    restart(store);
    UserDataManagerServer::SetUserUUID(7);
    auto& login = TVCharacterDataPro::Instance();
    login.listedServers = {1, 2};
    login.GameServerConfigId = 1;
    enterShop();
    payWhileTheNetworkGoes("403");
    login.GameServerConfigId = 2;
    int payments = 0;
    paymentWindow = [&](Answer<bool> pays) { ++payments, pays(true); };
    // The store still holds the first lord's payment for this offer. It must not be used up for
    // the second lord, who would then get goods without paying while the first got nothing.
    EXPECT_EQ(buy("403"), "403");
    EXPECT_EQ(payments, 1) << "the second lord pays for his own purchase";
    sdk().RecoverStorePurchases();
    if (store == StoreType::OneStore) EXPECT_EQ(checkOrder(), "403");
    // Each server must show exactly one accepted payment. It is removed after the check, so the
    // next store's round starts without it.
    for (const int server : {1, 2}) {
      login.GameServerConfigId = server;
      EXPECT_TRUE(until([] { return StoreOrders::paid().size() == 1 && StoreOrders::paid()[0].accepted; })) << server;
      StoreOrders::remove(StoreOrders::paid()[0].purchase.PurchaseID);
    }
  }
}

TEST_F(Publisher, AnUnreachableStoreIsReported) {
  loseNetwork();
  SDKManager::Instance().Pay(402);
  EXPECT_TRUE(until([] { return MainManager::UI().GetTargetUI("Page_HurryTemplate", false) != nullptr; }));
}

TEST_F(Publisher, OnlyTheBuyerIsToldThatHisPurchaseHasFailed) {
  // The rounds share one UI without a restart, so the round that expects no message comes before
  // the one that opens it.
  for (const int next : {8, 7}) {  // the player who is logged in when the payment window closes
    UserDataManagerServer::SetUserUUID(7);
    paymentWindow = [next](Answer<bool> pays) { UserDataManagerServer::SetUserUUID(next), pays(false); };
    SDKManager::Instance().LoadProducts([] { SDKManager::Instance().Pay(402); });
    ASSERT_TRUE(until([] { return sdk().IsPurchasing(); }));
    ASSERT_TRUE(until([] { return !sdk().IsPurchasing(); }));
    EXPECT_EQ(MainManager::UI().GetTargetUI("Page_HurryTemplate", false) != nullptr, next == 7);
  }
}

TEST_F(Publisher, APaymentStaysInTheStoreUntilItsReceiptIsAccepted) {
  enterShop();
  payWhileTheNetworkGoes("403");
  sdk().RecoverStorePurchases();
  EXPECT_TRUE(until([&] { return recovered == Texts{"403"}; }));

  payWhileTheNetworkGoes("404");
  EXPECT_TRUE(OfferSales::isUnderWay(404));
  restart(StoreType::Google);
  enterShop(LoginPassportMode::Guest);
  EXPECT_EQ(buy("404"), "404");  // the guest must pay, because the earlier payment belongs to another account

  restart(StoreType::Google);
  enterShop();
  EXPECT_EQ(recovered, Texts{"403"});
  // Up to here, only 403 has been recovered. Now that the first account is back, 404 follows
  // without a call to RecoverStorePurchases().
  EXPECT_EQ(buy("401"), "401");
  EXPECT_TRUE(until([&] { return recovered == Texts{"403", "404"}; }));
}

// A store may report a payment without the payload, which names the buyer's account. The buyer must still get the purchase.
TEST_F(Publisher, APaymentWithoutAPayloadGoesToItsBuyer) {
  const auto reports = [](const char* offer, const std::string& account) {
    const auto product = fmt::format("offer_{}", offer);
    platform().store->purchased({product, offer, fmt::format(R"({{"productId": "{}"}})", product), "", account});
    frames(50);
  };
  enterShop();
  const auto first = sdk().GetUID();
  // An unfinished order of the first account. If a payment contains neither an account nor a payload, it belongs to the latest
  // unpaid order for its product.
  StoreOrders::save(
      {{.PayLoad = first + "638000000000000000", .ProductID = "offer_403", .configID = "403", .StoreTypeText = "google"}});
  restart(StoreType::Google);
  enterShop(LoginPassportMode::Guest);
  EXPECT_EQ(buy("401"), "401");
  // The first report names the account but no order. The second names neither and can be matched
  // only through the saved order for offer_403. While the guest is logged in, both must wait.
  reports("402", first), reports("403", "");
  EXPECT_EQ(recovered, Texts{});

  enterShop();
  sdk().RecoverStorePurchases();
  // The two purchases can arrive in either order.
  EXPECT_TRUE(until([&] { return std::ranges::is_permutation(recovered, Texts{"402", "403"}); }));
}

TEST_F(Publisher, AnOpenOrderOfOneStoreIsDeliveredToItsAccount) {
  restart(StoreType::OneStore);
  enterShop();
  payWhileTheNetworkGoes("403");
  EXPECT_EQ(buy("401"), "401");
  EXPECT_EQ(checkOrder(), "403");
  EXPECT_EQ(checkOrder(), "nothing");

  payWhileTheNetworkGoes("402");
  EXPECT_EQ(buy("402"), "PurchaseError 0") << "the player would pay twice";
  EXPECT_EQ(checkOrder(), "402");

  payWhileTheNetworkGoes("404");
  MemoryHelper::DeleteAll();
  restart(StoreType::OneStore);
  enterShop(LoginPassportMode::Guest);
  // The open payment for 404 belongs to the passport account, so the guest's check must not find
  // it. It appears once that account has logged in again.
  EXPECT_EQ(checkOrder(), "nothing");
  EXPECT_EQ(buy("402"), "402");

  restart(StoreType::OneStore);
  login(LoginPassportMode::Passport);
  EXPECT_EQ(checkOrder(), "404");  // checkOrder() works even before the product list is loaded
  EXPECT_FALSE(sdk().HasOpenOrder());
}

TEST_F(Publisher, APaymentInOneStoreIsDeliveredThoughAnAnswerOfThePublisherIsLost) {
  restart(StoreType::OneStore);
  enterShop();
  payWhileTheNetworkGoes("403");
  const auto order = StoreOrders::paid().at(0).purchase;
  EXPECT_EQ(buy("401"), "401") << "the open order doesn't hinder other purchases";
  // The publisher accepts the receipt, but the game doesn't receive the answer.
  ASSERT_EQ(outcome([&](auto fail) { sdk().SendReceiptToKestoServer(order.ProductID, order.Receipt, ok(), fail); }), "ok");
  // The publisher has already accepted this receipt. The check must still deliver the goods, since
  // the game hasn't handed them out.
  EXPECT_EQ(checkOrder(), "403");
  EXPECT_FALSE(sdk().HasOpenOrder());

  payWhileTheNetworkGoes("404");
  const auto unknown = StoreOrders::paid().back().purchase;
  // The publisher forgets the payment.
  ASSERT_EQ(outcome([&](auto fail) { sdk().SendPreOrderDataWithOneStore(unknown.ProductID, unknown.PayLoad, ok(), fail); }),
            "ok");
  EXPECT_EQ(checkOrder(), "PurchaseError 0");
  EXPECT_TRUE(until([&] { return recovered == Texts{"404"}; }));
}

// After a reinstallation, the game doesn't know its orders. The store reports a payment when the player buys something else.
TEST_F(Publisher, APaymentInOneStoreSurvivesAReinstallation) {
  restart(StoreType::OneStore);
  enterShop();
  // Drops the game's latest order but returns the purchase as the store knows it, so that it can
  // be reported again through purchaseFound(). This works because the receipt is the purchase's
  // JSON.
  const auto forget = [] {
    const auto order = StoreOrders::paid().back().purchase;
    StoreOrders::remove(order.PayLoad);
    return recordJson::parse<OneStorePlugin::Purchase>(order.Receipt);
  };
  payWhileTheNetworkGoes("403");
  const auto unknown = forget();
  EXPECT_EQ(buy("401"), "401");
  const auto delivered = forget();  // the store may still report it
  platform().oneStore->purchaseFound(delivered);
  // 401 was delivered before it was forgotten, so the store's repeated report must not lead to a
  // second delivery.
  EXPECT_EQ(checkOrder(), "nothing");
  platform().oneStore->purchaseFound(unknown);
  int requests = 0;  // the second one completes the order
  // The address is asked for with each request, so counting the calls lets the first request
  // through, breaks the second and leaves later ones alone.
  device().provide("PublisherStandIn",
                   [&](const std::string&) { return ++requests == 2 ? "http://127.0.0.1:1/" : server.url(); });
  EXPECT_EQ(checkOrder(), "NetworkError 0");
  setServerUrl(server.url());
  // The publisher has completed the order, but the game didn't receive the answer.
  ASSERT_EQ(outcome([&](auto fail) { sdk().PutPreOrder(unknown.developerPayload, ok(), fail); }), "ok");
  EXPECT_EQ(checkOrder(), "403");

  forget();  // after its delivery, the game is reinstalled once more
  platform().oneStore->purchaseFound(unknown);
  EXPECT_EQ(checkOrder(), "nothing") << "one payment would be delivered twice";
  EXPECT_FALSE(sdk().HasOpenOrder());
  // The publisher has forgotten a delivered order. It must say so twice.
  platform().oneStore->purchaseFound(
      {.productId = "offer_402", .purchaseId = "old", .developerPayload = sdk().GetUID() + "638000000000000000"});
  // The first denial is reported as an error, and only the second one settles the order. A single
  // wrong answer thus can't discard a payment.
  EXPECT_EQ(checkOrder(), "NoProduct 200");
  EXPECT_EQ(checkOrder(), "nothing");
  EXPECT_FALSE(sdk().HasOpenOrder());

  payWhileTheNetworkGoes("404");
  auto order = StoreOrders::paid().back();
  order.purchase.configID = "";  // the product list wasn't loaded when the store reported the payment
  StoreOrders::save(order);
  // The check must work out the number again from the product's ID: offer_404 gives "404".
  EXPECT_EQ(checkOrder(), "404");
}

// While the publisher doesn't know the order, the player changes to his lord on another server.
TEST_F(Publisher, APaymentInOneStoreGoesToItsBuyerAlthoughThePublisherOnceDidntKnowItsOrder) {
  restart(StoreType::OneStore);
  UserDataManagerServer::SetUserUUID(7);
  auto& login = TVCharacterDataPro::Instance();
  login.listedServers = {1, 2};
  login.GameServerConfigId = 1;
  enterShop();
  EXPECT_EQ(buy("401"), "401");
  const auto payload = sdk().GetUID() + "638000000000000000";
  StoreOrders::save({{.PayLoad = payload, .ProductID = "offer_402", .configID = "402", .StoreTypeText = "onestore"}});
  preferences().setText(LastingKeys::recentOrder, payload);
  EXPECT_EQ(checkOrder(), "nothing");
  EXPECT_EQ(outcome([&](auto fail) { sdk().SendPreOrderDataWithOneStore("offer_402", payload, ok(), fail); }), "ok");
  login.GameServerConfigId = 2;
  platform().oneStore->purchaseFound({.productId = "offer_402", .purchaseId = "late", .developerPayload = payload});
  EXPECT_EQ(checkOrder(), "PurchaseError 0");
  EXPECT_TRUE(until([&] { return recovered == Texts{"402"}; }));
  // The order was saved while the lord on server 1 was playing. The change to server 2 before the
  // payment must not move the goods there.
  EXPECT_EQ(StoreOrders::find(payload).value().buyer.server, 1);
}

// The store has reported the payment while another account was logged in, so the order was saved without a buyer.
TEST_F(Publisher, APaymentInOneStoreGoesToItsBuyerAlthoughHeLogsOutBeforeTheAnswer) {
  restart(StoreType::OneStore);
  UserDataManagerServer::SetUserUUID(7);
  enterShop();
  payWhileTheNetworkGoes("403");
  auto order = StoreOrders::paid().at(0);
  order.buyer = {};
  StoreOrders::save(order);
  // The check begins while account 7 is logged in, and the account changes before another frame
  // runs. The buyer must be the one who began the check; taking the current account when the
  // answer arrives would credit account 8.
  sdk().CheckRecentOrderState(UIDataManager::SendPurchaseComplete, {});
  UserDataManagerServer::SetUserUUID(8);
  EXPECT_TRUE(until([&] { return StoreOrders::find(order.purchase.PayLoad)->accepted; }));
  EXPECT_EQ(StoreOrders::find(order.purchase.PayLoad)->buyer.account, 7);
}

// The game has ended before the store knew that the payments were settled, so the store reports them again.
TEST_F(Publisher, ADeliveredPaymentIsOnlyConfirmedAtTheNextStartAndItsOfferCanBeBoughtAgain) {
  for (const auto& [store, file] : {std::pair(StoreType::Google, "store"), {StoreType::OneStore, "onestore"}}) {
    restart(store);
    enterShop();
    std::string payments;
    for (const auto* offer : {"401", "402"}) {
      EXPECT_EQ(buy(offer), offer);
      const auto delivered = StoreOrders::paid().at(0).purchase;
      // Joins the receipts with a comma. In brackets, they form the JSON array that is written to
      // the store's file, [receipt of 401,receipt of 402], so after the restart the store reports
      // both payments again.
      payments += (payments.empty() ? "" : ",") + delivered.Receipt;
      // Remembered before the order is removed, since this memory is what keeps the store's
      // repeated report from becoming a new order.
      StoreOrders::rememberDelivered(delivered);
      StoreOrders::remove(delivered.PayLoad);
    }
    const auto stored = fmt::format("standins/{}.json", file);
    files::write(stored, "[" + payments + "]");
    restart(store);
    enterShop();
    EXPECT_EQ(buy("401"), "401");
    EXPECT_EQ(StoreOrders::all().size(), 1u) << "a payment would be delivered twice";
    EXPECT_TRUE(until([&] { return files::read(stored) == "[]"; }));
    StoreOrders::remove(StoreOrders::all().at(0).purchase.PayLoad);
  }
}

// The game ended while the player paid. At the next start, he buys the offer again before the store has reported his payment.
TEST_F(Publisher, APaymentThatTheStoreReportsWhileItStartsIsntPaidAgain) {
  int opened = 0;
  paymentWindow = [&](Answer<bool> pays) { ++opened, pays(true); };
  for (const auto& [store, file] : {std::pair(StoreType::Google, "store"), {StoreType::OneStore, "onestore"}}) {
    restart(store);
    enterShop();
    EXPECT_EQ(buy("401"), "401");
    auto order = StoreOrders::paid().at(0);
    // Puts the payment back into the store's file and then turns the game's order into an unpaid
    // one, with neither purchase ID nor receipt. This is the state when the game ends between the
    // payment and the store's report.
    files::write(fmt::format("standins/{}.json", file), "[" + order.purchase.Receipt + "]");
    StoreOrders::remove(order.purchase.PayLoad);
    order.purchase.PurchaseID = order.purchase.Receipt = "", order.accepted = false;
    StoreOrders::save(order);
    restart(store);
    enterShop();
    opened = 0;
    EXPECT_EQ(buy("401"), "PurchaseError 0");
    EXPECT_EQ(opened, 0);
    if (store == StoreType::OneStore) EXPECT_EQ(checkOrder(), "401");
    EXPECT_TRUE(until([] { return StoreOrders::paid().at(0).accepted; }));
    StoreOrders::remove(order.purchase.PayLoad);
  }
}

// The publisher accepts an earlier payment while the player's new purchase of the same offer waits for its payment window.
TEST_F(Publisher, ThePaymentWindowDoesntOpenIfAnEarlierPaymentIsAcceptedMeanwhile) {
  // Names the step at which the earlier payment overtakes the new purchase: loading the products,
  // asking the store, or registering the order. The last one is tried only with ONE store. The
  // five pairs below run twice each, which makes ten rounds.
  enum Wait { ForProducts, ForStore, ForRegistration };
  int opened = 0;
  paymentWindow = [&](Answer<bool> pays) { ++opened, pays(false); };
  const auto readsMessage = [] { return MainManager::UI().GetTargetUI("Page_HurryTemplate") != nullptr; };
  for (const auto& [store, wait] : {std::pair(StoreType::Google, ForProducts),
                                    {StoreType::Google, ForStore},
                                    {StoreType::OneStore, ForProducts},
                                    {StoreType::OneStore, ForStore},
                                    {StoreType::OneStore, ForRegistration}})
    for (const bool isDelivered : {true, false}) {
      SCOPED_TRACE(fmt::format("store {}, wait {}, delivered {}", int(store), int(wait), isDelivered));
      restart(store);
      auto& shop = SDKManager::Instance();
      opened = 0;
      // With the products loaded beforehand, Pay() doesn't have to wait for them. In the
      // ForProducts rounds, it still does when the earlier payment arrives.
      if (wait != ForProducts) {
        shop.LoadProducts();
        ASSERT_TRUE(until([&] { return !shop.mPurchaseProductData.empty(); }));
      }
      shop.Pay(402);
      if (wait == ForRegistration) ASSERT_TRUE(until([] { return !StoreOrders::all().empty(); }));
      // Stands for the acceptance of the earlier payment. With ForProducts and ForStore, no frame
      // has run since Pay(); with ForRegistration, the new order is already saved.
      UIDataManager::SendPurchaseComplete({.PayLoad = "earlier", .ProductID = "offer_402", .UniqueID = "402", .PurchaseID = "1"});
      if (isDelivered) StoreOrders::remove("earlier");
      ASSERT_TRUE(until([&] { return !shop.mPurchaseProductData.empty() && !sdk().IsPurchasing(); }));
      EXPECT_EQ(opened, 0);
      if (isDelivered) EXPECT_EQ(MainManager::UI().GetTargetUI("Page_HurryTemplate", false), nullptr) << "he has his goods";
      else EXPECT_TRUE(until(readsMessage)) << "his goods are coming";

      StoreOrders::remove("earlier");
      // With the earlier order gone, nothing holds the offer back, so the window opens exactly
      // once, and its refusal is shown as a message.
      shop.Pay(402);
      ASSERT_TRUE(until([&] { return !sdk().IsPurchasing(); }));
      EXPECT_EQ(opened, 1) << "he can buy the offer again";
      EXPECT_TRUE(until(readsMessage)) << "he has closed the payment window";
    }
}

TEST_F(Publisher, ACanceledOrderOfOneStoreIsClosedUnlessThePlayerIsCharged) {
  restart(StoreType::OneStore);
  enterShop();
  paymentWindow = [](Answer<bool> pays) { pays(false); };
  EXPECT_EQ(buy("403"), "PurchaseError 0");
  EXPECT_FALSE(sdk().HasOpenOrder());
  // The store reports a charge after all, under the payload of the canceled order. Through this
  // payload the payment can still be tied to its buyer and delivered.
  platform().oneStore->purchaseFound(
      {.productId = "offer_403", .purchaseId = "charged", .developerPayload = sdk().GetRecentRandomDataWithUID()});
  EXPECT_EQ(checkOrder(), "PurchaseError 0");  // the publisher doesn't know of the payment yet
  EXPECT_TRUE(until([&] { return recovered == Texts{"403"}; }));
}

TEST_F(Publisher, ARefusedReceiptIsReportedUntilThePlayerHasReadIt) {
  enterShop();
  EXPECT_EQ(buy("401"), "401");
  // The publisher refuses this receipt. The payment has no payload, so its purchase ID serves as
  // the key by which its order is removed below.
  platform().store->purchased({"offer_402", "a number", "not a receipt", "", sdk().GetUID()});
  EXPECT_TRUE(until([&] { return refused == Texts{"a number"}; }));
  sdk().RecoverStorePurchases();
  EXPECT_TRUE(until([&] { return refused.size() == 2; }));
  StoreOrders::remove("a number");
  EXPECT_FALSE(sdk().HasOpenOrder());
}

TEST_F(Publisher, AnExpiredSessionIsRenewed) {
  enterShop();
  KestoServices otherPhone;
  const auto id = sdk().GetPassportUser().playerId;
  // A login to the same account elsewhere ends the session that the game holds. The purchase below
  // must renew it without showing an error.
  const auto logIn = [&](auto fail) {
    otherPhone.sendPlain(
        {"POST", KestoServices::auth, {"accounts"}, KestoServices::SecretAnswer, fmt::format(R"({{"id": "{}"}})", id)}, ok(),
        fail);
  };
  ASSERT_EQ(outcome(logIn), "ok");
  EXPECT_EQ(buy("401"), "401");

  restart(StoreType::OneStore);
  enterShop();
  for (const auto* offer : {"402", "403", "404"}) payWhileTheNetworkGoes(offer);
  ASSERT_EQ(outcome(logIn), "ok");
  EXPECT_EQ(checkOrder(), "404");  // checks the other orders at the same time
  EXPECT_TRUE(until([] { return !sdk().HasOpenOrder(); }));
}

TEST_F(Publisher, APurchaseWorksAfterAFailedSetUpOfOneStore) {
  restart(StoreType::OneStore);
  enterShop();
  auto& store = *platform().oneStore;
  // Follows each login with an error, so the search for earlier payments fails. Once this handler
  // is disconnected, the next purchase can set up the store again.
  auto failing = store.loginIntent.add([&](const std::string&) { platform().later([&] { store.queryError("busy"); }); });
  EXPECT_EQ(buy("401"), "PurchaseError 0");
  failing.disconnect();
  frames(2);
  EXPECT_EQ(buy("402"), "402");

  restart(StoreType::OneStore);
  enterShop();
  auto stuck = platform().oneStore->loginIntent.add([&](const std::string&) {
    // Raises two errors per login, as if two payments couldn't be marked as used. The handler
    // stays connected during the second purchase, which must work nevertheless.
    for (int payment = 0; payment < 2; ++payment) platform().later([] { platform().oneStore->consumeError("busy"); });
  });
  EXPECT_EQ(buy("403"), "PurchaseError 0");
  frames(5);
  EXPECT_EQ(buy("404"), "404") << "payments that can't be marked as used don't block later purchases";

  // The same error right after the player has paid: the next purchase searches for the payment without a new connection.
  stuck.disconnect();
  int connections = 0, logins = 0;
  stuck = platform().oneStore->purchasePaid.add([](const auto&) { platform().oneStore->consumeError("busy"); });
  auto connected = platform().oneStore->serviceConnection.add([&](const std::string&) { ++connections; });
  auto loggedIn = platform().oneStore->loginIntent.add([&](const std::string&) { ++logins; });
  EXPECT_EQ(buy("401"), "PurchaseError 0");
  stuck.disconnect();
  frames(5);
  for (const auto* offer : {"402", "403"}) EXPECT_EQ(buy(offer), offer);
  // After the error, two purchases share a single login: the first one searches again, the second
  // needs no search, and neither needs a new connection.
  EXPECT_EQ(connections, 0);
  EXPECT_EQ(logins, 1);
}

// Connects and logs in at once and confirms each payment as used, so the test alone decides when a
// payment is found.
struct SilentOneStore : OneStorePlugin {  // doesn't list its purchases, so that tests can do it later
  void connectService(const std::string&) override { serviceAvailable(), serviceConnection("onConnected"); }
  void login() override { loginIntent(loggedIn); }
  void consume(const std::string& json) override { consumed(recordJson::parse<Purchase>(json)); }
};

// The game asks the store about an open order. While the store logs in, the player buys the same offer again.
TEST_F(Publisher, APaymentInOneStoreBeginsAfterTheSearchForEarlierPayments) {
  struct LoggingIn : SilentOneStore {
    // Leaves the login unanswered until the test raises loginIntent itself, so the new purchase
    // begins during the login.
    void login() override {}
  };
  restart(StoreType::OneStore);
  platform().oneStore = std::make_unique<LoggingIn>();
  enterShop();
  const auto payload = sdk().GetUID() + "638000000000000000";
  StoreOrders::save({{.PayLoad = payload, .ProductID = "offer_401", .configID = "401", .StoreTypeText = "onestore"}});
  EXPECT_EQ(outcome([&](auto fail) { sdk().SendPreOrderDataWithOneStore("offer_401", payload, ok(), fail); }), "ok");
  EXPECT_EQ(checkOrder(), "PurchaseError 0");
  std::string error;
  sdk().ShowPurchaseWindow("offer_401", {}, [&](auto, auto, const auto& message) { error = message; });
  platform().oneStore->loginIntent(OneStorePlugin::loggedIn);
  // Comes after the login but before a payment, so the waiting purchase must end with alreadyPaid
  // instead of charging again.
  platform().oneStore->purchaseFound({.productId = "offer_401", .purchaseId = "1", .developerPayload = payload});
  EXPECT_EQ(error, KestoSDK::alreadyPaid);
}

// The store doesn't sell a product before its earlier payment is marked as used. At first, the store can't list its payments.
TEST_F(Publisher, ASaleThatOneStoreRefusesWorksTheNextTime) {
  struct BusyStore : SilentOneStore {
    std::optional<Purchase> unused = Purchase{.productId = "offer_401", .purchaseId = "1", .developerPayload = "delivered"};
    bool isBusy = true;

    void getPurchases() override {
      if (std::exchange(isBusy, false)) queryError("busy");
      else if (unused) purchaseFound(*unused);
      else queryError(nothingToConsume);
    }
    void consume(const std::string& json) override { unused.reset(), SilentOneStore::consume(json); }
    void buyProduct(const std::string& product, const std::string&, const std::string& payload) override {
      if (unused && unused->productId == product) paymentError("already owned");
      else purchasePaid({.productId = product, .purchaseId = "2", .developerPayload = payload});
    }
  };
  restart(StoreType::OneStore);
  platform().oneStore = std::make_unique<BusyStore>();
  // Known as delivered, so the payment that the store finds is only marked as used and not handed
  // out a second time.
  StoreOrders::rememberDelivered({.PayLoad = "delivered"});
  enterShop();
  // The sale can succeed only after a listing has shown the old payment and consume() has cleared
  // it. The first listing fails as busy, which delays this, so two attempts fail before the third
  // works.
  for (const auto* result : {"PurchaseError 0", "PurchaseError 0", "401"}) EXPECT_EQ(buy("401"), result);
}

TEST_F(Publisher, APaymentInOneStoreWithoutAPayloadIsReportedToThePlayer) {
  restart(StoreType::OneStore);
  enterShop();
  EXPECT_EQ(buy("401"), "401");
  platform().oneStore->purchaseFound({.productId = "offer_402", .purchaseId = "a number"});
  // Without a payload, the payment can't be matched to an order, so the player is given its
  // purchase ID.
  EXPECT_EQ(refused, Texts{"a number"});
  EXPECT_EQ(StoreOrders::all().size(), 2u);
}

}  // namespace
