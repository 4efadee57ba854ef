-- Each row is a task for new players. They do the tasks in the order of the ids. ConfigTask explains the columns.
ConfigSprogTask = {}
local count = 0
local function task(name, desc, action, targets, times, jump, place, button, award)
  count = count + 1
  ConfigSprogTask[count .. ""] = {
    Id = count, Ascription = 1, Name = name, Desc = desc, TaskAction = action, TaskTargets = targets, TaskArgs = times, Jump = jump,
    Skip = place, GuidePlace = button, Award = award,
  }
end
task("重建家园", "将铸币厂升到2级", 1, {1201}, 2, "Function_map_land", 1, 1, "1_0_5000|11_0_5000")                          -- upgrade the mint to level 2
task("初战黄巾", "通过剧情副本1-1", 2, {101}, 1, "FieldBuild_story", 0, 0, "1_0_5000|21_64000101_5")                   -- win the first battle of the story
task("屯田积粮", "将农田升到2级", 1, {1202}, 2, "Function_map_land", 4, 1, "1_0_5000|15_0_5000")                          -- upgrade the farm to level 2
task("招贤纳士", "在宴会厅招募一名武将", 3, {}, 1, "FieldBuild_draw_main", 0, 0, "21_63000101_1")                         -- get a random general
task("练兵", "将任意武将升到5级", 4, {}, 5, "Function_warrior_main", 0, 0, "21_64000101_10")                              -- raise a general to level 5
task("募兵备战", "招募200名步兵", 5, {1305}, 200, "FieldBuild_camp_saber_fuction", 22, 2, "1_0_8000|21_66000001_2")       -- recruit 200 soldiers
task("乘胜追击", "通过剧情副本1-3", 2, {103}, 1, "FieldBuild_story", 0, 0, "1_0_8000|21_64000001_1")                   -- win the third battle of the story
task("谋定后动", "在计策府研究一项计策", 7, {}, 1, "FieldBuild_Science_study", 25, 3, "1_0_10000|21_66000002_1")          -- research a science
task("披坚执锐", "为武将穿上一件装备", 8, {}, 1, "Function_warrior_equip", 0, 0, "21_65000001_10")                        -- give a general equipment
task("加入势力", "加入一个势力", 9, {}, 1, "Function_guild_main", 0, 0, "2_0_100")                                         -- join a clan
