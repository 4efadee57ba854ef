-- Each row is a chest for all players. They can open it when `Count` players of the server have bought the growth fund.
ConfigFundGift = {}
local buyers = {100, 200, 500, 1000}
for id = 1, #buyers do
  ConfigFundGift[id .. ""] = {Id = id, Count = buyers[id], Reward = "2_0_" .. 50 * id .. "|21_63000101_" .. id}
end
