/*
 * Keeps the player logged in to the chat service and turns its signals into the message lists that
 * the game shows. Init() has to come before Login(), because it gives the service its address. A
 * successful login joins the rooms and, until contactsKnown_ is set, asks for the contacts; each
 * contact then leads to a request for the user and from there to one for the history. The player's
 * own messages enter the lists as soon as they are sent, and the answer, matched by reqID, gives
 * them a time or removes them. Each change of a conversation's bRed is followed by
 * updateUnreadDot().
 */
#include "sdk/IMManager.h"

#include <algorithm>

#include "app/MessageDispatcher.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "app/random.h"
#include "data/TVCharacterDataPro.h"
#include "data/UserDataManagerClient.h"
#include "data/lord.h"
#include "data/red_dots.h"
#include "engine/device.h"
#include "engine/digest.h"
#include "engine/engine.h"
#include "engine/files.h"
#include "engine/utf8.h"
#include "sdk/record_json.h"

IMManager& MainManager::Im() { return IMManager::Instance(); }

namespace {

// GetChatUserID() adds this prefix and GetChatUserGameID() strips it. The results are also the
// keys of privateMessage, so both directions must stay in step.
constexpr std::string_view playerPrefix = "qvr";
constexpr std::size_t mostMessages = 51;

// Adds a message at the end and drops the oldest ones above the limit. With 51 messages stored, a
// new one makes 52, so the range from begin() to end() - 51 covers exactly one element, the
// oldest.
void append(std::vector<ChatMessage>& list, const ChatMessage& message) {
  list.push_back(message);
  if (list.size() > mostMessages) list.erase(list.begin(), list.end() - std::ptrdiff_t(mostMessages));
}

// Calculates the chat password from the player's chat id and the secret key of the build, so that it is the same on all devices.
std::string passwordOf(const std::string& user) {
  // A change of the key or of the nesting gives the same chat id another password.
  const auto key = device().call("ChatSecret");
  return digest::sha256(key + digest::sha256(key + user));
}

std::string serverId() { return std::to_string(TVCharacterDataPro::Instance().GameServerConfigId); }

}  // namespace

// The handlers are connected once, so a new login doesn't need to connect them again.
IMManager::IMManager() {
  engine().quitting.add(scope(), [this] { OnApplicationQuit(); });
  service_.loggedIn.add(scope(), [this](int code) { loggedIn(code); });
  service_.loggedOut.add(scope(), [this](bool lost) { loggedOut(lost); });
  service_.joined.add(scope(), [this](int code, const std::string& room) { joined(code, room); });
  service_.left.add(scope(), [this](int, const std::string& room) { roomIDs.erase(room); });
  service_.received.add(scope(), [this](const ChatMessage& message) { FilterMessage(message); });
  service_.sent.add(scope(), [this](const ChatMessageState& state) { sendResultReceived(state); });
  service_.contacts.add(scope(), [this](const auto& contacts) { contactsReceived(contacts); });
  service_.user.add(scope(), [this](const std::string& id, const auto& user) { userReceived(id, user); });
  service_.status.add(scope(), [this](const std::string& id, bool there) { onUserSate(GetChatUserGameID(id), there); });
  service_.history.add(scope(), [this](const std::string& with, const auto& messages) { historyReceived(with, messages); });
  service_.downloaded.add(scope(), [this](int code, std::uint64_t message) {
    // Only the message that was chosen last is played. If the player taps message A and then B
    // while A is still loading, the answer for A ends here.
    if (message != playingAudioReqID) return;
    const auto file = GetLocalVoicePath(message);
    // A successful answer isn't enough, the file must also exist. Otherwise the listeners are told
    // that playing has ended, so that they don't wait for it.
    if (code == ChatService::Success && !file.empty()) return player_->play(file);
    onPlayCompletion(file);
    prompt("Chat_CantPlay");
  });
}

// --- login and logout ---------------------------------------------------------------------------------------------------

