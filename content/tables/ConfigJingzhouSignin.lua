-- Each row is an award for signing in to the Jingzhou event.
-- Id: 1 for the first day with a sign-in, 2 for the second, and so on.
-- Not used: Order.
ConfigJingzhouSignin = {}
for day = 1, 7 do ConfigJingzhouSignin[day .. ""] = {Id = day, Order = day, Award = "300_0_" .. 40 + 10 * day .. "|1_0_" .. 2000 * day} end
