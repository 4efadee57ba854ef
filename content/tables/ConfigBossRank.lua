-- What a clan's boss brings: by the rank in harm done, and to all who fought when it falls.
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
