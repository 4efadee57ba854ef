-- What a treasure of each grade brings, from a lord's level on.
ConfigTreasureHuntAward = {}
local books = {64000103, 64000102, 64000101}
for grade = 1, 3 do
  for step = 1, 2 do
    local id, times = grade * 10 + step, (4 - grade) * step
    ConfigTreasureHuntAward[id .. ""] = {
      Id = id, TreasureHuntLevel = grade, LevelMin = step == 1 and 1 or 30,
      AwardShow = "20_0_" .. 50 * times .. "|1_0_" .. 5000 * times .. "|21_" .. books[grade] .. "_" .. step .. "|21_65000001_" .. 2 * times,
    }
  end
end
