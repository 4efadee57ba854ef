-- Conquers a city for the player's clan. Then an army occupies a resource point on the map and leaves it again.
local advised = false  -- true after the first battle's tutorial was closed
local function fights()
  tap("Btn_OneKeyArray") tap("Btn_Fighting") gone("Page_PreBattle")
  if not advised then waitFor("Page_SystemGuide", 60) wait(1) tap("Page_SystemGuide/Tran_Newbie/Img_BGone") gone("Page_SystemGuide") end
  advised = true
  tap("Btn_Automatic", 60) waitFor("Page_BattleSettlement", 240) wait(2)
  startTouch(0.5, 0.02, 0.5, 0.02) gone("Page_BattleSettlement", 60)
end

step("joins a clan on the map, and sees what is his now")
comeBack()
gm(11) gm(27, "3000")
tap("Btn_WorldBig") waitFor("Btn_Bandits", 30) gone("Page_LoadLayer")
gm(900) waitFor("(我方城池)")
look("city1204_PZ") waitForWords("Txt_CityLocationName", "汉中") tap("Btn_CityLocation") waitFor("资源采集")

step("calls it to arms")
look("city605_PZ") tap("city605_PZ") tap("btnItem2/Img_CityInfoBtn") waitForWords("Page_popUp/Txt_desc", "剩余3次") tap("确定")
waitFor("Btn_Warnotice") wait(0.5) assert(not shown("网络曾经中断，刚才的操作可能没有完成，请确认后再试。"))

step("breaks a wall, and takes the town")
tap("city605_PZ") tap("btnItem0/Img_CityInfoBtn") waitFor("剩余守军：1队")
tap("Btn_AtkOrDef") fights() waitFor("剩余守军：0队", 60) screenshot("conquest 1 guard beaten")
tap("Btn_AtkOrDef") fights() waitFor("Page_BigMapPvp", 60)
tap("Img_liftcity") waitFor("建宁-西城墙") tap("Btn_AtkOrDef") waitFor("城墙已经被攻破")
tap("Btn_Scores") waitFor("Page_PvpTheBigCity") wait(0.5) screenshot("conquest 1b scores") press("Back") gone("Page_PvpTheBigCity")
tap("Img_Citybg") waitFor("建宁-内城") screenshot("conquest 2 inner city")
tap("Btn_AtkOrDef") fights() waitFor("剩余守军：0队", 60)
tap("Btn_AtkOrDef") fights() waitFor("Btn_Bandits", 60) gone("Page_LoadLayer")
waitFor("[白毦军] 建宁") screenshot("conquest 3 taken")
tap("Btn_world") waitForWords("Txt_InfoEx", "攻占了建宁") press("Back") gone("Page_WorldMap")

step("loses at a resource point, and tries again")
local function attacks()
  tap("Btn_Resource") waitFor("1/3") tap("Btn_Left") tap("Tran_Icon1/Img_Icon") waitFor("占领者") tap("Page_CollectionList/Img_state")
end
local function loses()
  tap("Btn_OneKeyArray") tap("Btn_Fighting") gone("Page_PreBattle") waitFor("Btn_Automatic", 60)
  BattleManager.Instance:EndBattle(false, true) waitFor("再战一次", 30)
end
attacks() loses() fault("refuse G2C_STRATEGY_MAP x2") tap("再战一次")  -- the server refuses the map, so he is back in his fief
waitFor("Btn_Generals", 30) gone("Page_LoadLayer") tap("Btn_WorldBig") waitFor("Btn_Bandits", 30) gone("Page_LoadLayer")
attacks() loses() tap("再战一次") waitFor("Page_PreBattle", 30) gone("Page_NetWait")

step("holds a resource point, and gives it up")
fights() waitFor("小型资源点:1", 60)
tap("Page_Collection/Btn_Info") waitFor("详情") screenshot("conquest 4 own points")
tap("详情") tap("Page_CollectionList/Img_state") tap("Tran_GiveUp/Btn_Sure") waitFor("尚未占领任何资源点")
