-- Each is fought as the stage of its id until its progress is full.
ConfigBarbarianStation = {}
for section = 1, 3 do
  for difficulty = 1, 3 do
    local id, sure = 1600 + section * 10 + difficulty, "1_0_" .. 5000 * difficulty
    ConfigBarbarianStation[id .. ""] = {
      Id = id, Section = section, Difficulty = difficulty, Preposition = difficulty > 1 and id - 1 .. "" or "0", StageId = id, Cost = 2, WinCost = 8,
      EnemyDesc = "Barbarian_enemy_" .. section, TotalProgress = 1 + difficulty, Recommend = "3102_3106_3008|3002_3204_3107|3104_3006_3202|3203_3103_3007",
      NecessaryAward = sure, AwardShow = sure .. "|21_" .. 65000101 + difficulty .. "_3|21_64000102_1",
    }
  end
end
