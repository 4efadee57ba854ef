-- Each row is a chest for all players of a country. They can open it when they have together done `TotalDmg` damage in the
-- Chang'an event.
-- Difficulty: difficulty of the event. The server chooses it, and only chests with this difficulty are shown.
ConfigBankTotalDmg = {}

local damages = {100000, 300000, 600000, 1000000, 1500000}
for id = 1, #damages do
  ConfigBankTotalDmg[id .. ""] = {Id = id, Difficulty = 1, TotalDmg = damages[id], Award = "20_0_" .. 50 * id .. "|21_65000002_" .. 2 * id}
end
