#pragma once
// Names of events on the event bus (app/MessageDispatcher.h). Other headers add names to this namespace, such as handlers/Mail.h.
// Don't change the texts, because scripts use them, too.
// Some screens also listen to events that only scripts of updates can send, such as "UI_General_SortEnd".

namespace DispatcherName {

inline constexpr char ServerFailEvent[] = "ServerFail";
inline constexpr char SceneSwitchEvent[] = "SceneSwitchEvent";
inline constexpr char UI_Refresh_Event[] = "Refresh";
inline constexpr char UI_LoadLayer_Event[] = "UI_LoadLayer_Event";
inline constexpr char UI_PlayerHorseLamp_Event[] = "UI_PlayerHorseLamp_Event";
inline constexpr char UI_ChapterTask_List[] = "UI_ChapterTask_List";
inline constexpr char City_ScienceLearnEnd[] = "City_ScienceLearnEnd";
inline constexpr char UI_G2C_Login_PlayerCreate[] = "UI_G2C_Login_PlayerCreate";
inline constexpr char UI_Battle_ArmyHp_Event[] = "UI_Battle_ArmyHp";
inline constexpr char UI_Battle_SoldierCount_Event[] = "UI_Battle_SoldierCount";
inline constexpr char UI_Battle_OpenMainUI_Event[] = "UI_Battle_OpenMainUI_Event";
inline constexpr char UI_Battle_ArmyMp_Event[] = "UI_Battle_ArmyMp_Event";
inline constexpr char UI_Battle_ArmyChange_Event[] = "UI_Battle_ArmyChange_Event";
inline constexpr char UI_Battle_UseBuff_Event[] = "UI_Battle_UseBuff_Event";
inline constexpr char UI_Battle_UpDataWarriorBuff_Event[] = "UI_Battle_UpDataWarriorBuff_Event";
inline constexpr char UI_Battle_ArmyLearBuild_Event[] = "UI_Battle_ArmyLearBuild_Event";
inline constexpr char UI_Battle_Army_OnCreate[] = "UI_Battle_Army_OnCreate";
inline constexpr char UI_BattleField_OnReadyFinished[] = "UI_BattleField_OnReadyFinished";
inline constexpr char UI_FigthingServer_ConnectFail[] = "UI_FigthingServer_ConnectFail";
inline constexpr char UI_Battle_WarriorDead_front[] = "UI_Battle_WarriorDead_front";
inline constexpr char UI_Battle_WarriorDead[] = "UI_Battle_WarriorDead";
inline constexpr char UI_Battle_OnInspire[] = "UI_Battle_OnInspire";
inline constexpr char UI_Battle_OnInspireStart[] = "UI_Battle_OnInspireStart";
inline constexpr char UI_CocNewRefreshUpOrDown_Event[] = "UI_CocNewRefreshUpOrDown_Event";
inline constexpr char UI_CocNewBuyRefresh_Event[] = "UI_CocNewBuyRefresh_Event";
inline constexpr char UI_CocNewSearchInfo_Event[] = "UI_CocNewSearchInfo_Event";
inline constexpr char UI_CocNewSellList_Event[] = "UI_CocNewSellList_Event";
inline constexpr char UI_CocNewBuyDes_Event[] = "UI_CocNewBuyDes_Event";
inline constexpr char UI_CocNewSellDes_Event[] = "UI_CocNewSellDes_Event";
inline constexpr char UI_CocNewBuySuccess_Event[] = "UI_CocNewBuySuccess_Event";
inline constexpr char UI_RefreshBuffInfo_Event[] = "UI_RefreshBuffInfo_Event";
inline constexpr char UI_NeedG2C_Login_PlayerCreate[] = "UI_NeedG2C_Login_PlayerCreate";
inline constexpr char UI_HideTheLoginRole[] = "UI_HideTheLoginRole";
inline constexpr char UI_ShowTheLoginRole[] = "UI_ShowTheLoginRole";
inline constexpr char ClickClanMemberPlayer[] = "ClickClanMemberPlayer";
inline constexpr char UI_G2C_Draw_Warrior[] = "UI_G2C_Draw_Warrior";
inline constexpr char UI_G2C_Draw_WarriorLong[] = "UI_G2C_Draw_WarriorLong";
inline constexpr char UI_G2C_Draw_ActorEnd[] = "UI_G2C_Draw_ActorEnd";
inline constexpr char UI_Draw_ShowPassBtn[] = "UI_Draw_ShowPassBtn";
inline constexpr char UI_OptimizationOfBuildingConstructionAndAccelerationFunctions[] =
    "UI_OptimizationOfBuildingConstructionAndAccelerationFunctions";
inline constexpr char UI_FubenEnterance[] = "UI_FubenEnterance";
inline constexpr char UI_MapEvent_Updata[] = "UI_MapEvent_Updata";
inline constexpr char UI_G2C_Acitvity_7Day[] = "UI_G2C_Acitvity_7Day";
inline constexpr char Exile_Thunt_RemoveThunt[] = "Exile_Thunt_RemoveThunt";
inline constexpr char Page_BattleUI_RunSkill[] = "Page_BattleUI_RunSkill";
inline constexpr char Page_BattleUI_SkillLog[] = "Page_BattleUI_SkillLog";
inline constexpr char Page_BattleUI_ArmyFaildLog[] = "Page_BattleUI_ArmyFaildLog";
inline constexpr char Page_CityUI_RefreshRedPoint[] = "Page_CityUI_RefreshRedPoint";
inline constexpr char Page_BuildInfoUI_CreatCityInfoUI[] = "Page_BuildInfoUI_CreatCityInfoUI";
inline constexpr char Build_RefreshBuildingData[] = "Build_RefreshBuildingData";
inline constexpr char Build_HideLevel[] = "Build_HideLevel";
inline constexpr char Build_RefreshLevelLockTips[] = "Build_RefreshLevelLockTips";
inline constexpr char Com_CityBuildInformationm_RedPoint[] = "Com_CityBuildInformationm_RedPoint";
inline constexpr char Page_NewbieGuide_ImgClick[] = "Page_NewbieGuide_ImgClick";
inline constexpr char Page_chaptertask_GetAll[] = "Page_chaptertask_GetAll";
inline constexpr char UI_Page_Country_MilitaryOffice[] = "UI_Page_Country_MilitaryOffice";
inline constexpr char Page_SystemGuide_STClick[] = "Page_SystemGuide_STClick";

namespace LoginScene {
inline constexpr char UI_StartAnimation[] = "UI_StartAnimation";
inline constexpr char InitPrefebPos[] = "InitPrefebPos";
inline constexpr char SetPrefebPos[] = "SetPrefebPos";
}  // namespace LoginScene
}  // namespace DispatcherName
