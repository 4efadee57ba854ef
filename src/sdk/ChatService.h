#pragma once
// The client of the chat service. It knows accounts, rooms and messages, and nothing of the game. Requests are sent at once,
// their answers come as signals, on the main thread.
#include <functional>
#include <nlohmann/json_fwd.hpp>
#include <optional>
#include <string>
#include <vector>

#include "engine/microphone.h"
#include "engine/signal.h"
#include "engine/task.h"
#include "sdk/chat_records.h"

class ChatService {
public:
  Scope& scope() { return scope_; }

  enum Code { Success = 0, Refused = 1, NotLoggedIn = 2, NoConnection = 3, TimedOut = 4 };
  struct User {
    std::string nickname, area, extra;
  };
  struct Contact {
    std::string id;
    int unread = 0;
  };

  void setup(std::string address, std::string cacheFolder, std::string downloadFolder);  // no address: there is no service
  bool available() const { return !address_.empty(); }

  // All answer whether the request is on its way.
  bool login(std::string user, std::string password);
  bool logout();
  void logoutForGood();  // when no frame follows: waits a moment, so that the service hears of it
  bool setUser(const User& own, std::function<void()> stored = {});
  bool askUser(const std::string& id);
  bool askStatus(const std::string& id);
  bool askContacts();
  bool join(const std::string& room);
  bool leave(const std::string& room);
  bool receiveRooms(bool on);  // off: what is said there waits
  bool block(const std::string& id, bool blocked);
  bool send(ChatMessage message);  // under its reqID
  bool askHistory(const std::string& with, int count);
  bool forgetHistory(const std::string& with);
  bool markRead(std::uint64_t message);
  bool download(std::uint64_t message);

  static std::uint64_t newId();  // for a message

  // --- voices
  bool startRecording() { return microphone_.start(); }
  std::optional<int> stopRecording(std::uint64_t message);  // seconds; its file is voiceFile(message)
  void cancelRecording() { microphone_.stop(); }
  std::string voiceFile(std::uint64_t message) const;  // the recording while it is cached, else where its download goes
  void clearAudioCache();                              // the recordings: the service has those that were sent

  // --- answers
  Signal<int> loggedIn;
  Signal<bool> loggedOut;  // true: the service doesn't know the player any more
  Signal<int, const std::string&> joined, left;
  Signal<const ChatMessage&> received;
  Signal<const ChatMessageState&> sent;
  Signal<const std::vector<Contact>&> contacts;
  Signal<const std::string&, const User&> user;
  Signal<const std::string&, bool> status;  // online
  Signal<const std::string&, const std::vector<ChatMessage>&> history;
  Signal<int, std::uint64_t> downloaded;

private:
  using Json = nlohmann::json;
  using Then = std::function<void(int code, const Json& answer)>;

  std::string address_, cacheFolder_, downloadFolder_, user_, ticket_;
  Microphone microphone_;
  Scope scope_, session_;  // what goes on until the end, and until logout

  enum class Failure { Answers, Repeats };  // a request that repeats is sent until the service answers or the session ends

  bool ask(const std::string& operation, Json request, Then then = {}, Failure failure = Failure::Answers);
  Task<> exchange(std::string url, Json request, Then then, Failure failure);
  static Task<> listen(Scope& session, ChatService& service);
  void end(bool lost);  // the session
};
