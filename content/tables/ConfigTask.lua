-- Each row is a task of the main story. Other tables of tasks have the same columns.
-- TaskAction: what the player must do. TaskArgs: the number or level that he must reach.
--   1 = upgrade a building. TaskTargets: kinds of building (ConfigBuilding).
--   2 = win battles of the story. TaskTargets: the battles (ConfigStation).
--   3 = buy random generals. 4 = raise a general to a level. 5 = recruit soldiers. 6 = collect resources.
--   7 = research sciences. 8 = give one general several pieces of equipment. 9 = join a clan. 10 = own several generals.
--   11 = defeat bandits. 12 = send stamina to friends. 13 = fight in the arena. 14 = donate to the clan.
--   15 = fight in the tower. TaskTargets: floors (ConfigTower).
--   16 = raise the lord to a level. 17 = wait until this day after the lord was created. 19 = buy in the trading house.
-- Jump: navigation link to the screen where the player can do the task.
-- Skip: building site whose menu opens on this screen (ConfigBuildingPlayer). 0 = none.
-- GuidePlace: button that is marked in this menu. 0 = none.
ConfigTask = {}
local count = 0
local function task(name, icon, action, targets, times, jump, place, award)
  count = count + 1
  ConfigTask[count .. ""] = {
    Id = count, Name = name, Desc = name, TaskAction = action, TaskTargets = targets, TaskArgs = times, Jump = jump, Award = award, Skip = place, Icon = icon,
  }
end
local function reach(level)  -- raise the lord to a level
  task("主公达到" .. level .. "级", "icon_lord_level", 16, {}, level, "FieldBuild_story", 0, "2_0_20|1_0_" .. 2000 * level .. "|100_0_" .. 400 + 20 * level)
end
for level = 2, 20, 2 do
  reach(level)
  task("仓库达到" .. level .. "级", "icon_capacity", 1, {1301}, level, "FieldBuild_depot_levelup", 20, "11_0_" .. 2000 * level)  -- upgrade the warehouse
end
for level = 22, 40, 2 do reach(level) end
for level = 3, 18, 3 do  -- upgrade the academy
  task("计策府达到" .. level .. "级", "ui_icon_jicefu", 1, {1308}, level, "FieldBuild_Science_levelup", 25, "21_66000002_" .. level // 3)
end
