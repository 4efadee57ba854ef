-- What the tokens of the season's contest for cities are exchanged for.
ConfigSeasonAttackCity = {
  ["1"] = {Id = 1, Name = "求贤礼", ItemCost = 63000501, Number = 10, Award = "21_63000101_2"},   -- calls for generals
  ["2"] = {Id = 2, Name = "兵书礼", ItemCost = 63000501, Number = 30, Award = "21_64000103_3"},   -- books
  ["3"] = {Id = 3, Name = "名将礼", ItemCost = 63000501, Number = 100, Award = "21_62003102_30"}, -- a famous general
}
