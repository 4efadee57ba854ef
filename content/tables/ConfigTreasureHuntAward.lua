-- Each row contains awards for conquering a treasure on an exile map.
-- Id: TreasureHuntLevel * 10 + number. 22 is the second row for treasures of level 2.
-- LevelMin: lord's level from which on the player gets this award. The highest one that he has reached counts.
-- AwardShow: awards. The player gets all of them.
ConfigTreasureHuntAward = {}
local books = {64000103, 64000102, 64000101}
for level = 1, 3 do
  for number = 1, 2 do
    local id, factor = level * 10 + number, (4 - level) * number
    ConfigTreasureHuntAward[id .. ""] = {
      Id = id, TreasureHuntLevel = level, LevelMin = number == 1 and 1 or 30,
      AwardShow = "20_0_" .. 50 * factor .. "|1_0_" .. 5000 * factor .. "|21_" .. books[level] .. "_" .. number .. "|21_65000001_" .. 2 * factor,
    }
  end
end
