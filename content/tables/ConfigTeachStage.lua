-- The only row is the practice siege, in which players learn how to besiege a city.
-- PlayerWarrior: generals that the player leads in this battle, joined by "|". "0_3102" = general 3102 at position 0. From
--   position 6 on, they are reserves.
-- Battleforce: power of each of these generals.
-- Stage: the battle (ConfigStage).
-- StoryBefore: conversation before the battle (ConfigStory). "0" = none.
-- StoryBattle, TipsBattle, BattleVoice: explanations, tips and sounds, joined by "|".
local function sevenKeys(key)
  local keys = key .. 1
  for number = 2, 7 do keys = keys .. "|" .. key .. number end
  return keys
end
ConfigTeachStage = {
  ["1"] = {
    Id = 1, PlayerWarrior = "0_3102|1_3103|2_3104|4_3106|6_3105", Battleforce = 3000, Stage = 9000, StoryBefore = "0",
    StoryBattle = sevenKeys("BattleGuide_talk"), TipsBattle = sevenKeys("BattleGuide_tip"), BattleVoice = "0|0|0|0|0|0|0",
  },
}
