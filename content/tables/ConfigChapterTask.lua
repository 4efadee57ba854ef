-- Each row is a task of a chapter (ConfigBuilt). ConfigTask explains the other columns.
-- Id: chapter * 100 + number. 203 is the third task of chapter 2.
-- Ascription: the chapter.
ConfigChapterTask = {}
local chapter, count = 0, 0
local function task(name, action, targets, times, jump, place, button, award)
  count = count + 1
  local id = chapter * 100 + count
  ConfigChapterTask[id .. ""] = {
    Id = id, Ascription = chapter, Name = name, Desc = name, TaskAction = action, TaskTargets = targets, TaskArgs = times, Jump = jump, Award = award,
    Skip = place, GuidePlace = button,
  }
end
local function nextChapter() chapter, count = chapter + 1, 0 end

nextChapter()  -- 1: Yellow Turbans
task("铸币厂升到3级", 1, {1201}, 3, "Function_map_land", 1, 1, "1_0_5000|3_0_200")
task("农田升到3级", 1, {1202}, 3, "Function_map_land", 4, 1, "15_0_5000|3_0_200")
task("伐木场升到3级", 1, {1203}, 3, "Function_map_land", 7, 1, "11_0_5000|3_0_200")
task("步兵营升到2级", 1, {1305}, 2, "FieldBuild_camp_saber_levelup", 22, 1, "1_0_8000|3_0_300")
task("通过剧情副本1-5", 2, {105}, 1, "FieldBuild_story_101", 0, 0, "21_64000001_1|3_0_450")
task("拥有5名武将", 10, {}, 5, "FieldBuild_draw_main", 0, 0, "21_64000102_2|3_0_450")

nextChapter()  -- 2: war against Dong Zhuo
task("铁矿场升到3级", 1, {1205}, 3, "Function_map_land", 10, 1, "13_0_10000|3_0_200")  -- from level 4 on, buildings cost iron
task("仓库升到5级", 1, {1301}, 5, "FieldBuild_depot_levelup", 20, 1, "1_0_20000|3_0_200")
task("计策府升到3级", 1, {1308}, 3, "FieldBuild_Science_levelup", 25, 1, "1_0_20000|3_0_200")
task("工坊升到2级", 1, {1303}, 2, "FieldBuild_smithy_levelup", 26, 1, "21_65000002_10|3_0_200")
task("骑兵营升到3级", 1, {1306}, 3, "FieldBuild_camp_rider_levelup", 23, 1, "1_0_20000|3_0_200")  -- the player's best generals lead cavalry
task("清剿3支匪寇", 11, {}, 3, "BigMap_banditslist", 0, 0, "21_63000201_2|3_0_200")
task("通过剧情副本2-5", 2, {205}, 1, "FieldBuild_story_102", 0, 0, "21_64000001_2|3_0_300")

nextChapter()  -- 3: time of the warlords
task("骑兵营升到4级", 1, {1306}, 4, "FieldBuild_camp_rider_levelup", 23, 1, "1_0_30000|3_0_400")
task("加入一个势力", 9, {}, 1, "Function_guild_main", 0, 0, "21_64000102_3|3_0_400")
task("挑战竞技场5次", 13, {}, 5, "FieldBuild_battle_arena", 0, 0, "21_63002901_10|3_0_400")
task("研究计策5次", 7, {}, 5, "FieldBuild_Science_study", 25, 3, "21_66000002_3|3_0_400")
task("通过剧情副本2-8", 2, {208}, 1, "FieldBuild_story_102", 0, 0, "21_64000001_3|3_0_600")

nextChapter()  -- 4: battle of Guandu
task("弓兵营升到6级", 1, {1307}, 6, "FieldBuild_camp_archer_levelup", 24, 1, "1_0_40000|3_0_700")
task("要塞升到3级", 1, {1309}, 3, "FieldBuild_yaosai_main", 27, 1, "13_0_20000|3_0_700")
task("挑战武神塔第8层", 15, {8}, 1, "FieldBuild_battle_tower", 0, 0, "21_64000201_1|3_0_700")
task("任意武将升到25级", 4, {}, 25, "Function_warrior_main", 0, 0, "21_64000102_5|3_0_700")
task("通过剧情副本2-10", 2, {210}, 1, "FieldBuild_story_102", 0, 0, "21_64000001_4|3_0_1000")

