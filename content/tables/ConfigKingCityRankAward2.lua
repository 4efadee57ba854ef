-- Each row contains awards for members of a clan, by the clan's rank in the final round of the royal city contest.
-- IntervalMin, IntervalMax: first and last rank.
ConfigKingCityRankAward2 = {}

local ranks = {{1, 1}, {2, 2}, {3, 4}}
for id = 1, #ranks do
  ConfigKingCityRankAward2[id .. ""] = {
    Id = id, IntervalMin = ranks[id][1], IntervalMax = ranks[id][2], icon = "icon_chest_bronze", Quality = 7 - id,
    Award = "2_0_" .. 1200 // id .. "|21_63000101_" .. 7 - id,
  }
end
