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
local function reach(level) task("主公达到" .. level .. "级", 16, {}, level, "FieldBuild_story", 0, "2_0_20|1_0_" .. 2000 * level) end  -- the lord's level
for level = 2, 20, 2 do
  reach(level)
  task("仓库达到" .. level .. "级", 1, {1301}, level, "FieldBuild_depot_levelup", 20, "11_0_" .. 2000 * level)        -- the warehouse's
end
for level = 22, 40, 2 do reach(level) end
for level = 10, 60, 5 do task("任意武将升到" .. level .. "级", 4, {}, level, "Function_warrior_main", 0, "21_64000102_" .. level // 5) end        -- a general's level
for level = 3, 18, 3 do task("计策府达到" .. level .. "级", 1, {1308}, level, "FieldBuild_Science_levelup", 25, "21_66000002_" .. level // 3) end  -- the academy's
for count = 5, 80, 5 do task("研究" .. count .. "项计策", 7, {}, count, "FieldBuild_Science_study", 25, "15_0_" .. 2000 * count) end             -- sciences
for count = 5, 100, 5 do task("挑战武神塔" .. count .. "次", 15, {}, count, "FieldBuild_battle_tower", 36, "61_0_" .. 10 * count) end              -- the tower