nextChapter()  -- 5: visits to the cottage in Longzhong
task("计策府升到8级", 1, {1308}, 8, "FieldBuild_Science_levelup", 25, 1, "1_0_60000|3_0_1200")
task("势力捐献5次", 14, {}, 5, "Function_guild_donate", 0, 0, "31_0_200|3_0_1200")
task("清剿20支匪寇", 11, {}, 20, "BigMap_banditslist", 0, 0, "21_63000201_5|3_0_1200")
task("宴请武将20次", 3, {}, 20, "FieldBuild_draw_main", 0, 0, "21_63000101_1|3_0_1200")
task("通过剧情副本3-3", 2, {303}, 1, "FieldBuild_story_103", 0, 0, "21_64000001_5|3_0_1600")

nextChapter()  -- 6: battle of the Red Cliffs
task("工坊升到9级", 1, {1303}, 9, "FieldBuild_smithy_levelup", 26, 1, "21_65000003_20|3_0_2000")
task("步兵营升到10级", 1, {1305}, 10, "FieldBuild_camp_saber_levelup", 22, 1, "1_0_80000|3_0_2000")
task("挑战武神塔第14层", 15, {14}, 1, "FieldBuild_battle_tower", 0, 0, "21_64000202_1|3_0_2000")
task("研究计策20次", 7, {}, 20, "FieldBuild_Science_study", 25, 3, "21_66000003_3|3_0_2000")
task("通过剧情副本3-7", 2, {307}, 1, "FieldBuild_story_103", 0, 0, "21_64000001_6|3_0_2500")

nextChapter()  -- 7: conquest of Shu
task("仓库升到12级", 1, {1301}, 12, "FieldBuild_depot_levelup", 20, 1, "1_0_100000|3_0_3000")
task("任意武将升到40级", 4, {}, 40, "Function_warrior_main", 0, 0, "21_64000103_2|3_0_3000")
task("挑战竞技场30次", 13, {}, 30, "FieldBuild_battle_arena", 0, 0, "21_63002901_30|3_0_3000")
task("势力捐献20次", 14, {}, 20, "Function_guild_donate", 0, 0, "31_0_500|3_0_3000")
task("通过剧情副本3-10", 2, {310}, 1, "FieldBuild_story_103", 0, 0, "21_64000001_7|3_0_4000")

nextChapter()  -- 8: fight for Hanzhong
task("骑兵营升到13级", 1, {1306}, 13, "FieldBuild_camp_rider_levelup", 23, 1, "1_0_120000|3_0_4000")
task("要塞升到12级", 1, {1309}, 12, "FieldBuild_yaosai_main", 27, 1, "13_0_80000|3_0_4000")
task("挑战武神塔第20层", 15, {20}, 1, "FieldBuild_battle_tower", 0, 0, "21_64000203_2|3_0_4000")
task("宴请武将30次", 3, {}, 30, "FieldBuild_draw_main", 0, 0, "21_63000101_2|3_0_4000")
task("通过剧情副本4-5", 2, {405}, 1, "FieldBuild_story_104", 0, 0, "21_64000001_8|3_0_5000")

nextChapter()  -- 9: the three kingdoms
task("计策府升到14级", 1, {1308}, 14, "FieldBuild_Science_levelup", 25, 1, "1_0_150000|3_0_5000")
task("研究计策40次", 7, {}, 40, "FieldBuild_Science_study", 25, 3, "21_66000003_5|3_0_5000")
task("清剿100支匪寇", 11, {}, 100, "BigMap_banditslist", 0, 0, "21_63000201_10|3_0_5000")
task("任意武将升到50级", 4, {}, 50, "Function_warrior_main", 0, 0, "21_64000103_5|3_0_5000")
task("通过剧情副本4-10", 2, {410}, 1, "FieldBuild_story_104", 0, 0, "21_64000001_10|3_0_6000")
