/*
 * Makes the default services behave like a device that lacks them. The requests implemented here
 * report failure in the next frame instead of during the call, so a caller can finish its own work
 * before the answer arrives.
 */
#include "sdk/platform/PlatformServices.h"

#include <algorithm>
#include <cctype>

#include "engine/engine.h"

void PlatformServices::later(std::function<void()> answer) { engine().scheduler.after(scope(), 0, std::move(answer)); }

std::string AccountPlatform::Player::provider() const {
  auto code = idpCode;
  // std::tolower() is undefined for negative values, so each letter is taken as unsigned char.
  // "Guest" becomes "guest", which matches guestProvider.
  std::ranges::transform(code, code.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
  return code;
}

// --- the base classes: a device without these services ------------------------------------------------------------------

template <class... Nothing>
static void refuse(std::function<void(int, const Nothing&...)> answer) {
  // The callback's type determines `Nothing`: a Done gets only the code, while a Found also gets
  // an empty value, such as a list without players. The callback must be set, because it is called
  // without a test.
  platform().later([answer] { answer(AccountPlatform::NotSupported, Nothing()...); });
}

void AccountPlatform::start(Found<bool> authorised) { refuse(authorised); }
void AccountPlatform::login(IDPCode, Done done) { refuse(done); }
void AccountPlatform::connect(IDPCode, Done done) { refuse(done); }
void AccountPlatform::logout(Done done) { refuse(done); }
void AccountPlatform::loadFriendPlayers(Found<std::vector<Player>> found) { refuse(found); }
void AccountPlatform::loadInvitableFriends(int, int, int, Found<std::vector<Profile>> found) { refuse(found); }
void AccountPlatform::sendInvitation(int, const Profile&, const std::string&, const std::map<std::string, std::string>&,
                                     Done done) {
  refuse(done);
}

void PurchasePackage::initialize(const std::vector<std::string>&) {
  platform().later([this] { initializeFailed("PurchasingUnavailable"); });
}

void OneStorePlugin::connectService(const std::string&) {
  platform().later([this] { serviceConnection("onDisconnected"); });
}
void OneStorePlugin::login() {
  // Any text other than `loggedIn` means that the login failed.
  platform().later([this] { loginIntent("this device has no ONE store"); });
}

void WebViewPlugin::load(const std::string&) {
  // Uses the view's own scope instead of later(), because the page can be closed before the next
  // frame and `this` would then dangle.
  engine().scheduler.after(scope_, 0, [this] { pageError(-1, "this device shows no web pages"); });
}