void IMManager::Init() {
  service_.setup(device().call("ChatServer"), "VoiceCache", "ChatDl");
  service_.clearAudioCache();  // phones can end the game without a call of OnApplicationQuit()
}

// Returns true only if a login request was sent, so the result is also false if the player is
// already online or if there is no player id yet.
bool IMManager::Login() {
  if (online) service_.hurry();  // the client has reconnected to the game server
  if (online || UserDataManagerClient::GetPuid() == 0) return false;
  const auto user = GetChatUserID(UserDataManagerClient::GetPuid());
  // This must happen before the login, because messages of the new session would otherwise be
  // mixed with those of the previous player. The same player keeps his messages after a lost
  // session.
  if (std::exchange(user_, user) != user) ClearMessage();  // the stored messages belong to another player
  return service_.login(user, passwordOf(user));
}

void IMManager::Logout() {
  contactsKnown_ = false;
  failedLogins_ = 0;
  // Cancels a login that loginLater() has planned; it would otherwise log the player in again
  // after the logout.
  nextLogin_.end();
  service_.logout();
}

void IMManager::OnApplicationQuit() {
  service_.cancelRecording();
  service_.logoutAndWait();
  service_.clearAudioCache();
}

void IMManager::loggedIn(int code) {
  if (code != ChatService::Success) {
    logs::warning("the login at the chat service failed: {}", code);
    return loginLater();
  }
  online = true;
  failedLogins_ = 0;
  JoinWorldChat();
  JoinGuildeChat();
  uploadUser();
  // After a lost session the flag is still set, so the contacts aren't requested here again. Only
  // Logout() resets it.
  if (!contactsKnown_) service_.requestContacts();
}

// Plans another login. Ending nextLogin_ first leaves at most one login planned. The counter is
// raised after its use, so the first failure waits for retryPause(0), the second for
// retryPause(1), until a successful login sets it back to 0.
void IMManager::loginLater() {
  nextLogin_.end();
  engine().scheduler.after(nextLogin_, Util::retryPause(failedLogins_++), [this] { Login(); });
}

// The rooms belong to the session, so loggedIn() joins them again. Only a session that the service
// has ended is followed by a new login; after Logout() the player stays logged out.
void IMManager::loggedOut(bool lost) {
  online = false;
  roomIDs.clear();
  if (lost) loginLater();
}

// Uploads the player's name and portrait, which his chat partners see. Does nothing if they are unchanged.
void IMManager::uploadUser() {
  const auto card = ownCard();
  // The key contains the chat id, so each player on this device has his own entry. The server id
  // is part of the compared text, because a change of server must also lead to an upload.
  const auto key = "chatUserInfoUploaded" + user_, shown = recordJson::write(card) + serverId();
  if (Util::GetString(key) == shown) return;
  // The text is stored only in the callback, not before the request. Until then each call of
  // uploadUser(), at login and before each message, tries again. The lambda copies both strings
  // because it can run after this method has returned.
  service_.setUser({.nickname = card.name, .area = serverId(), .extra = std::to_string(card.headIndex)},
                   [key, shown] { Util::SetString(key, shown); });
}

ChatParam IMManager::ownCard() {
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  return lord ? ChatParam{std::to_string(lord->Puid), lord->Name, lord->HeadIndex} : ChatParam{};
}

std::string IMManager::GetChatUserID(std::int64_t puid) { return std::string(playerPrefix) + std::to_string(puid); }

// Reverses GetChatUserID(): "qvr42" gives 42. An id without the prefix, or with a rest that can't
// be read as a number, gives 0.
std::int64_t IMManager::GetChatUserGameID(std::string_view chatUserId) {
  if (!chatUserId.starts_with(playerPrefix)) return 0;
  return parseLong(chatUserId.substr(playerPrefix.size())).value_or(0);
}

// --- rooms --------------------------------------------------------------------------------------------------------------

std::string IMManager::worldRoomName() const { return serverId(); }

// For clan 7 on server 3 the name is "7guilde3". It is calculated from the current clan at each
// call, so it changes as soon as GuildUid does.
std::string IMManager::guildeRoomName() const { return fmt::format("{}guilde{}", lord().GuildUid, serverId()); }

