#pragma once
// Stores received chat messages, and announcements that scroll across the screen.
#include <deque>
#include <string>
#include <string_view>
#include <vector>

#include "protocol/social/Chat.h"

struct ChatStore {
  static ChatStore& Instance();  // chat data of the logged-in account

  std::vector<CLS_ChatMsg> chatWorldList, chatGuildlist;
  OrderedMap<std::int64_t, CLS_ChatList> DictPrivateChat;      // private chats, keyed by the other player's id
  std::deque<std::string> mNoticeHorseLamp, mPlayerHorseLamp;  // announcements of the system and of players
};

namespace UIDataManager {

inline constexpr char mChatJumpStr[] = "<<?Jump";  // marks a link to a place on an exile map (a map with the players' bases)

// Replaces a link to a place, "<color=#ff0000>...*place*...", by the coloured name of the place. Returns other texts unchanged.
std::string ReplaceChatJumpStr(const std::string& showText);

// Returns the label "name(map)" from a link that was split at '*'. The name can contain '*' itself.
std::string_view jumpLabel(const std::vector<std::string_view>& parts);

}  // namespace UIDataManager
