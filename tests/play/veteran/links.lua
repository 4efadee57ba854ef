-- Follows navigation links to most screens. Each link must open its screen and tab, and no text may be cut off or covered.

-- Waits for the server's answers, because a late answer could open a closed screen again.
local function answered() gone("Page_NetWait/RawImage", 30) end
local function visits(places)
  for _, place in ipairs(places) do
    follow(place[1])
    for expected = 2, #place do waitFor(place[expected], 30) end
    answered() wait(0.4) looksRight()
    follow("Function_map_land") gone(place[2], 30) waitFor("Btn_YiJian", 30)
    answered() wait(0.2)  -- gives the client time to release the closed screen
  end
end

comeBack()

step("isn't haunted by a link to the exile map that refused him")
follow("ExileArmy_main") waitFor("建造要塞后才能进入流亡地图")
follow("Function_Nobility") waitFor("Page_JueWei") press("Back") gone("Page_JueWei")
tap("Btn_WorldBig") waitFor("Btn_Bandits", 30) gone("Page_LoadLayer") wait(1) assert(not shown("Page_JueWei"))
follow("Function_map_land") waitFor("Btn_YiJian", 30)
gm(11) gm(12) gm(910) waitFor("要塞建造完成")

step("follows the links that need no scene")
follow("Function_GeneralSpeed") waitFor("没有正在进行的建造、募兵或研习")
visits({
  {"Function_ComActivity_WST", "Page_Activity"},
  {"Function_WarSysGuide", "Page_WarSysGuide"},
  {"Function_TreasureHunt_Rank", "Page_Thunt", "笮融"},
  {"Function_JingZhou_shop", "Page_Jingzhou"},
  {"Function_guild_main", "Page_Clan", "Btn_ClanJoin"},
  {"Function_active_donate", "Page_Clan", "Btn_ClanJoin"},
  {"Function_bag_equip", "Page_bag", "批量分解"},
  {"Function_Changansnatch", "Page_Changansnatch"},
  {"Function_chaptertask", "Page_chaptertask"},
  {"Function_dailymission", "Page_dailytask"},
  {"Function_event_SignIn", "Page_SignIn"},
  {"Function_friend_main", "Page_Friend"},
  {"Function_friend_recommend", "Page_Friend", "申请好友"},
  {"Function_info_property", "Page_PersonInformation"},
  {"Function_property_gold", "Page_PersonInformation"},
  {"Function_mail_system", "Page_Mail"},
  {"Function_shop_ws", "Page_Shop", "马超将魂"},
  {"Function_talk", "Page_Chat"},
  {"Function_task_main", "Page_Task"},
  {"Function_warrior_stats_skill", "Page_General"},
  {"Function_warriorlvup", "Page_General"},
  {"Function_THFL_BuyVIP", "Page_Boons", "月卡会员"},
  {"Function_THFL_Level", "Page_Boons", "10级礼包"},
  {"Function_charge", "Page_Recharge"},
  {"Function_Rank_Equip_Helmet", "Page_Rank"},
  {"Function_SpecialActivity_Main", "Page_SpecialActivity"},
  {"Function_GuoJiaXiTong_CountryStore", "Page_Country"},
  {"Function_SeasonActivity_Personal", "Page_SeasonActivity"},
  {"Function_Wounded", "Page_Wounded"},
  {"Function_TFMY", "Page_AutumnAtk"},
})

follow("Function_friend_main") waitFor("Page_Friend") follow("Function_friend_recommend") waitFor("申请好友", 30)
press("Back") gone("Page_Friend")

step("follows the links into the fief")
visits({
  {"FieldBuild_auction", "Page_CocNew"},
  {"FieldBuild_exchange", "Page_Bourse", "Sol_Trade_Item(Clone)"},
  {"FieldBuild_draw_main", "Page_TheBanquetHall"},
  {"FieldBuild_battle_arena", "Page_JJC_2"},
  {"FieldBuild_battle_tower", "Page_ActivityTower"},
  {"FieldBuild_battle_activity_rank", "Page_DrillBattle"},
  {"FieldBuild_Science_battle_02", "Page_Science"},
  {"FieldBuild_smithy_warrior_kaijia", "Page_WorkShop"},
  {"FieldBuild_story_101_01", "Page_StoryChapt"},
  {"FieldBuild_TiaoZhanFuBen", "Page_AutumnAtk"},
  {"FieldBuild_HuoDongFuBen_001", "Page_Matchless"},
  {"FieldBuild_depot_levelup", "Page_BuildDefLayer"},
  {"FieldBuild_camp_saber_fuction", "Page_Barracks"},
  {"FieldBuild_yaosai_army", "Page_Fort"},
})

step("follows the links to line-ups")
for team in ("jq zycj slboss wst jjcfs jjc gc qz ztfk lwjfs lwjjg lwjzy arm"):gmatch("%a+") do
  visits({{"Function_team_" .. team, "Page_PreBattle"}})
end

step("follows the links to the other scenes")
visits({
  {"HostBuild_watchtower", "Page_BuildDefLayer", "哨塔"},
  {"BigMap_collection", "Page_Collection"},
  {"BigMap_banditslist", "Page_BanditsList"},
  {"BigMap_banditsinfo", "Page_BanditsInfo"},
  {"BigMap_team_zycj", "Page_PreBattle"},
  {"ExileArmy_main", "Page_ExileArmy"},
})

step("follows the links that a tour waits behind")
follow("FieldBuild_DKFB") waitFor("Btn_Plot")
follow("Function_jw_main") waitFor("Page_MilitaryTask")
