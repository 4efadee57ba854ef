-- Opens the screens of the contest for the country's capital, and begins a battle in the contest for a county city.
local function attack(city)
  waitFor("Btn_Bandits", 30) gone("Page_LoadLayer")
  look(city) tap(city) tap("btnItem0/Img_CityInfoBtn")
end

step("comes onto the map")
comeBack()
gm(11) gm(900) gm(903, "1")  -- gm(903, "1") switches the contest for the capital to its preliminary round
follow("Function_GuoJiaXiTong") waitFor("成都") tap("Btn_CountryWang") tap("Btn_OK")

step("comes before the royal city")
attack("city601_PZ") waitFor("预赛阶段", 30) waitFor("120分") screenshot("contest 1 royal city")
tap("Btn_info") waitFor("Txt_NoOne") screenshot("contest 2 ranking") tap("Btn_CCARankingDetailsclose")
tap("Btn_Challenge") waitFor("城门校尉") screenshot("contest 3 keepers")
press("Back") gone("Page_KingdomBattleChallenge")
tap("Img_BackBtn")

step("finds a county's keeper to fight")
attack("city701_PZ") waitFor("Page_MetroPvpState", 30) waitFor("120分") screenshot("contest 4 county")
tap("Btn_Begin") tap("Btn_OneKeyArray") tap("Btn_Fighting")
waitFor("Page_BattleUI", 60)
