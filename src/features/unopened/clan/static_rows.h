/*
 * Declares row classes that bind members to named nodes of a list row. Apart from the Id in
 * SolEnlistItem they hold no data of their own, and none has a fill method or a tap handler, so
 * the code that builds a list must set texts and images and connect buttons from outside; the
 * members are public for that. Each binding takes the row and a node path, in which a slash steps
 * from a parent to its child.
 */
#pragma once
// List rows for a clan's notices, applicants, armies and members. No screen uses them yet.
#include "ui/UIBase.h"

class SolAnnouncementItem : public UIBase {
public:
  Text Txt_Announcement_Item_Time{this, "Txt_Announcement_Item_Time"};
  Text Txt_Announcement_Item_Des{this, "Txt_Announcement_Item_Des"};
};

class SolAprroveitem : public UIBase {
public:
  // Both backgrounds are bound and the row doesn't choose between them; that is left to the code
  // that fills it.
  Image Img_brown_bg{this, "Img_brown_bg"}, Img_grey_bg{this, "Img_grey_bg"};
  Text Txt_Approve_Level{this, "Txt_Approve_Level"}, Txt_Approve_Name{this, "Txt_Approve_Name"};
  Text Txt_Approve_Honor{this, "Txt_Approve_Honor"}, Txt_Approve_State{this, "Txt_Approve_State"};
  Text Txt_Approve_Time{this, "Txt_Approve_Time"}, Txt_Approve_Job{this, "Txt_Approve_Job"};
  Toggle Tog_Approve_Select{this, "Tog_Approve_Select"};
};

class SolArmyItem : public UIBase {
public:
  Text Txt_Rank{this, "Txt_Rank"};
  // The portrait is a child of the border, so switching off the border's node hides the portrait
  // too.
  Image Img_Border{this, "Img_Border"}, Img_Head{this, "Img_Border/Img_Head"};
  Text Txt_Item_Name{this, "Txt_Item_Name"}, Txt_Item_Magistrate_Name{this, "Txt_Item_Magistrate_Name"};
  Text Txt_Item_Level{this, "Txt_Item_Level"}, Txt_Item_Troops{this, "Txt_Item_Troops"}, Txt_Item_State{this, "Txt_Item_State"};
};

class SolJounralItem : public UIBase {
public:
  // Nodes are found by these strings, so a renamed member must keep its string unless the layout's
  // node is renamed as well.
  Text Txt_Jounral_Item_Time{this, "Txt_Jounral_Item_Time"}, Txt_Jounral_Item_Des{this, "Txt_Jounral_Item_Des"};
};

class SolEnlistItem : public UIBase {
public:
  // Plain data beside the bindings: it stays 0 until outside code assigns it, and no text shows it
  // by itself.
  std::int64_t Id = 0;
  Image Img_ItemBg{this, "Img_ItemBg"};
  Text Txt_Item_Name{this, "Txt_Item_Name"}, Txt_Recruit_Item_Level{this, "Txt_Recruit_Item_Level"};
  Text Txt_Item_State{this, "Txt_Item_State"}, Txt_Recruit_Item_Honor_Level{this, "Txt_Recruit_Item_Honor_Level"};
  Image Img_Recruit_Item_Rank{this, "Img_Recruit_Item_Rank"};
  // This text sits inside the rank image and disappears with it.
  Text Txt_Recruit_Item_Rank{this, "Img_Recruit_Item_Rank/Txt_Recruit_Item_Rank"};
  Image Img_Select{this, "Img_Select"};
};

class SolMemeberItem : public UIBase {
public:
  // The letter case differs from the backgrounds in SolAprroveitem, so paths can't be copied
  // between the two rows.
  Image Img_Brown_bg{this, "Img_Brown_bg"}, Img_Grey_bg{this, "Img_Grey_bg"};
  Text Txt_Memeber_Name{this, "Txt_Memeber_Name"}, Txt_Memeber_Lv{this, "Txt_Memeber_Lv"};
  Text Txt_Memeber_Honor{this, "Txt_Memeber_Honor"}, Txt_Memeber_Job{this, "Txt_Memeber_Job"};
  Text Txt_Memeber_State{this, "Txt_Memeber_State"}, Txt_Memeber_Time{this, "Txt_Memeber_Time"};
  Text Txt_Memeber_Online{this, "Txt_Memeber_Online"};
  Image Img_Memeber_Select{this, "Img_Memeber_Select"};
};

class SolMyLitresItem : public UIBase {
public:
  Text Txt_MyLitres1{this, "Txt_MyLitres1"}, Txt_MyLitres2{this, "Txt_MyLitres2"}, Txt_MyLitres3{this, "Txt_MyLitres3"};
  Text Txt_MyLitres4{this, "Txt_MyLitres4"};
  Button Btn_MyLitresCancel{this, "Btn_MyLitresCancel"};
  // The label is the button's child, so it follows the button when that is hidden.
  Text Txt_MyLitresCancel{this, "Btn_MyLitresCancel/Txt_MyLitresCancel"};
};

class SolPersonneItem : public UIBase {
public:
  Text Txt_PersonneItem1{this, "Txt_PersonneItem1"}, Txt_PersonneItem2{this, "Txt_PersonneItem2"};
  Text Txt_PersonneItem3{this, "Txt_PersonneItem3"};
};

class SolRecruitItem : public UIBase {
public:
  Image Img_Select{this, "Img_Select"}, Img_Recruit_grey{this, "Img_Recruit_grey"}, Img_Recruit_brown{this, "Img_Recruit_brown"};
  Text Txt_Item_Name{this, "Txt_Item_Name"}, Txt_Recruit_Item_Level{this, "Txt_Recruit_Item_Level"};
  Text Txt_Item_State{this, "Txt_Item_State"}, Txt_Recruit_Item_Honor_Level{this, "Txt_Recruit_Item_Honor_Level"};
  Image Img_Recruit_Item_Rank{this, "Img_Recruit_Item_Rank"};
  // Unlike in SolEnlistItem, this text isn't inside the rank image; hiding the image leaves the
  // text visible, so both must be switched.
  Text Txt_Recruit_Item_Rank{this, "Txt_Recruit_Item_Rank"};
};
