-- Trains, equips and sells generals.
step("comes to his generals")
comeBack()
gm(14) gm(15, "64000201", "3")
tap("Btn_Generals") waitFor("Page_General") wait(0.5) screenshot("generals 1 pack")

step("looks at those of Wei, and at all again")
tap("Btn_ChooseCamp") waitFor("魏") assert(not shown("全部")) wait(0.3) screenshot("generals filter") tap("魏") gone("廖化")
tap("Btn_ChooseCamp") tap("全部") waitFor("廖化")

step("picks one, and keeps him from being used up")
tap("乐进") wait(0.2) assert(text("Page_General/Tran_Name/Txt_Name") == "乐进")
assert(not shown("Btn_LeftExcHero") and not shown("Btn_RightExcHero"))
tap("Btn_Lock") waitFor("武将已锁定")

step("teaches him")
tap("Btn_Switch") tap("Btn_AddLv") waitFor("Page_UpgradeMaterial")
tap("Page_UpgradeMaterial/Btn_Icon") waitFor("武将升级了！") screenshot("generals 2 taught")
tap("Img_UpgradeMaterialBg") gone("Page_UpgradeMaterial")
tap("Tog_skill") tap("Btn_levelUp") waitFor("2/4") screenshot("generals 3 skills")

step("reads about him")
tap("Tog_base") waitFor("百战先锋") screenshot("generals 4 values")
tap("Btn_proInfo") waitFor("Txt_AtkIntNum") screenshot("generals 5 own values") tap("Tran_AttirIntroduce")
tap("Btn_Raiders") waitFor("Txt_RaiderName") screenshot("generals 6 guide") press("Back") gone("Img_RaidersBg")
tap("Btn_AttriPrompt") waitFor("Page_Job") screenshot("generals 7 troop type") tap("Btn_closePop") gone("Page_Job")
drag("RImg_Model", 120, 0)
for _, tab in ipairs{"Tog_Equip", "Tog_Gift", "Tog_Biography", "Tog_Cultivate", "Tog_WarriorUpgradeStar"} do
  tap(tab) wait(0.3) screenshot("generals " .. tab)
end

step("dresses him, compares pieces, and takes the white ones apart")
gm(16, "21101") gm(16, "21102") gm(16, "22101") gm(16, "24101") gm(18)
tap("Tog_Equip") tap("Btn_FitOut") waitFor("装备成功") tap("Tran_EquioItemPar/Btn_Icon") waitFor("Tran_equipTip")
press("Back") gone("Com_DecTip")
tap("Btn_EquipBatchDeco") tap("白色装备") tap("Btn_BatchYes") tap("Btn_OK_2") waitFor("Page_General_Award") press("Back")

step("forges shoes, and is back among his own")
tap("Tog_Shoes") tap("Btn_Make") waitFor("Page_WorkShop") waitFor("精铁长刀")
press("Back") waitFor("没有可用的装备，去工坊打造吧") screenshot("generals 7b shoes")

step("gives him the three pills that he has, of ten")
tap("Tog_Attribute") tap("Tog_intensify") tap("Btn_UseTen") waitFor("3 / 100") screenshot("generals 8 pills")

step("enhances him, once he has the ore and the cloth")
tap("Tog_Cultivate") tap("Tog_Martial") tap("Btn_IntensifyWarrior") waitFor("材料不足") screenshot("generals 8b enhancement")
gm(15, "65000001", "1") gm(15, "65000101", "1") waitFor("1/1") tap("Btn_IntensifyWarrior") waitFor("强化成功") tap("Img_Shade")

step("advances him: a mark takes its place only when it is confirmed")
gm(17, "3009")
tap("Tog_Cultivate") tap("Tog_WarriorAdvanced") tap("Page_SystemGuide/Img_BGone") gone("Page_SystemGuide")
screenshot("generals 9 advance")
local material
for _, general in pairs(UserDataManagerClient.GetWarriorData()) do if general.ConfigId == 3009 then material = general end end
material.InAffairs = true  -- a busy general is listed, but can't be used up
tap("Btn_warriorAdd0") tap("Btn_warriorConfirm0") waitFor("武将乐进进行军务中") tap("Btn_CloseAdvancedconditionChoose")
material.InAffairs = false
tap("Btn_warriorAdd0") tap("Btn_warriorConfirm0") screenshot("generals 10 material") tap("Btn_CloseAdvancedconditionChoose")
assert(not shown("Btn_warriorAdd0/Tran_click"))
tap("Btn_warriorAdd0") tap("Btn_CloseAdvancedCondition") waitFor("Btn_warriorAdd0/Tran_click")
tap("Btn_Advanced") waitFor("进阶成功") waitFor("新天赋") screenshot("generals 11 advanced") tap("Img_Shade")

step("lets him learn from a soldier")
gm(17, "1003")
tap("Tog_Attribute") tap("Btn_AddLv") tap("Btn_UseGenerals") waitFor("Page_WarUpLv")
tap("精兵") screenshot("generals 12 learns") tap("Btn_UpLv") tap("Page_UpLvPrompt/Btn_OK")
waitFor("Page_UpLvSuccess") screenshot("generals 13 level") tap("Page_UpLvSuccess/Img_Shade") gone("Page_UpLvSuccess")
press("Back") gone("Page_WarUpLv")

step("raises him by a star, once he has learnt all that one star allows")
gm(17, "1003") gm(17, "1003") gm(17, "3109")
tap("Btn_AddLv") tap("Btn_UseGenerals") tap("Btn_Quick") tap("Page_WarUpLv/Btn_UpLv") tap("Page_UpLvPrompt/Btn_OK")
waitFor("武将升至20级") tap("Page_UpLvSuccess/Img_Shade") press("Back") gone("Page_WarUpLv")
tap("Tog_Cultivate") tap("Tog_WarriorUpgradeStar") tap("Btn_warriorAdd0") tap("廖化") tap("Btn_CloseUpgradeStarchoose")
tap("Btn_UpgradeStar") waitFor("升星成功") waitFor("Page_WarClearing/Tran_UpgreadedStarlaterStar") waitFor("+24") screenshot("generals 14 starred")
tap("Img_SynWarSucceedMask") gone("Page_WarClearing")

step("sells another")
tap("Btn_SwitchInfo") tap("Btn_WarriorSell") waitFor("Btn_SellOk")
assert(not shown("Tran_WarriorSell/Img_Lock"))
-- Sorting the list clears the selection.
tap("廖化") tap("Btn_Choosequality") waitFor("已选择：0")
tap("廖化") tap("Btn_SellOk") waitFor("确定以2000银币出售1名武将：廖化？") tap("Btn_OK_2")
waitFor("Page_General_Award") press("Back") gone("Page_General_Award")
tap("Btn_SellClose") assert(text("Page_General/Txt_HeroNum"):find(">2<"))

step("isn't offered whom his equipment keeps, and reads so when he insists")
tap("Btn_Lock") waitFor("武将已解锁")
tap("黄盖") wait(0.2) tap("Btn_Switch") tap("Btn_AddLv") tap("Btn_UseGenerals") waitFor("Page_WarUpLv")
tap("Btn_Quick") tap("Btn_UpLv") waitFor("请先选择材料武将") tap("乐进+1") tap("Btn_UpLv") wait(0.3)
if shown("Page_UpLvPrompt/Btn_OK") then tap("Page_UpLvPrompt/Btn_OK") end
waitFor("武将乐进身上有装备") press("Back") gone("Page_WarUpLv")
press("Back") waitFor("Btn_Generals")
