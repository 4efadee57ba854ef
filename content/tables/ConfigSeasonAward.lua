-- Each row is an award that players can claim in one period of a season.
-- Id: SeasonPeriod * 100 + number. 302 is the second award in autumn.
-- SeasonPeriod: 1 = spring, 2 = summer, 3 = autumn, 4 = winter.
-- Score: points that the player needs in this period. Not in summer.
-- ExchangeCost, ExchangeNum: only in summer: price, written like an award, and how often players can get the award.
-- Not used: Type, Oder.
ConfigSeasonAward = {}
local awards = {"1_0_20000|21_63000501_10", "21_64000102_3|21_63000502_10|21_63000503_5", "2_0_100|21_63000501_20", "21_63000101_3|2_0_200", "21_62003204_10|2_0_300"}
local scores = {100, 500, 1000, 1500, 3000}
for period = 1, 4 do
  for step = 1, period == 2 and 0 or #awards do
    local id = period * 100 + step
    ConfigSeasonAward[id .. ""] = {Id = id, SeasonPeriod = period, Oder = step, Type = 1, Score = scores[step], Award = awards[step]}
  end
end

local function summerAward(id, times, cost, award)
  ConfigSeasonAward[id .. ""] = {Id = id, SeasonPeriod = 2, Oder = id, Type = 2, ExchangeNum = times, ExchangeCost = cost, Award = award}
end
summerAward(201, 10, "21_63000502_2", "21_64000102_2")
summerAward(202, 5, "21_63000502_5|21_63000503_2", "21_63000101_1")
summerAward(203, 1, "21_63000502_20|21_63000503_10", "21_62003301_10|2_0_200")
