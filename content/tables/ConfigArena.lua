-- What the arena's ranks bring: a fight, each day, each week.
ConfigArena = {}
local lasts = {1, 3, 10, 50, 200, 500}
for id = 1, #lasts do
  local worth = #lasts + 1 - id
  ConfigArena[id .. ""] = {
    Id = id, IntervalMin = (lasts[id - 1] or 0) + 1, IntervalMax = lasts[id], WinAward = "30_0_" .. 10 * worth .. "|1_0_2000", DefeatAward = "30_0_5",
    DayAward = "30_0_" .. 100 * worth, WeekAward = "2_0_" .. 50 * worth .. "|21_63000101_1",
  }
end
