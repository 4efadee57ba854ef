-- The newcomer's guide. Steps are numbered as they stand here, and each leads to the next.
-- SignEnd: where the guide begins anew when the player comes back to a step; by default at that step itself.
ConfigGuide = {}
local count = 0
local function step(row)
  count = count + 1
  row.Id, row.SignEnd, row.NextGuide = count, row.SignEnd or count, row.NextGuide or count + 1
  row.Coordinate, row.Skip, row.Position = row.Coordinate or "Page_CityUI", row.Skip or "0", row.Position or "1"
  ConfigGuide[count .. ""] = row
  return count
end
local above, below = 1, 2
local function tap(control, tips, arrows, row)
  row.Coordinate, row.GuideType, row.Tips, row.Arrows, row.Finger = control, row.BuildID and 2 or 1, tips, arrows, row.Finger or 1
  return step(row)
end

step{Text = "Guide_Welcome"}
step{Text = "Guide_Resources"}
tap("Page_CityUI|Btn_GiftOnline", "Guide_Gift", below, {GetData = 1, SignEnd = 4})  -- it may have been taken by then

-- the warehouse grows
local building = step{Text = "Guide_Build"}
tap("Page_BuildInfoUI", "Guide_Depot", above, {BuildID = 20, SignEnd = building})
tap("Page_BuildDefLayer|Btn_RightBtn", "Guide_Upgrade", above, {Skip = "FieldBuild_depot_levelup", SignEnd = 7})

-- the first battle of the story
local story = step{Text = "Guide_Story", Skip = "Function_map_land"}
tap("Page_BuildInfoUI", "Guide_StoryGate", above, {BuildID = 34, SignEnd = story})
tap("Page_BuildInfoUI|Btn_Plot", "Guide_Plot", above, {Skip = "Function_DKFB", SignEnd = story})
tap("Page_StoryLevel|Img_Map/0/Btn_Station", "Guide_Station", below, {Skip = "FieldBuild_story", SignEnd = story})
tap("Page_StoryChapt|Btn_Go", "Guide_Go", above, {SignEnd = story})
tap("Page_PreBattle|Btn_OneKeyArray", "Guide_LineUp", above, {SignEnd = story})
tap("Page_PreBattle|Btn_Fighting", "Guide_Fight", above, {Puase = 1, SignEnd = story})
step{Coordinate = "Page_BattleUI", Position = "3", Text = "Guide_FirstBattle", Time = 2, SignEnd = story}
tap("Page_BattleUI|Btn_Automatic", "Guide_Automatic", above, {Position = "3", Puase = 1, SignEnd = 16})

-- the new level is celebrated on the map of the story, before the adviser speaks: closing it leads on
step{Coordinate = "Page_StoryLevel", Skip = "FieldBuild_story", Text = "Guide_Victory", Time = 1, SignEnd = 17}

-- from here on the chapters of tasks lead
local tasks = step{Text = "Guide_Army", Skip = "Function_map_land", Time = 1}
tap("Page_CityUI|Img_newbieTaskClick", "Guide_Tasks", below, {Finger = 2, SignEnd = tasks, NextGuide = 0})
