-- The month's bags; the store sells them. CostPrice: what they would cost otherwise.
ConfigGiftbagMonthly = {}
local function bag(id, name, number, price, reward)
  ConfigGiftbagMonthly[id .. ""] = {Id = id, Name = name, Number = number, Price = price, CostPrice = 3 * price, Reward = reward}
end
bag(501, "屯田礼包", 5, 5500, "2_0_300|21_66000123_1|21_66000133_1|21_66000143_1")                   -- supplies
bag(502, "兵法礼包", 3, 11000, "2_0_620|21_64000103_3|21_64000201_5|21_64000202_5")                  -- books
bag(503, "求贤礼包", 3, 22000, "2_0_1250|21_63000101_10|21_62003102_10")                             -- calls for generals
bag(504, "神兵礼包", 2, 33000, "2_0_1900|21_65000004_10|21_64000401_5|21_64000402_5")                -- the smithy
bag(505, "霸业礼包", 1, 55000, "2_0_3250|21_62003001_30|21_63000101_10|21_66000004_5|21_66000113_3")  -- everything
