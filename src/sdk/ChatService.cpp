/*
 * Talks to the chat service with HTTP posts of JSON, and reports results through handlers such as
 * `loggedIn`, `sent` and `contacts`. Most requests go through `sendRequest()`, which adds the
 * session's ticket, and `exchange()`, which posts, retries if asked to, and calls the
 * continuation. A successful `login()` stores the ticket and starts `listen()`, which receives
 * messages until the session ends. `ticket_` and `user_` tell whether a late answer still belongs
 * to the current session or account. `setup()` must come before the first request.
 */
#include "sdk/ChatService.h"

#include <chrono>
#include <cmath>
#include <nlohmann/json.hpp>
#include <thread>

#include "app/Util.h"
#include "app/random.h"
#include "engine/digest.h"
#include "engine/engine.h"
#include "engine/files.h"
#include "engine/http.h"
#include "sdk/chat_json.h"

namespace {

using Json = nlohmann::json;

// Writes compact JSON. Bytes that aren't valid UTF-8 are replaced, because `dump()` would
// otherwise throw an exception.
std::string write(const Json& json) { return json.dump(-1, ' ', false, Json::error_handler_t::replace); }

struct Reply {
  int code;
  Json json;
};
// Anything but the service's JSON counts as no connection, because it comes from elsewhere, such as the login page of a hotel's
// Wi-Fi.
Reply read(const HttpAnswer& answer) {
  // With `false`, `parse()` doesn't throw but returns a discarded value, which isn't an object and
  // so fails the next check. A missing `code` becomes null there and fails too.
  auto json = answer.ok() ? Json::parse(answer.body, nullptr, false) : Json();
  if (!json.is_object() || !json["code"].is_number_integer()) return {ChatService::NoConnection, Json::object()};
  // Values in braces are evaluated from left to right, so the code is read before the JSON is
  // moved away.
  return {json["code"].get<int>(), std::move(json)};
}

// Shortens a received text, because the service doesn't limit its length.
std::string cut(const std::string& text) {
  constexpr int longest = 500;
  return Util::CutAndReplace(text, longest, "...");
}

// Calls `call` for each message. Skips messages that can't be read.
void eachMessage(const Json& answer, const std::function<void(const ChatMessage&)>& call) {
  for (const auto& record : answer.value("messages", Json::array()))
    guarded("a chat message", [&] {
      // Each message is guarded on its own, so that one with a wrong format doesn't stop those
      // after it.
      auto message = record.get<ChatMessage>();
      message.text = cut(message.text);
      message.param = cut(message.param);
      call(message);
    });
}

std::string fileOf(const std::string& folder, std::uint64_t message) { return folder + "/" + std::to_string(message) + ".wav"; }

}  // namespace

// The operation is appended directly to `address`, so the address must end with its separator. The
// folders need none, because `fileOf()` adds a slash.
void ChatService::setup(std::string address, std::string cacheFolder, std::string downloadFolder) {
  address_ = std::move(address);
  cacheFolder_ = std::move(cacheFolder);
  downloadFolder_ = std::move(downloadFolder);
}

// Returns false if no request was started; then `then` isn't called. True only means that the
// request is on its way. Only a login can do without a ticket.
bool ChatService::sendRequest(const std::string& operation, Json request, Then then, OnLostConnection onLost) {
  if (!available() || (ticket_.empty() && operation != "login")) return false;
  request["ticket"] = ticket_;
  exchange(address_ + operation, std::move(request), std::move(then), onLost);
  return true;
}

// Takes its parameters by value, because the coroutine still needs them after the caller has
// returned.
Task<> ChatService::exchange(std::string url, Json request, Then then, OnLostConnection onLost) {
  auto reply = read(co_await http().post(url, write(request)));
  // Retries stop when the ticket changes, so a request of an ended session doesn't go on forever.
  // `then` still gets `NoConnection` in this case.
  for (int failed = 0; reply.code == NoConnection && onLost == OnLostConnection::Retry && request["ticket"] == ticket_;
       ++failed) {
    co_await seconds(Util::retryPause(failed));
    reply = read(co_await http().post(url, write(request)));
  }
  const auto& [code, answer] = reply;
  // A request of an earlier session must not end the current session.
  if (code == NotLoggedIn && request["ticket"] == ticket_) end(true);
  if (then) then(code, answer);
}

