#pragma once
// The game's view of the chat service: the rooms of the world and of the player's clan, private conversations, and who is
// there. What was said is kept here for whichever screen shows it next.
#include <map>
#include <set>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "engine/ordered_map.h"
#include "sdk/ChatService.h"
#include "sdk/VoicePlayer.h"

class IMManager : public Singleton<IMManager> {
public:
  void Init();   // once; more often is harmless
  bool Login();  // as the player that has just come in
  void Logout();

  // --- rooms
  std::string worldRoomName() const;   // of the game server
  std::string guildeRoomName() const;  // of the clan that the player's record names
  bool JoinWorldChat();
  bool JoinGuildeChat();
  bool LeaveGuildeChat();
  void AutoRecieveMeaage(bool receive);  // off: what is said in rooms waits, as in a battle

  // --- saying something. The outcome follows as onMessageSended, under this number; none: it can't be sent. A text stands with
  // the rest of what was said once it has arrived, a voice as soon as it is on its way.
  using Sent = std::optional<std::uint64_t>;
  Sent SendTxtMessage(const std::string& msg, ChatMessage::Kind kind, const std::string& receiver);
  Sent SendVoiceMessage(ChatMessage::Kind kind, const std::string& receiver);  // begins to record
  bool StopVoiceMessage();                                                     // and sends it
  void CancleAudioMessage();

  // --- players
  static std::string GetChatUserID(std::int64_t puid);
  static std::int64_t GetChatUserGameID(std::string_view chatUserId);  // 0: that is no player
  void BlockUser(std::int64_t puid, bool block) { service_.block(GetChatUserID(puid), block); }
  void QueryUserStatus(std::int64_t puid) { service_.askStatus(GetChatUserID(puid)); }
  static ChatParam ownCard();

  // --- what was said, the oldest first
  std::vector<ChatMessage> worldMessage, guildeMessage;
  OrderedMap<std::string, ChatPlayerInfo> privateMessage;  // by the partner's chat id
  void FilterMessage(const ChatMessage& message);          // has come in
  void Converse(const CLS_ChatPlayerBase& partner);        // begins a conversation, or renames its partner
  void ClearMessage();
  std::string HasUnreaPrivateMsg() const;  // the partner; "": everything is read
  void MarkRead(std::int64_t puid);
  void DeleteHistoryByID(std::int64_t puid);
  void tellUnread() const;  // to the city's button

  // --- voices
  std::string GetLocalVoicePath(std::uint64_t reqID) const;  // "": it must be downloaded first
  void PlayAudio(const std::string& path, std::uint64_t reqID);

  // --- what happens there
  Signal<const ChatMessage&> onRoomMessageRecv, onPersonalMessageRecv;
  Signal<const ChatMessageState&> onMessageSended;
  Signal<const ChatMessage&> onVoiceSended;     // its upload has begun
  Signal<const std::string&> onPlayCompletion;  // of this file, or of whatever played before it
  Signal<std::int64_t, bool> onUserSate;        // whether a player is there

private:
  friend Singleton;
  IMManager();

  ChatService service_;
  std::string user_;              // whose messages these are
  std::set<std::string> roomIDs;  // joined
  bool online = false;
  bool contactsKnown_ = false;  // a login after a lost connection doesn't ask for them again
  double pauseBeforeLogin_ = 0;
  Scope nextLogin_;
  std::uint64_t playingAudioReqID = 0;
  ChatMessage recording_;
  std::map<std::uint64_t, ChatMessage> underWay_;  // the player's own texts
  Ref<VoicePlayer> player_;

  bool send(ChatMessage& message);  // signs it, and leaves it as the player keeps it
  void keepOwn(const ChatMessage& message);
  ChatPlayerInfo& conversationWith(const std::string& partner, const std::string& name, std::int32_t headIndex);
  void arrived(const ChatMessageState& state);
  void OnApplicationQuit();
  void loggedIn(int code);
  void loginLater();
  void loggedOut(bool lost);
  void joined(int code, const std::string& room);
  void uploadUser();
  void conversed(const std::vector<ChatService::Contact>& contacts);
  void introduced(const std::string& id, const ChatService::User& user);
  void remembered(const std::string& with, const std::vector<ChatMessage>& messages);
};
