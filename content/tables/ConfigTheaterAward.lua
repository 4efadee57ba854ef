-- Each row contains awards for players by their rank in the drill hall, where players fight each other.
-- AwardDay, AwardWeek: daily and weekly awards.
ConfigTheaterAward = {}
local lastRanks = {1, 3, 10, 50, 100}
for id = 1, #lastRanks do
  local worth = #lastRanks + 1 - id
  ConfigTheaterAward[id .. ""] = {
    Id = id, RankMin = (lastRanks[id - 1] or 0) + 1, RankMax = lastRanks[id], AwardDay = "20_0_" .. 100 * worth, AwardWeek = "21_63000101_" .. worth,
  }
end
