-- Gives up a battle and tries again, skips a battle that was won before, and starts the practice siege.
local function leave() wait(1.2) startTouch(0.5, 0.02, 0.5, 0.02) gone("Page_BattleSettlement") end

step("gives a battle up, and tries again")
comeBack()
gm(11)
follow("FieldBuild_battle_tower") tap("Btn_Enter") tap("Btn_OneKeyArray") tap("Btn_Fighting")
waitFor("Page_SystemGuide", 60) wait(1) tap("Page_SystemGuide/Tran_Newbie/Img_BGone") gone("Page_SystemGuide")
tap("Btn_pause") tap("Btn_pause_exit") tap("Page_popUp/Btn_OK_2")
waitFor("再战一次", 30) gm(1, "1") wait(0.5) tap("强化装备") wait(0.5) gm(1, "40")  -- advice that isn't unlocked changes nothing
tap("再战一次", 30) waitFor("Page_PreBattle", 30) gone("Page_NetWait") tap("Btn_OneKeyArray") tap("Btn_Fighting")
tap("Btn_v", 60) tap("Img_Recont", 30) waitFor("Tran_Detail") press("Back") gone("Tran_Detail") leave()
waitFor("第2层", 30) press("Back") waitFor("Btn_Generals")

step("skips what he has won")
local function fightFirstStation()
  follow("FieldBuild_story") tap("Img_Map/0/Btn_Station") tap("Btn_Go") tap("Btn_OneKeyArray") tap("Btn_Fighting")
end
fightFirstStation() tap("Page_StoryLine/Btn_Skip", 60) tap("Btn_v", 60) waitFor("Page_BattleSettlement") leave()
waitFor("Page_StoryLevel", 30) press("Back") waitFor("Btn_Generals")
fightFirstStation() waitFor("Btn_pass", 60) tap("Btn_pass") waitFor("开战片刻后方可跳过") wait(6)
tap("Btn_pass") waitFor("战斗结果由双方战力决定，未上阵的援军不计入") screenshot("retreats 1 skips") tap("Page_UpLvPrompt/Btn_OK")
waitFor("Page_BattleSettlement") leave()
waitFor("Page_StoryLevel", 30) press("Back") waitFor("Btn_Generals")

step("practises a siege")
tap("Btn_WorldBig") waitFor("Btn_Bandits", 30) gone("Page_LoadLayer")
follow("Function_WarSysGuide") tap("Btn_AtkOrDef")
tap("Page_BattleGuide/Tran_talk", 60) waitForWords("Txt_Story", "怒气") tap("Page_BattleGuide/Tran_talk")
waitForWords("Txt_des", "头像") screenshot("retreats 2 lesson") tap("Page_BattleGuide/Btn_click")
waitForWords("Txt_Story", "援军")
