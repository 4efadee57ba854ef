-- Each row is a gift bag that players can buy every month.
-- Id: the same as the id of its product in ConfigRecharge.
-- Number: how often a player can buy it per month.
-- Price, CostPrice: price in Korean won, and a higher price that is shown as the usual one. The real price is in
--   ConfigRecharge.
ConfigGiftbagMonthly = {}
local function bag(id, name, number, price, reward)
  ConfigGiftbagMonthly[id .. ""] = {Id = id, Name = name, Number = number, Price = price, CostPrice = 3 * price, Reward = reward}
end
bag(501, "屯田礼包", 5, 5500, "2_0_300|21_66000123_1|21_66000133_1|21_66000143_1")                   -- resources
bag(502, "兵法礼包", 3, 11000, "2_0_620|21_64000103_3|21_64000201_5|21_64000202_5")                  -- books with experience for generals
bag(503, "求贤礼包", 3, 22000, "2_0_1250|21_63000101_10|21_62003102_10")                             -- tickets for random generals
bag(504, "神兵礼包", 2, 33000, "2_0_1900|21_65000004_10|21_64000401_5|21_64000402_5")                -- materials for the workshop
bag(505, "霸业礼包", 1, 55000, "2_0_3250|21_62003001_30|21_63000101_10|21_66000004_5|21_66000113_3")  -- a little of everything
