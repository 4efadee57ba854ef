-- Joins a clan, uses its features and leaves it again.
local function home() tap("Img_BackBtn") waitFor("Tran_Clan_Main") end
local function takeAward() waitFor("Page_General_Award") press("Back") gone("Page_General_Award") end

step("looks for a clan")
comeBack()
tap("Btn_Clan") waitFor("Btn_ClanJoin") screenshot("clan 01 list")
tap("Btn_Clan_Invite") waitFor("Btn_Clan_Refuse") screenshot("clan 02 invitations")
tap("Btn_Clan_Refuse") waitFor("已拒绝该邀请") tap("Tran_Clan_InviteList/Btn_Close")
tap("Btn_Clan_Create") tap("Btn_Clan_Create_Create") waitFor("势力名称不能为空") screenshot("clan 03 founding")
tap("Btn_Clan_Create_Close")
tap("Btn_View") waitFor("Tran_Clan_Details") screenshot("clan 04 details")

step("joins the open one")
tap("Btn_Clan_Details_Apply") waitFor("Tran_Clan_Main") screenshot("clan 05 main")
assert(not shown("Btn_Clan_Main_ChangeName"))
tap("Tog_Clan_Event") waitFor("Txt_ClanEventInfo") screenshot("clan 06 events")

step("gives, and buys with what that has earned him")
tap("Btn_Main_Donate") tap("Btn_Clan_Donate_Primary") waitFor("1050") screenshot("clan 07 donation") home()
tap("Btn_Clan_Main_Shop") tap("Btn_Clan_Shop_Item_Buy") waitFor("Tran_Confirm") screenshot("clan 08 confirm")
tap("Btn_Clan_Shop_Confirm_Buy_Buy") waitFor("850") screenshot("clan 09 shop")
for _ = 1, 3 do gone("Tran_Confirm") tap("Btn_Clan_Shop_Item_Buy") tap("Btn_Clan_Shop_Confirm_Buy_Buy") end
waitFor("购买次数上限") press("Back") gone("Tran_Confirm") home()
tap("Btn_Clan_Main_Situation") waitFor("Txt_Citymane") screenshot("clan 10 wars") home()

step("opens chests")
tap("Btn_Main_CityBox") waitFor("Btn_GotoGet") wait(0.1) screenshot("clan 11 chests")
tap("Btn_AllGoGet") takeAward()
tap("Img_AwardIncon") takeAward() home()
tap("Btn_Main_Government") waitFor("Tran_Claimable") screenshot("clan 12 affairs")
tap("Btn_AKeyGetReward") takeAward() gone("Tran_Claimable") home()

step("learns of a treasure in the clan's chat, and goes there")
gm(910) waitFor("要塞建造完成")
tap("Btn_Main_chat") waitFor("Page_Chat") tap("Ipt_Input") type("<<?Jump*低级龙脉(益州东部)*2*1*") press("Back") wait(0.2)
tap("Btn_Send") tap("Txt_ChatR") waitFor("Treasure_1", 30)

step("follows a link to the clan's cities, and goes to one")
follow("Function_guild_seizecity_main") tap("Btn_GoTo") gone("Page_Clan", 30)
tap("Btn_Clan") tap("Btn_Clan_Main_City") waitFor("Btn_GoTo")
tap("Btn_City") tap("Btn_Clan_City_Details_change") tap("Txt_Clan_City_Memeber_Name") tap("Btn_Clan_City_Memeber_Sure")
waitFor("只有诸侯才有权限") press("Back") gone("Tran_Clan_City_Memeber_List") tap("Tran_Details/Btn_Close") home()

step("looks at the members, and leaves")
tap("Btn_Clan_Main_Memeber") waitFor("Btn_Clan_Memeber_Accuse") screenshot("clan 13 members")
tap("Btn_Clan_Memeber_Accuse") waitFor("Tran_Accuse") screenshot("clan 14 impeachment") tap("Tran_Accuse/Btn_close")
tap("Btn_Clan_Memeber_Quit") waitFor("Tran_QuitClanConfirm") screenshot("clan 15 leaving")
tap("Tran_QuitClanConfirm/Btn_OK") gone("Page_Clan") assert(not shown("主公已不在原来的势力"), "he left himself")
waitFor("与天下群雄畅谈")  -- text of the empty chat: the clan's messages are gone
tap("Btn_Clan") waitFor("Txt_YesJoinClanTime")
tap("Btn_Clan_Create") tap("Ipt_Clan_Create") type("新势力") tap("Btn_Clan_Create_Create") waitFor("您刚退出势力不久不能加入新势力")
press("Back") gone("Btn_Clan_Create_Create")

step("is expelled while he visits the clan's city")
press("Back") gone("Page_Clan") gm(900) gone("暂未加入势力") follow("Function_map_city") waitFor("Tran_LD", 30) wait(1)
gm(32, "1")  -- a state of another country, so the clan dismisses him
waitForWords("Page_popUp/Txt_desc", "汉中已不是") screenshot("clan 16 expelled") tap("确定") waitFor("Btn_FightSmall")

step("is expelled while he looks at a panel of his clan")
gm(900) gone("暂未加入势力") tap("Btn_Clan") tap("Btn_Main_Donate") waitFor("Btn_Clan_Donate_Primary")
gm(32, "6") waitFor("主公已不在原来的势力") waitFor("Btn_Clan_Create") press("Back") gone("Page_Clan")

step("can't donate to his capital without a clan, and reads why")
gm(15, "65000001", "60") follow("Function_map_city") waitFor("Tran_LD", 30) wait(1)
look("build_office_PZ") tap("build_office_PZ") waitFor("Img_BuildHeader") wait(0.5)
drag("Sld_input", 300, 0) wait(0.3) tap("捐献") waitFor("你尚未加入势力")
