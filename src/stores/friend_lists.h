#pragma once
// The player's friends, friend requests from other players, and recommended players. A list is nullopt until the server has
// sent it.
#include <optional>
#include <vector>

#include "app/news.h"
#include "data/account.h"
#include "protocol/social/Friend.h"

struct FriendsChanged {};  // event: one of the lists has changed

struct FriendLists {
  using Players = std::optional<std::vector<CLS_FriendInfo>>;
  static FriendLists& Instance() { return account<FriendLists>(); }

  Players friends, asking, recommended;
};
