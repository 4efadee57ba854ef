-- A lord's own awards in each period: for points, but in summer for the items of constant 509. Spring gives some of those.
ConfigSeasonAward = {}
local steps = {"1_0_20000|21_63000501_10", "21_64000102_3|21_63000502_10|21_63000503_5", "2_0_100|21_63000501_20", "21_63000101_3|2_0_200", "21_62003204_10|2_0_300"}
local scores = {100, 500, 1000, 1500, 3000}
for period = 1, 4 do
  for step = 1, period == 2 and 0 or #steps do
    local id = period * 100 + step
    ConfigSeasonAward[id .. ""] = {Id = id, SeasonPeriod = period, Oder = step, Type = 1, Score = scores[step], Award = steps[step]}
  end
end

local function exchange(id, times, cost, award)
  ConfigSeasonAward[id .. ""] = {Id = id, SeasonPeriod = 2, Oder = id, Type = 2, ExchangeNum = times, ExchangeCost = cost, Award = award}
end
exchange(201, 10, "21_63000502_2", "21_64000102_2")
exchange(202, 5, "21_63000502_5|21_63000503_2", "21_63000101_1")
exchange(203, 1, "21_63000502_20|21_63000503_10", "21_62003301_10|2_0_200")
