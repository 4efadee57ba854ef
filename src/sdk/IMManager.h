#pragma once
// Connects the game to the chat service. Stores the messages that the chat screen shows: those to all players of the game server,
// those to the player's clan, and private ones.
#include <map>
#include <set>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/ordered_map.h"
#include "sdk/ChatService.h"
#include "sdk/VoicePlayer.h"

class IMManager : public Singleton<IMManager> {
public:
  void Init();   // sets the address of the chat service and the folders for voice messages
  bool Login();  // logs in as the current player
  void Logout();

  // --- rooms
  std::string worldRoomName() const;   // the room for all players of the game server
  std::string guildeRoomName() const;  // the room of the player's clan
  bool JoinWorldChat();
  bool JoinGuildeChat();
  bool LeaveGuildeChat();
  void AutoRecieveMeaage(bool receive);  // false: messages in rooms are delayed, for example during a battle

  // --- sending. `Sent` is the message's id, or nothing if the message can't be sent. onMessageSended later reports the result.
  using Sent = std::optional<std::uint64_t>;
  Sent SendTxtMessage(const std::string& msg, ChatMessage::Kind kind, const std::string& receiver);
  Sent SendVoiceMessage(ChatMessage::Kind kind, const std::string& receiver);  // begins to record
  bool StopVoiceMessage();                                                     // ends the recording and sends it
  void CancleAudioMessage();

  // --- players
  static std::string GetChatUserID(std::int64_t puid);
  static std::int64_t GetChatUserGameID(std::string_view chatUserId);  // returns 0 if the id doesn't belong to a player
  void BlockUser(std::int64_t puid, bool block) { service_.block(GetChatUserID(puid), block); }
  void QueryUserStatus(std::int64_t puid) { service_.requestStatus(GetChatUserID(puid)); }
  static ChatParam ownCard();

  // --- messages, oldest first
  std::vector<ChatMessage> worldMessage, guildeMessage;
  OrderedMap<std::string, ChatPlayerInfo> privateMessage;  // keys are the chat ids of the other players
  void FilterMessage(const ChatMessage& message);          // stores a received message
  void Converse(const CLS_ChatPlayerBase& partner);        // starts a conversation, or updates the partner's name and portrait
  void ClearMessage();
  std::string HasUnreaPrivateMsg() const;  // chat id of a player whose private messages are unread, or ""
  void MarkRead(std::int64_t puid);
  void DeleteHistoryByID(std::int64_t puid);
  void updateUnreadDot() const;  // updates the red dot on the city's chat button

  // --- voice messages
  std::string GetLocalVoicePath(std::uint64_t reqID) const;  // "" if the message must be downloaded first
  void PlayAudio(const std::string& path, std::uint64_t reqID);

  // --- events
  Signal<const ChatMessage&> onRoomMessageRecv, onPersonalMessageRecv;
  Signal<const ChatMessageState&> onMessageSended;
  Signal<const ChatMessage&> onVoiceSended;     // the upload of a voice message has begun
  Signal<const std::string&> onPlayCompletion;  // sent before a voice message is played, and when it has ended
  Signal<std::int64_t, bool> onUserSate;        // a player's id, and true if he is online

private:
  friend Singleton;
  IMManager();

  ChatService service_;
  std::string user_;              // chat id of the player to whom the messages belong
  std::set<std::string> roomIDs;  // joined rooms
  bool online = false;
  bool contactsKnown_ = false;  // true if the list of private chats was received; reset by Logout()
  int failedLogins_ = 0;
  Scope nextLogin_;
  std::uint64_t playingAudioReqID = 0;
  ChatMessage recording_;
  Ref<VoicePlayer> player_;

  bool send(ChatMessage& message);
  void keepOwn(ChatMessage message);
  void confirm(const ChatMessageState& state);
  ChatPlayerInfo& conversationWith(const std::string& partner, const std::string& name, std::int32_t headIndex);
  void sendResultReceived(const ChatMessageState& state);
  void OnApplicationQuit();
  void loggedIn(int code);
  void loginLater();
  void loggedOut(bool lost);
  void joined(int code, const std::string& room);
  void uploadUser();
  void contactsReceived(const std::vector<ChatService::Contact>& contacts);
  void userReceived(const std::string& id, const ChatService::User& user);
  void historyReceived(const std::string& with, const std::vector<ChatMessage>& messages);
};
