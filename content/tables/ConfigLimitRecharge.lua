-- Each row is an award for payments while this offer lasts.
-- Price: sum that a player must have paid in total, in Korean won.
ConfigLimitRecharge = {}
local sums = {1200, 11000, 33000, 66000, 110000}
for id = 1, #sums do
  ConfigLimitRecharge[id .. ""] = {Id = id, Price = sums[id],
    Reward = "21_62003105_" .. 3 * id .. "|21_6500000" .. id .. "_10|21_66000003_" .. id .. "|20_0_" .. 100 * id}
end
