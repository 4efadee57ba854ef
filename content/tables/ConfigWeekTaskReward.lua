-- Each row is a chest that the player can open when he has earned `TotalScore` activity points in a week (ConfigDailyTask).
-- The screen has room for three rows.
ConfigWeekTaskReward = {
  ["1"] = {Id = 1, TotalScore = 300, Award = "21_64000102_5|1_0_50000|22_1003_1"}, ["2"] = {Id = 2, TotalScore = 600, Award = "2_0_200|21_63000101_3|22_1005_1"},
}
