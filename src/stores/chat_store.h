#pragma once
// Stores received chat messages, and announcements that scroll across the screen.
#include <deque>
#include <string>
#include <string_view>
#include <vector>

#include "protocol/social/Chat.h"

struct ChatStore {
  static ChatStore& Instance();  // store of the current login

  std::vector<CLS_ChatMsg> chatWorldList, chatGuildlist;
  OrderedMap<std::int64_t, CLS_ChatList> DictPrivateChat;      // keyed by the partner's player id
  std::deque<std::string> mNoticeHorseLamp, mPlayerHorseLamp;  // announcements of the system and of players
};

namespace UIDataManager {

inline constexpr char mChatJumpStr[] = "<<?Jump";  // marks clan messages that contain a link to a place

// Shortens a message with a link, "<color=#ff0000>...*place*...", to the coloured name of the place. Lists of chats show this
// name.
std::string ReplaceChatJumpStr(const std::string& showText);

// Returns the label "name(map)" from a link that was split at '*'. The name can contain '*' itself.
std::string_view jumpLabel(const std::vector<std::string_view>& parts);

}  // namespace UIDataManager
