-- Boxes for the harm that a country has done at Chang'an.
ConfigBankTotalDmg = {}

local harm = {100000, 300000, 600000, 1000000, 1500000}
for id = 1, #harm do
  ConfigBankTotalDmg[id .. ""] = {Id = id, Difficulty = 1, TotalDmg = harm[id], Award = "20_0_" .. 50 * id .. "|21_65000002_" .. 2 * id}
end
