-- Five days, each with a bag for recharging so many won (Consume), and the bag for all of them (Type 2).
ConfigLimitRechargeDaily = {
  ["6"] = {Id = 6, Type = 2, Reward = "22_3002_1|21_64000103_5|2_0_500"},
}
for day = 1, 5 do
  ConfigLimitRechargeDaily[day .. ""] = {Id = day, Type = 1, Consume = 1200,
    Reward = "21_6400020" .. (day - 1) % 4 + 1 .. "_" .. day + 1 .. "|21_66000002_" .. 2 * day .. "|15_0_" .. 10000 * day}
end
