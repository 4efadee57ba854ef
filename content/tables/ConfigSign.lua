-- Each row is the award for one daily sign-in. After the last row, the list begins again.
-- Id: number of the day.
-- NeedVip: from this VIP level on, the award is multiplied by VipMultiple. 0 = never.
-- VipShow: text about this on the award, such as "双倍" (double). "0" = none.
ConfigSign = {}
local gifts = {"1_0_10000", "21_64000101_5", "15_0_10000", "21_65000001_10", "2_0_50"}
for day = 1, 30 do
  local double = day % 5 == 0
  ConfigSign[day .. ""] = {Id = day, Award = day == 30 and "22_3204_1" or gifts[(day - 1) % 5 + 1], NeedVip = double and day // 5 or 0, VipShow = double and "双倍" or "0", VipMultiple = double and 2 or 1}
end
