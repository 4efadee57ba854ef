-- Each row contains awards of the Chang'an event for players, by their rank in their country.
-- type: must be 1, otherwise the row is ignored.
ConfigBankCountryPR = {}

local ranks = {{1, 1}, {2, 3}, {4, 20}}
for id = 1, #ranks do
  ConfigBankCountryPR[id .. ""] = {Id = id, type = 1, RankMin = ranks[id][1], RankMax = ranks[id][2], Award = "2_0_" .. 600 // id .. "|21_63000101_" .. 4 - id}
end
