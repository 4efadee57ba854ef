-- Each row says which values the page of a building shows.
-- Id: kind of building. 1202 is a farm.
-- Data: "1|2" = production per hour and capacity. "0" = what the building does at its present level and at the next one.
ConfigBuildingView = {}
local names = {[1201] = "铸币厂", [1202] = "农田", [1203] = "伐木场", [1205] = "铁矿场"}
for field = 0, 2 do
  local types = {1201, 1202, 1203, 1205}
  for i = 1, #types do
    local type = types[i] + 10 * field
    ConfigBuildingView[type .. ""] = {Id = type, Data = "1|2", Name = names[types[i]]}
  end
end
local others = {1301, "仓库", 1302, "募兵所", 1303, "工坊", 1304, "演武场", 1305, "步兵营", 1306, "骑兵营", 1307, "弓兵营", 1308, "计策府", 1309, "要塞",
  2101, "府衙", 2102, "府库", 2103, "物资所", 2104, "书院", 2105, "政务所", 2106, "军事所", 2201, "战争大厅", 2202, "城墙", 2203, "哨塔", 2204, "箭塔", 2205, "守备营",
  2206, "武神像", 2207, "珍宝阁"}
for i = 1, #others, 2 do ConfigBuildingView[others[i] .. ""] = {Id = others[i], Data = "0", Name = others[i + 1]} end
