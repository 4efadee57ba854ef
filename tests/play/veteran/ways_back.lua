-- Checks that the player can continue after he has closed a screen or pressed Back, after a refused request or a lost answer,
-- and after a login from another device.
comeBack()

step("goes back over his steps")
tap("Btn_Generals") waitFor("Page_General") follow("Function_warriorlvup") wait(0.3)
press("Back") waitFor("Btn_Generals")

step("closes what he has unfolded in his city")
tap("Btn_TotalTask") waitFor("Btn_DailyTask") wait(0.3) press("Back") gone("Btn_DailyTask")
tap("Btn_ChargeWelfare") waitFor("Tran_TopRightBtn_Second") wait(0.3) press("Back") gone("Tran_TopRightBtn_Second")
look("build_depot_PZ") tap("build_depot_PZ") waitFor("Com_OpnOfBuildingCnAndAnFun(Clone)") wait(0.3)
press("Back") gone("Com_OpnOfBuildingCnAndAnFun(Clone)") assert(not shown("Page_popUp"))

step("joins a clan that has invited him, and puts the news aside")
tap("Btn_Clan") tap("Btn_Clan_Invite") tap("Btn_Clan_Agree") waitFor("Page_popUp")
tap("Page_popUp/Btn_close") gone("Page_Clan")

step("goes back panel by panel, and then out of the screen")
tap("Btn_Clan") tap("Btn_Clan_Main_Memeber") tap("Btn_Clan_Memeber_Quit") waitFor("Tran_QuitClanConfirm")
press("Back") gone("Tran_QuitClanConfirm") assert(shown("Btn_Clan_Memeber_Quit"))
press("Back") gone("Btn_Clan_Memeber_Quit") waitFor("Tran_Clan_Main")
press("Back") gone("Page_Clan")

step("closes a window, and not the screen below it, with the arrow in the title bar")
follow("Function_GuoJiaXiTong")
for button, shows in pairs{Btn_CountryStrategy = "Img_StrategyClose", Btn_OwnCityDetail = "Txt_CityNumD"} do
  tap(button) waitFor(shows) wait(0.3) tap("Img_BackBtn") gone(shows) assert(shown(button), button)
end
tap("Img_BackBtn") gone("Page_Country")

step("finds the tab that he left, from another screen and after a lost answer")
gm(15, "65000201", "1") follow("Function_bag_item") tap("材料") tap("Btn_Link") tap("Btn_Laiyuan") tap("Btn_EnterChapter")
waitFor("Page_CocNew", 30) press("Back") waitFor("滚木") press("Back") gone("Page_bag")
follow("Function_bag_item") waitFor("求贤令") press("Back") gone("Page_bag")
for link, shows in pairs{Function_Rank_Player = "玩家战力", Function_THFL_BuyVIP = "查看特权", Function_JingZhou_shop = "活动货币可在此兑换珍宝",
                         Function_GuoJiaXiTong_MilitaryOffice = "伍长"} do
  follow(link) waitFor(shows)
  fault("drop") gm(1, "40") wait(4) gone("Page_NetWait/RawImage", 30) wait(1) assert(shown(shows), shows)
  follow("Function_bag_item") waitFor("Page_bag") press("Back") waitFor(shows)
  follow("Function_map_land") waitFor("Btn_YiJian", 30)
end

for _, each in ipairs{{"Function_info_main", "增益", "资源类"}, {"Function_ComActivity_main", "最强势力", "Tran_Common"},
                      {"FieldBuild_battle_activity", "排名", "每周奖励"}, {"Function_guild_main", "Btn_Clan_Main_Memeber", "Btn_Clan_Memeber_Quit"}} do
  local link, tab, shows = table.unpack(each)
  follow(link) tap(tab) waitFor(shows)
  follow("Function_bag_item") waitFor("Page_bag") press("Back") gone("Page_bag") waitFor(shows)
  follow("Function_map_land") waitFor("Btn_YiJian", 30)
end

