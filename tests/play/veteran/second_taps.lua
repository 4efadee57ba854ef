-- Taps several times where the first tap changes the screen: the others do nothing. Then taps quickly where every tap must count.
comeBack()
gm(900) gm(12) gm(14) wait(0.5)
local function again(seconds)  -- not earlier than the server's answer, because the client ignores taps until then
  wait(seconds) till("the answers", function() return not answered() and "they are on their way" end) startTapAgain()
end
local function twice(what) tap(what) again(0.2) wait(1) end
local function taps(what, times, apart)
  tap(what) for _ = 2, times do again(apart) end wait(1)
end
local function closeAll() for _ = 1, 9 do if cover("Btn_Generals") then press("Back") wait(0.7) end end end

step("stays in the city when he closes a question that lies over a building")
for _ = 1, 2 do drag("build_depot_PZ", -80, 20) end wait(1)
press("Back") twice("Page_popUp/Btn_calcel_2") assert(not cover("Btn_Generals"))

step("reads the question before his purple equipment is taken apart")
gm(16, "21104") gm(16, "22104") follow("Function_bag_equip") tap("Btn_BatchResolve") tap("紫色品质")
taps("Page_BatchResolve/Btn_Confirm", 4, 0.3) waitFor("将分解紫色品质的装备共2件，分解后将消失，确定分解？") screenshot("taps 1 question")
closeAll()

step("opens the menu of the building that he has tapped")
look("build_market_PZ") taps("build_infantry_PZ", 4, 0.3) waitFor("Sol_OpnOfBuildingCnAndAnFunBtn(Clone)")
tap("Sol_OpnOfBuildingCnAndAnFunBtn(Clone)") waitForWords("Txt_TitleName", "步兵营") closeAll()

step("writes his motto")
tap("Btn_head") twice("Txt_signature") type("以德服人") press("Enter") waitFor("以德服人") closeAll()

step("reads what he has got")
tap("Btn_DailyPlay") tap("Btn_15") twice("第1天") assert(shown("Page_General_Award")) closeAll()
open("Page_RedEnvelope") twice("抢红包") assert(shown("Tran_TakeRedEnvelope")) closeAll()
-- He presses Back just when his award arrives.
tap("Btn_Mail") tap("Sol_MailItem(Clone)") tap("Btn_GetAword") waitFor("Page_General_Award") startPress("Back") wait(0.5)
assert(shown("Page_General_Award")) closeAll()

step("asks one stranger to be his friend, blocks one friend, and removes one talk")
tap("Tran_RightBtn/Btn_Friend") tap("推荐") twice("申请好友") assert(text("Txt_Num"):find("^1/"), text("Txt_Num"))
for _ = 1, 2 do tap("申请好友") wait(0.5) end
tap("Btn_Friend") tap("韩遂") tap("屏蔽") for _ = 1, 5 do wait(0.4) startTapAgain() end wait(1)
assert(not shown("Com_GeneralPlayerInfo(Clone)"))
for _, friend in ipairs{"公孙度", "士燮"} do
  tap(friend) waitFor("屏蔽") tap("Btn_functionthree") tap("Ipt_Input") type("久仰") press("Enter") wait(0.5)
  press("Back") press("Back") gone("Page_Chat")
end
closeAll()
tap("Btn_chat") tap("Btn_Private") waitFor("士燮") twice("Img_Remove")
assert(shown("公孙度") ~= shown("士燮")) closeAll()

step("builds one level for nothing, and refreshes the clan's shop once")
follow("Function_THFL_BuyVIP") tap("Btn_BuyMouthCard") tap("Page_PlayMoney/Btn_pay") waitFor("Page_General_Award") closeAll()
look("build_lumber2_PZ") tap("build_lumber2_PZ") tap("建造") twice("Btn_QuicklyBuild") waitFor("伐木场 1级") closeAll()
gm(15, "63000301", "5") tap("Btn_Clan") tap("Btn_Clan_Main_Shop") waitFor("Btn_Clan_Shop_Item_Buy")
twice("Btn_ClanShopRefreshBut") assert(UserDataManagerClient.GetItemNumer(63000301) == 5)

step("wins a general, and doesn't pay for ten more while he taps him away")
closeAll() gm(15, "63000101", "20") follow("FieldBuild_draw_main") tap("Btn_chouka") waitFor("Btn_pass", 60) wait(0.8) tap("Btn_pass")
local tickets = UserDataManagerClient.GetItemNumer(63000101)
tap("Page_DrawCard/Btn_OK") for _ = 1, 9 do wait(0.3) startTapAgain() end wait(1)
assert(not shown("Page_DrawCard") and UserDataManagerClient.GetItemNumer(63000101) == tickets)

step("goes back through three screens at once")
closeAll() tap("Btn_Clan") tap("Btn_Clan_Main_Memeber") waitFor("太守") follow("Function_bag_item")
tap("Page_bag/Img_BackBtn") for _ = 1, 2 do again(0.2) end wait(1)
assert(not cover("Btn_Generals"))

step("chooses a number, and generals to sell")
local function quickly(...) for _, what in ipairs{...} do startTap(what) wait(0.2) end end
follow("Function_shop_yb") tap("扫荡券") tap("Btn_sub") quickly("Btn_add", "Btn_add", "Btn_add", "Btn_sub") assert(text("Txt_buyNum") == "3")
tap("Txt_buyNum") wait(0.5) quickly("Page_numerKeyBoard/Btn_1", "Page_numerKeyBoard/Btn_1", "Page_numerKeyBoard/Btn_ok")
assert(text("Txt_buyNum") == "11") closeAll()
for _, general in ipairs{"1003", "3009", "3109"} do gm(17, general) end
tap("Btn_Generals") tap("Btn_WarriorSell") wait(0.5) quickly("精兵", "黄盖", "廖化", "廖化") waitFor("已选择：2", 1) closeAll()

step("accepts three who apply, at the same place")
gm(901) tap("Btn_Clan") tap("Btn_Clan_Main_Memeber") tap("招募成员") tap("Btn_Clan_Memeber_Zhaomu") wait(0.5) press("Back")
tap("Btn_Clan_Memeber_ApplyList") waitFor("公孙度")
tap("Btn_Clan_Memeber_Apply_Agree") for _ = 1, 2 do again(0.5) end wait(1)
assert(shown("士燮") and not shown("公孙度"))