// Receives messages by long polling: the service answers as soon as there are new messages, or after a timeout without messages.
Task<> ChatService::listen(Scope&, ChatService& service) {
  for (int failed = 0;;) {
    service.hurries_ = false;
    const auto [code, answer] = read(co_await http().post(service.address_ + "events", write({{"ticket", service.ticket_}})));
    if (code == NotLoggedIn) co_return service.end(true);
    if (code == Success) {
      failed = 0;
    } else {
      // Looks at `hurries_` every half second, so that setting it cuts a long pause short. The
      // next round clears it again.
      const double next = engine().unscaledTime() + Util::retryPause(failed++);
      while (engine().unscaledTime() < next && !service.hurries_) co_await seconds(0.5);
      service.requestContacts();  // the lost answer may have contained private messages
    }
    eachMessage(answer, [&service](const ChatMessage& message) { service.received(message); });
  }
}

// Does nothing without a session, so `loggedOut` is called once for each session. The ticket is
// cleared first, which also stops the retries of older requests.
void ChatService::end(bool lost) {
  if (ticket_.empty()) return;
  ticket_.clear();
  session_.end();
  loggedOut(lost);
}

// --- accounts and rooms -------------------------------------------------------------------------------------------------

bool ChatService::login(std::string user, std::string password) {
  user_ = std::move(user);
  const auto answered = [this, asking = user_](int code, const Json& answer) {
    if (asking != user_) return;  // the player has logged out or changed the account in the meantime
    // The pointer is null if the ticket isn't a text. Success without a usable ticket is reported
    // as `Refused`.
    const auto* ticket = code == Success && answer.contains("ticket") ? answer["ticket"].get_ptr<const std::string*>() : nullptr;
    ticket_ = ticket ? *ticket : "";
    if (ticket_.empty()) return loggedIn(code == Success ? Refused : code);
    // Ends the listener of a previous session, so that messages aren't received twice.
    session_.end();
    // Requests that were refused for lack of a ticket leave these flags set. Without the reset,
    // `requestContacts()` and `receiveRooms()` would wait for answers that never come.
    asksContacts_ = setsRooms_ = false;
    listen(session_, *this);
    loggedIn(Success);
  };
  return sendRequest("login", {{"user", user_}, {"password", std::move(password)}}, answered);
}

bool ChatService::logout() {
  // From now on, late answers for this account no longer match `user_` and are dropped.
  user_.clear();
  if (!sendRequest("logout", {})) return false;
  // Must follow the request, which needs the ticket that `end()` clears.
  end(false);
  return true;
}

void ChatService::logoutAndWait() {
  using namespace std::chrono_literals;
  if (ticket_.empty()) return;
  const auto request = http().post(address_ + "logout", write({{"ticket", ticket_}}));
  end(false);
  // Blocks the thread until the request is complete, but for no more than 200 pauses of 5 ms,
  // about one second.
  for (auto waited = 0ms; request.progress() < 1 && waited < 1s; waited += 5ms) std::this_thread::sleep_for(5ms);
}

bool ChatService::setUser(const User& own, std::function<void()> stored) {
  return sendRequest("profile", {{"nickname", own.nickname}, {"area", own.area}, {"extra", own.extra}},
                     [stored = std::move(stored)](int code, const Json&) {
                       if (code == Success && stored) stored();
                     });
}

bool ChatService::requestUser(const std::string& id) {
  const auto answered = [this, id](int code, const Json& answer) {
    if (code == Success) user(id, {cut(answer.value("nickname", "")), answer.value("area", ""), answer.value("extra", "")});
  };
  return sendRequest("user", {{"id", id}}, answered, OnLostConnection::Retry);
}

bool ChatService::requestStatus(const std::string& id) {
  return sendRequest("user", {{"id", id}}, [this, id](int code, const Json& answer) {
    if (code == Success) status(id, answer.value("online", false));
  });
}

bool ChatService::requestContacts() {
  // Calls during a running request share its answer.
  if (std::exchange(asksContacts_, true)) return true;
  const auto answered = [this, asking = user_](int code, const Json& answer) {
    asksContacts_ = false;
    if (code != Success || asking != user_) return;  // the player has logged out or changed the account in the meantime
    std::vector<Contact> all;
    for (const auto& contact : answer.value("contacts", Json::array()))
      all.push_back({contact.value("id", ""), contact.value("unread", 0)});
    contacts(all);
  };
  return sendRequest("contacts", {}, answered, OnLostConnection::Retry);
}

bool ChatService::join(const std::string& room) {
  const auto answered = [this, room](int code, const Json&) {
    // The service may still have the state of an earlier session, for example if the phone has ended the game during a battle.
    if (code == Success) receiveRooms(receivesRooms_);
    joined(code, room);
  };
  return sendRequest("join", {{"room", room}}, answered, OnLostConnection::Retry);
}
bool ChatService::leave(const std::string& room) {
  return sendRequest("leave", {{"room", room}}, [this, room](int code, const Json&) { left(code, room); });
}

