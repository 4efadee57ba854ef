/*
 * Offers one button for each SDK operation in a table and writes results to the log. handlers()
 * pairs the name of a button with its function, and OnLoadedUIObj() builds the rows from these
 * pairs. Where an operation reports back, the callbacks come from logging(), failure() or a small
 * lambda. Some buttons depend on others: the chosen store goes into InitSDK(), the queried
 * products into the purchase window, and the fetched friends into the invitation.
 */
#include "tools/ButtonEvent.h"

#include <fmt/format.h>

#include <set>

static const Screen<ButtonEvent> screen;

namespace {

using enum KestoErrorType;
using Types = std::set<KestoErrorType>;

KestoSDK& sdk() { return KestoSDK::Instance(); }
void logClick(std::string_view handler) { logs::info("[KESTOSDK] :{}", handler); }

// The returned lambda accepts and ignores arguments of any number and type, so it fits success
// callbacks with different signatures. It holds only the pointer, so the text must outlive the
// operation; the callers pass string literals.
auto logging(const char* line) {
  return [line](const auto&...) { kestoLog(line); };
}

// Errors outside the set are dropped without a log line, so an operation that seems to give no
// answer may have failed with an unlisted error. The lambda copies the set, but only the pointer
// to the word.
KestoSDK::OnFail failure(const char* word, Types logged) {
  return [=](KestoErrorType type, int, const std::string&) {
    if (logged.contains(type)) kestoLog(fmt::format("{} {}", word, nameOf(type)));
  };
}

// Checks two passport errors before the set, so they are logged even if the caller didn't list
// them; other errors go through failure().
KestoSDK::OnFail loginFailure(Types logged) {
  return [byName = failure("Login", logged)](KestoErrorType type, int code, const std::string& message) {
    if (type == PassportError || type == PassportNetworkError) kestoLog("Login UnregisteringUser");
    else byName(type, code, message);
  };
}

// Shared by logout and the switch from guest to passport. The set lacks Critical and NetworkError,
// so those two leave no line in the log.
KestoSDK::OnFail sessionFailure() {
  return loginFailure({PassportNotAllowedUserOnCBT, PassportUserCancel, PassportAlreadyUsedAccount});
}

void chooseStore(StoreType store, const char* handler) {
  // The assignment inside the argument also saves the choice, which OnClickInitSDK() reads later.
  sdk().ChangeStoreForTestOnly(ButtonEvent::TestStoreType = store);
  kestoLog(handler);
}

void login(LoginPassportMode mode, const char* success) {
  sdk().LoginToPassport(
      mode, logging(success),
      loginFailure({Critical, NetworkError, UnregisteringUser, PassportNotAllowedUserOnCBT, PassportUserCancel}));
}

void OnClickInitSDK() {
  kestoLog("OnClickInitSDK");
  // The store is read at the time of the click, so a store button must be pressed before this one
  // to have an effect here.
  sdk().InitSDK(ButtonEvent::TestStoreType);
}

void OnClickTryAutoLogin() {
  kestoLog("TryToPassportAutoLogin is start");
  // The second callback is for the case that the player has to log in anew, which is reported
  // apart from the failures.
  sdk().TryToPassportAutoLogin(logging("TryToPassportAutoLogin success"), logging("TryToPassportAutoLogin : need to new login"),
                               loginFailure({Critical, NetworkError, UnregisteringUser}));
}

void OnClickCancelUnregister() {
  sdk().CancelUnregister(logging("CancelUnregister Success"),
                         failure("CancelUnregister", {Critical, SessionExpire, NetworkError, AlreadyActiveUser}));
}

void OnClickUnRegisterUser() {
  sdk().UnRegister(logging("UnRegister Success"),
                   failure("UnRegister", {Critical, SessionExpire, NetworkError, UnregisteringUser}));
}

void OnClickGetTerm() {
  logClick("OnClickGetTerm");
  const auto found = [](const std::string& privacy, const std::string& policy) {
    kestoLog("GetTermData privacyLink : " + privacy);
    kestoLog("GetTermData policyLink : " + policy);
  };
  sdk().GetTermData(found, failure("GetTermData", {Critical, NetworkError}));
}

// --- friends ------------------------------------------------------------------------------------------------------------

void OnClickGetPassportFriendsForInvitation() {
  logClick("OnClickGetPassportFriendsForInvitation");
  const auto found = [](const auto&) {
    // Reads the SDK's stored list and not the argument, so the log shows the same list from which
    // the invitation button takes its recipient.
    const auto& friends = sdk().RecentInvitationFriendList();
    kestoLog(fmt::format("GetPassportFriendsForInvitation has finished well. friend : {}", friends.size()));
    for (const auto& one : friends) kestoLog(fmt::format("PlayerID is {}, NickName is {}", one.PlayerID, one.NickName));
  };
  sdk().GetPassportFriendsForInvitation(found,
                                        failure("GetPassportFriendsForInvitation", {Critical, NetworkError, PassportError}));
}

void OnClickSendPassportInvitationMessage() {
  logClick("OnClickSendPassportInvitationMessage");
  // Needs a friends query first: if the list is empty, the click is logged but nothing is sent.
  // Otherwise, only the first friend gets the message.
  if (sdk().RecentInvitationFriendList().empty()) return;
  constexpr int eventID = 503, templateID = 18374;
  sdk().SendPassportInvitationMessage(
      sdk().RecentInvitationFriendList().front().PlayerID, eventID, templateID,
      logging("SendPassportInvitationMessage has finished well"),
      failure("SendPassportInvitationMessage", {Critical, NetworkError, PassportError, PassportUserRejectGetMessage,
                                                PassportUserMessageCountDailyOver, PassportUserMessageCountMonthlyOver}));
}

void OnClickGetPassportGameFriends() {
  logClick("OnClickGetPassportGameFriends");
  sdk().GetPassportGameFriends(
      [](const auto& friends) {
        kestoLog(fmt::format("GetPassportGameFriends has finished well : friend count {}", friends.size()));
      },
      failure("GetPassportGameFriends", {Critical, NetworkError, PassportError}));
}

// --- purchases ----------------------------------------------------------------------------------------------------------

void OnClickGetPurchaseProduct() {
  const auto listed = [](const auto& products) {
    // A successful query replaces the list, whose first entry OnClickShowPurchaseWindow() uses; a
    // failed one leaves the old list in place.
    ButtonEvent::TempProductList = products;
    kestoLog(fmt::format("GetPurchaseProducts Success : Total {}", products.size()));
  };
  sdk().GetPurchaseProducts(listed, failure("GetPurchaseProducts", {Critical, SessionExpire, NetworkError}));
}

void logPurchase(const char* operation, const KestoSDK::PurchaseCompleteData& data) {
  logs::info("{} : purchaseID : {}, payload : {}", operation, data.PurchaseID, data.PayLoad);
}

void OnClickShowPurchaseWindow() {
  logClick("OnClickShowPurchaseWindow");
  if (ButtonEvent::TempProductList.empty())
    return logClick("nClickShowPurchaseWindow : No ProductList, Please Call GetPurchaseProduct");
  const auto productID = ButtonEvent::TempProductList.front().productID;
  logClick("OnClickShowPurchaseWindow, productID : " + productID);
  sdk().ShowPurchaseWindow(
      productID, [](const auto& data) { logPurchase("ShowPurchaseWindow", data); },
      failure("ShowPurchaseWindow",
              {Critical, SessionExpire, NetworkError, NoProduct, InitIAPError, ReceiptError, PurchaseError}));
}

void OnClickGetPreOrder() {
  const auto checked = [](const auto& data) {
    // An order that needs no handling leaves no line, so silence doesn't have to mean that the
    // check failed.
    if (data.IsNeedToHandle) logPurchase("CheckRecentOrderState", data);
  };
  sdk().CheckRecentOrderState(checked, failure("CheckRecentOrderState", {Critical, SessionExpire, NetworkError, NoProduct}));
}

}  // namespace