bool IMManager::JoinWorldChat() { return service_.join(worldRoomName()); }

bool IMManager::JoinGuildeChat() { return UserDataManagerClient::IsInClan() && service_.join(guildeRoomName()); }

// Leaves the clan's chat room. Also deletes the clan's messages, because only members are allowed to read them.
bool IMManager::LeaveGuildeChat() {
  guildeMessage.clear();
  // The room's name comes from the current GuildUid, so this must be called while the old clan is
  // still set there. The result is false if the room wasn't joined.
  return roomIDs.contains(guildeRoomName()) && service_.leave(guildeRoomName());
}

// The answer can arrive after the player has changed clans, so the room is compared with the names
// that are valid now. The room is noted before leaving it, and the signal `left` removes it again.
void IMManager::joined(int code, const std::string& room) {
  if (code != ChatService::Success) return;
  roomIDs.insert(room);
  if (room != worldRoomName() && room != guildeRoomName()) service_.leave(room);  // he has left the clan meanwhile
}

void IMManager::AutoRecieveMeaage(bool receive) { service_.receiveRooms(receive); }

// --- sending ------------------------------------------------------------------------------------------------------------

IMManager::Sent IMManager::SendTxtMessage(const std::string& msg, ChatMessage::Kind kind, const std::string& receiver) {
  const auto fit = LanguageManager::ReplaceBadwords(msg);
  // Doesn't send a text that has nothing but asterisks and blanks after the replacement, such as
  // "** *". The asterisks are removed from a copy only, so a text with other words keeps them.
  if (auto left = fit; std::erase(left, '*'), utf8::isBlank(left)) return {};
  ChatMessage message{.kind = kind, .receiver = receiver, .reqID = ChatService::newId(), .text = fit};
  if (!send(message)) return {};
  message.text = msg;  // the sender sees his original text; other players see it without bad words
  keepOwn(message);
  return message.reqID;
}

// Completes the message in place, so that the caller's object has the sender and card when it goes
// to keepOwn(). `read` is set after the request, which has its own copy; it keeps MarkRead() from
// reporting the player's own messages to the service.
bool IMManager::send(ChatMessage& message) {
  uploadUser();
  message.sender = user_;
  message.param = recordJson::write(ownCard());
  if (!service_.send(message)) return false;
  message.read = true;
  return true;
}

// Stores a message that the player has just sent. It has no time yet, because only the clock of the service counts.
void IMManager::keepOwn(ChatMessage message) {
  const bool isPrivate = message.kind == ChatMessage::Kind::Private;
  // Creates the conversation if it is missing. The empty name leaves a known partner's name and
  // portrait as they are. The key is rebuilt from the number, so `receiver` must have the form
  // that GetChatUserID() returns.
  if (isPrivate) Converse({.Puid = GetChatUserGameID(message.receiver)});
  auto& list = isPrivate                             ? privateMessage.at(message.receiver).messages
               : message.receiver == worldRoomName() ? worldMessage
                                                     : guildeMessage;
  // Borrows the time of the last message, so that the new one stays at the end when
  // historyReceived() sorts the list.
  if (!list.empty()) message.time = list.back().time;
  append(list, message);
}

// Adds the time to the player's message that the service has received, or removes the message if it couldn't be sent.
void IMManager::confirm(const ChatMessageState& state) {
  const auto confirmIn = [&state](std::vector<ChatMessage>& list) {
    const auto message = std::ranges::find(list, state.reqID, &ChatMessage::reqID);
    if (message == list.end()) return;
    // The time never falls below the borrowed one. If that was 100, an answer with 105 sets 105,
    // but one with 98 leaves 100, so the message doesn't move before its predecessor.
    if (state.code == ChatService::Success) message->time = std::max(message->time, state.time);
    else list.erase(message);
  };
  // The state is matched by reqID alone, so all lists are searched. A message that is no longer
  // stored is skipped.
  confirmIn(worldMessage);
  confirmIn(guildeMessage);
  for (auto& [partner, conversation] : privateMessage) confirmIn(conversation.messages);
}

