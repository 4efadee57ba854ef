-- Each row is an award for which players exchange tokens of the season's contest for cities.
-- ItemCost, Number: the token, and how many of them the award costs.
ConfigSeasonAttackCity = {
  ["1"] = {Id = 1, Name = "求贤礼", ItemCost = 63000501, Number = 10, Award = "21_63000101_2"},   -- tickets for random generals
  ["2"] = {Id = 2, Name = "兵书礼", ItemCost = 63000501, Number = 30, Award = "21_64000103_3"},   -- books with experience for generals
  ["3"] = {Id = 3, Name = "名将礼", ItemCost = 63000501, Number = 100, Award = "21_62003102_30"}, -- souls of Guan Yu
}
