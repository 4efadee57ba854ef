-- Buys random generals in the banquet hall, and opens treasure boxes.
comeBack()
gm(12) gm(15, "63000101", "10") gm(15, "64000002", "6")

step("looks at what a pool has")
follow("FieldBuild_draw_main") waitFor("各卡池的保底次数分别累计") waitFor("名将录·赵云") screenshot("draws 1 hall")
tap("Btn_preview") waitFor("关羽") screenshot("draws 2 preview") tap("Btn_ClosePreview")

step("draws ten")
tap("十连宴请") waitFor("Page_DrawCard") wait(0.7) screenshot("draws 3 door")
press("Back") waitFor("Btn_pass", 60) wait(0.8) screenshot("draws 4 flight")
-- The Back key skips the animation, but not the list of new generals.
press("Back") waitFor("Tran_endpage") wait(1) screenshot("draws 5 row")
tap("Page_DrawCard/Btn_OK") wait(0.6) screenshot("draws 6 back") gone("Page_DrawCard")

step("takes the box that the mood has opened")
waitFor("10/10") waitFor("eff_yanhuiting_bx") screenshot("draws 7 mood")
tap("Img_box") waitFor("Page_General_Award") press("Back") gone("Page_General_Award")

step("sees a pool go with its season")
tap("名将录·赵云") waitForWords("Txt_choukaDes1", "40") gm(290, "5") waitFor("名将录·周瑜") gone("名将录·赵云")
press("Back") gone("Page_TheBanquetHall")

step("buys keys")
tap("Btn_Bag") tap("Drop_down") tap("按品质") waitFor("聚宝盆")
tap("Btn_use") waitFor("Page_TreasureBox") screenshot("draws 8 wheel")
tap("Page_TreasureBox/Btn_Buy") waitFor("1/99")
for _ = 1, 5 do tap("Btn_Increase") end
waitFor("6/99") screenshot("draws 9 keys")
tap("Page_TreasureBox/Btn_Confirm") waitFor("拥有聚宝钥匙：6") gone("Page_TreasureBox/Btn_Cancel")

step("opens five, then one")
tap("Btn_MultipleOpen") tap("确定") gone("Tran_Center") wait(8) screenshot("draws 10 five")
waitFor("Page_General_Award", 30) press("Back") gone("Page_General_Award")
tap("Btn_SingleOpen") tap("确定") waitFor("Page_General_Award", 30) screenshot("draws 11 one")
local problem = logged()
assert(not problem, problem)

step("can't leave before he sees the generals that he has paid for, also while a message shows")
for _, screen in ipairs{"Page_General_Award", "Page_TreasureBox", "Page_bag"} do press("Back") gone(screen) end
gm(12) gm(15, "63000101", "1") follow("FieldBuild_draw_main") waitFor("名将录·周瑜") wait(0.5)
fault("delay G2C_DRAW_LUCK 1s") tap("宴请一次") prompt.prompt("元宝不足") wait(0.2) press("Back") waitFor("Page_DrawCard")
