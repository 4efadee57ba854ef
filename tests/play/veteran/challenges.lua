-- Opens the screens from which battles start, and uses their shops, rankings and line-ups. Fights no battle.
local function lineUp() waitFor("上阵武将 0/6") gone("Page_NetWait") tap("Btn_OneKeyArray") waitFor("上阵武将 3/6") end

comeBack()
gm(11)

step("visits the tower")
follow("FieldBuild_battle_tower") waitFor("首通奖励") waitFor("10/10") screenshot("challenges 1 tower")
tap("第2层") waitFor("请先通关前面的楼层")
tap("Btn_Add_lingpai") tap("PanelWindow/Btn_Sure") waitFor("15/10")
press("Back") waitFor("Btn_Generals")

step("sets his defenders in the arena")
follow("FieldBuild_battle_arena") waitFor("尚未布置防守阵容")
tap("Btn_defense") gone("Page_JJC_2") lineUp() tap("Page_PreBattle/Btn_Sure") tap("Page_PreBattle/Img_BackBtn")
gone("Page_PreBattle") waitFor("黄盖") screenshot("challenges 2 arena")
tap("Page_JJC_2/Btn_add") tap("PanelWindow/Btn_Sure") waitFor("10/5")
tap("Btn_rankList") waitFor("擂台霸主") gone("Page_JJC_2") screenshot("challenges 3 ranks") press("Back") waitFor("黄盖")
tap("Btn_historyList") waitFor("暂无战报") press("Back") gone("Page_Arena_Battlefield")
press("Back") waitFor("Btn_Generals")

step("looks for an opponent in the drill hall")
follow("FieldBuild_battle_activity") waitFor("积分：1000") screenshot("challenges 4 drill hall")
tap("排名") waitFor("笮融") screenshot("challenges 5 ladder") tap("对战")
tap("Btn_PipeiLianxi") gone("Page_DrillBattle") lineUp() tap("Btn_Fighting")
waitFor("Tran_matching") screenshot("challenges 6 matching") tap("Btn_matchingCancle") gone("Tran_matching")
press("Back") waitFor("Btn_Generals")

step("opens a challenge")
follow("FieldBuild_TiaoZhanFuBen") waitFor("剩余次数：3/3") screenshot("challenges 7 cards")
tap("Img_ActiveItembg") waitFor("敌军情报") screenshot("challenges 8 stations")
tap("普通") waitFor("该关卡尚未解锁")
tap("Img_CloseBtn") waitFor("Btn_Generals")

step("buys a token for the matchless, and looks into their shop")
follow("FieldBuild_HuoDongFuBen") waitFor("50级开放") screenshot("challenges 9 matchless")
tap("Img_ActiveItembg") tap("Btn_Go") waitFor("Tran_Use_Item") screenshot("challenges 10 token")
tap("Btn_Tobuy") gone("Tran_Use_Item") screenshot("challenges 11 general")
tap("Img_Matchshop") gone("Page_Matchless") gone("Page_NetWait") tap("骑兵") tap("铠甲") waitFor("百炼骑铠") screenshot("challenges 12 shop")
tap("Btn_Buy") tap("Btn_Tobuy") waitFor("货币不足")
tap("Img_BackBtn") waitFor("必得奖励")
tap("Img_CloseBtn") waitFor("Btn_Generals")

step("looks at the barbarians, who come in autumn")
gm(290, "3") follow("Function_TFMY") waitFor("西羌") screenshot("challenges 13 barbarians")
tap("Img_ActiveItembg") waitFor("讨伐进度") screenshot("challenges 14 progress")
gm(12) for _ = 1, 2 do tap("Img_TiliAddCount") tap("确定") wait(1) end
tap("Img_TiliAddCount") waitFor("今日已不能再购买，提升VIP等级可购买更多")
tap("普通") waitFor("上一难度的讨伐进度达到100%后开启") tap("Img_Box") waitFor("讨伐进度达到100%后可领取")
tap("Img_CloseBtn") waitFor("Btn_Generals")
