-- What the first recharge brings: Guan Yu, and more. Zhao Yun has come to every lord on his first day.
ConfigFirstRecharge = {
  ["1"] = {Id = 1, Price = 1200, Warrior = "22_3102_1", Reward = "22_3102_1|21_63000101_2|21_64000102_5|1_0_50000"},
}
