-- Each row is a compensation for players when `ArmyCost` of their soldiers were wounded in a day.
ConfigWoundedDaily = {
  ["1"] = {Id = 1, ArmyCost = 1000, Award = "15_0_10000|21_66000001_2"},
  ["2"] = {Id = 2, ArmyCost = 3000, Award = "15_0_30000|21_66000002_2"},
  ["3"] = {Id = 3, ArmyCost = 6000, Award = "15_0_60000|21_66000003_1|2_0_20"},
  ["4"] = {Id = 4, ArmyCost = 10000, Award = "15_0_100000|21_66000003_2|2_0_50"},
}
