#include "features/social/chat/Page_Chat.h"

#include "app/MessageDispatcher.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/account.h"
#include "data/global_constants.h"
#include "data/player_news.h"
#include "engine/input.h"
#include "engine/ui/stage.h"
#include "handlers/Chat.h"
#include "sdk/IMManager.h"
#include "ui/Com_GeneralPlayerInfo.h"
#include "ui/TextColorManager.h"
#include "ui/on_enter.h"

static const Screen<Page_Chat> screen{EUIOderType::SupUI};

namespace {

// Waits for the results of the player's messages, also while the chat screen is closed, and tells him if one can't be sent.
struct SentMessages {
  struct Message {
    std::string receiver, text;  // `text` is empty for voice messages
  };
  std::map<std::uint64_t, Message> waiting;   // keyed by the message's id
  std::map<std::string, std::string> unsent;  // texts that couldn't be sent, keyed by their receiver
  Scope scope;

  SentMessages() {
    auto& chat = MainManager::Im();
    chat.onVoiceSended.add(scope, [this](const ChatMessage& message) { waiting[message.reqID] = {message.receiver, ""}; });
    chat.onMessageSended.add(scope, [this](const ChatMessageState& state) {
      const auto message = waiting.extract(state.reqID);
      if (!message || state.code == ChatService::Success) return;
      const auto& [receiver, text] = message.mapped();
      if (!text.empty()) unsent[receiver] += (unsent[receiver].empty() ? "" : " ") + text;
      using LanguageManager::GetTextByKey;
      prompt(GetTextByKey("发送失败") + GetTextByKey(fmt::format("Chat_Code_{}", state.code)));
    });
  }
};

}  // namespace

void Page_Chat::OnLoadedUIObj() {
  account<SentMessages>();  // from now on, also waits for the results of voice messages
  ShowTitle(*Tran_titleArea, "LangTalk_01", {}, {}, closer());
  for (std::size_t room = 0; room < tabs.size(); ++room)
    setOnClick([this, room] { RefreshUi(EChatRoomType(room)); }, tabs[room]->button);
  setOnClick([this] { BtnSendClick(); }, Btn_Send);
  onEnter(*this, Ipt_Input, [this] {
    BtnSendClick();
    Ipt_Input->focus();  // so that the player can write the next message
  });
  Com_GeneralPlayerInfo::showOn(*this, *Img_info);

  auto& chat = MainManager::Im();
  chat.onRoomMessageRecv.add(scope(), [this](const ChatMessage& message) { received(message); });
  chat.onPersonalMessageRecv.add(scope(), [this](const ChatMessage& message) { received(message); });
  chat.onMessageSended.add(scope(), [this](const ChatMessageState& state) { MessageSended(state); });
  chat.onVoiceSended.add(scope(), [this](const ChatMessage&) { redraw(); });
  chat.onPlayCompletion.add(
      scope(), [this](const std::string&) { history.eachShown([](SolChatItem& row, int) { row.PlayCompleted(); }); });
  chat.onUserSate.add(scope(), [this](std::int64_t puid, bool online) {
    if (auto* row = partners.row(puid)) row->SetOnlineState(online);
  });
  listen(DispatcherName::Chat_Chat_Remove, [this](const Payload& data) {
    if (const auto puid = data.get<std::int64_t>(0); puid != 0) RemovePrivateChatMsg(puid);
  });
  listen<LordChanged>([this] {  // the player may have been expelled from his clan
    if (eChatChannel != EChatRoomType::GUILDE || UserDataManagerClient::IsInClan()) return;
    Ipt_Input->leave();      // adds unfinished letters to the text, so the field is emptied afterwards
    Ipt_Input->setText("");  // otherwise, everybody could read what he has written to his clan
    RefreshUi(EChatRoomType::WORLD);
    if (!MainManager::UI().isOpen("Page_Clan")) prompt("Clan_Expelled");  // if it is open, handlers/Info.cpp tells him
  });

  partners.choosesFirst = partners.replacesLost = false;
  partners.fill = [this](SolLastItem& row, const ChatPlayerInfo& conversation, bool isChosen) {
    row.SetData(conversation, isChosen);
    row.tapped = [this, puid = conversation.Puid] { ClickPlayer(puid); };
    row.remove = [puid = conversation.Puid] { MessageDispatcher::SendMessage(DispatcherName::Chat_Chat_Remove, puid); };
  };

  voice->startRecording = [this]() -> IMManager::Sent {
    const auto to = receiver();
    if (!to) return {};
    const auto message = MainManager::Im().SendVoiceMessage(to->kind, to->name);
    if (!message) prompt("Chat_NoMicrophone");
    return message;
  };
  RefreshUi(EChatRoomType::WORLD);
}

