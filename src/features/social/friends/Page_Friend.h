#pragma once
// Friends, players who might become some, and those who ask for it. Two more tabs, for the friends at the platform and for
// inviting them, are hidden: only a refresh leads there.
#include <array>

#include "features/social/friends/SolFriendInviteFriend.h"
#include "features/social/friends/SolFriendItem.h"
#include "ui/ScrollList.h"

class Page_Friend : public UIRefreshed<int> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const int& tag) override;  // a link leads to this list

private:
  using Players = std::vector<CLS_FriendInfo>;

  Tran Tran_Hud{this, "Tran_Hud"};
  Toggle Btn_Friend{this, "Tran_Tabs/Btn_Friend"}, Btn_Recom{this, "Tran_Tabs/Btn_Recom"}, Btn_Apply{this, "Tran_Tabs/Btn_Apply"};
  Toggle Btn_PassportFriend{this, "Tran_Tabs/Btn_PassportFriend"}, Btn_InviteFriend{this, "Tran_Tabs/Btn_InviteFriend"};
  // By FriendCheckTag.
  const std::array<const Toggle*, 6> tabs{&Btn_Friend, &Btn_Recom, &Btn_Apply, nullptr, &Btn_PassportFriend, &Btn_InviteFriend};
  Button Btn_Add{this, "Btn_Add"};
  Button Btn_All{this, "Btn_All"}, Btn_ApplyAll{this, "Btn_ApplyAll"};
  Text Txt_All{this, "Btn_All/Txt_All"}, Txt_Num{this, "Txt_Num"}, Txt_Empty{this, "Txt_Empty"};
  Tran Tran_Friend_Area{this, "Tran_Friend_Area"};
  RowTemplate<SolFriendItem> Sol_Friend_Item{this, "Sol_Friend_Item"};
  ScrollList<SolFriendItem> rows{*this, Tran_Friend_Area, Sol_Friend_Item};
  Tran Tran_Friend_InviteFriend{this, "Tran_Friend_InviteFriend"};
  Tran Tran_AwardType{this, "Tran_Friend_InviteFriend/Tran_AwardType"};
  RowTemplate<SolFriendInviteFriend> Sol_Friend_InviteFriend{this, "Tran_Friend_InviteFriend/Sol_Friend_InviteFriend"};
  ScrollList<SolFriendInviteFriend> awards{*this, Tran_AwardType, Sol_Friend_InviteFriend};
  Tran Img_info{this, "Img_info"};

  std::array<Players, 6> lists;  // by FriendCheckTag, in the order in which they show
  FriendCheckTag ChooseTag = FriendCheckTag::Friend;

  void UpdateFriendData();  // asks for all lists
  void askPlatform();
  void received(FriendCheckTag tag, Players players);
  void choose(FriendCheckTag tag);
  void CreateScroll();
  void CreatePassportInvitePage();
  void ShowRedDot();
  bool giftWaits() const;
  void ClickAll();
  void ClickApplyAll();
};
