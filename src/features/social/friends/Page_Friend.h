#pragma once
// Screen for friends, recommended players and friend requests. The tabs for friends on the publisher's platform and for
// invitations are hidden, but refresh() can open them.
#include <array>

#include "features/social/friends/SolFriendInviteFriend.h"
#include "features/social/friends/SolFriendItem.h"
#include "layouts/Page_Friend.h"
#include "stores/friend_lists.h"
#include "ui/ScrollList.h"

class Page_Friend : public layout::Page_Friend<UIRefreshed<int>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const int& tag) override;  // `tag`: the tab to open, a FriendCheckTag

private:
  using Players = FriendLists::Players;

  // In the order of FriendCheckTag.
  const std::array<const Toggle*, 6> tabs{&Btn_Friend, &Btn_Recom, &Btn_Apply, nullptr, &Btn_PassportFriend, &Btn_InviteFriend};
  ScrollList<SolFriendItem> rows{*this, Tran_Friend_Area, Sol_Friend_Item};
  ScrollList<SolFriendInviteFriend> awards{*this, Tran_AwardType, Sol_Friend_InviteFriend};

  Players platformFriends;
  FriendCheckTag ChooseTag = FriendCheckTag::Friend;
  int dots_ = 0;  // red dots at the last update; 1: friend requests, 2: stamina gifts, 3: both

  void askPlatform();
  const Players& list(FriendCheckTag tag) const;
  void choose(FriendCheckTag tag);
  void CreateScroll();
  void CreatePassportInvitePage();
  void ShowRedDot();
  void followDots();  // updates the red dots; requests the lists again if a dot has appeared
  bool giftWaits() const;
  void findPlayer();
  void ClickAll();
  void ClickApplyAll();
};
