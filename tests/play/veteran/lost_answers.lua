-- The connection breaks while the server sends an answer. Afterwards the same screen must still be open, and must show the
-- server's data and the awards.
local function lose(answer, button)
  fault("half " .. answer) tap(button)
  waitForWords("Page_HurryTemplate", "网络曾经中断", 30)
end
local function win(answer, button)
  fault("half " .. answer) tap(button)
  waitFor("Page_General_Award", 30) wait(0.5) press("Back") gone("Page_General_Award")
end
local function leave(page) press("Back") gone(page) gone("Page_HurryTemplate") end

step("takes what a mail brings")
comeBack()
gm(11) gm(12) gm(14) gm(901) gm(920) gm(29) gm(15, "63000101", "10") gm(15, "64000201", "3")
tap("Btn_Mail") tap("Sol_MailItem(Clone)") win("G2C_MAIL_GET", "Btn_GetAword")
tap("Sol_MailItem(Clone)") waitFor("已领取") leave("Page_Mail")

step("buys, and sells")
tap("Dispaly/Btn_2") tap("扫荡券") tap("Tran_itemInfo/Btn_buy") fault("half G2C_SHOP_BUY") tap("Page_popUpShop/Btn_OK_2")
waitFor("19件", 30) leave("Page_Shop")
open("Page_CocNew") tap("Btn_SellFace") tap("Tog_Item") wait(0.3) tap("Sol_Goods(Clone)") tap("Btn_NumberShellPrice")
for _ = 1, 3 do tap("Page_numerKeyBoard/Img_keyBoardBg/Btn_9") end
tap("Page_numerKeyBoard/Img_keyBoardBg/Btn_ok") gone("Page_numerKeyBoard")
tap("Btn_ShellUpOrDown") fault("half G2C_AUCTION_SELLITEM") tap("Btn_sure")
gone("Btn_ShellClose", 30) waitFor("审核中") leave("Page_CocNew")
open("Page_Bourse") waitFor("Sol_Trade_Item(Clone)") fault("delay G2C_GETTRANSACTIONLOGLIST 0.3s")
-- The answer with the trade log is late. The log must not cover the list of pending orders that the player opens next.
tap("Txt_Trade_Record") tap("Tog_Pending_Buy") waitFor("Txt_NoOrder") leave("Page_Bourse")

step("teaches a general, and invites others")
tap("Btn_Generals") tap("乐进") tap("Btn_Switch") tap("Btn_AddLv")
lose("G2C_WARRIOR_UPLEVELNEW", "Page_UpgradeMaterial/Btn_Icon") waitForWords("Page_UpgradeMaterial/zhezhaodi/Txt_Level", "3")
press("Back") leave("Page_General")
follow("FieldBuild_draw_main") waitFor("名将录·赵云") fault("half G2C_DRAW_LUCK") tap("十连宴请")
waitFor("Btn_pass", 60) wait(0.8) tap("Btn_pass") tap("Page_DrawCard/Btn_OK") gone("Page_DrawCard") waitFor("10/10") leave("Page_TheBanquetHall")

step("researches")
follow("FieldBuild_Science_levelup") tap("Btn_QuicklyBuild") waitFor("计策府 1级")
tap("Tog_Science") tap("基础军事") tap("Btn_Science") lose("G2C_SCIENCE_LEARN", "Btn_Learn") waitFor("正在研究") gone("Page_HurryTemplate")
tap("Btn_Learn") tap("Btn_Fast") lose("G2C_SCIENCE_FAST", "Btn_GeneralSpeedBuySure")
-- The research is over now, so the page for speeding it up closes.
gone("Page_GeneralSpeed") assert(not shown("计策不在学习中"), "a refused background request is shown to the player")
waitFor("步兵操练(1/10)") gone("Page_HurryTemplate")
press("Back") gone("Btn_Learn") press("Back") waitFor("Tran_choose") leave("Page_Science")

step("gives to his clan, and has his country's thanks")
tap("Btn_Clan") tap("Btn_Main_Donate") lose("G2C_GUILD_DONATE", "Btn_Clan_Donate_Primary") waitFor("1050")
press("Back") waitFor("Tran_Clan_Main")
tap("Btn_Clan_Main_ChangeName") tap("Ipt_Clan_ChangeName") type("桃园") lose("G2C_GUILD_RENAME", "Btn_Clan_ChangeName")
gone("Ipt_Clan_ChangeName") waitForWords("Txt_Main_Name", "桃园") gone("Page_HurryTemplate")
tap("Tog_Clan_Notice") tap("Ipt_Clan_Main_Notice") type("勿迟") lose("G2C_GUILD_NOTICE", "Btn_SaveEditorTxt")
gone("Btn_SaveEditorTxt") leave("Page_Clan")
open("Page_RedEnvelope") fault("half G2C_GET_RED_PACKET") tap("抢红包") waitFor("Tran_TakeRedEnvelope", 30)
press("Back") gone("Page_TakeOrSendMoney") leave("Page_RedEnvelope")
follow("Function_GuoJiaXiTong") tap("Btn_CounTarget") win("G2C_COUNTRY_TARGETGET", "Btn_GetTarAward") waitForWords("Txt_TargetName", "开疆拓土")
press("Back") waitFor("Ipt_ModifyEdict") leave("Page_Country")

step("prepares for the arena")
follow("FieldBuild_battle_arena") tap("Page_JJC_2/Btn_add") lose("G2C_ARENAMATCH_BUY", "PanelWindow/Btn_Sure") waitFor("10/5") leave("Page_JJC_2")

step("ends tasks")
follow("Function_chaptertask") waitFor("通过剧情副本1-5") win("G2C_TASK_GET", "领取") waitFor("拥有5名武将") leave("Page_chaptertask")
follow("Function_task_main") waitFor("主公达到2级") win("G2C_TASK_GETALL", "Btn_GetAllMainTask") gone("主公达到2级") leave("Page_Task")

step("is at events and offers, not on their first pages")
tap("Btn_OpenServer") tap("Btn_SevenPractice") tap("半价抢购") win("G2C_ACITVITY_7DAYGET", "Btn_Btnbuy") waitFor("已购买")
leave("Page_seventrytopractice")
tap("Btn_OpenServer") tap("Btn_Scramble") win("G2C_ACITVITYRANK_TASKAWARDGET", "Btn_ReceAwrd") waitFor("已领取")
leave("Page_Scramble")
follow("Function_THFL_First") tap("Offer_1007") tap("Btn_AddBuyGif") win("G2C_CUMULATIVEBUY_BUY", "Btn_OK_2") waitFor("原价 800 元宝")
leave("Page_Boons")

step("isn't kept waiting for an answer that servers may leave out")
follow("Function_THFL_BuyVIP") tap("Offer_1002") fault("silent G2C_DAILYBAG_PUSHAWARD") tap("Btn_DailyGiftBox") waitFor("已领取")
tap("Offer_2004") waitFor("Tran_MustBuy")
