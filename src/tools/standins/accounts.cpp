// Stand-in for the account platform. Players log in as guests or with a Passport account. Each device has one Passport account. A
// login as a guest creates a new account, unless a guest is already logged in.
#include "engine/digest.h"
#include "engine/files.h"
#include "sdk/platform/PlatformServices.h"
#include "sdk/record_json.h"
#include "tools/standins/standins.h"

namespace {

constexpr char file[] = "standins/accounts.json";

class StandInAccounts : public AccountPlatform {
  struct Memory {
    std::string playerId, idpCode;  // logged-in account and its provider; empty when logged out
    std::string passportId;
  };
  // The login outlasts a restart, because the state that answer() saved is read back here.
  Memory memory_ = recordJson::parse<Memory>(files::readOrSetAside(files::at(file)).value_or(""));
  // Drawn anew for each object and not saved, so after a restart the same account has another
  // token.
  const std::string token_ = digest::uniqueId();

  bool loggedIn() const { return !memory_.playerId.empty(); }
  int session() const { return loggedIn() ? Success : NotAuthorized; }

  // Saves the state before the caller hears the result, even if nothing has changed, so each
  // request that alters memory_ must end here.
  void answer(Done done, int code) {
    files::write(file, recordJson::write(memory_));
    platform().later([=] { done(code); });
  }

  void start(Found<bool> authorised) override {
    platform().later([=, this] { authorised(Success, loggedIn()); });
  }
  // A guest who logs in as a guest again keeps his id, but a guest login after a Passport login or
  // a logout draws a new one. A Passport login returns to passportId, which is created the first
  // time.
  void login(IDPCode provider, Done done) override {
    const bool guest = provider == IDPCode::Guest;
    if (!guest && memory_.passportId.empty()) memory_.passportId = digest::uniqueId();
    // Compares with the provider of the previous login, so this must come before idpCode is
    // overwritten.
    if (!guest || memory_.idpCode != guestProvider) memory_.playerId = guest ? digest::uniqueId() : memory_.passportId;
    memory_.idpCode = guest ? guestProvider : passportProvider;
    answer(done, Success);
  }
  void connect(IDPCode, Done done) override {
    if (memory_.idpCode != guestProvider) return answer(done, InvalidState);
    if (!memory_.passportId.empty()) return answer(done, AlreadyUsedIDPAccount);
    // The guest's id becomes the Passport id, too. A guest "g1" stays "g1", and a later Passport
    // login on this device leads to "g1" again.
    memory_ = {memory_.playerId, passportProvider, memory_.playerId};
    answer(done, Success);
  }
  void logout(Done done) override {
    // Keeps only the Passport id, so that the next Passport login finds the same account. A
    // guest's id is lost here.
    memory_ = {.passportId = memory_.passportId};
    answer(done, Success);
  }
  Player player() const override { return {.playerId = memory_.playerId, .idpCode = memory_.idpCode, .nickname = "玩家"}; }
  std::string accessToken() const override { return loggedIn() ? token_ : ""; }

  void loadFriendPlayers(Found<std::vector<Player>> found) override {
    // session() is read when the answer runs, not when the request is made. The list is passed
    // along even if the code is NotAuthorized.
    platform().later(
        [=, this] { found(session(), {{"9001", passportProvider, "老友", "", true}, {"9002", guestProvider, "过客"}}); });
  }
  void loadInvitableFriends(int, int, int, Found<std::vector<Profile>> found) override {
    platform().later([=, this] {
      found(session(), {{"classmate", "同窗", "", "Android", true, true}, {"hermit", "隐士", "", "IOS", false, false}});
    });
  }
  void sendInvitation(int, const Profile& to, const std::string&, const std::map<std::string, std::string>&, Done done) override {
    answer(done, to.allowsMessages ? session() : MessageSettingDisabled);
  }
};

}  // namespace

std::unique_ptr<AccountPlatform> standIns::accounts() { return std::make_unique<StandInAccounts>(); }
