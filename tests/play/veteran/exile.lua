-- Uses the exile maps, where players have forts. The player moves his fort, searches for treasures, and attacks another fort.
step("comes to his base")
comeBack()
tap("Btn_FightSmall") waitFor("建造要塞后才能进入流亡地图")
gm(11) gm(12) gm(910) waitFor("要塞建造完成")
tap("Btn_FightSmall") waitFor("Page_ExileArmy", 30) waitFor("公孙度") screenshot("exile 1 map")

step("marks a simulated player's home")
look("Base_21") tap("Base_21") tap("Page_StateInfo/Txt_Collect") tap("Page_AddCityCollect/Btn_Collect") waitFor("收藏成功")
look("Base_39") gone("公孙度")
tap("Tran_ExileArmyMap/Btn_Collect") waitFor("1/50") tap("Btn_ChangeName") tap("Ipt_Name")
for _ = 1, 3 do press("Backspace") end type("  ") tap("Btn_Sure") waitFor("请输入收藏名称")  -- a name can't consist only of spaces
tap("Ipt_Name") for _ = 1, 2 do press("Backspace") end type("公孙度北邻") tap("Btn_Sure")
waitFor("公孙度北邻") tap("Btn_Go") waitFor("公孙度")

step("moves near the gate")
look("Base_24") tap("Base_24") tap("迁城") tap("Btn_Sure") waitFor("迁城成功。")

step("looks for treasures")
tap("Btn_Thunt") tap("Tog_Rank") waitFor("笮融") tap("Tog_Info") tap("Btn_List") screenshot("exile 2 treasures")
tap("Page_ThuntList/Btn_Go") gone("Page_ThuntList")
tap("Treasure_1") tap("Btn_Def") waitFor("龙脉守卫") tap("Page_ThuntDef/Btn_Close") gone("Page_ThuntDef") tap("Page_ThuntInfo/Btn_Close")

step("attacks a lord of the next map")
tap("Img_OpenExileArmyMap") tap("Tran_Namemap6") tap("SolExileArmy1") waitFor("黄祖")
look("Base_20") tap("Base_20") tap("掠夺") tap("Btn_OneKeyArray") tap("Btn_Fighting") gone("Page_PreBattle") waitFor("1/5")
look("Base_24") tap("Base_24") tap("迁城") waitFor("流亡军出征中不能迁移")
tap("Page_ExileArmy/Btn_CityLocation") waitFor("益州东部")

step("hurries his army, which waits at the gate")
wait(15) look("Army_1") tap("Army_1") screenshot("exile 3 army")
tap("加速") tap("Btn_buyAndUse") tap("Btn_Sure") waitFor("加速成功")

step("comes too late for a treasure")
press("Back") gone("Page_ExileArmySpeedup") tap("封地") waitFor("build_market_PZ", 30)
tap("Btn_Thunt") tap("Btn_List") waitFor("Page_ThuntList")
gm(913) tap("Page_ThuntList/Btn_Go") waitFor("该宝藏已消失", 30)
follow("Function_TreasureHunt_Rank") tap("Tog_Info") tap("Btn_List") waitFor("眼下没有龙脉现世") wait(0.3) screenshot("exile 4 none")
