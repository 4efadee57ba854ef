-- Uses the screen with the testers' commands.
comeBack()

step("is told what a command lacks")
tap("Btn_GMA") tap("道具添加")
tap("Btn_Add_WuJiang") waitFor("Tran_InputNullPrompt")
tap("Ipt_Add_WuJiangID") type("31a") tap("Btn_Add_WuJiang") waitFor("Tran_InputErrorPrompt")
tap("Ipt_Add_WuJiangID") press("Backspace") tap("Btn_Add_WuJiang") waitFor("武将ID不存在！")

step("gets a general, and raises another")
tap("Ipt_Add_WuJiangID") type("01") tap("Btn_Add_WuJiang") waitFor("Tran_Succeed") gone("Tran_Succeed")
tap("玩家武将") tap("Ipt_GeneralDengji") type("12") screenshot("gm") tap("Btn_GeneralDengji") waitFor("Tran_Succeed")
tap("Btn_ClosePageGMA") waitFor("Page_CityUI")
