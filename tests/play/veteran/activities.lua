-- Opens the screens of the daily, weekly and seasonal activities, and claims their awards.
local function claimed() waitFor("Page_General_Award") press("Back") gone("Page_General_Award") end
local function leave(page) press("Back") gone(page) end
local function daily(button, page) tap("Btn_DailyPlay") tap(button) waitFor(page) end

step("signs in")
comeBack()
waitFor("郡城争夺") tap("Btn_DailyPlay") wait(0.2) screenshot("activities city")
tap("Btn_15") tap("第1天") claimed() screenshot("activities sign-in") leave("Page_SignIn")

step("redeems a gift code")
follow("Function_ComActivity") waitFor("郡城犒赏") screenshot("activities hub")
tap("郡城犒赏") waitFor("Btn_CountyDetail") screenshot("activities hub county") tap("Btn_BackBtn")
drag("Tran_ActiveDicScrollArea", -1200, 0) tap("征讨匪寇") waitFor("长期开放") screenshot("activities hub detail") tap("Btn_BackBtn")
tap("兑换码") tap("Tran_CDKEYInput") type("SEASON") screenshot("activities code") tap("Btn_YesCDKEY") claimed()
tap("Btn_BackBtn") leave("Page_Activity")

step("exchanges its tokens, and reads of the contests")
tap("Btn_SpecialActivity") waitFor("Page_SpecialActivity/Txt_Name") screenshot("activities special")
tap("赛季夺城") tap("Btn_Exchange") claimed() waitFor("已兑换") screenshot("activities tokens")
tap("Btn_Strategy") waitFor("郡城攻略") screenshot("activities board")
tap("攻城玩法") waitFor("Txt_Dec") screenshot("activities sieges") tap("Btn_BackBtn")
drag("Tran_ActiveDicScrollArea", -600, 0) tap("赛季福利") waitFor("Txt_Benifit1") screenshot("activities bonuses")
tap("Btn_BackBtn") leave("Page_AtkCity") waitFor("Btn_Strategy") tap("Btn_BackBtn")
tap("Page_SpecialActivity/Img_ActiveItembg") waitFor("Btn_GoTo") screenshot("activities counties") tap("Btn_BackBtn")
leave("Page_SpecialActivity") gm(905) follow("Function_SpecialActivity_KingdomBattle") waitFor("Btn_GotoBattle")
tap("Btn_GotoBattle") waitFor("王城争夺将于每日00:10开启") screenshot("activities royal city")
tap("Btn_BackBtn") leave("Page_SpecialActivity")

step("is comforted for his wounded")
daily("Btn_Wounded", "Page_Wounded") tap("Btn_Get") claimed() screenshot("activities wounded")
tap("Img_treasureBox_5") claimed() leave("Page_Wounded")

step("does the first week's tasks")
tap("Btn_OpenServer") tap("Btn_SevenPractice") tap("Btn_Btnthree") claimed() waitFor("已领取") screenshot("activities week")
gm(12) tap("半价抢购") screenshot("activities offer") tap("Btn_Btnbuy") claimed() waitFor("已购买") leave("Page_seventrytopractice")

step("races")
tap("Btn_OpenServer") tap("Btn_Scramble") waitFor("Btn_ReceAwrd") screenshot("activities race")
tap("Btn_ReceAwrd") claimed() waitFor("已领取")
tap("Btn_TobuyGift") tap("确定") claimed()
tap("最强势力") waitFor("Txt_ClanName") screenshot("activities clans") leave("Page_Scramble")

step("goes through the seasons")
daily("Btn_SeasonActivity", "Page_SeasonActivity") tap("Btn_Get") claimed() waitFor("已领取") screenshot("activities spring")
tap("领取") claimed()
tap("春季排行") waitFor("Txt_Score") screenshot("activities ranking")
tap("赛季总榜") waitFor("Txt_OpenCountDown") screenshot("activities closed")
gm(290, "2") waitFor("夏季排行") leave("Page_SeasonActivity")
tap("Btn_SeasonSystem") waitFor("Page_SummerSystem") screenshot("activities summer")
tap("Btn_Exchange") gone("Page_SummerSystem") tap("Btn_Exchange") claimed() screenshot("activities exchange")
gm(290, "4") waitFor("冬季排行") leave("Page_SeasonActivity")
tap("Btn_SeasonSystem") waitFor("Page_WinterSystem") screenshot("activities winter") leave("Page_WinterSystem")

step("looks at tomorrow")
open("Page_TodayActivity") tap("Tog_Tomorrow") waitFor("Btn_Go") screenshot("activities schedule")
