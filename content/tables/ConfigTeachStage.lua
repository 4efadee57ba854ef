-- The siege for practice: the generals who are lent to the player, by position (6 is the reserve), whom they meet, and the words of
-- the tutorial.
local function seven(key)
  local keys = key .. 1
  for number = 2, 7 do keys = keys .. "|" .. key .. number end
  return keys
end
ConfigTeachStage = {
  ["1"] = {
    Id = 1, PlayerWarrior = "0_3102|1_3103|2_3104|4_3106|6_3105", Battleforce = 3000, Stage = 9000, StoryBefore = "0",
    StoryBattle = seven("BattleGuide_talk"), TipsBattle = seven("BattleGuide_tip"), BattleVoice = "0|0|0|0|0|0|0",
  },
}
