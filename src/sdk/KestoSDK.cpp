/*
 * Prepares the requests to the Kesto services and controls notifications. InitSDK() comes first:
 * it stores the store type, supplies the login request and sets up the push service. The push
 * service's signal fills m_DeviceToken, which AddToken() and RemoveToken() later send. Whether
 * notifications are on is kept in the preferences, where a missing entry has a meaning of its own.
 */
#include "sdk/KestoSDK.h"

#include <fmt/format.h>

#include "data/lasting_keys.h"
#include "engine/log.h"
#include "engine/preferences.h"
#include "sdk/platform/PlatformServices.h"
#include "sdk/record_json.h"

namespace {

constexpr auto PushKeyForPrefs = LastingKeys::notifications;

// Three names for one store: `member` is for the log, `text` is the result of storeText(), and
// `push` names the notification service in AddToken(). A store type without a case gets empty
// strings.
struct StoreNames {
  const char *member = "", *text = "", *push = "";
};
StoreNames namesOf(StoreType store) {
  switch (store) {
    case StoreType::Google: return {"Google", "google", "FCM"};
    case StoreType::OneStore: return {"OneStore", "onestore", "FCM"};
    case StoreType::Apple: return {"Apple", "apple", "APNS"};
  }
  return {};
}

struct AddTokenData {
  std::string token, type, uid;
};

}  // namespace

// The enum's value is the index, so the names must stand in the order of KestoErrorType: 2 gives
// "NetworkError". Valid values are 0 to 17; a new error type needs its name at the same position.
std::string_view nameOf(KestoErrorType type) {
  static constexpr std::string_view names[]{"Critical",
                                            "SessionExpire",
                                            "NetworkError",
                                            "NeedToHandle",
                                            "UnregisteringUser",
                                            "AlreadyActiveUser",
                                            "NoProduct",
                                            "InitIAPError",
                                            "ReceiptError",
                                            "PurchaseError",
                                            "PassportError",
                                            "PassportNetworkError",
                                            "PassportNotAllowedUserOnCBT",
                                            "PassportUserCancel",
                                            "PassportAlreadyUsedAccount",
                                            "PassportUserRejectGetMessage",
                                            "PassportUserMessageCountDailyOver",
                                            "PassportUserMessageCountMonthlyOver"};
  return names[int(type)];
}

void kestoLog(std::string_view line) { logs::info("[KESTOSDK] : {}", line); }

void KestoSDK::InitSDK(StoreType storeType) {
  m_StoreType = storeType;
  services_.m_GameID = GameID;
  // A function instead of a finished request, because the account can change after InitSDK(). It
  // reads the id and the type of login at each call, and returns nothing while there is no local
  // id.
  services_.login = [this]() -> std::optional<KestoServices::Request> {
    if (m_LocalUID.empty()) return std::nullopt;
    const recordJson::Json account{{"authType", m_AuthType}, {"id", m_LocalUID}, {"storeType", m_StoreType}};
    return KestoServices::Request{"POST", KestoServices::auth, {"accounts"}, KestoServices::SecretAnswer, account.dump()};
  };
  kestoLog(fmt::format("InitSDK : storeType : {}", namesOf(storeType).member));
  InitPushService();
}

std::string KestoSDK::storeText() const { return namesOf(m_StoreType).text; }

void KestoSDK::SetTestMode() {
  services_.IsTestMode = true;
  kestoLog("SetTestMode");
}

void KestoSDK::SetProductionMode() {
  services_.IsTestMode = false;
  kestoLog("SetProductionMode");
}

void KestoSDK::OnPausePassport() {
  kestoLog("OnPausePassport");
  platform().accounts->pause();
}

void KestoSDK::OnResumePassport() {
  kestoLog("OnResumePassport");
  platform().accounts->resume();
}

// --- notifications ------------------------------------------------------------------------------------------------------

void KestoSDK::InitPushService() {
  auto& push = *platform().push;
  // Connected before initialize(), so that a token announced during that call isn't missed. The
  // check keeps a repeated call from adding a second handler.
  if (!pushRegistration_)
    pushRegistration_ = push.registered.add(scope(), [this](const std::string&, const std::string& id) { m_DeviceToken = id; });
  kestoLog(push.initialize() ? "push is set up" : "push can't be set up");
  push.setNotificationsEnabled(IsEnablePushService());
}

// No entry counts as on, 1 as on and 0 as off. AddToken() relies on the difference between a
// missing entry and 1.
bool KestoSDK::IsEnablePushService() const {
  return !preferences().has(PushKeyForPrefs) || preferences().getInt(PushKeyForPrefs) == 1;
}

static void switchPush(bool on) {
  preferences().setInt(PushKeyForPrefs, on);
  platform().push->setNotificationsEnabled(on);
  kestoLog(on ? "EnablePushService" : "DisablePushService");
}

void KestoSDK::EnablePushService() { switchPush(true); }
void KestoSDK::DisablePushService() { switchPush(false); }

// Options for requests that register or remove the device's token for notifications. The answers can contain the token, so they
// aren't logged.
static constexpr int ofTokens = KestoServices::AnswerUnread | KestoServices::SecretAnswer;

void KestoSDK::AddToken() {
  // The body takes the token and user id as they are now; if either changes later, AddToken() must
  // be called again.
  const auto body = recordJson::write(AddTokenData{m_DeviceToken, namesOf(m_StoreType).push, m_UID});
  const auto registered = [this] {
    // Writes the default only if nothing was chosen yet. A player who has switched notifications
    // off has the entry 0, and registering the token leaves it alone.
    if (!preferences().has(PushKeyForPrefs)) EnablePushService();
  };
  services_.sendPlain({"POST", KestoServices::token, {"tokens"}, ofTokens, body}, registered, {});
}

// The token is part of the request's path here, not of a body. The stored choice doesn't change,
// so IsEnablePushService() returns the same as before.
void KestoSDK::RemoveToken() {
  kestoLog("RemoveToken");
  services_.sendPlain({"DELETE", KestoServices::token, {"tokens", m_DeviceToken}, ofTokens}, {}, {});
}
