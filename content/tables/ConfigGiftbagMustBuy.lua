-- Each row is a gift bag that players can buy only a few times.
-- Id: the same as the id of its product in ConfigRecharge, which contains the price.
-- Number: how often a player can buy it.
-- Not used: Price.
ConfigGiftbagMustBuy = {
  ["701"] = {Id = 701, Name = "起兵礼包", Number = 1, Price = 1200, Reward = "2_0_120|21_63000101_1|21_66000112_1|21_64000301_3"},
  ["702"] = {Id = 702, Name = "营造礼包", Number = 3, Price = 5500, Reward = "2_0_300|21_66000003_5|21_66000132_2|21_66000142_2"},
  ["703"] = {Id = 703, Name = "名将礼包", Number = 2, Price = 11000, Reward = "2_0_620|21_62003002_15|21_64000103_2"},
  ["704"] = {Id = 704, Name = "锻造礼包", Number = 3, Price = 22000, Reward = "2_0_1250|21_65000003_20|21_65000103_20|21_64000401_3"},
}
