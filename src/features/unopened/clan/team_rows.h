/*
 * Binds the texts, images and buttons of five kinds of team row to named nodes and adds no
 * behaviour. The rows have no data fields, fill methods or tap handlers, so the code that builds a
 * list must write the texts and connect the controls itself. None of the paths contains a slash:
 * the nodes are addressed by name directly from the row.
 */
#pragma once
// List rows for a clan's teams. No screen uses them yet.
#include "ui/UIBase.h"

class SolTeamEditItem : public UIBase {
public:
  // Grey and brown are separate images, not two states of one. The row stores no index or flag to
  // choose by, so the caller must switch them.
  Image Img_TeamEdit_grey{this, "Img_TeamEdit_grey"}, Img_TeamEdit_brown{this, "Img_TeamEdit_brown"};
  Text Txt_TeamEdit_Item_mname{this, "Txt_TeamEdit_Item_mname"};
  Text Txt_TeamEdit_Item_playername{this, "Txt_TeamEdit_Item_playername"}, Txt_TeamEdit_Item_job{this, "Txt_TeamEdit_Item_job"};
  // The row doesn't store whom it shows, so a tap handler must carry that itself, for example by
  // capturing an id.
  Button Btn_TeamEdit_Item_delete{this, "Btn_TeamEdit_Item_delete"}, Btn_TeamEdit_Item_appoint{this, "Btn_TeamEdit_Item_appoint"};
};

class SolTeamInfoPlayerItem : public UIBase {
public:
  Image Img_TeamInfo_PlayerItem_Grey{this, "Img_TeamInfo_PlayerItem_Grey"};
  Image Img_TeamInfo_PlayerItem_Brown{this, "Img_TeamInfo_PlayerItem_Brown"};
  Text Txt_TeamInfo_PlayerItem_PlayerName{this, "Txt_TeamInfo_PlayerItem_PlayerName"};
  Text Txt_TeamInfo_PlayerItem_Mnum{this, "Txt_TeamInfo_PlayerItem_Mnum"};
  Button Btn_TeamInfo_Setting{this, "Btn_TeamInfo_Setting"};
};

class SolTeamListItem : public UIBase {
public:
  Image Img_TeamList_grey{this, "Img_TeamList_grey"}, Img_TeamList_brown{this, "Img_TeamList_brown"};
  Text Txt_TeamList_Item_mname{this, "Txt_TeamList_Item_mname"};
  Text Txt_TeamList_Item_playername{this, "Txt_TeamList_Item_playername"}, Txt_TeamList_Item_job{this, "Txt_TeamList_Item_job"};
  Text Txt_TeamList_Item_team{this, "Txt_TeamList_Item_team"};
  Button Btn_TeamList_Item_Add{this, "Btn_TeamList_Item_Add"}, Btn_TeamList_Item_create{this, "Btn_TeamList_Item_create"};
};

class SolJoinInTeamListItem : public UIBase {
public:
  Image Img_JoinInTeam_Item_grey{this, "Img_JoinInTeam_Item_grey"}, Img_JoinInTeam_Item_brown{this, "Img_JoinInTeam_Item_brown"};
  // Letter case varies between the row types ("Mname" here, "mname" in SolTeamListItem), so take
  // each path exactly as the layout has it.
  Text Txt_JoinInTeam_Item_Mname{this, "Txt_JoinInTeam_Item_Mname"}, Txt_JoinInTeam_Item_Lname{this, "Txt_JoinInTeam_Item_Lname"};
  Text Txt_JoinInTeam_Item_num{this, "Txt_JoinInTeam_Item_num"}, Txt_JoinInTeam_Item_percent{this, "Txt_JoinInTeam_Item_percent"};
  Text Txt_JoinInTeam_Item_type{this, "Txt_JoinInTeam_Item_type"}, Txt_JoinInTeam_Item_time{this, "Txt_JoinInTeam_Item_time"};
  // Accept, decline and apply all exist in each row. Nothing here hides the ones that don't suit
  // an entry; the screen has to do that.
  Button Btn_JoinInTeam_Item_accept{this, "Btn_JoinInTeam_Item_accept"};
  Button Btn_JoinInTeam_Item_decline{this, "Btn_JoinInTeam_Item_decline"};
  Button Btn_JoinInTeam_Item_apply{this, "Btn_JoinInTeam_Item_apply"};
};

class SolBattleTeamList : public UIBase {
public:
  Image Img_BattleTeamList_Grey{this, "Img_BattleTeamList_Grey"}, Img_BattleTeamList_Brown{this, "Img_BattleTeamList_Brown"};
  Text Txt_BattleTeamList_Name{this, "Txt_BattleTeamList_Name"};
  Text Txt_BattleTeamList_LeaderName{this, "Txt_BattleTeamList_LeaderName"};
  Text Txt_BattleTeamList_TeamName{this, "Txt_BattleTeamList_TeamName"};
  Text Txt_BattleTeamList_Exploit{this, "Txt_BattleTeamList_Exploit"}, Txt_BattleTeamList_State{this, "Txt_BattleTeamList_State"};
  Text Txt_BattleTeamList_Target{this, "Txt_BattleTeamList_Target"};
  // Code that reads the selection must map the row back to its team, because the row keeps no team
  // id.
  Toggle Tog_BattleTeamList{this, "Tog_BattleTeamList"};
  Button Btn_BattleTeamList_TargetSetting{this, "Btn_BattleTeamList_TargetSetting"};
};
