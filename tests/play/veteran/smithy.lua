-- Makes, enhances and takes apart equipment. Also sends a general on a task, and moves the player's fort.
step("forges a blade")
comeBack()
gm(12) gm(14) gm(18)
for _, item in ipairs{"65000001", "65000002", "65000102", "64000402"} do gm(15, item, "500") end
follow("FieldBuild_smithy_warrior") waitFor("精铁长刀") screenshot("smithy 1 recipes")
tap("Tran_Item/Img_Icon/Com_PropIcon") waitFor("Tran_GoodsDes") screenshot("smithy 2 product")
tap("Img_DesBg") gone("Tran_GoodsDes")
-- A background refresh and a late answer must keep the number that the player has chosen.
tap("Img_AddBtn") lookAgain() GameMsgHandler.SendSmithStartToServer() wait(1)
assert(text("Img_Input/Txt_Number") == "2") tap("Img_SubBtn")
tap("Img_Make") waitFor("Tran_GoodsList") screenshot("smithy 3 made")
tap("Img_EvenPointClose/Txt_tap") waitFor("拥有：1")

step("enhances it")
tap("强化") waitFor("精铁长刀+0") waitFor("Btn_OneKeyIntensify") screenshot("smithy 4 enhancing")
tap("Btn_Intensify") till("the answer", function() return text("Txt_StrenthLevel") == "+0" and "it is on its way" end) wait(0.2)
press("Back") waitFor("强化成功") screenshot("smithy 5 result")  -- Back can't close the page before he has seen the result
tap("Btn_StrengSuccess") waitFor("精铁长刀+1")

step("enhances it once more: the answer is lost, and he sees it in both places")
fault("drop G2C_EQUIP_INTENSIFY") tap("Btn_Intensify") waitFor("精铁长刀+2", 30) wait(1)
assert(text("Tran_ScorllView/Txt_StrenthLevel") == "+2")
if shown("Btn_StrengSuccess") then tap("Btn_StrengSuccess") end  -- closes the result, if it is open

step("can't recast it yet")
tap("重铸") waitFor("Btn_BeginHighWp") screenshot("smithy 6 recasting")
tap("Btn_BeginHighWp") waitFor("没有可重铸的属性")
follow("FieldBuild_smithy_Compose") gone("Btn_BeginHighWp")  -- this link changes the tab of the open page
press("Back") gone("Page_WorkShop")

step("takes it apart")
follow("Function_bag_equip") waitFor("精铁长刀+2") screenshot("smithy 7 bag")
tap("Btn_ResolveEquip") waitFor("分解后精铁长刀+2将消失，确定分解？") tap("Btn_OK_2") waitFor("Page_General_Award") press("Back") gone("Page_General_Award")
waitFor("暂无装备") press("Back") gone("Page_bag")

step("stops repeated attempts, and can't begin another one before the last one is answered")
gm(16, "21101") wait(1) follow("FieldBuild_smithy_equip") waitFor("Btn_OneKeyIntensify")
fault("delay G2C_EQUIP_INTENSIFY 1s") tap("Btn_OneKeyIntensify") till("the first attempt", function() return answered() and "it isn't on its way" end)
press("Back") gone("Btn_CancleIntensify")  -- the first Back only stops the attempts, and the next one waits for the answer
press("Back") assert(not answered() and shown("Page_WorkShop") and cover("Btn_Intensify"), "his taps aren't blocked")

step("enhances a crude one as far as is safe, and buys a rune for the next step")
tap("Btn_OneKeyIntensify") waitFor("粗制长刀+3") gone("Btn_CancleIntensify")
-- If the server refuses the data of this piece, a background refresh requests those of the previous piece again.
gm(16, "22101") wait(0.5) tap("头盔") waitFor("Btn_OneKeyIntensify")
fault("refuse G2C_EQUIP_INTENSIFYINFO x2") tap("武器") wait(1.5) lookAgain() wait(1)
assert(text("Tran_EquipDetail/Txt_ItemName") == "粗制长刀+3")
tap("头盔") waitFor("Btn_OneKeyIntensify") tap("武器") waitFor("Tran_EquipDetail/Tran_MeRes")
tap("Tog_UseRiotRune") tap("Btn_Intensify") tap("Btn_Sure") tap("Btn_StrengSuccess")
press("Back") gone("Page_WorkShop")

step("sends a general, and calls him back")
follow("Function_jw_main")
local curtain = "Page_SystemGuide/Tran_Newbie/Img_BGone"
waitFor(curtain)
for _ = 1, 30 do
  if shown("Page_SystemGuide") then wait(0.5) pcall(tap, curtain, 1) end
end
waitFor("剿灭黄巾余党") screenshot("smithy 8 affairs")
tap("Btn_goEvent") waitFor("Page_MapEvent_Info")
tap("Btn_check") tap("Btn_FigSorting") screenshot("smithy 9 filter") tap("Img_CloseScreening")
tap("Tran_freeList/Img_Icon") tap("Btn_begin") gone("Btn_auto") screenshot("smithy 10 away")
tap("Btn_begin") tap("Btn_OK_2") waitFor("Btn_auto")
press("Back") gone("Page_MapEvent_Info") press("Back") gone("Page_MilitaryTask")

step("moves his fort")
gm(910) gm(15, "64000901", "1")
follow("Function_bag_item") waitFor("Btn_Link")
for cell = 0, 14 do
  if not shown("随机迁城令") then tap("Tran_item_area/" .. cell .. "/Btn_Icon") wait(0.1) end
end
tap("Btn_use") waitFor("Page_popUpShop") screenshot("smithy 11 moving")
tap("Btn_OK_2") waitFor("Page_ExileArmy", 30) gone("Page_bag")