void IMManager::sendResultReceived(const ChatMessageState& state) {
  // Comes before the signal, so that listeners find the lists already updated and a failed message
  // already gone.
  confirm(state);
  onMessageSended(state);
  MessageDispatcher::SendMessage("Page_CityCollect_ShareRecv");
  MessageDispatcher::SendMessage("TreasureHunt_Share");
}

// The message is kept in recording_ until StopVoiceMessage() completes it. Its id is created now
// because the recording is later saved under the same id. Offline, the microphone isn't started at
// all.
IMManager::Sent IMManager::SendVoiceMessage(ChatMessage::Kind kind, const std::string& receiver) {
  if (!online || !service_.startRecording()) return {};
  recording_ = {.kind = kind, .body = ChatMessage::Body::Voice, .receiver = receiver, .reqID = ChatService::newId()};
  return recording_.reqID;
}

bool IMManager::StopVoiceMessage() {
  // Without a length there is no recording to send. The length must be set before send(), as the
  // other players get it with the message.
  const auto length = service_.stopRecording(recording_.reqID);
  if (!length) return false;
  recording_.duration = *length;
  if (!send(recording_)) return false;
  keepOwn(recording_);
  onVoiceSended(recording_);
  return true;
}

void IMManager::CancleAudioMessage() { service_.cancelRecording(); }

// --- messages -----------------------------------------------------------------------------------------------------------

void IMManager::FilterMessage(const ChatMessage& message) {
  if (message.kind == ChatMessage::Kind::Room) {
    if (message.receiver == worldRoomName()) append(worldMessage, message);
    else if (message.receiver == guildeRoomName()) append(guildeMessage, message);
    else return;  // from the clan that the player has just left
    return onRoomMessageRecv(message);
  }
  const auto card = recordJson::parse<ChatParam>(message.param);
  auto& conversation = conversationWith(message.sender, card.name, card.headIndex);
  // The check comes after conversationWith(), so even a message that is already known updates the
  // partner's name and portrait.
  if (std::ranges::count(conversation.messages, message.reqID, &ChatMessage::reqID)) return;  // received with the history
  if (!message.read) conversation.bRed = true;
  append(conversation.messages, message);
  updateUnreadDot();
  onPersonalMessageRecv(message);
}

void IMManager::Converse(const CLS_ChatPlayerBase& partner) {
  conversationWith(GetChatUserID(partner.Puid), partner.Name, partner.HeadIndex);
}

// Returns the conversation with a partner. If `name` isn't empty, updates the partner's name and portrait.
ChatPlayerInfo& IMManager::conversationWith(const std::string& partner, const std::string& name, std::int32_t headIndex) {
  // Creates the conversation if there is none with this partner.
  auto& conversation = privateMessage[partner];
  conversation.Puid = GetChatUserGameID(partner);
  if (!name.empty()) {
    conversation.Name = name;
    conversation.HeadIndex = headIndex;
  }
  return conversation;
}

void IMManager::ClearMessage() {
  worldMessage.clear();
  guildeMessage.clear();
  privateMessage.clear();
  updateUnreadDot();
}

void IMManager::updateUnreadDot() const {
  const bool unread = !HasUnreaPrivateMsg().empty();
  UIDataManager::RefreshBtnRedDot(EnumRedDotBtn::聊天, unread ? -1 : 0, unread);
}

std::string IMManager::HasUnreaPrivateMsg() const {
  for (const auto& [partner, conversation] : privateMessage)
    if (conversation.bRed) return partner;
  return "";
}

void IMManager::MarkRead(std::int64_t puid) {
  const auto partner = GetChatUserID(puid);
  if (!privateMessage.contains(partner)) return;
  auto& conversation = privateMessage.at(partner);
  // Only messages that were still unread are reported to the service, so a second call sends
  // nothing.
  for (auto& message : conversation.messages)
    if (!std::exchange(message.read, true)) service_.markRead(message.reqID);
  conversation.bRed = false;
  updateUnreadDot();
}

