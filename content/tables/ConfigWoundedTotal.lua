-- Each row is a compensation for players when `ArmyCost` of their soldiers were wounded in a week.
-- The screen has room for five rows.
ConfigWoundedTotal = {}
local awards = {"100_0_1000", "100_0_2000|2_0_50", "100_0_3000|21_64000102_3", "100_0_4000|2_0_100", "100_0_5000|21_63000101_3"}
for id = 1, #awards do ConfigWoundedTotal[id .. ""] = {Id = id, ArmyCost = 4000 * id, Award = awards[id]} end
