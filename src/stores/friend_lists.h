#pragma once
// The player's friends, who asks to become one, and who might. There is no list before the server has told it.
#include <optional>
#include <vector>

#include "app/news.h"
#include "data/account.h"
#include "protocol/social/Friend.h"

struct FriendsChanged {};

struct FriendLists {
  using Players = std::optional<std::vector<CLS_FriendInfo>>;
  static FriendLists& Instance() { return account<FriendLists>(); }

  Players friends, asking, recommended;
};
