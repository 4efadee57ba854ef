-- Beats a keeper in the contest for the country's capital, and one in the contest for a county city.
local function attack(city)
  waitFor("Btn_Bandits", 30) gone("Page_LoadLayer")
  look(city) tap(city) tap("btnItem0/Img_CityInfoBtn")
end
local guided = true
local function fight()
  tap("Btn_OneKeyArray") tap("Btn_Fighting") waitFor("Page_BattleUI", 60)
  if guided then waitFor("Page_SystemGuide") wait(1) tap("Page_SystemGuide/Tran_Newbie/Img_BGone") gone("Page_SystemGuide") guided = false end
  waitFor("Btn_skill") wait(1.5) tap("Btn_v") waitFor("Page_BattleSettlement", 60) wait(2)
  startTouch(0.5, 0.02, 0.5, 0.02) gone("Page_BattleSettlement")
end

step("comes onto the map")
comeBack()
gm(11) gm(900) gm(903, "1")  -- gm(903, "1") switches the contest for the capital to its preliminary round
follow("Function_GuoJiaXiTong") waitFor("成都") tap("Btn_CountryWang") tap("Btn_OK")

step("comes before the royal city")
attack("city601_PZ") waitFor("预赛阶段", 30) waitFor("120分") screenshot("contest 1 royal city")
tap("Btn_info") waitFor("Txt_NoOne") screenshot("contest 2 ranking") tap("Btn_CCARankingDetailsclose")
tap("Btn_Challenge") waitFor("城门校尉") screenshot("contest 3 keepers")
tap("Page_KingdomBattleChallenge/Btn_Challenge") fight()
waitFor("140分", 60) gone("Page_LoadLayer") tap("Img_BackBtn")

step("finds a county's keeper to fight")
attack("city701_PZ") waitFor("Page_MetroPvpState", 30) waitFor("120分") screenshot("contest 4 county")
tap("Btn_Begin") fight() waitFor("115分", 60)
