-- Each row is a military affair: a task on which the player sends generals for some time.
-- Type: 1 = daily, 2 = weekly.
-- AffairsLevel: lord's level that the affair requires. Players see it as the affair's level.
-- Quality: 1 = normal, 2 = good, 3 = rare, 4 or higher = epic.
-- NumNeed: number of generals to send.
-- Time, MinTime: normal and shortest duration, in seconds. Good generals shorten the affair.
-- WarriorExp: experience for each general.
-- AwardShow: awards. The player gets all of them.
ConfigAffairs = {}
local function affair(id, kind, level, quality, name, desc, icon, picture, generals, minutes, exp, awards)
  ConfigAffairs[id .. ""] = {
    Id = id, Type = kind, AffairsLevel = level, Quality = quality, Name = name, Desc = desc, Icon = icon, BigIcon = picture, NumNeed = generals,
    Time = minutes * 60, MinTime = minutes * 15, WarriorExp = exp, AwardShow = awards,
  }
end
affair(1, 1, 1, 1, "巡视农田", "秋收在即，派人巡视农田，防备流民滋扰。", "icon_food", "station_view_1", 1, 30, 100, "15_0_5000|5_0_10")              -- guard the fields
affair(2, 1, 1, 1, "押运木材", "护送木材回城，提防山贼劫掠。", "icon_wood", "station_view_2", 2, 60, 200, "11_0_8000|5_0_15")                     -- transport wood
affair(3, 1, 5, 2, "整顿军械", "清点库中军械，修补残损兵甲。", "icon_iron", "station_view_1", 2, 90, 400, "13_0_8000|5_0_20")         -- repair weapons
affair(4, 1, 10, 3, "联络乡绅", "拜访各地乡绅，筹措军资。", "icon_silver", "station_view_2", 3, 180, 800, "1_0_50000|5_0_40")                    -- raise money
affair(5, 1, 15, 4, "探查敌情", "深入敌境，探明虚实。", "icon_horn", "station_view_1", 3, 240, 1500, "21_64000103_1|5_0_60")                      -- scout the enemy
affair(6, 1, 20, 4, "护送使节", "出使邻国，往返千里，不容有失。", "icon_gold", "station_view_2", 3, 300, 2500, "2_0_50|5_0_80")                        -- escort an envoy
affair(7, 1, 25, 5, "督造战船", "沿江伐木造船，以备水战。", "icon_wood", "station_view_4", 4, 360, 4000, "11_0_80000|21_65000004_3|5_0_100")             -- build warships
affair(8, 1, 30, 5, "招抚山越", "深山部族骁勇善战，恩威并施，可为我用。", "icon_troops", "station_view_3", 4, 420, 6000, "20_0_100|21_64000103_2|5_0_120")  -- win over the hill tribes
affair(9, 1, 35, 6, "镇守边关", "胡骑屡犯边塞，遣良将坐镇。", "icon_flag", "station_view_3", 5, 480, 9000, "21_63000101_1|5_0_150")                      -- hold the frontier
affair(101, 2, 10, 4, "剿灭黄巾余党", "黄巾余党啸聚山林，需遣良将合力清剿。", "icon_flag", "station_view_2", 4, 480, 5000, "2_0_100|21_63000101_1|5_0_200")  -- defeat the last Yellow Turbans
