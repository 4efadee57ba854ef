-- The siege for practice: the generals who are lent to the player, by position, and whom they meet.
ConfigTeachStage = {
  ["1"] = {Id = 1, PlayerWarrior = "0_3102|1_3103|2_3104|4_3105", Battleforce = 3000, Stage = 103, StoryBefore = "0"},
}
