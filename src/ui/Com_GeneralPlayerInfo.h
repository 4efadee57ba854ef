#pragma once
// Another player's card: who he is, his best generals, and what one can do about him.
#include "protocol/core/Info.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/Com_WarriorAttributeShow.h"
#include "ui/LordHead.h"

class Com_GeneralPlayerInfo : public UIBase {
public:
  // From now on the screen shows, in this place, every player that the server tells about.
  static void showOn(UIBase& screen, Node& place);

  void SetInfo(const CLS_PlayerData& data, bool bFriend, bool bScreen);

  bool back() override { return CloseGPinfo(), true; }

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_ClosePlayerinfo{this, "Img_ClosePlayerinfo"};
  Tran Tran_title{this, "Tran_Card/Tran_title"};
  Button Btn_Close{this, "Tran_Card/Btn_Close"};
  Image Img_head{this, "Tran_Card/Img_head"}, Img_headFrame{this, "Tran_Card/Img_headFrame"}, Img_Vip{this, "Tran_Card/Img_Vip"};
  Image Img_address{this, "Tran_Card/Img_address"};
  Text Txt_level{this, "Tran_Card/Txt_level"}, Txt_Grade{this, "Tran_Card/Txt_Grade"};
  Text Txt_name{this, "Tran_Card/Tran_Name/Txt_name"}, Txt_Puid{this, "Tran_Card/Tran_Name/Txt_Puid"};
  Text Txt_Force{this, "Tran_Card/Txt_Force"}, Txt_PersonalSignature{this, "Tran_Card/Txt_PersonalSignature"};
  Text Txt_NOwjtx{this, "Tran_Card/Txt_NOwjtx"};
  Tran Tran_MainScroll{this, "Tran_Card/Tran_MainScroll"}, Tran_ReinforceScroll{this, "Tran_Card/Tran_ReinforceScroll"};
  Tran Tran_Buttons{this, "Tran_Card/Tran_Buttons"};  // none on the player's own card
  Button Btn_functionone{this, "Tran_Card/Tran_Buttons/Btn_functionone"},
      Btn_functiontwo{this, "Tran_Card/Tran_Buttons/Btn_functiontwo"};
  Button Btn_functionthree{this, "Tran_Card/Tran_Buttons/Btn_functionthree"};
  Text Txt_functionone{this, "Tran_Card/Tran_Buttons/Btn_functionone/Txt_functionone"};
  Text Txt_functiontwo{this, "Tran_Card/Tran_Buttons/Btn_functiontwo/Txt_functiontwo"};
  Tran Tran_ShowPlayerDetails{this, "Tran_ShowPlayerDetails"};

  CLS_PlayerData player;
  bool isFriend = false, isScreen = false;
  Ref<Com_WarriorAttributeShow> warriorPopupWindow;
  std::vector<Ref<Com_HeroHeadIconBig>> mWarriorIconlist;

  void CloseGPinfo();
  void showTeam();
  void ChangeFriendBtn(bool bFriend);
  void ChangeScreenBtn(bool bScreen);
  void GPIWarriorClickEvert(const CLS_WarriorInfo& warrior, const Com_HeroHeadIconBig& icon);
  void Functionone();
  void Functiontwo();
  void Functionthree();
};
