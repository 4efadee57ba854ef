-- Each row is a chest that the player can open when he has earned `TotalScore` activity points in a day (ConfigDailyTask).
ConfigDailyTaskReward = {
  ["1"] = {Id = 1, TotalScore = 20, Award = "1_0_5000|15_0_5000"}, ["2"] = {Id = 2, TotalScore = 40, Award = "21_64000101_5|22_1001_1"},
  ["3"] = {Id = 3, TotalScore = 60, Award = "21_64000001_1"}, ["4"] = {Id = 4, TotalScore = 80, Award = "21_66000003_1|22_1002_1"}, ["5"] = {Id = 5, TotalScore = 100, Award = "2_0_50|21_63000101_1"},
}