void IMManager::DeleteHistoryByID(std::int64_t puid) {
  // Deleting on this device alone wouldn't last: contactsReceived() inserts each partner that the
  // service still lists.
  privateMessage.erase(GetChatUserID(puid));
  service_.forgetHistory(GetChatUserID(puid));
  updateUnreadDot();
}

// Receives the list of the player's private chat partners after a login, and after a lost request for new messages.
// userReceived() then receives their names, and historyReceived() the messages.
void IMManager::contactsReceived(const std::vector<ChatService::Contact>& contacts) {
  const bool first = !std::exchange(contactsKnown_, true);
  for (const auto& contact : contacts) {
    privateMessage.insert(contact.id, {.Puid = GetChatUserGameID(contact.id)});
    // The service's count sets the mark only for the first list. Later, historyReceived() sets it
    // when it finds an unread message that wasn't stored yet.
    if (first && contact.unread > 0) privateMessage.at(contact.id).bRed = true;
    // After a lost request, only unread messages can be missing.
    if (first || contact.unread > 0 || privateMessage.at(contact.id).Name.empty()) service_.requestUser(contact.id);
  }
  updateUnreadDot();
}

void IMManager::userReceived(const std::string& id, const ChatService::User& user) {
  constexpr int longestHistory = 50;
  // The conversation may have been deleted since the request. An answer without a nickname also
  // ends here, so no history is requested for it.
  if (user.nickname.empty() || !privateMessage.contains(id)) return;
  auto& conversation = privateMessage.at(id);
  conversation.Name = user.nickname;
  // The text in `extra` is the portrait's index, as uploadUser() writes it. If it isn't a number,
  // the known portrait stays.
  conversation.HeadIndex = parseInt(user.extra).value_or(conversation.HeadIndex);
  service_.requestHistory(id, longestHistory);
}

void IMManager::historyReceived(const std::string& with, const std::vector<ChatMessage>& messages) {
  if (!privateMessage.contains(with)) return;
  auto& known = privateMessage.at(with).messages;
  // Points into `messages`, not into `known`, so it stays valid while `known` grows and is sorted.
  // It ends at the last new unread message from the partner, and listeners get one signal for the
  // whole history instead of one for each message.
  const ChatMessage* missed = nullptr;
  for (const auto& message : messages) {
    if (std::ranges::find(known, message.reqID, &ChatMessage::reqID) != known.end()) continue;
    known.push_back(message);
    if (message.sender == with && !message.read) missed = &message;
  }
  // Messages with equal times keep their order, which matters for own messages with a borrowed
  // time.
  std::ranges::stable_sort(known, {}, &ChatMessage::time);
  if (!missed) return;
  privateMessage.at(with).bRed = true;
  updateUnreadDot();
  onPersonalMessageRecv(*missed);
}

// --- voice messages -----------------------------------------------------------------------------------------------------

std::string IMManager::GetLocalVoicePath(std::uint64_t reqID) const {
  const auto file = service_.voiceFile(reqID);
  return files::exists(file) ? file : "";
}

void IMManager::PlayAudio(const std::string& path, std::uint64_t reqID) {
  if (!player_) {
    player_ = MainManager::Instance().addChild("Voices").add<VoicePlayer>();
    player_->finished.add(scope(), [this](const std::string& file) { onPlayCompletion(file); });
  }
  // Whatever was playing is stopped before listeners hear of the new message, so that they can
  // reset their display first.
  player_->stop();
  onPlayCompletion(path);
  // Must be set before the download is requested, because the handler of `downloaded` ignores
  // other ids.
  playingAudioReqID = reqID;
  if (!path.empty()) return player_->play(path);
  // The message is played when its download is complete. Without a connection, the download fails in the next frame.
  if (!service_.download(reqID))
    engine().scheduler.after(scope(), 0, [this, reqID] { service_.downloaded(ChatService::NoConnection, reqID); });
}
