-- The places of the fief. `Model` is the building's object in the scene city_fengdi.
ConfigBuildingPlayer = {}

local icons = {mint = 1, farm = 1, lumber = 1, mine = 1, infantry = 2, cavalry = 2, archers = 2, banquet = 3}  -- what waits there: its yield, recruits, guests
local yields = {mint = "icon_silver", farm = "icon_food", lumber = "icon_wood", mine = "icon_iron"}
local function place(id, type, level, opens, kind, number)
  ConfigBuildingPlayer[id .. ""] = {
    Id = id, BuildingType = type, LevelDefault = level, OpenLevel = 100 + opens, TipsType = icons[kind] or 0, Model = "build_" .. kind .. (number or ""), Resource = yields[kind] or "icon_build_" .. kind,
  }
end
for field = 0, 2 do
  place(1 + field, 1201 + 10 * field, field == 0 and 1 or 0, 1 + 7 * field, "mint", field + 1)
  place(4 + field, 1202 + 10 * field, field == 0 and 1 or 0, 1 + 7 * field, "farm", field + 1)
  place(7 + field, 1203 + 10 * field, field == 0 and 1 or 0, 1 + 7 * field, "lumber", field + 1)
  place(10 + field, 1205 + 10 * field, 0, 5 + 7 * field, "mine", field + 1)
end
place(20, 1301, 1, 1, "depot")
place(21, 1302, 1, 2, "recruit")
place(22, 1305, 0, 2, "infantry")
place(23, 1306, 0, 4, "cavalry")
place(24, 1307, 0, 6, "archers")
place(25, 1308, 0, 5, "academy")
place(26, 1303, 0, 7, "smithy")
place(27, 1309, 0, 15, "fort")
place(29, 1304, 1, 9, "drill")
place(30, 1101, 1, 1, "hall")
place(31, 1102, 1, 12, "market")
place(32, 1103, 1, 16, "exchange")
place(33, 1104, 1, 3, "banquet")
place(34, 1105, 1, 1, "story")
place(35, 1106, 1, 8, "arena")
place(36, 1107, 1, 10, "tower")
place(37, 1108, 1, 5, "event")
