-- The main story's tasks. The actions are those of ConfigSprogTask.
ConfigTask = {}
local count = 0
local function task(name, action, targets, times, jump, place, award)
  count = count + 1
  ConfigTask[count .. ""] = {
    Id = count, Name = name, Desc = name, TaskAction = action, TaskTargets = targets, TaskArgs = times, Jump = jump, Award = award, Skip = place,
    Icon = "icon_task_main",
  }
end
for level = 2, 20, 2 do
  task("主公达到" .. level .. "级", 16, {}, level, "FieldBuild_story", 0, "2_0_20|1_0_" .. 2000 * level)              -- the lord's level
  task("仓库达到" .. level .. "级", 1, {1301}, level, "FieldBuild_depot_levelup", 20, "11_0_" .. 2000 * level)        -- the warehouse's
end
