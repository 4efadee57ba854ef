-- Uses the world map: looks at a city and its siege, attacks bandits, and searches for resource points.
step("comes onto the map")
comeBack()
gm(11) gm(900)
tap("Btn_WorldBig") waitFor("Btn_Bandits", 30) waitFor("资源采集") gone("Page_LoadLayer") screenshot("map 1 world")

step("taps cities at the edge of the screen: the map moves until their buttons are free")
local function seesButtons(city)
  tap(city) waitFor("城池信息") wait(1.5) screenshot("map 1b edge")
  for _, button in ipairs{"btnItem0/Img_CityInfoBtn", "btnItem1/Img_CityInfoBtn", "Btn_shouchang", "Btn_Huicheng", "收藏", "回城"} do
    assert(not cover(button), button)
  end
  press("Back") gone("城池信息")
end
look("city804_PZ") drag("city804_PZ", 480, 70) wait(1.2) seesButtons("city804_PZ")  -- the upper right corner
look("city305_PZ") drag("city305_PZ", -500, -280) wait(1.2) seesButtons("city305_PZ")  -- the lower left corner
look("city305_PZ") drag("city305_PZ", -560, -100) wait(1.2) seesButtons("city305_PZ")  -- beside the arrow to his own city

step("finds a town on the overview")
tap("Btn_world") waitFor("Page_WorldMap/Sol_WorldMapCityName(Clone)")
tap("Btn_tiaozhuan") waitFor("请先选择一座城池")
tap("Page_WorldMap/605/Btn_city") waitFor("Tran_xiangximiaoshu") screenshot("map 2 overview")
tap("Btn_tiaozhuan") gone("Page_WorldMap")

step("asks what it would bring")
tap("city605_PZ") waitFor("城池信息") wait(0.3) press("Back") gone("城池信息")
tap("city605_PZ") waitFor("城池信息") follow("BigMap_banditsinfo") waitFor("Btn_GoBattle") gone("城池信息") press("Back") gone("Page_BanditsInfo")
tap("city605_PZ") waitFor("城池信息") screenshot("map 3 city")
tap("btnItem1/Img_CityInfoBtn") waitFor("首占奖励") screenshot("map 4 facts")
tap("Page_CityInformation/Btn_close") gone("Page_CityInformation")

step("comes before its walls")
tap("city605_PZ") tap("btnItem0/Img_CityInfoBtn") waitFor("建宁-西城墙")
tap("Img_Citybg") waitFor("攻破任意一面城墙后才能进攻内城")
tap("Img_topcity") waitFor("建宁-北城墙") screenshot("map 5 siege")
press("Back") waitFor("Btn_Bandits")

step("rides out against bandits")
tap("Btn_Bandits") waitFor("Page_BanditsList") screenshot("map 6 bandits")
tap("Page_BanditsList/Btn_Open") waitFor("Tran_BanditsEffObj")
follow("BigMap_banditsinfo") waitFor("悍匪头目") waitFor("Btn_GoBattle") screenshot("map 7 bandit")
tap("Btn_GoBattle") tap("Btn_OneKeyArray") tap("Btn_Fighting")
gone("Page_PreBattle") tap("Btn_Bandits") waitFor("征讨中") screenshot("map 8 fight")
tap("前往") gone("Page_BanditsList")
open("Page_BanditsInfo") tap("Btn_GoBattle") waitFor("武将都已出征，无人可以上阵") waitFor("Page_PreBattle") press("Back") gone("Page_PreBattle")

step("looks for resource points")
tap("Btn_Resource") waitFor("1/3") screenshot("map 9 points")
fault("refuse G2C_GRAB_LIST x2") tap("铁矿") wait(2) tap("铁矿") waitFor("大型铁矿")
tap("Btn_Check") waitFor("Tran_Namemap1") screenshot("map 10 states")
tap("Tran_Namemap1") waitFor("只能在势力拥有城池的州采集")
tap("Tran_Namemap9") waitFor("并州") gone("Page_CollectionMap")
tap("Tran_Icon1/Img_Icon") waitFor("Txt_Info_Name") screenshot("map 11 point")
tap("Page_CollectionList/Btn_Close") gone("Page_CollectionList")
tap("Page_Collection/Btn_Info") waitFor("尚未占领任何资源点")
press("Back") gone("Page_CollectionList") press("Back") waitFor("Btn_Bandits")

step("sees in a town's menu that his clan takes it, and learns at its walls who has taken it while he was offline")
local firstButton = "btnItem0/Img_CityInfoBtn"
look("city605_PZ") tap("city605_PZ") waitForWords(firstButton, "进攻") gm(904, "605") waitForWords(firstButton, "防守")
tap(firstButton) waitFor("建宁-西城墙") fault("evict ALL_BASE_RESULT")
waitForWords("Page_HurryTemplate", "攻占了建宁", 30) waitFor("[白毦军] 建宁")
