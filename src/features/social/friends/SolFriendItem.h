#pragma once
// A player in the lists of the friends screen. Its two buttons do what the list is for.
#include "protocol/social/Friend.h"
#include "ui/LordHead.h"

enum class FriendCheckTag { Friend, Recom, Apply, Add, PassportFriend, InviteFriend };  // Add is no list

class SolFriendItem : public UIBase {
public:
  void SetFriendItem(const CLS_FriendInfo& data, FriendCheckTag tag);

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Head{this, "Img_Head"}, Img_HeadFrame{this, "Img_HeadFrame"}, Img_Vip{this, "Img_Vip"};
  Text Txt_Name{this, "Txt_Name"}, Txt_Lv{this, "Txt_Lv"}, Txt_Online{this, "Txt_Online"}, Txt_Desc{this, "Txt_Desc"};
  Button Btn_Chat{this, "Btn_Chat"}, Btn_Give{this, "Btn_Give"};
  Text Txt_Chat{this, "Btn_Chat/Txt_Chat"}, Txt_Give{this, "Btn_Give/Txt_Give"};

  CLS_FriendInfo mData;
  FriendCheckTag mTag = FriendCheckTag::Friend;

  void showPresence();
  void ClickChatBtn();
  void ClickGiveBtn();
};
