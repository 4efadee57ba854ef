-- Continues after road/first_road.lua: the player wins the first battle of the story, and gives up the second.
step("meets the same lord again")
comeBack()

step("marches to battle")
fight(101)
waitFor("Page_StoryLine", 60) waitFor("关羽") screenshot("19 story") tap("Page_StoryLine/Btn_Skip")
waitFor("Tran_kaizhan", 60) wait(0.5) screenshot("20 to battle")
waitFor("Page_SystemGuide") wait(1) tap("Page_SystemGuide/Tran_Newbie/Img_BGone") gone("Page_SystemGuide")
waitFor("Tran_ArmyBattle") wait(3) screenshot("21 battle")

step("commands")
tap("Btn_Speedup") tap("Btn_Automatic") tap("Btn_skill")
wait(2) screenshot("22 skills")
tap("Btn_pause") waitFor("Tran_pause") screenshot("23 paused") tap("Btn_pause_cancel") gone("Tran_pause")

step("calls a reserve")
tap("Btn_Automatic") waitFor("Img_fill_left", 60)
tap("Img_WarriorHead_left") waitFor("Tran_clickPos") wait(0.3) screenshot("23 reserve")
tap("eff_pve_tishiquyu/land") gone("Tran_clickPos") wait(1) screenshot("23 reserve came")

step("wins")
waitFor("Page_BattleSettlement", 240) wait(2) screenshot("24 settlement")
tap("Img_Recont") wait(0.5) screenshot("25 harm") tap("Img_BtnClose")

step("comes home")
startTouch(0.5, 0.02, 0.5, 0.02)
waitFor("Page_CityUI", 30)

step("may buy from others now")
open("Page_CocNew") tap("Sol_ItemInfo(Clone)") tap("Btn_BuyBtn") waitFor("Page_popUp/Btn_OK_2") press("Back") press("Back") gone("Page_CocNew")

step("gives the next one up")
fight(102)
waitFor("Btn_pause", 60) tap("Btn_pause") tap("Btn_pause_exit") tap("Page_popUp/Btn_OK_2")
waitFor("Tran_Fail") wait(1) screenshot("26 defeat") assert(not cover("强化装备"))
tap("Btn_Exit") waitFor("Page_CityUI", 30)
