-- Each row contains awards for members of a clan, by the clan's rank in the preliminary round of the royal city contest.
-- IntervalMin, IntervalMax: first and last rank.
ConfigKingCityRankAward1 = {}

local ranks = {{1, 1}, {2, 3}, {4, 10}}
for id = 1, #ranks do
  ConfigKingCityRankAward1[id .. ""] = {
    Id = id, IntervalMin = ranks[id][1], IntervalMax = ranks[id][2], icon = "icon_chest_bronze", Quality = 6 - id,
    Award = "2_0_" .. 300 // id .. "|21_63000101_" .. 4 - id,
  }
end
