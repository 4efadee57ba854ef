-- Each row is a step of the guide for new players. The number of a step is its position in this file.
-- GuideType: 0 = an adviser speaks, 1 = the player must tap a control, 2 = he must tap a building.
-- Coordinate: screen, and control to tap, such as "Page_CityUI|Btn_Clan".
-- BuildID: building site to tap (ConfigBuildingPlayer).
-- Skip: navigation link that opens the screen. "0" = none.
-- Position: scene. 1 = fief, 2 = world map, 3 = battle.
-- Text: what the adviser says. Tips: text beside the control.
-- Arrows: side of the control on which the text appears. 1 = above, 2 = below. 3 = left and 4 = right don't show `Tips`, but
--   always "点击这里" (tap here).
-- Finger: side on which a finger points to the control. 1 = left, 2 = right.
-- Time: seconds until the step is shown. 0 = half a second.
-- NextGuide: the next step. 0 = the guide ends.
-- SignEnd: step at which the guide continues after an interruption, such as a restart of the game.
-- Deed: what the player does in this step or a few steps later: "gift" = claims his first gift, "building" = upgrades `BuildID`,
--   "victory" = wins the first battle of the story. If he has already done it, the guide continues at step `SignEnd`.
-- Undone: step at which the guide continues after an interruption or a lost battle if he hasn't done it.
-- GetData: 1 = the next step begins when the player closes the window with his award.
-- Puase: 1 = the guide pauses until the player enters another scene, such as a battle.
-- Columns that no row uses yet:
-- Type: -1 = opens the link in `Skip` even if its screen is already open.
-- IsUI: 1 = for buildings: the player must tap the label above the building.
-- AutoTime, TimeEndSkip: seconds after which the guide continues without a tap, and the step that follows then. 0 = the next
--   step.
-- UseItem: item in the bag to tap, if the control is "GuideConfigUseItem".
-- TextVoice: sound for `Text`.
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
  row.Coordinate, row.GuideType, row.Tips, row.Arrows, row.Finger = control, row.GuideType or row.BuildID and 2 or 1, tips, arrows, row.Finger or 1
  return step(row)
end

step{Text = "Guide_Welcome"}
step{Text = "Guide_Resources"}
tap("Page_CityUI|Btn_GiftOnline", "Guide_Gift", below, {GetData = 1, Deed = "gift", Undone = 3, SignEnd = 4})

-- upgrade of the warehouse
local building = step{Text = "Guide_Build"}
tap("Page_BuildInfoUI", "Guide_Depot", above, {BuildID = 20, SignEnd = building})
tap("Page_BuildDefLayer|Btn_RightBtn", "Guide_Upgrade", above, {Skip = "FieldBuild_depot_levelup", GuideType = 1, BuildID = 20, Deed = "building", Undone = building, SignEnd = 7})

-- first battle of the story
local story, won, again = 7, 16, 19
local function towardsVictory(row)
  row.Deed, row.Undone, row.SignEnd = "victory", row.Position == "3" and again or story, won
  return row
end
step(towardsVictory{Text = "Guide_Story", Skip = "Function_map_land"})
tap("Page_BuildInfoUI", "Guide_StoryGate", above, towardsVictory{BuildID = 34})
tap("Page_BuildInfoUI|Btn_Plot", "Guide_Plot", above, towardsVictory{Skip = "Function_DKFB"})
tap("Page_StoryLevel|Img_Map/0/Btn_Station", "Guide_Station", below, towardsVictory{Skip = "FieldBuild_story"})
tap("Page_StoryChapt|Btn_Go", "Guide_Go", above, towardsVictory{})
tap("Page_PreBattle|Btn_OneKeyArray", "Guide_LineUp", above, towardsVictory{})
tap("Page_PreBattle|Btn_Fighting", "Guide_Fight", above, towardsVictory{Puase = 1})
step(towardsVictory{Coordinate = "Page_BattleUI", Position = "3", Text = "Guide_FirstBattle", Time = 2})
tap("Page_BattleUI|Btn_Automatic", "Guide_Automatic", above, towardsVictory{Position = "3", Puase = 1})

-- The map of the story first shows the lord's new level. The adviser speaks when the player has closed this message.
step{Coordinate = "Page_StoryLevel", Skip = "FieldBuild_story", Text = "Guide_Victory", Time = 1}

-- The guide ends by showing the tasks that the player should do next.
local tasks = step{Text = "Guide_Army", Skip = "Function_map_land", Time = 1}
tap("Page_CityUI|Img_newbieTaskClick", "Guide_Tasks", below, {Finger = 2, SignEnd = tasks, NextGuide = 0})

-- The player has lost the first battle, or has left it: he fights again.
step{Text = "Guide_Again", Skip = "Function_map_land", Deed = "victory", Undone = again, SignEnd = won, NextGuide = story + 1}
