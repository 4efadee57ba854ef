#pragma once
// Interface to the account platform Passport, which handles logins and lists of friends. Answers arrive later, on the main
// thread. This base class represents a device without the platform, so all requests fail.
#include <functional>
#include <map>
#include <string>
#include <vector>

enum class IDPCode { Guest = 0, Passport = 1, Facebook = 2, Google = 3, AppleGameCenter = 4, SigninWithApple = 5 };

class AccountPlatform {
public:
  virtual ~AccountPlatform() = default;

  enum Code {
    Success = 200,
    Forbidden = 403,
    AlreadyUsedIDPAccount = 406,
    NetworkFailure = 1001,
    ServerTimeout = 2001,
    ServerConnectionFailed = 2004,
    NotAuthorized = 3002,
    InvalidState = 4002,
    NotSupported = 5001,
    ExceedMonthlyUsage = 7001,
    ExceedDailyUsage = 7002,
    MessageSettingDisabled = 7101,
    NotMessengerUser = 7202,
    UserCanceled = 9001,
  };
  static constexpr char guestProvider[] = "guest", passportProvider[] = "passport";

  struct Player {
    std::string playerId;
    std::string idpCode;  // login provider, such as "guest"; can be in upper or lower case
    std::string nickname, thumbnailUrl;
    bool online = false;

    std::string provider() const;  // idpCode in lower case
  };
  struct Profile {  // a friend who doesn't play yet
    std::string uuid, nickname, thumbnailUrl, messengerOS;
    bool recommended = false, allowsMessages = false;
  };
  using Done = std::function<void(int code)>;
  template <class T>
  using Found = std::function<void(int code, const T& found)>;

  virtual void start(Found<bool> authorised);  // the callback gets true if the player's last login is still valid
  virtual void login(IDPCode provider, Done done);
  virtual void connect(IDPCode provider, Done done);  // links the guest's account to an account of this provider
  virtual void logout(Done done);
  virtual void pause() {}
  virtual void resume() {}
  virtual Player player() const { return {}; }
  virtual std::string accessToken() const { return {}; }

  virtual void loadFriendPlayers(Found<std::vector<Player>> found);
  virtual void loadInvitableFriends(int recommendLimit, int offset, int limit, Found<std::vector<Profile>> found);
  virtual void sendInvitation(int eventId, const Profile& to, const std::string& templateId,
                              const std::map<std::string, std::string>& arguments, Done done);
};
