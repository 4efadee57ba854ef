-- Each row is a chest of the royal city contest.
-- Id: victories that the player needs to open it.
ConfigKingCityAward = {}
for wins = 1, 6 do ConfigKingCityAward[wins .. ""] = {Id = wins, Award = "1_0_" .. 10000 * wins .. "|21_64000102_" .. wins} end
