// Line of the city screen that shows new chat messages.
#include "app/Util.h"
#include "features/city/Page_CityUI.h"
#include "sdk/IMManager.h"
#include "stores/chat_store.h"

using LanguageManager::GetTextByKey;

namespace {

class ChatLine : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    auto& chat = MainManager::Im();
    chat.onRoomMessageRecv.add(screen.scope(), [this](const ChatMessage& message) { ReciveMessage(message); });
    // Also shows messages that the player has sent to the world chat or to the clan's chat.
    chat.onMessageSended.add(screen.scope(), [this](const ChatMessageState& state) {
      for (const auto* room : {&MainManager::Im().worldMessage, &MainManager::Im().guildeMessage})
        if (!room->empty() && room->back().reqID == state.reqID) SetChatInfo(room->back());
    });
    chat.onPersonalMessageRecv.add(screen.scope(), [this](const ChatMessage& message) { ReciveMessage(message); });
    UpdateChat();
  }
  void shown() override { UpdateChat(); }
  void refresh() override {
    // Removes the visible message if it is from the chat of a clan that the player has left.
    if (clanRoom_.empty() || clanRoom_ == MainManager::Im().guildeRoomName()) return;
    clanRoom_.clear();
    screen.Txt_ChatTitle.say("LangIns_0222_03");
    screen.Txt_ChatText.say("City_TalkHere");
    UpdateChat();
  }

private:
  std::string clanRoom_;  // name of the clan's chat room if the visible message is from there, otherwise empty

  // Shows the latest message of a private chat with unread messages. If there is none, shows the latest message of the world
  // chat, or of the clan's chat if the world chat is empty.
  void UpdateChat() {
    const auto& chat = MainManager::Im();
    const auto unread = chat.HasUnreaPrivateMsg();
    if (!unread.empty() && !chat.privateMessage.at(unread).messages.empty())
      SetChatInfo(chat.privateMessage.at(unread).messages.back());
    else if (!chat.worldMessage.empty()) SetChatInfo(chat.worldMessage.back());
    else if (!chat.guildeMessage.empty()) SetChatInfo(chat.guildeMessage.back());
  }

  void ReciveMessage(const ChatMessage& message) {
    if (message.read) return;
    SetChatInfo(message);
    if (message.kind != ChatMessage::Kind::Private) return;
    constexpr int longest = 16;
    if (message.body == ChatMessage::Body::Text) screen.Txt_ChatText->setPlain(Util::CutAndReplace(message.text, longest, "..."));
  }

  void SetChatInfo(const ChatMessage& message) {
    const bool isPrivate = message.kind == ChatMessage::Kind::Private;
    const bool isClan = !isPrivate && message.receiver != MainManager::Im().worldRoomName();
    clanRoom_ = isClan ? message.receiver : "";
    screen.Txt_ChatTitle.show(bracketed(isPrivate ? "LangIns190527_056" : isClan ? "LangIns190527_044" : "LangIns190527_055"));
    if (message.body == ChatMessage::Body::Voice) screen.Txt_ChatText.say("LangIns190527_054");
    else if (isClan && message.text.find(UIDataManager::mChatJumpStr) != message.text.npos)
      screen.Txt_ChatText.show(bracketed("LangIns_190610_001") + UIDataManager::ReplaceChatJumpStr(message.text));
    else screen.Txt_ChatText->setPlain(message.text);
  }

  static std::string bracketed(const char* key) { return "[" + GetTextByKey(key) + "]"; }
};

const CityPanel::Registration<ChatLine> registration{CityPanel::Place::ChatLine};

}  // namespace
