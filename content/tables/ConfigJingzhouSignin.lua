-- What the first, second ... day of signing in brings.
ConfigJingzhouSignin = {}
for day = 1, 7 do ConfigJingzhouSignin[day .. ""] = {Id = day, Order = day, Award = "300_0_" .. 40 + 10 * day .. "|1_0_" .. 2000 * day} end
