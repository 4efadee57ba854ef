-- Each row is a chest that players can open when their country has done `TotalDmg` damage in the Chang'an event.
-- Difficulty: the server chooses a difficulty for each event. Players only see the chests of this difficulty.
--   The screen has room for five chests.
ConfigBankTotalDmg = {}

local damages = {100000, 300000, 600000, 1000000, 1500000}
for id = 1, #damages do
  ConfigBankTotalDmg[id .. ""] = {Id = id, Difficulty = 1, TotalDmg = damages[id], Award = "20_0_" .. 50 * id .. "|21_65000002_" .. 2 * id}
end
