#pragma once
// Friends, players who might become some, and those who ask for it. Two more tabs, for the friends at the platform and for
// inviting them, are hidden: only a refresh leads there.
#include <array>

#include "features/social/friends/SolFriendInviteFriend.h"
#include "features/social/friends/SolFriendItem.h"
#include "layouts/Page_Friend.h"
#include "stores/friend_lists.h"
#include "ui/ScrollList.h"

class Page_Friend : public layout::Page_Friend<UIRefreshed<int>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const int& tag) override;  // shows this list

private:
  using Players = FriendLists::Players;

  // By FriendCheckTag.
  const std::array<const Toggle*, 6> tabs{&Btn_Friend, &Btn_Recom, &Btn_Apply, nullptr, &Btn_PassportFriend, &Btn_InviteFriend};
  ScrollList<SolFriendItem> rows{*this, Tran_Friend_Area, Sol_Friend_Item};
  ScrollList<SolFriendInviteFriend> awards{*this, Tran_AwardType, Sol_Friend_InviteFriend};

  Players platformFriends;
  FriendCheckTag ChooseTag = FriendCheckTag::Friend;
  int dots_ = 0;  // that glowed last, as bits

  void askPlatform();
  const Players& list(FriendCheckTag tag) const;
  void choose(FriendCheckTag tag);
  void CreateScroll(bool fromStart);
  void CreatePassportInvitePage();
  void ShowRedDot();
  void followDots();  // what has begun to glow must be in the lists
  bool giftWaits() const;
  void ClickAll();
  void ClickApplyAll();
};
