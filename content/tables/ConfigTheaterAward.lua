-- What the ranks of the drill hall's ladder bring.
ConfigTheaterAward = {}
local lasts = {1, 3, 10, 50, 100}
for id = 1, #lasts do
  local worth = #lasts + 1 - id
  ConfigTheaterAward[id .. ""] = {
    Id = id, RankMin = (lasts[id - 1] or 0) + 1, RankMax = lasts[id], AwardDay = "20_0_" .. 100 * worth, AwardWeek = "21_63000101_" .. worth,
  }
end
