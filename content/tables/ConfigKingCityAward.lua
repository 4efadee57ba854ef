-- Chests of the royal city's contest. The id is the number of victories.
ConfigKingCityAward = {}
for wins = 1, 6 do ConfigKingCityAward[wins .. ""] = {Id = wins, Award = "1_0_" .. 10000 * wins .. "|21_64000102_" .. wins} end
