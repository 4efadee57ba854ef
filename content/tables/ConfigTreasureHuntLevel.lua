-- Each row is a level of treasures on the exile maps. Level 1 is the best. The game only knows these three.
-- Battleforce: power that an army needs to defeat the guards.
-- DefenderNum: maximum number of armies at the treasure.
ConfigTreasureHuntLevel = {}
local names = {"高级龙脉", "中级龙脉", "低级龙脉"}  -- great, medium and small treasure
for level = 1, #names do
  ConfigTreasureHuntLevel[level .. ""] = {
    TreasureHuntLevel = level, Quality = 7 - level, Name = names[level], Resource = "hunt_treasure_" .. level, DefenderNum = 6 - level,
    Battleforce = 1000 * (4 - level) * (4 - level), StageId = 854 - level, StageIcon = "head_soldier",
  }
end
