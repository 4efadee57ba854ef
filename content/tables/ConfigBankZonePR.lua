-- Chang'an: what the players of a war zone get for their ranks.
ConfigBankZonePR = {}

local ranks = {{1, 1}, {2, 2}, {3, 3}, {4, 10}, {11, 50}}
for id = 1, #ranks do
  ConfigBankZonePR[id .. ""] = {Id = id, type = 1, RankMin = ranks[id][1], RankMax = ranks[id][2], Award = "2_0_" .. 300 // id .. "|21_64000102_" .. 6 - id}
end
