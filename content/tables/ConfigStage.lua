-- Battles against the computer: see ConfigMonster for the enemies of the story's stages.
ConfigStage = {}

-- `general` is shown as the enemy's; `force` grows with the stage.
local function stage(id, general, enemy, level, count, scene)
  local enemies = ""
  for position = 1, count do enemies = enemies .. (position > 1 and "|" or "") .. id * 10 + position .. "_" .. position end
  ConfigStage[id .. ""] = {
    Id = id, Name = enemies, Sence = scene, StageLevel = level, Battleforce = 300 * level * count, WarriorId = general, EnemyName = enemy,
    JumpGrade = 3, EnterCd = 1000, BaseHP = 20000 * level,
  }
end

-- the story: a chapter of ten
local turbans = {3303, 3304, 3303, 3109, 3303, 3304, 3109, 3303, 3304, 3303}
for number = 1, 10 do stage(100 + number, turbans[number], number == 10 and "张角" or "黄巾军", number, number < 3 and 2 or number < 6 and 3 or 5, "battle_field") end
local tyrants = {3304, 3302, 3304, 3009, 3304, 3302, 3304, 3009, 3302, 3301}
for number = 1, 10 do stage(200 + number, tyrants[number], number == 10 and "吕布" or "西凉军", 10 + number, 5, "battle_pass") end
-- bandits and resource points
for grade = 1, 5 do stage(800 + grade, 3303, "匪寇", 4 * grade, 3, "battle_field") end
for grade = 1, 3 do stage(850 + grade, 3304, "守军", 8 * grade, 3, "battle_field") end
-- cities: walls, the inner city, capitals
stage(9001, 3009, "守军", 20, 5, "battle_wall")
stage(9002, 3009, "守军", 25, 6, "battle_city")
stage(9003, 3002, "守军", 30, 6, "battle_capital")