step("asks by a tab again for what was refused")
fault("refuse G2C_FIRSTACTIVITY_INFO x2") open("Page_Jingzhou") wait(2) tap("大战武圣") waitFor("今日剩余挑战次数：3")
press("Back") gone("Page_Jingzhou")
fault("refuse G2C_ACITVITYRANK_LIST x2") open("Page_Scramble") wait(2) tap("名将冲榜") waitForWords("Txt_TimeDrop", "活动时间")
press("Back") gone("Page_Scramble")
open("Page_Thunt") waitFor("Page_Thunt/Tran_Info") fault("refuse G2C_THUNT_THUNTTOP x2") tap("Tog_Rank") wait(2)
assert(not shown("Page_Thunt/Tran_Info")) tap("Tog_Rank") waitFor("Page_Thunt/Tran_Rank")
fault("refuse G2C_THUNT_INFO x2") tap("Tog_Info") wait(2) assert(shown("Page_Thunt/Tran_Info"))
press("Back") gone("Page_Thunt")
gm(906, "3") open("Page_Changansnatch") tap("Tog_sevenPtitleitemone2") waitFor("Tran_RankingArea")
fault("refuse G2C_BANK_TOP x2") tap("Tog_qinglong") wait(2) assert(shown("Tran_RankingArea"))  -- the open tab keeps its list
fault("refuse G2C_BANK_INFO x2") tap("Tog_sevenPtitleitemone") wait(2) assert(shown("Btn_ParticipateInActivities"))  -- as it was
tap("Img_CloseBtn") gone("Page_Changansnatch")
gm(912, "102") fault("refuse G2C_GUILD_LISTLOGSITUATION x2") tap("Btn_Warnotice") wait(2) press("Back") gone("Page_WarSituation")
tap("Btn_Warnotice") waitFor("Btn_NextPanel") assert(not shown("Btn_Warnotice")) press("Back") gone("Page_WarSituation")

step("loses his place to another device while he looks at a reward")
follow("Function_event_SignIn") tap("第1天") waitFor("Page_General_Award")
fault("evict G2C_LOGIN_REPLACED")
waitFor("Page_LoginNew", 30) wait(1) screenshot("ways back 0 replaced") assert(not shown("Page_General_Award"))
tap("Page_popUp/Btn_OK_3") gone("Page_popUp")
comeBack()

step("thinks twice about giving up")
fight(101)
waitFor("Page_StoryLine", 60) waitFor("关羽") tap("Page_StoryLine/Btn_Skip")
waitFor("Page_SystemGuide", 60) wait(1) tap("Page_SystemGuide/Tran_Newbie/Img_BGone") gone("Page_SystemGuide")
waitFor("Tran_ArmyBattle") tap("Btn_pause")
tap("Btn_pause_exit") waitFor("Page_popUp") press("Back") gone("Page_popUp")
tap("Btn_pause_exit") tap("Page_popUp/Btn_close") gone("Page_popUp")

step("is told that his battle doesn't count, and goes home")
fault("refuse G2C_STATION_BALANCE x2 =467")
tap("Btn_pause_exit") tap("Page_popUp/Btn_OK_2") waitFor("你尚未加入势力") wait(0.5) screenshot("ways back 1 refused")
waitFor("Page_CityUI", 30)

step("loses the beginning of a battle, and not his attempt")
follow("FieldBuild_battle_arena") waitFor("5/5") tap("Btn_fight") tap("Btn_OneKeyArray")
fault("drop G2C_ARENAMATCH_BATTLE") tap("Btn_Fighting") wait(8)
press("Back") gone("Page_PreBattle") follow("FieldBuild_battle_arena") waitFor("5/5") press("Back") gone("Page_JJC_2")

step("loses his place to another device in the middle of a battle")
fight(101) waitFor("Btn_pause", 60)
fault("evict G2C_LOGIN_REPLACED")
waitFor("Page_LoginNew", 30) wait(1) screenshot("ways back 2 replaced")
tap("Page_popUp/Btn_OK_3") gone("Page_popUp")

step("loses his place just before the practice siege begins")
comeBack() open("Page_WarSysGuide") tap("Btn_AtkOrDef") fault("evict G2C_LOGIN_REPLACED")
waitFor("Page_LoginNew", 30) tap("Page_popUp/Btn_OK_3") wait(3) assert(shown("Page_LoginNew"))

step("deletes his account, and can't stay in his city")
comeBack() follow("Function_info_main") tap("设置") tap("Btn_ArrivalAccount")
waitForWords("Page_popUp/Txt_desc", "所有数据将无法恢复") tap("Page_popUp/Btn_OK_2") waitForWords("Page_popUp/Txt_desc", "请再次确认")
fault("delay G2C_LOGIN_PLAYERDELETE 0.5s") tap("Page_popUp/Btn_OK_2") wait(0.2) press("Back") waitFor("Page_LoginNew", 30)
