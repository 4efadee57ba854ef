-- Each row is a building at one level.
-- Id: 21 (fief) or 22 (clan's city), then the type, then the level. 21120203 is a farm (1202) of level 3.
-- SystemType: where the building is. 1 = in the fief, 2 = in a clan's city.
-- RoleLevel: lord's level that the next level of the building requires.
-- Interface: navigation link that decides which tabs the building's page has. "0" = none.
-- CostTime: duration of the upgrade to the next level, in seconds.
-- CostGold, CostFood, CostWood, CostIron: silver, grain, wood and iron for the upgrade to the next level.
-- Yield: resources or recruited soldiers per hour.
-- Capacity: resources that the building can store. For barracks: soldiers of this troop type that the lord can own.
-- Recruit: maximum number of soldiers in one recruitment.
-- CapacityFood, CapacityWood, CapacityIron, CapacitySafe: resources in the warehouse. CapacitySafe: amount of each resource
--   that attackers can't take.
-- ResearchSpd: faster research, in 1/10000. 200 = 2 % faster.
-- DefendArmy: soldiers that can defend the lord's exile base.
-- SpyCost: price of sending scouts, written like an award.
-- WallHp, WallDefence: hit points and defence of a wall.
-- WallItemCost: price of repairing the wall, written like an award, with at most four parts. "0" = none.
-- WallTrap1Max, WallTrap2Max, WallTrap3Max: how many traps of each kind (ConfigWallTrap) the wall can have.
-- GuardNum: number of guards in each camp of a city. StageId: the battle against one of them (ConfigStage). In small towns, the
--   battle of the row before is used, because their guards are weaker.
-- GuardReviveTime: seconds until a defeated guard returns.
-- KeepRate: share of the current revenue that the clan keeps if it loses the city, in 1/10000.
-- Prosperity, ProsperityRate: both are added to the city's prosperity, which determines its revenue.
-- CityBox: number of chests that each member of the clan gets daily for the city.
-- Only shown to players: SmithMakeLv, SpyLevel, TowerDamage, CityShopNum.
ConfigBuilding = {}

local fief, city = 1, 2

-- Adds all levels of a building. `opens`: lord's level that unlocks it. `columns`: function that adds columns to each row.
local function building(system, type, opens, name, icon, interface, levels, columns)
  for level = 0, levels do
    local id = (20 + system) * 1000000 + type * 100 + level
    local next = level + 1
    local row = {
      Id = id, SystemType = system, BuildingType = type, Level = level, Maxlevel = levels, CanUp = level < levels and 1 or 0,
      RoleLevel = opens > level and opens or level, Name = name, Desc = "Building_" .. type .. "_desc", Icon = icon, Interface = interface,
      CostTime = 10 * next * next * next, CostGold = 400 * next * next, CostFood = 0, CostWood = 300 * next * next,
      CostIron = level > 3 and 100 * next * next or 0, WallItemCost = "0",
    }
    if columns then columns(row, level) end
    ConfigBuilding[id .. ""] = row
  end
end

-- --- fief
local function yields(row, level)
  row.Yield = 300 * level + 20 * level * level
  row.Capacity = 10 * row.Yield
end
for field = 0, 2 do  -- three sites of each kind; the second and third open later
  local opens = 1 + 7 * field
  building(fief, 1201 + 10 * field, opens, "铸币厂", "icon_build_mint", "FieldBuild_levelup", 30, yields)        -- mint
  building(fief, 1202 + 10 * field, opens, "农田", "icon_build_farm", "FieldBuild_levelup", 30, yields)          -- farm
  building(fief, 1203 + 10 * field, opens, "伐木场", "icon_build_lumber", "FieldBuild_levelup", 30, yields)    -- lumber yard
  building(fief, 1205 + 10 * field, opens + 4, "铁矿场", "icon_build_mine", "FieldBuild_levelup", 30, yields)    -- iron mine
end

building(fief, 1301, 1, "仓库", "icon_build_depot", "FieldBuild_depot", 30, function(row, level)  -- warehouse
  local capacity = 20000 + 15000 * level * level
  row.CapacityFood, row.CapacityWood, row.CapacityIron, row.CapacitySafe = capacity, capacity, capacity, capacity // 5
end)

local function barracks(row, level)  -- the largest recruitment takes 10 to 15 minutes
  row.Yield, row.Capacity, row.Recruit = 4000 + 2000 * level, 3000 + 2000 * level, 500 + 500 * level
  if level == 0 then row.Capacity = 4000 end  -- soldiers of a new lord
end
building(fief, 1305, 2, "步兵营", "icon_build_infantry", "FieldBuild_camp_saber_levelup", 30, barracks)  -- infantry
building(fief, 1306, 4, "骑兵营", "icon_build_cavalry", "FieldBuild_camp_rider_levelup", 30, barracks)   -- cavalry
building(fief, 1307, 6, "弓兵营", "icon_build_archers", "FieldBuild_camp_archer_levelup", 30, barracks)  -- archers

building(fief, 1308, 5, "计策府", "icon_build_academy", "FieldBuild_Science", 30, function(row, level) row.ResearchSpd = 200 * level end)
building(fief, 1303, 7, "工坊", "icon_build_smithy", "FieldBuild_smithy", 30, function(row, level)  -- workshop; products need at most level 16. The higher levels exist because old stored data contains them
  row.SmithMakeLv, row.Maxlevel = level, 16
  if level >= 16 then row.CanUp = 0 end
end)
building(fief, 1304, 9, "演武场", "icon_build_drill", "FieldBuild_battle", 30, function(row)  -- can't be upgraded; the higher levels exist because old stored data contains them
  row.Maxlevel, row.CanUp = 1, 0
end)
building(fief, 1309, 15, "要塞", "icon_build_fort", "FieldBuild_yaosai", 30, function(row, level)
  row.DefendArmy, row.SpyLevel, row.SpyCost = 2000 * level, level, "1_0_" .. 100 + 20 * level
end)

building(fief, 1101, 1, "人才府", "icon_build_hall", "0", 1)         -- talent mansion
building(fief, 1102, 12, "商会", "icon_build_market", "0", 1)        -- exchange
building(fief, 1103, 16, "交易所", "icon_build_exchange", "0", 1)    -- trading house
building(fief, 1104, 3, "宴会厅", "icon_build_banquet", "0", 1)      -- banquet hall, where players buy random generals
building(fief, 1105, 1, "剧情副本", "icon_build_story", "0", 1)      -- entrance to the story's battles
building(fief, 1106, 8, "竞技场", "icon_build_arena", "0", 1)
building(fief, 1107, 10, "武神塔", "icon_build_tower", "0", 1)
building(fief, 1108, 5, "活动建筑", "icon_build_event", "0", 1)
building(fief, 1302, 2, "募兵所", "icon_build_recruit", "0", 1)

-- --- clan's city
local function prosperity(row, level) row.Prosperity = 200 * level end  -- the descriptions of these buildings contain the 200
building(city, 2101, 1, "府衙", "icon_build_office", "0", 20, function(row, level)  -- government office; its level is the city's level
  row.WallHp = 5000 + 2000 * level
end)
building(city, 2102, 1, "府库", "icon_build_vault", "0", 20, function(row, level) row.Capacity, row.KeepRate = 50000 * level, 200 * level end)
building(city, 2103, 1, "物资所", "icon_build_supply", "0", 20, prosperity)
building(city, 2104, 1, "书院", "icon_build_school", "0", 20)
building(city, 2105, 1, "政务所", "icon_build_affairs", "0", 20)
building(city, 2106, 1, "军事所", "icon_build_military", "0", 20)
building(city, 2201, 1, "战争大厅", "icon_build_war", "0", 20, prosperity)
building(city, 2202, 1, "城墙", "icon_build_wall", "0", 20, function(row, level)
  row.WallHp, row.WallDefence = 5000 + 2000 * level, 100 + 40 * level
  row.WallItemCost = "11_0_" .. 1000 * (level + 1) .. "|13_0_" .. 500 * (level + 1)
  row.WallTrap1Max, row.WallTrap2Max, row.WallTrap3Max = 10 * level, 10 * level, 5 * level
end)
building(city, 2203, 1, "哨塔", "icon_build_watch", "0", 20, prosperity)
building(city, 2204, 1, "箭塔", "icon_build_arrows", "0", 20, function(row, level) row.TowerDamage = 500 * level end)
building(city, 2205, 1, "守备营", "icon_build_garrison", "0", 20, function(row, level)
  row.StageId, row.GuardNum, row.GuardReviveTime = level < 5 and 851 or level < 10 and 852 or 853, (level + 1) // 2, 1800 - 60 * level
end)
building(city, 2206, 1, "武神像", "icon_build_statue", "0", 20, function(row, level)
  row.Prosperity, row.ProsperityRate, row.CityBox = 1000 * level, 100 * level, level
end)
building(city, 2207, 1, "珍宝阁", "icon_build_treasure", "0", 20, function(row, level) row.CityShopNum = ({0, 5, 7, 8})[level + 1] or level < 10 and level + 5 or 15 end)  -- number of items that ConfigCityShop has up to this level
