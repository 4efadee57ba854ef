-- Each row is an award for all payments since the player created his lord.
-- Price: sum that he must have paid in total, in Korean won.
ConfigRechargeGift = {}
local sums = {5500, 22000, 55000, 165000, 550000}
for id = 1, #sums do
  ConfigRechargeGift[id .. ""] = {Id = id, Price = sums[id],
    Reward = "21_62003102_" .. 5 * id .. "|21_63000101_" .. 2 * id .. "|21_64000103_" .. id .. "|1_0_" .. 100000 * id}
end
