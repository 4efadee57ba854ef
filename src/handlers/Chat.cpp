/*
 * Sorts incoming chat lines into the lists of ChatStore by channel and limits the length of each
 * list. Private lines are grouped by sender, and an answer with all private chats replaces these
 * groups.
 */
#include "handlers/Chat.h"

#include "app/MessageDispatcher.h"
#include "data/red_dots.h"
#include "net/Handlers.h"
#include "stores/chat_store.h"

namespace {

// Drops the oldest lines from the front. With `most` 20 and 25 lines already stored, a new line
// makes 26 and the first 6 are erased.
void keep(std::vector<CLS_ChatMsg>& lines, const CLS_ChatMsg& line, std::size_t most) {
  lines.push_back(line);
  if (lines.size() > most) lines.erase(lines.begin(), lines.end() - std::ptrdiff_t(most));
}

void store(const CLS_ChatMsg& line) {
  auto& chat = ChatStore::Instance();
  // Lines of other channels aren't stored.
  switch (EChatChannel(line.Channel)) {
    case EChatChannel::世界: return keep(chat.chatWorldList, line, 101);
    case EChatChannel::势力: return keep(chat.chatGuildlist, line, 101);
    case EChatChannel::私聊:
      const auto partner = line.SenderInfo.Puid;
      // The conversation must exist before at() looks it up in the next step.
      chat.DictPrivateChat.insert(partner, {.Info = line.SenderInfo});
      keep(chat.DictPrivateChat.at(partner).ListChatMsgs, line, 20);
      UIDataManager::RefreshBtnRedDot(EnumRedDotBtn::聊天, -1, true);
  }
}

void messagesReceived(const Received<G2C_Chat_Receive>& push) {
  for (const auto& line : push.body.ListChatMsgs) store(line);
}

void removed(const Received<G2C_Chat_Remove>& answer) {
  auto& conversations = ChatStore::Instance().DictPrivateChat;
  if (!conversations.contains(answer.body.Uid)) return;
  conversations.erase(answer.body.Uid);
  // Sent only if a conversation was erased, and after that, so receivers no longer find it in the
  // store.
  MessageDispatcher::SendMessage(DispatcherName::Chat_Chat_Remove, answer.body);
}

const Handlers handlers{
    acts<G2C_Chat_Send>("ReceiveChatMsg"),
    on<G2C_Chat_Receive>("ReceiveAllChatMsg", messagesReceived).push().announce("Chat_G2C_Chat_Receive"),
    on<G2C_Chat_GetPrivateChat>("PrivateChatMsg",
                                [](const auto& answer) { ChatStore::Instance().DictPrivateChat = answer.body.DictChatInfo; })
        .reads()
        .announce("Chat_Private_Chat_Receive"),
    acts<G2C_Chat_Remove>("RemoveChatMsg", removed),
};

}  // namespace
