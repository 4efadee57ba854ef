-- Each row contains awards for players at the end of each period of a season (spring, summer, autumn, winter), by their rank.
ConfigSeasonRankCurrent = {
  ["1"] = {Id = 1, RankMin = 1, RankMax = 1, Award = "2_0_1000|21_63000101_5|21_64000103_3"},
  ["2"] = {Id = 2, RankMin = 2, RankMax = 3, Award = "2_0_600|21_63000101_3|21_64000103_2"},
  ["3"] = {Id = 3, RankMin = 4, RankMax = 10, Award = "2_0_300|21_63000101_2"},
  ["4"] = {Id = 4, RankMin = 11, RankMax = 100, Award = "2_0_100"},
}
