-- Each row contains awards for members of clans at the end of a season, by the clan's rank.
ConfigSeasonRankGuild = {
  ["1"] = {Id = 1, RankMin = 1, RankMax = 1, Award = "2_0_2000|21_63000101_10|21_64000103_6"},
  ["2"] = {Id = 2, RankMin = 2, RankMax = 3, Award = "2_0_1200|21_63000101_6|21_64000103_4"},
  ["3"] = {Id = 3, RankMin = 4, RankMax = 10, Award = "2_0_600|21_63000101_4"},
  ["4"] = {Id = 4, RankMin = 11, RankMax = 100, Award = "2_0_200"},
}
