-- Each row is a chest that the player can open when he has bought `TotalScore` random generals.
-- When the player has opened all chests, the count begins again at 0.
-- The screen has room for four rows.
ConfigDrawAward = {
  ["1"] = {Id = 1, TotalScore = 10, Award = "21_64000101_10"}, ["2"] = {Id = 2, TotalScore = 30, Award = "21_64000102_5"},
  ["3"] = {Id = 3, TotalScore = 60, Award = "21_63000101_2|22_1005_1"}, ["4"] = {Id = 4, TotalScore = 100, Award = "21_63000101_5|22_1006_1"},
}
