-- Each row is a battle of a challenge.
-- Id: 1500 + challenge * 10 + difficulty. 1523 is the third battle of challenge 2.
-- Preposition: 0 = the battle is open from the beginning; otherwise the player must first win the battle in the previous row.
-- AwardType: 1 = only the damage counts, and the battle is always won; 2 = the player must defeat the enemies.
-- NecessaryAward1: awards for each victory.
ConfigChallengeStation = {}
local guaranteed = {
  function(difficulty) return "1_0_" .. 20000 * difficulty end,
  function(difficulty) return "21_64000102_" .. difficulty end,
  function(difficulty) return "21_" .. 65000000 + difficulty .. "_5" end,
}
for section = 1, #guaranteed do
  for difficulty = 1, 5 do
    local id, award = 1500 + section * 10 + difficulty, guaranteed[section](difficulty)
    ConfigChallengeStation[id .. ""] = {
      Id = id, Preposition = difficulty > 1 and id - 1 or 0, Difficulty = difficulty, OpenLevel = 4 + 8 * difficulty, StageId = id, AwardType = 2,
      EnemyDesc = "Challenge_enemy_" .. section, RecommendDesc = "Challenge_advice_" .. section,
      NecessaryAward1 = award, AwardShow = award .. "|21_64000101_2|21_63002901_2",
    }
  end
end
