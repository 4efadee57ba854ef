-- Continues after road/first_road.lua: the player upgrades buildings, recruits soldiers and does research. He also uses the
-- buildings of his clan's city.
comeBack()
gm(1, "8") gm(14) wait(1)

local function picture(name) wait(0.5) looksRight() screenshot(name) end
local function touch(building, action)
  look(building) tap(building) waitFor("Tran_BtnArea") wait(1)
  tap(action)
end

step("raises the warehouse")
tap("build_depot_PZ") waitFor("Tran_BtnArea") wait(0.5) screenshot("12 menu")
tap("仓储") waitFor("容量上限")
tap("升级") waitFor("Img_BuildHeader") picture("13 upgrade")
tap("Btn_RightBtn") waitFor("Page_CityUI")
touch("build_depot_PZ", "加速") waitFor("Page_GeneralSpeed") picture("14 speed-up")
tap("查看详情") waitFor("道具详情") picture("14 proposal") tap("Btn_UsageNoticeAffirm") gone("Tran_UsageNoticeOrAffirm")
tap("一键使用") tap("Btn_UsageNoticeAffirm") gone("Page_GeneralSpeed")

step("builds barracks and recruits")
touch("build_infantry_PZ", "建造") tap("募兵") waitFor("建筑达到1级后开放") press("Back") gone("Page_popUp")
tap("Btn_QuicklyBuild") waitFor("步兵营 1级")
tap("Tog_mubing") waitFor("Tran_xunlianshuoxu") picture("15 recruiting")
tap("Btn_zhaomu") waitFor("募兵进度") picture("15 training") tap("Btn_jiashuliji") waitFor("Page_GeneralSpeed")
tap("Btn_Fast") waitFor("Tran_GeneralSpeedBuy") picture("15 finishing") tap("Btn_GeneralSpeedBuySure") gone("Page_GeneralSpeed")
tap("领取士兵") waitFor("Tran_xunlianshuoxu")
gm(11) tap("升级") tap("募兵") tap("Btn_lijizhaomu") waitFor("招募后将超出兵力上限")
press("Back") waitFor("Page_CityUI")

step("researches")
follow("FieldBuild_Science_levelup") tap("Btn_QuicklyBuild") waitFor("计策府 1级")
tap("Tog_Science") waitFor("Tran_choose") picture("16 trees") tap("高级军事") waitFor("Tran_Tree")
tap("Btn_Science") waitFor("Btn_Learn") picture("16 needs")
tap("Btn_tiaozhuan") waitFor("Img_BuildHeader")  -- the button opens the academy (计策府), whose level is too low
tap("Btn_QuicklyBuild") tap("Btn_Sure") waitFor("计策府 2级") tap("研究") tap("高级军事") tap("Btn_Science")
-- Now the button opens a required science, which is in another tree.
tap("Btn_tiaozhuan") waitFor("行军布阵(0/10)") press("Back") gone("Btn_Learn") waitFor("基础军事") tap("Img_BackBtn")
waitFor("Tran_choose") tap("发展") waitFor("Tran_Tree") tap("Img_BackBtn")
tap("基础军事") waitFor("Tran_Tree") picture("16 sciences")
tap("Btn_Science") waitFor("Btn_Learn") picture("17 science")
tap("Btn_Learn") waitFor("正在研究") picture("17 researching")
-- One speed-up item is enough to finish this research.
tap("Btn_Learn") waitFor("Page_GeneralSpeed") tap("使用") gone("Page_GeneralSpeed")
waitFor("步兵操练(1/10)") press("Back") gone("Btn_Learn") press("Back") waitFor("Tran_choose") press("Back") waitFor("Page_CityUI")

step("brings ore to the clan's city")
gm(900) gm(15, "65000001", "10") gm(15, "65000101", "9") gm(15, "65000201", "3") follow("Function_map_city") waitFor("Tran_LD", 30) wait(1)
local function visit(building) look(building) tap(building) waitFor("Img_BuildHeader") end
local function leave() press("Back") waitFor("Page_CityUI") end
visit("build_statue_PZ") waitFor("还需：10") tap("Btn_add") picture("18 statue")
tap("捐献") waitFor("还需：9") leave()

step("looks after its walls")
visit("build_wall_PZ") tap("Tog_repair") waitFor("6000/7000") picture("19 wall")
tap("Btn_repair") waitFor("6700/7000") tap("南城墙") waitFor("Txt_repairTime")
tap("Tog_tool") tap("Btn_goToolBuild") waitFor("1/3") tap("Btn_add") waitFor("2/3") picture("19 works")
tap("Btn_buildTool") waitFor("2/10") tap("Tog_repair") waitFor("4700/7200") leave()  -- each trap adds 100 hit points
visit("build_office_PZ")
local function offeredOre() return tonumber(text("Txt_OwnNum"):match("%d+")) end
local before = offeredOre()
tap("Tog_innercity") waitFor("6500/7000") waitFor("Btn_xiubu") picture("20 inner city")
tap("Btn_xiubu") gone("6500/7000") tap("Tog_info") waitFor("Txt_OwnNum")  -- the repair has used up some ore
assert(offeredOre() < before and offeredOre() == UserDataManagerClient.GetItemNumer(65000001)) leave()
visit("build_vault_PZ") tap("Tog_Depot") waitFor("Tran_depot") picture("21 depot") leave()
visit("build_garrison_PZ") tap("Tog_defenders") waitFor("Txt_zhandouli") picture("22 garrison") leave()
visit("build_treasure_PZ") tap("Tog_sell") waitFor("Btn_Buy") picture("22 pavilion") leave()

step("is trusted with what his new level brings")
gm(1, "20") wait(1) follow("Function_jw_main") tap("Page_SystemGuide/Btn_Skip") waitFor("剿灭黄巾余党") leave()

step("sends generals and soldiers into his fort")
gm(910) waitFor("要塞建造完成") follow("FieldBuild_yaosai_army") waitFor("Tran_Army", 30)
tap("Btn_Increase") tap("Btn_Increase") picture("23 fort") tap("Btn_Add") waitFor("士兵已进驻要塞")
tap("武将") tap("Btn_ChangeFormation") tap("Btn_OneKeyArray") tap("保存阵容") gone("Page_NetWait") press("Back") waitFor("Txt_FightForce") waitFor("黄盖")
