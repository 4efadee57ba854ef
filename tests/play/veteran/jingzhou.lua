-- Plays the Jingzhou event: signs in, buys things with the event's currency, and gives up the first battle.
comeBack()
local function takeAwards() tap("Page_General_Award/Img_Mask_bg") gone("Page_General_Award") end

step("signs in")
follow("Function_JingZhou_main") tap("Btn_Sign") takeAwards() waitFor("累计签到1天") screenshot("jingzhou 1 signs")
tap("Sol_AwardBox(Clone)") takeAwards()

step("buys ore, and can't afford more")
tap("活动商城") waitFor("Btn_Buy") screenshot("jingzhou 2 store")
for _ = 1, 2 do tap("Btn_Buy") tap("Page_popUp/Btn_OK_2") takeAwards() end
tap("Btn_Buy") waitFor("活动货币不足") tap("Page_popUp/Btn_OK_3")
tap("大战武圣") waitFor("今日剩余挑战次数：3") screenshot("jingzhou 3 saint")

step("goes to the levels")
press("Back") gone("Page_Jingzhou") follow("Function_JingZhou_station")
waitFor("荆州外城") screenshot("jingzhou 4 levels")
tap("Btn_Right") waitFor("该关卡尚未解锁")
gm(11) tap("Btn_Station") waitFor("消耗次数") screenshot("jingzhou 5 station")
tap("Btn_Go") tap("Btn_OneKeyArray") tap("Btn_Fighting")

step("gives the battle up, which has cost an attempt")
waitFor("Page_SystemGuide", 60) wait(1) tap("Page_SystemGuide/Tran_Newbie/Img_BGone") gone("Page_SystemGuide")
tap("Btn_pause", 30) tap("Btn_pause_exit") tap("Page_popUp/Btn_OK_2")
tap("Btn_Exit") waitFor("荆州外城", 30) waitFor("9/10")
