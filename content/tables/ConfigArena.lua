-- Each row contains the arena's awards for a range of ranks.
-- IntervalMin, IntervalMax: first and last rank.
-- WinAward, DefeatAward: awards after each fight.
-- DayAward, WeekAward: awards for the rank, each day and each week.
ConfigArena = {}
local lastRanks = {1, 3, 10, 50, 200, 500}
for id = 1, #lastRanks do
  local worth = #lastRanks + 1 - id
  ConfigArena[id .. ""] = {
    Id = id, IntervalMin = (lastRanks[id - 1] or 0) + 1, IntervalMax = lastRanks[id], WinAward = "30_0_" .. 10 * worth .. "|1_0_2000", DefeatAward = "30_0_5",
    DayAward = "30_0_" .. 100 * worth, WeekAward = "2_0_" .. 50 * worth .. "|21_63000101_1",
  }
end
