-- Each row is a chest of the drill hall.
-- Id: victories in one day that the player needs to open it.
ConfigTheaterCount = {
  ["1"] = {Id = 1, Award = "1_0_10000"},
  ["3"] = {Id = 3, Award = "21_64000102_2|1_0_20000"},
  ["6"] = {Id = 6, Award = "20_0_200|21_64000001_1"},
  ["10"] = {Id = 10, Award = "21_63000101_1|20_0_500"},
}
