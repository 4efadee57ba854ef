-- Each row is a gift bag. The player gets one for each day on which he pays enough, and a final one when he has got all others.
-- Type: 1 = gift bag for one day, 2 = final gift bag.
-- Consume: sum that he must pay on one day, in Korean won.
ConfigLimitRechargeDaily = {
  ["6"] = {Id = 6, Type = 2, Reward = "22_3002_1|21_64000103_5|2_0_500"},
}
for day = 1, 5 do
  ConfigLimitRechargeDaily[day .. ""] = {Id = day, Type = 1, Consume = 1200,
    Reward = "21_6400020" .. (day - 1) % 4 + 1 .. "_" .. day + 1 .. "|21_66000002_" .. 2 * day .. "|15_0_" .. 10000 * day}
end
