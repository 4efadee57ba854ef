-- The main story's tasks. The actions are those of ConfigSprogTask.
ConfigTask = {}
local count = 0
local function task(name, icon, action, targets, times, jump, place, award)
  count = count + 1
  ConfigTask[count .. ""] = {
    Id = count, Name = name, Desc = name, TaskAction = action, TaskTargets = targets, TaskArgs = times, Jump = jump, Award = award, Skip = place, Icon = icon,
  }
end
local function reach(level)  -- the lord's level
  task("主公达到" .. level .. "级", "icon_lord_level", 16, {}, level, "FieldBuild_story", 0, "2_0_20|1_0_" .. 2000 * level .. "|100_0_" .. 400 + 20 * level)
end
for level = 2, 20, 2 do
  reach(level)
  task("仓库达到" .. level .. "级", "icon_capacity", 1, {1301}, level, "FieldBuild_depot_levelup", 20, "11_0_" .. 2000 * level)  -- the warehouse's
end
for level = 22, 40, 2 do reach(level) end
for level = 3, 18, 3 do  -- the academy's
  task("计策府达到" .. level .. "级", "ui_icon_jicefu", 1, {1308}, level, "FieldBuild_Science_levelup", 25, "21_66000002_" .. level // 3)
end
