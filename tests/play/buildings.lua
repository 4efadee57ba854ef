-- The lord of the first road comes back, and works on his buildings.
comeBack()
gm(1, "8") gm(14) wait(1)

local function picture(name) wait(0.5) screenshot(name) end
local function touch(building, action)
  look(building) tap(building) waitFor("Tran_BtnArea") wait(1)
  tap(action)
end

step("raises the warehouse")
tap("build_depot_PZ") waitFor("Tran_BtnArea") picture("12 menu")
tap("仓储") waitFor("容量上限")
tap("升级") waitFor("Img_BuildHeader") picture("13 upgrade")
tap("Btn_RightBtn") waitFor("Page_CityUI")
touch("build_depot_PZ", "加速") waitFor("Page_GeneralSpeed") picture("14 speed-up")
tap("一键使用") tap("Btn_UsageNoticeAffirm") gone("Page_GeneralSpeed")

step("builds barracks and recruits")
touch("build_infantry_PZ", "建造") tap("Btn_QuicklyBuild") wait(1)
tap("募兵") waitFor("Tran_xunlianshuoxu") picture("15 recruiting")
tap("Btn_zhaomu") tap("Btn_jiashuliji") waitFor("Page_GeneralSpeed")
tap("Btn_Fast") tap("Btn_Sure") gone("Page_GeneralSpeed")
tap("领取士兵") waitFor("Tran_xunlianshuoxu")
press("Back") waitFor("Page_CityUI")

step("researches")
touch("build_academy_PZ", "建造") tap("Btn_QuicklyBuild") wait(1)
tap("研究") tap("基础军事") waitFor("Tran_Tree") picture("16 sciences")
tap("Btn_Science") waitFor("Btn_Learn") picture("17 science")
tap("Btn_Learn") waitFor("正在研究")
tap("Btn_Learn") waitFor("Page_GeneralSpeed") tap("使用") gone("Page_GeneralSpeed")  -- five minutes are more than it takes
waitFor("步兵操练 (1/10)") press("Back") waitFor("Page_CityUI")

step("brings ore to the clan's city")
gm(15, "65000001", "10") follow("Function_map_city") waitFor("Tran_LD", 30) wait(1)
tap("build_statue_PZ") waitFor("还需：10") tap("Btn_add") picture("18 statue")
tap("捐献") waitFor("还需：9")
