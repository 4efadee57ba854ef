-- Continues after road/first_road.lua: the player uses mail, friends, chat, rankings, red envelopes and his profile.
local function close(screen) press("Back") gone(screen) end

step("meets the same lord again")
comeBack()

step("reads the mail, and takes what is attached")
tap("Btn_Mail") waitFor("Sol_MailItem(Clone)") tap("Sol_MailItem(Clone)") waitFor("Txt_Mainbody") screenshot("20 mail")
tap("Btn_GetAword") wait(1)
local news = {"Page_RoleUpgrade/Img_Mask_bg", "Page_General_Award/Img_Mask_bg"}  -- screens for a new level and for awards
repeat
  for _, mask in ipairs(news) do if shown(mask) and not cover(mask) then tap(mask) end end
  wait(0.3)
until not (shown(news[1]) or shown(news[2]))
close("Page_Mail")
gm(1, "5")  -- raises the player to level 5, which unlocks the friends screen

step("makes a friend, and talks to him")
tap("Tran_RightBtn/Btn_Friend") waitFor("Btn_Recom") tap("推荐") waitFor("Sol_Friend_Item(Clone)") wait(0.5) screenshot("21 recommended")
tap("申请好友") wait(0.5) tap("Btn_Friend") tap("领取体力") waitFor("赠送体力") screenshot("22 friends")
tap("Tran_Tabs/Btn_Apply") tap("同意") waitFor("Txt_Empty") tap("Tran_Tabs/Btn_Friend")  -- accepts another player's request
tap("Sol_Friend_Item(Clone)/Img_Head") waitFor("Com_GeneralPlayerInfo(Clone)") wait(0.5) screenshot("23 card")
tap("Btn_functionthree") waitFor("Page_Chat") tap("Ipt_Input") type("久仰") tap("Btn_Send")
waitFor("Tran_ChatLeft") wait(0.5) screenshot("24 chat")  -- the friend answers
assert(text("Tran_ChatRight/Txt_ChatR") == "久仰")
-- The first press of Back only ends the typing, so close() presses Back again.
tap("Ipt_Input") type("改日再叙") press("Enter") waitFor("改日再叙") press("Back")
close("Page_Chat") close("Page_Friend")

step("looks who is ahead")
follow("Function_Rank_Player_PlayerScore") waitFor("Sol_RankItem(Clone)") wait(0.5) screenshot("25 players")
tap("武将榜") waitFor("Sol_RankSubTitle(Clone)")
tap("装备榜") waitFor("头盔") tap("头盔") waitFor("Sol_RankItem(Clone)") screenshot("26 helmets")
tap("势力榜") waitFor("Tran_Places") wait(0.5) screenshot("27 clans")
tap("查看更多") waitFor("Tran_MoreClan") press("Back") gone("Tran_MoreClan")  -- Back closes only this window, not the screen
close("Page_Rank")

step("grabs a share of a red envelope")
open("Page_RedEnvelope") waitFor("主公尚未加入势力") close("Page_RedEnvelope") gm(900)
open("Page_RedEnvelope") waitFor("抢红包") screenshot("28 envelopes") tap("抢红包")
waitFor("Tran_TakeRedEnvelope") wait(0.5) screenshot("29 share") press("Back") gone("Page_TakeOrSendMoney")
tap("Tog_ThisRedEnvelope") waitFor("发红包") tap("发红包") waitFor("Tran_SendRedEnvelope") screenshot("30 hand out")
tap("Tran_Money/Img_Add") waitFor("200")
press("Back") gone("Page_TakeOrSendMoney") close("Page_RedEnvelope")

step("writes a motto and takes another name")
tap("Btn_head") waitFor("Tran_PersonalInfo") screenshot("31 profile")
tap("Btn_JW") waitFor("主公达到9级后开放爵位")  -- titles require level 9, so no other screen opens
tap("Txt_signature") type("青龙偃月") press("Enter") waitFor("青龙偃月")
tap("Btn_changeName") tap("Ipt_changName") type("关三姐") screenshot("32 name") tap("Btn_changed") gone("Page_ChangeName")
assert(text("Txt_playerIdName") == "关三姐", text("Txt_playerIdName"))
assert(shown("青龙偃月"))
tap("Btn_power") waitFor("Img_powerClose") tap("Btn_power") waitFor("Img_powerOpen")
tap("Tog_Buff") waitFor("资源类") screenshot("33 bonuses")
tap("Tog_SetUp") waitFor("Sld_music") screenshot("34 settings")
close("Page_PersonInformation")
assert(text("LU_Head/head_bg/Txt_name") == "关三姐")
