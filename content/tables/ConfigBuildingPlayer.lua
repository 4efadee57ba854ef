-- Each row is a building site in the fief.
-- BuildingType: kind of building (ConfigBuilding).
-- LevelDefault: level of the building for a new lord. 0 = not built yet.
-- OpenLevel: 100 + the lord's level that opens the site. 108 = level 8. The number is a row of ConfigSyOpen.
-- Model: name of the building in content/scenes/city_fengdi.xml.
-- Resource: sprite of the icon over the building.
-- TipsType: what a tap on this icon does. 1 = collects resources, 2 = collects recruited soldiers, 3 = opens the banquet hall.
-- showZoder: the labels of buildings with a higher number are drawn on top of others.
ConfigBuildingPlayer = {}

local tips = {mint = 1, farm = 1, lumber = 1, mine = 1, infantry = 2, cavalry = 2, archers = 2, banquet = 3}  -- TipsType of each kind of building
local yields = {mint = "icon_silver", farm = "icon_food", lumber = "icon_wood", mine = "icon_iron"}  -- Resource; the others show the building
local function site(id, type, level, opens, kind, number)
  ConfigBuildingPlayer[id .. ""] = {
    Id = id, BuildingType = type, LevelDefault = level, OpenLevel = 100 + opens, TipsType = tips[kind] or 0, Model = "build_" .. kind .. (number or ""), Resource = yields[kind] or "icon_build_" .. kind,
  }
end
for field = 0, 2 do
  site(1 + field, 1201 + 10 * field, field == 0 and 1 or 0, 1 + 7 * field, "mint", field + 1)
  site(4 + field, 1202 + 10 * field, field == 0 and 1 or 0, 1 + 7 * field, "farm", field + 1)
  site(7 + field, 1203 + 10 * field, field == 0 and 1 or 0, 1 + 7 * field, "lumber", field + 1)
  site(10 + field, 1205 + 10 * field, 0, 5 + 7 * field, "mine", field + 1)
end
site(20, 1301, 1, 1, "depot")
site(21, 1302, 1, 2, "recruit")
site(22, 1305, 0, 2, "infantry")
site(23, 1306, 0, 4, "cavalry")
site(24, 1307, 0, 6, "archers")
site(25, 1308, 0, 5, "academy")
site(26, 1303, 0, 7, "smithy")
site(27, 1309, 0, 15, "fort")
site(29, 1304, 1, 9, "drill")
site(30, 1101, 1, 1, "hall")
site(31, 1102, 1, 12, "market")
site(32, 1103, 1, 16, "exchange")
site(33, 1104, 1, 3, "banquet")
site(34, 1105, 1, 1, "story")
site(35, 1106, 1, 8, "arena")
site(36, 1107, 1, 10, "tower")
site(37, 1108, 1, 5, "event")
