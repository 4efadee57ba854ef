-- A lord of some years looks after his generals.
step("comes to his generals")
comeBack()
tap("Btn_Generals") waitFor("Page_General") wait(0.5) screenshot("generals 1 pack")

step("picks one, and keeps him from being used up")
tap("乐进") wait(0.2) assert(text("Page_General/Tran_Name/Txt_Name") == "乐进")
tap("Btn_Lock") waitFor("武将已锁定")

step("teaches him")
tap("Btn_Switch") tap("Btn_AddLv") waitFor("Page_UpgradeMaterial")
tap("Page_UpgradeMaterial/Btn_Icon") waitFor("武将升级了！") screenshot("generals 2 taught")
tap("Img_UpgradeMaterialBg") gone("Page_UpgradeMaterial")
tap("Tog_skill") tap("Btn_levelUp") waitFor("2/4") screenshot("generals 3 skills")

step("looks at everything else")
for _, tab in ipairs{"Tog_intensify", "Tog_Equip", "Tog_Cultivate", "Tog_WarriorAdvanced", "Tog_WarriorUpgradeStar", "Tog_Gift", "Tog_Biography"} do
  tap(tab) wait(0.3) screenshot("generals " .. tab)
end

step("sells another")
tap("Btn_SwitchInfo") tap("Btn_WarriorSell") waitFor("Btn_SellOk")
assert(not shown("Tran_WarriorSell/Img_Lock"))
tap("廖化") tap("Btn_SellOk") tap("Btn_OK_2")
waitFor("Page_General_Award") press("Back") gone("Page_General_Award")
tap("Btn_SellClose") assert(text("Page_General/Txt_HeroNum"):find(">2<"))
press("Back") waitFor("Btn_Generals")
