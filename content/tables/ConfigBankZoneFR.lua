-- Each row contains awards of the Chang'an event for members of a clan, by the clan's rank in its war zone.
-- type: must be 1, otherwise the row is ignored.
ConfigBankZoneFR = {}

local ranks = {{1, 1}, {2, 2}, {3, 3}, {4, 10}}
for id = 1, #ranks do
  ConfigBankZoneFR[id .. ""] = {Id = id, type = 1, RankMin = ranks[id][1], RankMax = ranks[id][2], Award = "20_0_" .. 1200 // id .. "|1_0_" .. 120000 // id}
end
