-- The three grades of treasures, the best first. Their guards are those of the resource points.
ConfigTreasureHuntLevel = {}
local names = {"高级龙脉", "中级龙脉", "低级龙脉"}  -- great, middle and lesser dragon veins
for level = 1, #names do
  ConfigTreasureHuntLevel[level .. ""] = {
    TreasureHuntLevel = level, Quality = 7 - level, Name = names[level], Resource = "hunt_treasure_" .. level, DefenderNum = 6 - level,
    Battleforce = 1000 * (4 - level) * (4 - level), StageId = 854 - level, StageIcon = "head_soldier",
  }
end