// Only one of these requests runs at a time. Otherwise, a late "off" could arrive after the next "on" and silence the rooms.
bool ChatService::receiveRooms(bool on) {
  receivesRooms_ = on;
  if (std::exchange(setsRooms_, true)) return true;
  const auto answered = [this, on](int, const Json&) {
    setsRooms_ = false;
    // Only the latest wish counts. If "off" and then "on" are called while an "on" is running,
    // nothing more is sent; after a single "off", that is sent now.
    if (receivesRooms_ != on) receiveRooms(receivesRooms_);
  };
  return sendRequest("receive", {{"on", on}}, answered, on ? OnLostConnection::Retry : OnLostConnection::ReportError);
}
bool ChatService::block(const std::string& id, bool blocked) { return sendRequest("block", {{"id", id}, {"blocked", blocked}}); }

// --- messages -----------------------------------------------------------------------------------------------------------

std::uint64_t ChatService::newId() { return std::uint64_t(digest::randomId()); }

bool ChatService::send(ChatMessage message) {
  // Replaces any sender that the caller has set.
  message.sender = user_;
  Json request{{"message", message}};
  if (message.body == ChatMessage::Body::Voice)
    request["voice"] = digest::toBase64(files::read(voiceFile(message.reqID)).value_or(""));
  return sendRequest("send", std::move(request), [this, message](int code, const Json& answer) {
    const bool unknown = code == NoConnection && message.kind == ChatMessage::Kind::Private;
    // `sent` is called here unless `findSent()` has started a request and will report the result
    // itself.
    if (!unknown || !findSent(message)) sent({message.reqID, code, answer.value("time", std::int64_t(0))});
  });
}

// If the answer to a private message is lost, the message may have arrived. Looks for it in the history, then reports the result.
bool ChatService::findSent(const ChatMessage& message) {
  const auto answered = [this, id = message.reqID](int, const Json& answer) {
    // This result stays if the history can't be loaded or doesn't contain the message.
    ChatMessageState state{id, NoConnection};
    eachMessage(answer, [&](const ChatMessage& each) {
      if (each.reqID == id) state = {id, Success, each.time};
    });
    sent(state);
  };
  return sendRequest("history", {{"with", message.receiver}, {"count", 50}}, answered);
}

bool ChatService::requestHistory(const std::string& with, int count) {
  const auto answered = [this, with, asking = user_](int code, const Json& answer) {
    if (code != Success || asking != user_) return;
    std::vector<ChatMessage> messages;
    eachMessage(answer, [&messages](const ChatMessage& message) { messages.push_back(message); });
    history(with, messages);
  };
  return sendRequest("history", {{"with", with}, {"count", count}}, answered, OnLostConnection::Retry);
}
bool ChatService::forgetHistory(const std::string& with) { return sendRequest("forget", {{"with", with}}); }
bool ChatService::markRead(std::uint64_t message) { return sendRequest("read", {{"id", message}}); }

// --- voice messages -----------------------------------------------------------------------------------------------------

std::string ChatService::voiceFile(std::uint64_t message) const {
  const auto recorded = fileOf(cacheFolder_, message);
  return files::exists(recorded) ? recorded : fileOf(downloadFolder_, message);
}

void ChatService::clearAudioCache() const {
  for (const auto& folder : {cacheFolder_, downloadFolder_})
    if (!folder.empty()) guarded("deleting voice messages", [&] { files::remove(folder); });
}

// Returns the length in whole seconds, so 2.4 becomes 2 and 2.5 becomes 3. Returns nothing if no
// recording was running or if saving failed.
std::optional<int> ChatService::stopRecording(std::uint64_t message) {
  if (!microphone_.recording()) return {};
  microphone_.stop();
  // `clearAudioCache()` may have removed the folder.
  files::createFolder(cacheFolder_);
  if (!microphone_.save(files::at(fileOf(cacheFolder_, message)))) return {};
  return int(std::lround(microphone_.seconds()));
}

bool ChatService::download(std::uint64_t message) {
  return sendRequest("voice", {{"id", message}}, [this, message](int code, const Json& answer) {
    const auto sound = digest::fromBase64(answer.value("voice", "")).value_or("");
    // A successful answer without a usable sound counts as `Refused`, and nothing is written.
    if (code == Success && !Microphone::hasSaved(sound)) return downloaded(Refused, message);
    if (code == Success) guarded("saving a voice message", [&] { files::write(voiceFile(message), sound); });
    downloaded(code, message);
  });
}
