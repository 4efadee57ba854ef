-- Each row contains awards for players who have fought the boss of their clan, by their rank in damage.
-- Id: level of the boss * 10 + number. 23 is the third range of ranks for boss 2.
-- BOSSLevel: level of the boss (ConfigCityBOSS).
-- AwardType, RankMin: players only see rows with AwardType 1 and RankMin 1, 2, 3 or 11.
-- Award, KillAward: when the boss is defeated, the player gets both. Only Award depends on the rank.
ConfigBossRank = {}
local ranks = {{1, 1}, {2, 2}, {3, 10}, {11, 999}}
for level = 1, 3 do
  for place = 1, #ranks do
    local id, share = level * 10 + place, level * (5 - place)
    ConfigBossRank[id .. ""] = {
      Id = id, BOSSLevel = level, AwardType = 1, RankMin = ranks[place][1], RankMax = ranks[place][2],
      Award = "31_0_" .. 100 * share .. "|20_0_" .. 50 * share .. "|21_64000502_" .. share,
      KillAward = "1_0_" .. 20000 * level .. "|21_64000103_" .. level .. "|21_64000503_1|21_64000511_2|21_64000512_1",
    }
  end
end
