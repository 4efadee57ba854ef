-- Each row is a gift bag that players can buy every day. The last row must be the free one, with `Number` 1.
-- Id: the same as the id of its product in ConfigRecharge.
-- Number: how often a player can get it per day.
-- Price: price in Korean won. The real price is in ConfigRecharge.
ConfigGiftbagDaily = {
  ["801"] = {Id = 801, Name = "每日小礼", Desc = "GiftDaily_801", Number = 3, Price = 1200, Reward = "2_0_60|21_66000002_2|21_64000301_1"},
  ["802"] = {Id = 802, Name = "每日好礼", Desc = "GiftDaily_802", Number = 2, Price = 3300, Reward = "2_0_180|21_64000102_3|21_66000112_1"},
  ["803"] = {Id = 803, Name = "每日豪礼", Desc = "GiftDaily_803", Number = 1, Price = 5500, Reward = "2_0_300|21_63000101_2|21_66000003_2"},
  ["804"] = {Id = 804, Name = "每日宝箱", Desc = "GiftDaily_804", Number = 1, Reward = "2_0_10|1_0_5000"},
}
