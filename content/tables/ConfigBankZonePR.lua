-- Each row contains awards of the Chang'an event for players, by their rank in their war zone.
-- type: must be 1, otherwise the row is ignored.
ConfigBankZonePR = {}

local ranks = {{1, 1}, {2, 2}, {3, 3}, {4, 10}, {11, 50}}
for id = 1, #ranks do
  ConfigBankZonePR[id .. ""] = {Id = id, type = 1, RankMin = ranks[id][1], RankMax = ranks[id][2], Award = "2_0_" .. 300 // id .. "|21_64000102_" .. 6 - id}
end
