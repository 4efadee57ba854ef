#pragma once
// Another player's card: who he is, his best generals, and what one can do about him.
#include "layouts/Com_GeneralPlayerInfo.h"
#include "protocol/core/Info.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/Com_WarriorAttributeShow.h"
#include "ui/LordHead.h"

class Com_GeneralPlayerInfo : public layout::Com_GeneralPlayerInfo<> {
public:
  // From now on the screen shows, in this place, every player that the server tells about.
  static void showOn(UIBase& screen, Node& place);

  void SetInfo(const CLS_PlayerData& data, bool bFriend, bool bScreen);

protected:
  void OnLoadedUIObj() override;

private:
  CLS_PlayerData player;
  bool isFriend = false, isScreen = false;
  Ref<Com_WarriorAttributeShow> warriorPopupWindow;
  std::vector<Ref<Com_HeroHeadIconBig>> mWarriorIconlist;
  std::int64_t chosen_ = 0;  // of them, whose details he has opened

  void CloseGPinfo();
  void showTeam();
  void ChangeFriendBtn(bool bFriend);
  void ChangeScreenBtn(bool bScreen);
  void GPIWarriorClickEvert(const CLS_WarriorInfo& warrior, const Com_HeroHeadIconBig& icon);
  void Functionone();
  void Functiontwo();
  void Functionthree();
};
