-- Gives a friend stamina, replaces the bandits around the city, collects the award of a military affair, and reads who has won the
-- last contest for the royal city.
comeBack()
gm(12) gm(14) gm(900)

step("gives a friend stamina")
follow("Function_friend_recommend") tap("申请好友") tap("Tran_Tabs/Btn_Friend")
tap("领取体力") tap("赠送体力") waitFor("成功赠送1位好友体力")
press("Back") gone("Page_Friend")

step("has new bandits, twice")
open("Page_BanditsList")
tap("Btn_Refresh") tap("Com_PurchaseWindow(Clone)/Btn_Sure") gone("Com_PurchaseWindow(Clone)") wait(0.5)
tap("Btn_Refresh") waitFor("Page_popUp")
local held = tonumber(text("Page_popUp/Txt_desc"):match("有(%d+)个"))
tap("Page_popUp/Btn_OK_2") gone("Page_popUp") wait(0.5)
tap("Btn_Refresh") waitFor("Page_popUp")
assert(tonumber(text("Page_popUp/Txt_desc"):match("有(%d+)个")) == held - 1)
press("Back") gone("Page_popUp") press("Back") gone("Page_BanditsList")

step("has a general's affair rewarded")
follow("Function_jw_main") tap("Page_SystemGuide/Btn_Skip") gone("Page_SystemGuide")
tap("Com_mapEvent_item(Clone)/Btn_goEvent") waitFor("Page_MapEvent_Info")
tap("Tran_freeList/Img_Icon") tap("Btn_begin") gone("Btn_auto")
sleep(1800)
press("Back") gone("Page_MapEvent_Info")
tap("Btn_over") waitFor("Page_General_Award") press("Back") gone("Page_General_Award")
press("Back") gone("Page_MilitaryTask")

step("reads who has won the royal city")
follow("Function_SpecialActivity_KingdomBattle") waitForWords("Txt_LastClan", "争夺中")
tap("Btn_BackBtn") press("Back") gone("Page_SpecialActivity")
gm(905) follow("Function_SpecialActivity_KingdomBattle")
waitForWords("Txt_LastClan", UserDataManagerClient.GetUserInfoBase().GuildName)  -- the country's first clan, which he has joined
