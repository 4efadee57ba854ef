// Functions of KestoSDK for accounts, friends and the terms of use.
#include <fmt/format.h>

#include <algorithm>
#include <map>

#include "sdk/KestoSDK.h"
#include "sdk/platform/PlatformServices.h"
#include "sdk/record_json.h"

namespace {

using enum KestoErrorType;
using enum AccountPlatform::Code;
using Services = KestoServices;

// Body of the login request. Login() fills it by position, so a moved or added field must be
// changed there too.
struct LoginData {
  AuthType authType;
  std::string id;
  StoreType storeType;
};
struct LoginPostDataInternal {
  std::string accessToken, uid;
};
struct TermDataInternal {
  std::string policy, privacy;
};

// Maps the platform's error codes to KestoErrorType. Codes that aren't in the map become PassportError.
using ErrorTypes = std::map<int, KestoErrorType>;
// Adds the three codes for connection trouble to the caller's map and replaces existing entries
// for them. Without an argument the map holds nothing else, so Forbidden, for example, becomes
// PassportError.
ErrorTypes withNetwork(ErrorTypes errorTypes = {}) {
  for (const int code : {NetworkFailure, ServerTimeout, ServerConnectionFailed}) errorTypes[code] = PassportNetworkError;
  return errorTypes;
}
KestoErrorType errorTypeOf(int code, const ErrorTypes& errorTypes) {
  return errorTypes.contains(code) ? errorTypes.at(code) : PassportError;
}

// Turns the platform's result code into a call of `success` or `fail`, which gets the mapped type,
// the original code and a fixed text. The map belongs to the operation: UserCanceled becomes
// PassportUserCancel in LoginToPassport(), but PassportError in SwitchGuestUserToPassport(), whose
// map lacks it. Everything is captured by copy, because the answer may come after the caller has
// returned.
AccountPlatform::Done reporting(std::string operation, ErrorTypes errorTypes, OnSuccessVoid success, KestoSDK::OnFail fail) {
  return [=](int code) {
    if (code == Success) {
      kestoLog(operation + " success");
      return callIfSet(success);
    }
    kestoLog(fmt::format("{} Error {} ({})", operation, nameOf(errorTypeOf(code, errorTypes)), code));
    callIfSet(fail, errorTypeOf(code, errorTypes), code, "passportError");
  };
}

// Wraps a callback, so that it isn't called after the game has deleted KestoSDK.
template <class Callback>
auto whileRunning(Callback callback) {
  return [callback](const auto&... answer) {
    // Checked before the callback runs, because the callback may use `this`.
    if (KestoSDK::Exists()) callback(answer...);
  };
}

}  // namespace

// --- logging in ---------------------------------------------------------------------------------------------------------

// Wraps a callback, so that it does nothing after the player has chosen another login.
template <class Callback>
auto KestoSDK::unlessAbandoned(Callback callback) {
  // Copies the current login number now and compares it with login_ when the answer arrives. If it
  // was 3 here and a new login has raised login_ to 4, the answer is dropped, and neither success
  // nor failure is reported. whileRunning() must be the outer wrapper, since the comparison itself
  // reads a member.
  return whileRunning([this, callback, login = login_](const auto&... answer) {
    if (login == login_) callback(answer...);
  });
}

AccountPlatform::Player KestoSDK::GetPassportUser() const { return platform().accounts->player(); }

void KestoSDK::TryToPassportAutoLogin(OnLoginSuccess success, std::function<void()> needToLogin, OnFail fail) {
  // Must come before unlessAbandoned(), which copies the number. In the other order, this login
  // would drop its own answer.
  abandonLogin();
  platform().accounts->start(unlessAbandoned([=, this](int code, bool authorised) {
    // Runs only if the code is Success. A player who isn't authorised is not an error, so
    // `needToLogin` is called instead of `fail`.
    const auto started = [=, this] {
      if (authorised) return loginPlatformPlayer(success, fail);
      kestoLog("Passport AutoLogin is need to new login");
      callIfSet(needToLogin);
    };
    // The handler is built and called at once, because start() also delivers `authorised`, which
    // the handler can't take.
    reporting("Passport AutoLogin", withNetwork(), started, fail)(code);
  }));
}

