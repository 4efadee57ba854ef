-- Tours of single systems: the steps of the tour 110 are 110001, 110002 ...
SyTeacher = {
  ["110001"] = {Id = 110001, Coordinate = "Page_MilitaryTask", Skip = "0", Position = "4", Text = "Tour_Affairs_1"},
  ["110002"] = {Id = 110002, Coordinate = "Page_MilitaryTask", Skip = "0", Position = "4", Text = "Tour_Affairs_2"},
  ["121001"] = {Id = 121001, Coordinate = "Page_BattleUI", Skip = "0", Position = "4", Text = "Guide_Battle"},
}

-- The siege. Its eighth step lets a tap through to the city in the middle of the map, and waits for that city's buttons; the
-- attack waits for the end of the battle.
local step = 220000
local function siege(row)
  step = step + 1
  row.Id, row.Skip, row.Position = step, row.Skip or "Function_map_bigmap", "2"
  SyTeacher[step .. ""] = row
end
for number = 1, 7 do siege{Coordinate = "Page_CityUI", Text = "Tour_Siege_" .. number} end
siege{Coordinate = "Center", GuideType = 1, Arrows = 1, Tips = "Tour_Siege_City", Puase = 1}
siege{Coordinate = "Page_BuildInfoUI|btnItem0", GuideType = 1, Arrows = 1, Tips = "Tour_Siege_Attack"}
siege{Coordinate = "Page_WarSysGuide", Skip = "Function_WarSysGuide", Text = "Tour_Siege_8"}
siege{Coordinate = "Page_WarSysGuide|Btn_AtkOrDef", GuideType = 1, Arrows = 1, Tips = "Tour_Siege_Attack", Puase = 1}
siege{Coordinate = "Page_CityUI", Text = "Tour_Siege_9"}
