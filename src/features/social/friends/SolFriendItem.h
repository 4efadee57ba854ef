#pragma once
// A player in the lists of the friends screen. Its two buttons do what the list is for.
#include "layouts/Page_Friend.h"
#include "protocol/social/Friend.h"
#include "ui/LordHead.h"

enum class FriendCheckTag { Friend, Recom, Apply, Add, PassportFriend, InviteFriend };  // Add is no list

class SolFriendItem : public layout::SolFriendItem<> {
public:
  void SetFriendItem(const CLS_FriendInfo& data, FriendCheckTag tag);

protected:
  void OnLoadedUIObj() override;

private:
  CLS_FriendInfo mData;
  FriendCheckTag mTag = FriendCheckTag::Friend;

  void showPresence();
  void ClickChatBtn();
  void ClickGiveBtn();
};
