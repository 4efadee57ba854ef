-- Each row is a daily task. ConfigTask explains the other columns.
-- Award: every award contains 41_0_10: 10 activity points, which open the chests of ConfigDailyTaskReward.
ConfigDailyTask = {}
local count = 0
local function task(name, icon, level, action, times, jump, place, award)
  count = count + 1
  ConfigDailyTask[count .. ""] = {
    Id = count, Name = name, Desc = name .. times .. "次", OpenLevel = level, TaskAction = action, TaskTargets = {}, TaskArgs = times, Jump = jump,
    Award = award .. "|41_0_10", Skip = place, GuidePlace = 0, Icon = icon,
  }
end
task("收取资源", "icon_silver", 1, 6, 3, "Function_map_land", 1, "1_0_3000")                 -- collect resources
task("通过剧情副本", "icon_flag", 1, 2, 5, "FieldBuild_story", 0, "21_64000101_2")           -- win battles of the story
task("升级建筑", "icon_buff_build", 2, 1, 2, "Function_map_land", 1, "11_0_3000")            -- upgrade buildings
task("募兵", "icon_troops", 2, 5, 1, "FieldBuild_camp_saber_fuction", 22, "15_0_3000")       -- recruit soldiers
task("宴请武将", "icon_ticket_draw", 3, 3, 1, "FieldBuild_draw_main", 0, "1_0_3000")         -- buy a random general
task("赠送好友体力", "icon_stamina", 5, 12, 3, "Function_friend_main", 0, "8_0_5")           -- send stamina to friends
task("清剿匪寇", "icon_ticket_bandits", 7, 11, 3, "BigMap_banditslist", 0, "21_65000001_5")  -- defeat bandits
task("挑战竞技场", "icon_arena_ticket", 8, 13, 3, "FieldBuild_battle_arena", 0, "2_0_10")    -- fight in the arena
task("势力捐献", "icon_contribution", 8, 14, 1, "Function_guild_donate", 0, "31_0_50")       -- donate to the clan
task("挑战武神塔", "icon_tower_order", 10, 15, 1, "FieldBuild_battle_tower", 0, "61_0_20")   -- fight in the tower
