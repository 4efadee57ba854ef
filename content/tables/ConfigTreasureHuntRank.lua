-- Each row contains daily awards for players, by the time that their armies have held treasures.
ConfigTreasureHuntRank = {
  ["1"] = {Id = 1, RankMin = 1, RankMax = 1, Award = "20_0_1000|21_63000101_3|21_64000103_2"},
  ["2"] = {Id = 2, RankMin = 2, RankMax = 3, Award = "20_0_600|21_63000101_2|21_64000103_1"},
  ["3"] = {Id = 3, RankMin = 4, RankMax = 10, Award = "20_0_300|21_63000101_1"},
  ["4"] = {Id = 4, RankMin = 11, RankMax = 50, Award = "20_0_100"},
}