// Handler::click is a plain function pointer, so lambdas in this table can't have captures. Names
// must begin with OnClick, because OnLoadedUIObj() cuts off that many characters.
const std::vector<ButtonEvent::Handler>& ButtonEvent::handlers() {
  static const std::vector<Handler> all{
      {"OnClickSetStoreGoogle", [] { chooseStore(StoreType::Google, "OnClickSetStoreGoogle"); }},
      {"OnClickSetStoreOneStore", [] { chooseStore(StoreType::OneStore, "OnClickSetStoreOneStore"); }},
      {"OnClickSetStoreApple", [] { chooseStore(StoreType::Apple, "OnClickSetStoreApple"); }},
      {"OnClickInitSDK", OnClickInitSDK},
      {"OnClickTestMode", [] { sdk().SetTestMode(); }},
      {"OnClickProductionMode", [] { sdk().SetProductionMode(); }},
      {"OnClickTryAutoLogin", OnClickTryAutoLogin},
      {"OnClickLoginForPassport", [] { login(LoginPassportMode::Passport, "LoginToPassport success"); }},
      {"OnClickLoginForGuest", [] { login(LoginPassportMode::Guest, "OnClickLoginForGuest success"); }},
      {"OnClickSwitchGuestUserToPassport",
       [] { sdk().SwitchGuestUserToPassport(logging("OnClickSwitchGuestUserToPassport is success"), sessionFailure()); }},
      {"OnClickPassportLogout", [] { sdk().PassportLogOut({}, sessionFailure()); }},
      {"OnClickGetTerm", OnClickGetTerm},
      {"OnClickEnablePushService", [] { sdk().EnablePushService(); }},
      {"OnClickDisablePushService", [] { sdk().DisablePushService(); }},
      {"OnClickUnRegisterUser", OnClickUnRegisterUser},
      {"OnClickCancelUnregister", OnClickCancelUnregister},
      {"OnClickGetPassportGameFriends", OnClickGetPassportGameFriends},
      {"OnClickGetPassportFriendsForInvitation", OnClickGetPassportFriendsForInvitation},
      {"OnClickSendPassportInvitationMessage", OnClickSendPassportInvitationMessage},
      {"OnClickGetPurchaseProduct", OnClickGetPurchaseProduct},
      {"OnClickShowPurchaseWindow", OnClickShowPurchaseWindow},
      {"OnClickGetPreOrder", OnClickGetPreOrder},
  };
  return all;
}

void ButtonEvent::OnLoadedUIObj() {
  buttons_.show(handlers(), [this](SolButton& row, const auto& entry) {
    const auto& [name, click] = entry;
    row.node().name = name;
    // Moves the pointer past the 7 characters of OnClick, so OnClickInitSDK is shown as InitSDK.
    row.Txt_name.show(name + std::string_view("OnClick").size());
    setOnClick(click, row.node());
  });
}
