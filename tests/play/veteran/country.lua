-- Opens the screens of the event "treasure of Chang'an". Then the player becomes king and rules his country.
local function back() tap("Img_BackBtn") end

step("comes to his city")
comeBack()

step("joins a clan that is at war for Chang'an")
gm(900) gm(906, "3") open("Page_Changansnatch")
waitFor("进入战区") screenshot("changan 1 overview")
tap("Tog_sevenPtitleitemone1") waitFor("Img_EliminatebanditsDec") screenshot("changan 2 bandits")
tap("Tog_sevenPtitleitemone2") tap("Btn_PersonageRanking") waitFor("Btn_qbzxPersonageRankingHelp") screenshot("changan 3 zone")
tap("Btn_qbzxPersonageRankingHelp") waitFor("Txt_RankingAWardnum") screenshot("changan 4 rewards") tap("Btn_RankingAWardClose")
tap("Tog_sevenPtitleitemone3") waitFor("Btn_CheckTheRanking") screenshot("changan 5 countries")
tap("Btn_CheckTheRanking") waitFor("Btn_NationalRankingsClose") screenshot("changan 6 players") tap("Btn_NationalRankingsClose")
back() tap("Btn_ParticipateInActivities") waitFor("潼关") screenshot("changan 7 war zone")
tap("Img_Camp") waitFor("Txt_CurrentPower") screenshot("changan 8 stronghold") tap("Btn_CheckpointInformationClose")
tap("Img_TreasuretheDefendersbox") waitFor("Btn_AwardsClose") screenshot("changan 9 boxes")
tap("Img_treasureBox") waitFor("Page_General_Award") press("Back") gone("Page_General_Award")
tap("Img_treasureBox") waitFor("Page_BoxShow") press("Back") gone("Page_BoxShow")
tap("Img_CloseBtn") gone("Page_Changansnatch")

step("becomes king, and has a target's reward")
gm(901) follow("Function_GuoJiaXiTong")
waitFor("Ipt_ModifyEdict") screenshot("country 1 main")
tap("Btn_CounTarget") waitFor("Btn_GetTarAward") screenshot("country 2 targets")
tap("Btn_GetTarAward") waitFor("Page_General_Award") press("Back") gone("Page_General_Award") back()

step("spends the merit")
tap("Btn_CountryStore") tap("Btn_Buy") waitFor("购买成功。")
assert(text("Txt_OwnCurrency") == "450") screenshot("country 3 store") back()
tap("Btn_MilitaryOffice") waitFor("Img_Symbol") screenshot("country 4 offices") back()

step("rules")
tap("Ipt_ModifyEdict") type("大赦天下") tap("Btn_Ipt")
tap("Btn_CountryStrategy") tap("Btn_ToUse") tap("Btn_OK") waitFor("Txt_DeftTime") screenshot("country 5 policies")
tap("Img_StrategyClose") tap("Btn_OwnCityDetail") waitFor("Txt_CityNumD") screenshot("country 6 cities")
press("Back") gone("Txt_CityNumD") press("Back") gone("Page_Country") follow("Function_GuoJiaXiTong") waitFor("屯田积谷")
assert(text("Ipt_ModifyEdict/Viewport/Text"):find("大赦天下"))
tap("Btn_AppointLegion") tap("Img_FrameIcon/Img_Icon") tap("Txt_ClanMing") screenshot("country 7 clans")
tap("Btn_SuretoApp") waitFor("Tran_LoyalInfo") screenshot("country 8 corps")
tap("Img_CloseBtn") gone("Page_Country")

step("looks at the day's box")
open("Page_LegionBox") waitFor("Btn_Get") screenshot("country 9 box")

step("comes between two wars for Chang'an")
for phase, words in pairs{["4"] = "距活动关闭", ["0"] = "距活动开启", ["1"] = "距报名开始"} do
  gm(906, phase) open("Page_Changansnatch") waitForWords("Txt_iconname3", words) tap("Img_CloseBtn") gone("Page_Changansnatch")
end
