#pragma once
// Friends, players who might become some, and those who ask for it.
#include <array>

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
  const std::array<const Toggle*, 3> tabs{&Btn_Friend, &Btn_Recom, &Btn_Apply};  // by FriendCheckTag
  Button Btn_Add{this, "Btn_Add"};
  Button Btn_All{this, "Btn_All"}, Btn_ApplyAll{this, "Btn_ApplyAll"};
  Text Txt_All{this, "Btn_All/Txt_All"}, Txt_Num{this, "Txt_Num"}, Txt_Empty{this, "Txt_Empty"};
  Tran Tran_Friend_Area{this, "Tran_Friend_Area"};
  RowTemplate<SolFriendItem> Sol_Friend_Item{this, "Sol_Friend_Item"};
  ScrollList<SolFriendItem> rows{*this, Tran_Friend_Area, Sol_Friend_Item};
  Tran Img_info{this, "Img_info"};

  std::array<Players, 3> lists;  // by FriendCheckTag, in the order in which they show
  FriendCheckTag ChooseTag = FriendCheckTag::Friend;

  void UpdateFriendData();  // asks for all lists
  void received(FriendCheckTag tag, Players players);
  void choose(FriendCheckTag tag);
  void CreateScroll();
  void ShowRedDot();
  bool giftWaits() const;
  void ClickAll();
  void ClickApplyAll();
};