void KestoSDK::LoginToPassport(LoginPassportMode mode, OnLoginSuccess success, OnFail fail) {
  abandonLogin();
  const auto errorTypes = withNetwork({{Forbidden, PassportNotAllowedUserOnCBT}, {UserCanceled, PassportUserCancel}});
  const auto loggedIn = [=, this] { loginPlatformPlayer(success, fail); };
  // Any mode other than Passport logs in as a guest.
  platform().accounts->login(mode == LoginPassportMode::Passport ? IDPCode::Passport : IDPCode::Guest,
                             unlessAbandoned(reporting("Passport Login", errorTypes, loggedIn, fail)));
}

// Second step of both ways to log in: the platform knows the player, who now has to log in to the
// publisher's services. The player's provider decides whether this is a guest, not the requested
// mode.
void KestoSDK::loginPlatformPlayer(OnLoginSuccess success, OnFail fail) {
  const auto player = GetPassportUser();
  const bool guest = player.provider() == AccountPlatform::guestProvider;
  kestoLog(fmt::format("Passport Login Success : {}", guest ? "guest" : "passport"));
  // The game receives the platform's player id and token, the latter read before the request is
  // sent. The publisher's own id and token are stored by Login() instead.
  Login(
      guest ? AuthType::Guest : AuthType::Passport, player.playerId,
      [=, this, token = platform().accounts->accessToken()] {
        kestoLog("Login Success : " + m_UID);
        callIfSet(success, guest, player.playerId, token);
      },
      [fail](KestoErrorType type, int code, const std::string&) {
        kestoLog(fmt::format("Login {}", nameOf(type)));
        // Passes on type and code, but replaces the message, so that the game can tell this
        // failure from a "passportError" of the platform.
        callIfSet(fail, type, code, "kestosdkError");
      });
}

void KestoSDK::Login(AuthType authType, const std::string& localUID, OnSuccessVoid success, OnFail fail) {
  const auto body = recordJson::write(LoginData{authType, localUID, m_StoreType});
  kestoLog(fmt::format("Login : Type : {}", int(authType)));  // without the id, which is enough to log in as the player
  // Sent without WithToken, because this request obtains the token. The answer contains it, so
  // SecretAnswer keeps it out of the log.
  services_.send({"POST", Services::auth, {"accounts"}, Services::SecretAnswer, body},
                 unlessAbandoned([this, success](const auto&) {
                   AddToken();
                   callIfSet(success);
                 }),
                 unlessAbandoned(fail),
                 // Also runs if the login was refused. The publisher's id and the token are then empty.
                 unlessAbandoned([=, this](const recordJson::Json& result) {
                   const auto account = recordJson::read<LoginPostDataInternal>(result);
                   // All four values change together, so that a refused login doesn't combine the
                   // new player's id with the previous player's token.
                   m_AuthType = authType;
                   m_LocalUID = localUID;
                   m_UID = account.uid;
                   services_.m_AccessToken = account.accessToken;
                 }));
}

void KestoSDK::SwitchGuestUserToPassport(OnSuccessVoid success, OnFail fail) {
  const auto errorTypes = withNetwork({{NotAuthorized, PassportUserCancel}, {AlreadyUsedIDPAccount, PassportAlreadyUsedAccount}});
  // Doesn't count as a new login, so login_ stays the same. The callbacks need no wrapper, because
  // the handler doesn't use this object.
  platform().accounts->connect(IDPCode::Passport, reporting("SwitchGuestUserToPassport", errorTypes, success, fail));
}

// --- logging out and deleting the account -------------------------------------------------------------------------------

void KestoSDK::PassportLogOut(OnSuccessVoid success, OnFail fail) {
  // Makes the answer to an unfinished login void. A login that begins before the logout is
  // answered silences the logout's callbacks in the same way.
  abandonLogin();
  platform().accounts->logout(unlessAbandoned(reporting("PassportLogOut", withNetwork(), success, fail)));
}

void KestoSDK::UnRegister(OnSuccessVoid success, OnFail fail) {
  kestoLog("UnRegister : uid : " + m_UID);
  const auto deleted = [=, this, id = m_LocalUID, authType = m_AuthType] {  // the next player may have logged in meanwhile
    DisablePushService();
    if (authType != AuthType::Passport) return;
    kestoLog("UnRegisterToPassport : uid : " + m_UID);
    // If this second request fails, `fail` is called although the first one has already succeeded.
    services_.sendPlain({"DELETE", Services::passportapi, {"accounts", id}, Services::WithToken}, success, fail);
  };
  // If this request fails, notifications stay as they are and the account platform isn't asked to
  // delete anything.
  services_.sendPlain({"DELETE", Services::auth, {"accounts", m_LocalUID}, Services::WithToken}, deleted, fail);
}

