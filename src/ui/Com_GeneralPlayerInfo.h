#pragma once
// Another player's card: name, best generals, and buttons, for example for a friend request.
#include "layouts/Com_GeneralPlayerInfo.h"
#include "protocol/core/Info.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/Com_WarriorAttributeShow.h"
#include "ui/LordHead.h"

class Com_GeneralPlayerInfo : public layout::Com_GeneralPlayerInfo<> {
public:
  // Shows a card at this place whenever the server sends a player's data to this screen.
  static void showOn(UIBase& screen, Node& place);

  void SetInfo(const CLS_PlayerData& data, bool bFriend, bool bScreen);

protected:
  void OnLoadedUIObj() override;

private:
  CLS_PlayerData player;
  bool isFriend = false, isScreen = false;
  Ref<Com_WarriorAttributeShow> warriorPopupWindow;
  std::vector<Ref<Com_HeroHeadIconBig>> mWarriorIconlist;
  std::int64_t chosen_ = 0;  // id of the general whose details are open; 0 if none

  void CloseGPinfo();
  void showTeam();
  void ChangeFriendBtn(bool bFriend);
  void ChangeScreenBtn(bool bScreen);
  void GPIWarriorClickEvert(const CLS_WarriorInfo& warrior, const Com_HeroHeadIconBig& icon);
  void Functionone();
  void Functiontwo();
  void Functionthree();
};
