#pragma once
// Row for a player in a list of the friends screen. The actions of the two buttons depend on the list.
#include "layouts/Page_Friend.h"
#include "protocol/social/Friend.h"
#include "ui/LordHead.h"

enum class FriendCheckTag { Friend, Recom, Apply, Add, PassportFriend, InviteFriend };  // `Add` has no tab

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