void KestoSDK::CancelUnregister(OnSuccessVoid success, OnFail fail) {
  kestoLog("CancelUnregister : uid : " + m_UID);
  // Login() stores m_LocalUID even after a refusal, so this also works for a player who was
  // refused. The token is empty then, and this request does without it.
  services_.sendPlain({"PUT", Services::auth, {"accounts", m_LocalUID}}, success, fail);
}

// --- friends ------------------------------------------------------------------------------------------------------------

void KestoSDK::GetPassportGameFriends(OnSuccessGetPassportGameFriend success, OnFail fail) {
  kestoLog("GetPassportGameFriends");
  platform().accounts->loadFriendPlayers(whileRunning([=, this](int code, const std::vector<AccountPlatform::Player>& players) {
    if (code != Success) {
      kestoLog("LoadFriendPlayers is failure by Passport");
      return callIfSet(fail, PassportError, 0, "passportError");
    }
    // Cleared only after a successful answer, so a failure keeps the earlier list.
    m_RecentFriendList.clear();
    for (const auto& player : players) {
      // Friends from other providers stay in the list, but with an empty name and picture address.
      const bool known = player.idpCode == AccountPlatform::passportProvider;
      m_RecentFriendList.push_back(
          {player.online, player.playerId, known ? player.nickname : "", known ? player.thumbnailUrl : ""});
    }
    callIfSet(success, m_RecentFriendList);
  }));
}

void KestoSDK::GetPassportFriendsForInvitation(OnSuccessGetPassportGameFriend success, OnFail fail) {
  kestoLog("GetPassportFriendsForInvitation");
  const auto found = [=, this](int code, const std::vector<AccountPlatform::Profile>& profiles) {
    if (code != Success) {
      // Only the log tells the two reasons apart. The game gets PassportError with code 0 for
      // both.
      kestoLog(fmt::format("GetPassportFriendsForInvitation is failure by {}",
                           code == NotMessengerUser ? "NotMessengerUser" : "Passport"));
      return callIfSet(fail, PassportError, 0, "passportError");
    }
    m_RecentInvitationFriendList.clear();
    // The platform's uuid becomes PlayerID, by which SendPassportInvitationMessage() finds the
    // friend. The whole profile is kept too, because the platform needs it for sending.
    for (const auto& one : profiles)
      m_RecentInvitationFriendList.push_back(
          {one.recommended, one.allowsMessages, one.messengerOS, one.uuid, one.nickname, one.thumbnailUrl, one});
    callIfSet(success, m_RecentFriendList);
  };
  platform().accounts->loadInvitableFriends(-1, 0, 300, whileRunning(found));
}

void KestoSDK::SendPassportInvitationMessage(const std::string& friendID, int eventID, int templateID, OnSuccessVoid success,
                                             OnFail fail) {
  const auto invited = std::ranges::find(m_RecentInvitationFriendList, friendID, &PassportFriendInvitationData::PlayerID);
  // Also reached if the list was loaded but doesn't contain this friend. Nothing is sent then.
  if (invited == m_RecentInvitationFriendList.end())
    return callIfSet(fail, PassportError, 0, "need to call GetPassportFriendsForInvitation");
  // Built without withNetwork(), so a ServerTimeout is reported as PassportError here.
  const ErrorTypes errorTypes{{MessageSettingDisabled, PassportUserRejectGetMessage},
                              {ExceedDailyUsage, PassportUserMessageCountDailyOver},
                              {ExceedMonthlyUsage, PassportUserMessageCountMonthlyOver}};
  // The game gets code 0, while reporting() still logs the platform's code.
  const auto withoutCode = [fail](KestoErrorType type, int, const std::string& message) { callIfSet(fail, type, 0, message); };
  platform().accounts->sendInvitation(eventID, invited->PassportProfile, std::to_string(templateID),
                                      {{"${sender_name}", GetPassportUser().nickname}},
                                      reporting("SendPassportInvitationMessage", errorTypes, success, withoutCode));
}

void KestoSDK::GetTermData(std::function<void(const std::string&, const std::string&)> success, OnFail fail) {
  kestoLog("GetTermData");
  const auto found = [success](const recordJson::Json& result) {
    const auto pages = recordJson::read<TermDataInternal>(result);
    // The callback takes privacy first, unlike the struct. Both are strings, so the compiler
    // wouldn't notice a swap.
    callIfSet(success, pages.privacy, pages.policy);
  };
  // The login screen waits for this answer, and can also do without it.
  services_.send({.method = "GET", .service = Services::term, .timeout = 15}, found, fail);
}
