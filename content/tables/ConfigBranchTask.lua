-- Each row is a side task. ConfigTask explains the columns.
ConfigBranchTask = {}
local count = 0
local function task(name, icon, action, times, jump, place, award)
  count = count + 1
  ConfigBranchTask[count .. ""] = {
    Id = count, Name = name, Desc = name, TaskAction = action, TaskTargets = {}, TaskArgs = times, Jump = jump, Award = award, Skip = place, Icon = icon,
  }
end
for level = 10, 60, 5 do task("任意武将升到" .. level .. "级", "icon_warrior_exp", 4, level, "Function_warrior_main", 0, "21_64000102_" .. level // 5) end  -- raise a general to this level
for count = 5, 80, 5 do task("研究计策" .. count .. "次", "ui_icon_jice", 7, count, "FieldBuild_Science_study", 25, "15_0_" .. 2000 * count) end            -- research sciences
for count = 5, 100, 5 do task("挑战武神塔" .. count .. "次", "icon_tower_order", 15, count, "FieldBuild_battle_tower", 0, "61_0_" .. 10 * count) end        -- fight in the tower
for count = 1, 21, 5 do task("在交易所买入" .. count .. "次", "icon_gold", 19, count, "FieldBuild_auction", 0, "20_0_" .. 20 + 10 * count) end                 -- buy in the trading house