void Page_Chat::refresh(const PopChatData& data) {
  if (data.eRoom == EChatRoomType::PRIAVATE && data.ChoosePlayer.Puid > 0) {
    MainManager::Im().Converse(data.ChoosePlayer);
    partner = data.ChoosePlayer.Puid;
  }
  RefreshUi(data.eRoom);
}

void Page_Chat::RefreshUi(EChatRoomType room) {
  if (room == EChatRoomType::GUILDE && !UserDataManagerClient::IsInClan()) return prompt("LangIns_0222_35");
  eChatChannel = room;
  for (std::size_t each = 0; each < tabs.size(); ++each) {
    const bool chosen = EChatRoomType(each) == room;
    tabs[each]->chosen.setActive(chosen);
    tabs[each]->caption->setColor(TextColorManager::GetColorByIndex(chosen ? textColor::white : textColor::gray));
  }
  const bool isPrivate = room == EChatRoomType::PRIAVATE;
  Tran_LastList.setActive(isPrivate);
  if (isPrivate) MainManager::Im().MarkRead(partner);
  redraw();
}

void Page_Chat::redraw() {
  if (eChatChannel == EChatRoomType::PRIAVATE) CreatPlayerScroll();
  CreatScroll();
}

// --- messages -----------------------------------------------------------------------------------------------------------

void Page_Chat::CreatScroll() {
  isOutdated_ = hasSpoken_ = false;
  const auto& chat = MainManager::Im();
  const auto with = openChat();
  switch (eChatChannel) {
    case EChatRoomType::WORLD: mChatList = chat.worldMessage; break;
    case EChatRoomType::GUILDE: mChatList = chat.guildeMessage; break;
    case EChatRoomType::PRIAVATE:
      mChatList = chat.privateMessage.contains(with) ? chat.privateMessage.at(with).messages : std::vector<ChatMessage>();
  }
  const int count = int(mChatList.size());
  history.show(count, [this](SolChatItem& row, int index) { row.SetData(mChatList[std::size_t(index)], eChatChannel); });
  if (count > 0) history->MoveIconToIndex(count - 1, {}, 0, true);
  Txt_Empty.setActive(count == 0);
  const bool choosing = eChatChannel == EChatRoomType::PRIAVATE && partner == 0;
  Txt_Empty.say(!choosing ? "Chat_NothingYet" : partners.entries().empty() ? "Chat_Nobody" : "Chat_NoPartner");
}

bool Page_Chat::isShown(const ChatMessage& message) const {
  const bool isPrivate = message.kind == ChatMessage::Kind::Private;
  return isPrivate == (eChatChannel == EChatRoomType::PRIAVATE) && (isPrivate ? message.sender : message.receiver) == openChat();
}

void Page_Chat::received(const ChatMessage& message) {
  const bool shown = isShown(message);
  if (eChatChannel == EChatRoomType::PRIAVATE && message.kind == ChatMessage::Kind::Private) {
    if (shown) MainManager::Im().MarkRead(partner);
    CreatPlayerScroll();
  }
  isOutdated_ |= shown;
}

