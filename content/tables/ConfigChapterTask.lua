-- The tasks of each chapter. The actions are those of ConfigSprogTask.
ConfigChapterTask = {}
local function task(id, name, action, targets, times, jump, place, button, award)
  ConfigChapterTask[id .. ""] = {
    Id = id, Ascription = id // 100, Name = name, Desc = name, TaskAction = action, TaskTargets = targets, TaskArgs = times, Jump = jump, Award = award,
    Skip = place, GuidePlace = button,
  }
end
task(101, "铸币厂升到3级", 1, {1201}, 3, "Function_map_land", 1, 1, "1_0_5000|3_0_50")
task(102, "农田升到3级", 1, {1202}, 3, "Function_map_land", 4, 1, "15_0_5000|3_0_50")
task(103, "伐木场升到3级", 1, {1203}, 3, "Function_map_land", 7, 1, "11_0_5000|3_0_50")
task(104, "步兵营升到2级", 1, {1305}, 2, "FieldBuild_camp_saber_levelup", 22, 1, "1_0_8000|3_0_50")
task(105, "通过剧情副本第五关", 2, {105}, 1, "FieldBuild_story", 34, 0, "21_64000001_1|3_0_100")
task(106, "拥有5名武将", 10, {}, 5, "FieldBuild_draw_main", 33, 0, "21_64000102_2|3_0_100")
task(201, "仓库升到5级", 1, {1301}, 5, "FieldBuild_depot_levelup", 20, 1, "1_0_20000|3_0_200")
task(202, "计策府升到3级", 1, {1308}, 3, "FieldBuild_Science_levelup", 25, 1, "1_0_20000|3_0_200")
task(203, "工坊升到2级", 1, {1303}, 2, "FieldBuild_smithy_levelup", 26, 1, "21_65000002_10|3_0_200")
task(204, "清剿3支匪寇", 11, {}, 3, "BigMap_banditslist", 0, 0, "21_63000201_2|3_0_200")
task(205, "通过剧情副本第十五关", 2, {115}, 1, "FieldBuild_story", 34, 0, "21_64000001_2|3_0_300")
