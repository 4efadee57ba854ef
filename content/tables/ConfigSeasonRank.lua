-- Each row contains awards for players at the end of a season, by their rank.
ConfigSeasonRank = {
  ["1"] = {Id = 1, RankMin = 1, RankMax = 1, Award = "2_0_3000|21_63000101_15|21_64000103_9"},
  ["2"] = {Id = 2, RankMin = 2, RankMax = 3, Award = "2_0_1800|21_63000101_9|21_64000103_6"},
  ["3"] = {Id = 3, RankMin = 4, RankMax = 10, Award = "2_0_900|21_63000101_6"},
  ["4"] = {Id = 4, RankMin = 11, RankMax = 100, Award = "2_0_300"},
}
