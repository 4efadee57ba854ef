#pragma once
// What was said, and the lines that run over the screen.
#include <deque>
#include <string>
#include <string_view>
#include <vector>

#include "protocol/social/Chat.h"

struct ChatStore {
  static ChatStore& Instance();  // of the present login

  std::vector<CLS_ChatMsg> chatWorldList, chatGuildlist;
  OrderedMap<std::int64_t, CLS_ChatList> DictPrivateChat;      // by the partner
  std::deque<std::string> mNoticeHorseLamp, mPlayerHorseLamp;  // the system's, the players'
};

namespace UIDataManager {

inline constexpr char mChatJumpStr[] = "<<?Jump";  // marks a line of the clan that leads to a place

// "<color=#ff0000>...*the place*..." as chat lists show it: the place in its colour.
std::string ReplaceChatJumpStr(const std::string& showText);

// Finds "name(map)" in a link that was split at '*'. The name may contain stars.
std::string_view jumpLabel(const std::vector<std::string_view>& parts);

}  // namespace UIDataManager
