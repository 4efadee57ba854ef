#pragma once
// Client of the chat service: accounts, rooms and messages. The service's answers arrive as signals on the main thread.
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

  enum Code { Success = 0, Refused = 1, NotLoggedIn = 2, NoConnection = 3 };
  struct User {
    std::string nickname, area, extra;
  };
  struct Contact {
    std::string id;
    int unread = 0;
  };

  void setup(std::string address, std::string cacheFolder, std::string downloadFolder);  // `address`: "" if there is no service
  bool available() const { return !address_.empty(); }

  // Requests to the service. The result is true if the request was sent.
  bool login(std::string user, std::string password);
  bool logout();
  void hurry() { hurries_ = true; }  // call it when the network is back; ends the pause after failed requests for messages
  void logoutAndWait();              // call it when the game closes; waits at most one second for the answer
  bool setUser(const User& own, std::function<void()> stored = {});
  bool requestUser(const std::string& id);
  bool requestStatus(const std::string& id);
  bool requestContacts();
  bool join(const std::string& room);
  bool leave(const std::string& room);
  bool receiveRooms(bool on);  // false: the service delays messages in rooms until the next call with true
  bool block(const std::string& id, bool blocked);
  bool send(ChatMessage message);  // `message` must have a reqID
  bool requestHistory(const std::string& with, int count);
  bool forgetHistory(const std::string& with);
  bool markRead(std::uint64_t message);
  bool download(std::uint64_t message);

  static std::uint64_t newId();  // creates a ChatMessage::reqID for a new message

  // --- voice messages
  bool startRecording() { return microphone_.start(); }
  std::optional<int> stopRecording(std::uint64_t message);  // saves the recording; returns its length in seconds
  void cancelRecording() { microphone_.stop(); }
  std::string voiceFile(std::uint64_t message) const;  // path of a voice message's file, which may not exist yet
  void clearAudioCache() const;                        // deletes recorded and downloaded messages from this device

  // --- answers from the service
  Signal<int> loggedIn;
  Signal<bool> loggedOut;  // true: the service has ended the session
  Signal<int, const std::string&> joined, left;
  Signal<const ChatMessage&> received;
  Signal<const ChatMessageState&> sent;
  Signal<const std::vector<Contact>&> contacts;
  Signal<const std::string&, const User&> user;
  Signal<const std::string&, bool> status;  // true: the player is online
  Signal<const std::string&, const std::vector<ChatMessage>&> history;
  Signal<int, std::uint64_t> downloaded;

private:
  using Json = nlohmann::json;
  using Then = std::function<void(int code, const Json& answer)>;

  std::string address_, cacheFolder_, downloadFolder_, user_, ticket_;
  Microphone microphone_;
  Scope scope_, session_;      // scope_ ends with this object, session_ ends at logout
  bool hurries_ = false;       // the next request for messages doesn't wait any longer
  bool asksContacts_ = false;  // requestContacts() waits for its answer
  bool setsRooms_ = false;     // receiveRooms() waits for its answer
  bool receivesRooms_ = true;  // latest argument of receiveRooms(), which each session begins with

  // ReportError: the request's callback gets NoConnection. Retry: the request is repeated until the service answers or the
  // session ends.
  enum class OnLostConnection { ReportError, Retry };

  bool sendRequest(const std::string& operation, Json request, Then then = {},
                   OnLostConnection onLost = OnLostConnection::ReportError);
  Task<> exchange(std::string url, Json request, Then then, OnLostConnection onLost);
  static Task<> listen(Scope& session, ChatService& service);
  bool findSent(const ChatMessage& message);
  void end(bool lost);  // `lost` is true if the service has ended the session
};