// True if the player has scrolled back to older messages of a room. One hidden row doesn't count. Private talks always show the
// partner's answer, because it counts as read.
bool Page_Chat::isReadingOlder() const {
  const int nearEnd = int(mChatList.size()) - 2;
  return eChatChannel != EChatRoomType::PRIAVATE && nearEnd >= 0 && !history->isInSight(nearEnd);
}

// Shows new messages, which scrolls to the newest one. So this waits while a finger is on the list, and while the player reads
// older messages, unless he has sent one himself.
void Page_Chat::onUpdate() {
  for (const auto& touch : input().touches())
    if (touch.phase == TouchPhase::Began) isTouched_ = ui::areaOf(*Tran_ChatArea).contains(touch.position);
  const bool isHeld = isTouched_ && !input().touches().empty();
  if (isOutdated_ && !isHeld && (hasSpoken_ || !isReadingOlder())) CreatScroll();
  returnUnsentText();
}

// --- partners -----------------------------------------------------------------------------------------------------------

void Page_Chat::CreatPlayerScroll() {
  std::vector<ChatPlayerInfo> conversations;
  for (const auto& [id, conversation] : MainManager::Im().privateMessage) {
    if (!conversation.messages.empty()) conversations.push_back(conversation);
    else if (conversation.Puid == partner) conversations.insert(conversations.begin(), conversation);
  }
  partners.update(std::move(conversations));
  const auto* chosen = partners.selected();
  if (partner != 0 && (!chosen || chosen->Puid != partner)) partners.choose(partner);
}

void Page_Chat::ClickPlayer(std::int64_t puid) {
  partner = puid;
  MainManager::Im().MarkRead(puid);
  redraw();
}

void Page_Chat::RemovePrivateChatMsg(std::int64_t puid) {
  if (puid == partner) partner = 0;
  MainManager::Im().DeleteHistoryByID(puid);
  redraw();
}

// --- sending a message --------------------------------------------------------------------------------------------------

std::string Page_Chat::openChat() const {
  switch (eChatChannel) {
    case EChatRoomType::WORLD: return MainManager::Im().worldRoomName();
    case EChatRoomType::GUILDE: return MainManager::Im().guildeRoomName();
    case EChatRoomType::PRIAVATE: return IMManager::GetChatUserID(partner);
  }
  return "";
}

std::optional<Page_Chat::Receiver> Page_Chat::receiver() const {
  switch (eChatChannel) {
    case EChatRoomType::GUILDE: return Receiver{ChatMessage::Kind::Room, openChat()};
    case EChatRoomType::PRIAVATE:
      if (partner > 0) return Receiver{ChatMessage::Kind::Private, openChat()};
      prompt("Chat_NoPartner");
      return {};
    case EChatRoomType::WORLD: {
      const int level = UIDataManager::constant(EGlobalId::世界聊天等级限制);
      if (UserDataManagerClient::GetUserLevel() >= level) return Receiver{ChatMessage::Kind::Room, openChat()};
      prompt(Util::StringFormat("WorldTalkTips", level));
    }
  }
  return {};
}

// Sends the text in the input field. If the text can't be sent, it stays in the field.
void Page_Chat::BtnSendClick() {
  const auto text = Ipt_Input->text();
  if (text.empty()) return;
  const auto to = receiver();
  if (!to) return;
  const auto sent = MainManager::Im().SendTxtMessage(text, to->kind, to->name);
  if (!sent) return prompt("Chat_CantSend");
  account<SentMessages>().waiting[*sent] = {to->name, text};
  Ipt_Input->setText("");
}

void Page_Chat::MessageSended(const ChatMessageState&) {
  if (eChatChannel == EChatRoomType::PRIAVATE) CreatPlayerScroll();
  isOutdated_ = hasSpoken_ = true;
}

// Returns a text that couldn't be sent to the open chat to the input field, unless the player is already writing another one.
void Page_Chat::returnUnsentText() {
  auto& unsent = account<SentMessages>().unsent;
  if (unsent.empty() || !Ipt_Input->text().empty() || !input().composing().empty()) return;
  if (const auto text = unsent.extract(openChat())) Ipt_Input->setText(text.mapped());
}
