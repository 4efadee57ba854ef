-- Each row is an award for players who have bought the growth fund. They can claim it when their lord reaches `Level`.
ConfigFund = {}
local levels = {1, 10, 20, 30, 40, 50, 60}
for id = 1, #levels do
  ConfigFund[id .. ""] = {Id = id, Level = levels[id], Reward = "2_0_" .. 300 * id .. "|1_0_" .. 20000 * id}
end
