#pragma once
// A card about a player: his name, the generals of his arena team, and buttons, for example to add him as a friend.
#include "layouts/Com_GeneralPlayerInfo.h"
#include "protocol/core/Info.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/Com_WarriorAttributeShow.h"
#include "ui/LordHead.h"

class Com_GeneralPlayerInfo : public layout::Com_GeneralPlayerInfo<> {
public:
  // While `screen` is open, shows the card in the node `place` each time the server sends a player's data.
  static void showOn(UIBase& screen, Node& place);

  void SetInfo(const CLS_PlayerData& data, bool bFriend, bool bScreen);

protected:
  void OnLoadedUIObj() override;

private:
  CLS_PlayerData player;
  bool isFriend = false, isScreen = false;
  Ref<Com_WarriorAttributeShow> warriorPopupWindow;
  std::vector<Ref<Com_HeroHeadIconBig>> mWarriorIconlist;
  std::int64_t chosen_ = 0;  // id of the general whose details the player opened last; 0: none

  void CloseGPinfo();
  void showTeam();
  void ChangeFriendBtn(bool bFriend);
  void ChangeScreenBtn(bool bScreen);
  void GPIWarriorClickEvert(const CLS_WarriorInfo& warrior, const Com_HeroHeadIconBig& icon);
  void Functionone();
  void Functiontwo();
  void Functionthree();
};
