-- Each row is a step of a tour. A tour explains one feature of the game.
-- Id: tour * 1000 + number. 110002 is the second step of tour 110.
-- Position: scene. 1 = fief, 2 = world map, 3 = exile map, 4 = any scene.
-- Coordinate: as in ConfigGuide. "Center" = middle of the screen; "Exile_Self" = the player's base on the exile map.
-- Type: -1 = opens the link in `Skip` even if its screen is already open.
-- Skip: navigation link that opens the screen. "0" = none. The tour ends if the link isn't available to the player.
-- Time: seconds until the step is shown.
-- Puase: 1 = the tour pauses until the player has done what the step asks for.
-- TeacherVoice: sound for `Text`.
-- ConfigGuide explains the other columns.
SyTeacher = {
  ["110001"] = {Id = 110001, Coordinate = "Page_MilitaryTask", Skip = "0", Position = "4", Text = "Tour_Affairs_1"},
  ["110002"] = {Id = 110002, Coordinate = "Page_MilitaryTask", Skip = "0", Position = "4", Text = "Tour_Affairs_2"},
  ["121001"] = {Id = 121001, Coordinate = "Page_BattleUI", Skip = "0", Position = "4", Text = "Guide_Battle"},
  ["221001"] = {Id = 221001, Coordinate = "Page_General", Skip = "0", Position = "4", Text = "Tour_Advance"},
}

-- Tours that begin when a level opens their feature (SysTeacher in ConfigSyOpen).
local function tour(type, steps)
  for number, row in ipairs(steps) do
    row.Id, row.Position, row.Time = type * 1000 + number, "1", row.Time or 0.5
    row.Coordinate, row.Skip = row.Coordinate or "Page_CityUI", row.Skip or "0"
    SyTeacher[row.Id .. ""] = row
  end
end
tour(101, {  -- banquet hall
  {Text = "Tour_Banquet_1"},
  {GuideType = 2, BuildID = 33, Arrows = 1, Tips = "Tour_Banquet_Hall"},
  {Coordinate = "Page_TheBanquetHall", Skip = "FieldBuild_draw_main", Text = "Tour_Banquet_2"},
})
tour(102, {  -- bandits on the world map
  {Text = "Tour_Bandits_1"},
  {Coordinate = "Page_CityUI|Btn_Bandits", Skip = "Function_map_bigmap", Type = -1, GuideType = 1, Arrows = 1, Tips = "Tour_Bandits_List"},
  {Coordinate = "Page_BanditsList", Text = "Tour_Bandits_2"},
})
tour(103, {  -- clans
  {Text = "Tour_Clans"},
  {Coordinate = "Page_CityUI|Btn_Clan", GuideType = 1, Arrows = 1, Tips = "Tour_Clans_Button"},
})
-- Fort and exile map. In step 14, the player taps his own base. During this tour, it has the buttons of an enemy's base, so that
-- he can practise an attack.
tour(113, {
  {Text = "Tour_Fort_1"},
  {GuideType = 2, BuildID = 27, Arrows = 1, Tips = "Tour_Fort_Site"},
  {Coordinate = "Page_Fort", Skip = "FieldBuild_yaosai_main", Text = "Tour_Fort_2"},
  {Coordinate = "Page_Fort|Btn_QuicklyBuild", GuideType = 1, Arrows = 1, Tips = "Tour_Fort_Build"},
  {Coordinate = "Page_Fort", Text = "Tour_Exile_1", Skip = "ExileArmy_main", Time = 1},  -- ends here if there is no fort
  {Text = "Tour_Exile_2", Skip = "ExileArmy_main", Type = -1, Time = 1},
  {Text = "Tour_Exile_3"}, {Text = "Tour_Exile_4"}, {Text = "Tour_Exile_5"}, {Text = "Tour_Exile_6"},
  {Text = "Tour_Exile_7"}, {Text = "Tour_Exile_8"}, {Text = "Tour_Exile_9"},
  {Coordinate = "Exile_Self", GuideType = 1, Arrows = 1, Tips = "Tour_Exile_Base", Puase = 1},
  {Coordinate = "Page_StateInfo|Btn_0", GuideType = 1, Arrows = 1, Tips = "Tour_Exile_Attack"},
  {Coordinate = "Page_PreBattle|Btn_OneKeyArray", GuideType = 1, Arrows = 1, Tips = "Guide_LineUp", Time = 1.5},
  {Coordinate = "Page_PreBattle|Btn_Fighting", GuideType = 1, Arrows = 1, Tips = "Guide_Fight"},
  {Text = "Tour_Exile_10", Time = 1},
})

-- Sieges. In step 8, the player taps the city in the middle of the map. The tour continues when the buttons of the city appear.
-- After the attack, the tour continues when the battle is over.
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
