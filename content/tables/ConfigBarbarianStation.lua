-- Each row is a battle against barbarians. The player must win it `TotalProgress` times to unlock the next one.
-- Id: 1600 + people (ConfigBarbarianSection) * 10 + difficulty. 1612 is the second battle against the first people.
-- Preposition: battle that must be completed first. It must be in the previous row. "0" = none.
-- Cost, WinCost: an attempt costs `Cost` stamina, and a victory costs `WinCost` in addition.
-- AwardShow: possible awards, as usual. The chest after the last required victory contains all of them.
-- Recommend: recommended generals in each season. "3101_3102|3001" = 3101 and 3102 in the first season, 3001 in the second.
ConfigBarbarianStation = {}
for section = 1, 3 do
  for difficulty = 1, 3 do
    local id, guaranteed = 1600 + section * 10 + difficulty, "1_0_" .. 5000 * difficulty
    ConfigBarbarianStation[id .. ""] = {
      Id = id, Section = section, Difficulty = difficulty, Preposition = difficulty > 1 and id - 1 .. "" or "0", StageId = id, Cost = 2, WinCost = 8,
      EnemyDesc = "Barbarian_enemy_" .. section, TotalProgress = 1 + difficulty, Recommend = "3102_3106_3008|3002_3204_3107|3104_3006_3202|3203_3103_3007",
      NecessaryAward = guaranteed, AwardShow = guaranteed .. "|21_" .. 65000101 + difficulty .. "_3|21_64000102_1",
    }
  end
end
