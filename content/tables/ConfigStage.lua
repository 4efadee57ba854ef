-- Battles against the computer: see ConfigMonster for the enemies of the story's stages.
ConfigStage = {}

-- `general` is shown as the enemy's. The advised power is that of as many common generals of that level: who has it wins by
-- watching, if narrowly.
local function stage(id, general, enemy, level, count, scene)
  local enemies = ""
  for position = 1, count do enemies = enemies .. (position > 1 and "|" or "") .. id * 10 + position .. "_" .. position end
  local force = count * (220 + 75 * level)
  ConfigStage[id .. ""] = {
    Id = id, Name = enemies, Sence = scene, StageLevel = level, Battleforce = force, WarriorId = general, EnemyName = enemy,
    JumpGrade = force - 1,  -- who has more may skip the battle, and wins it
    EnterCd = 1000, BaseHP = 2000 * (level < 15 and 6 + 2 * level or 36),  -- so many blows
  }
end

-- the story: a chapter of ten
local turbans = {3311, 3314, 3311, 3109, 3312, 3313, 3109, 3312, 3313, 3303}
for number = 1, 10 do stage(100 + number, turbans[number], number == 10 and "张角" or "黄巾军", number, number < 4 and 2 or number < 6 and 3 or 5, "battle_field") end
local tyrants = {3304, 3302, 3304, 3009, 3304, 3302, 3304, 3009, 3302, 3301}
for number = 1, 10 do stage(200 + number, tyrants[number], number == 10 and "吕布" or "西凉军", 10 + number, 5, "battle_pass") end
local east, north, leaders = {3207, 3204, 3208, 3205, 3206, 3202, 3203}, {3009, 3006, 3005, 3003, 3002, 3007, 3001}, {1, 2, 3, 4, 2, 5, 1, 4, 6, 7}
for number = 1, 10 do
  stage(300 + number, east[leaders[number]], number == 10 and "孙策" or "江东军", 21 + 2 * number, 6, "battle_field")
  stage(400 + number, north[leaders[number]], number == 10 and "曹操" or "曹军", 41 + 3 * number // 2, 6, "battle_pass")
end
-- its hard chapters, the tower, the arena's keepers, the challenges, the barbarians and the matchless
for number = 1, 10 do
  stage(1100 + number, turbans[number], "黄巾精锐", 14 + number, 5, "battle_field")
  stage(1200 + number, tyrants[number], "西凉精锐", 25 + number, 6, "battle_pass")
  stage(3300 + number, east[leaders[number]], "江东精锐", 43 + number, 6, "battle_field")
  stage(3400 + number, north[leaders[number]], "曹军精锐", 56 + number, 6, "battle_pass")
end
for floor = 1, 31 do  -- when a sixth general joins, they are younger
  stage(1300 + floor, tyrants[floor % 10 + 1], "守塔武将", 2 * floor - (floor < 17 and 1 or 7), floor < 4 and 2 or floor < 10 and 3 or floor < 17 and 5 or 6, "battle_arena")
end
for grade = 1, 5 do stage(1400 + grade, ({3109, 3205, 3108, 3106, 3301})[grade], "擂主", 8 * grade - 6, 1 + grade, "battle_arena") end
for section = 1, 3 do
  for grade = 1, 5 do stage(1500 + section * 10 + grade, ({3304, 3007, 3003})[section], "守军", 13 * grade, 6, "battle_pass") end
  for grade = 1, 3 do stage(1600 + section * 10 + grade, ({3105, 3108, 3205})[section], "蛮兵", 10 * grade - 6, 4, "battle_field") end
end
local matchless = {1711, 3106, 1712, 3105, 1713, 3103, 1714, 3102, 1721, 3003, 1722, 3004, 1723, 3002, 1731, 3301}
for i = 1, #matchless, 2 do stage(matchless[i], matchless[i + 1], "无双猛将", 22 + 3 * i, 6, "battle_arena") end
-- keepers of the royal city and of counties
for grade = 1, 3 do stage(9600 + grade, ({3009, 3005, 3002})[grade], ({"城门校尉", "羽林中郎将", "卫将军"})[grade], 8 * grade - 5, 2 + grade, "battle_capital") end
stage(9604, 3009, "郡守", 6, 3, "battle_city")
-- the strongholds of Chang'an: from the fifth on with a reserve
for number = 1, 11 do
  local id = 9610 + number
  stage(id, 3304, "西凉军", 3 * number, number < 3 and 3 or 6, "battle_wall")
  if number > 4 then ConfigStage[id .. ""].Name = ConfigStage[id .. ""].Name .. "|" .. id * 10 + 2 .. "_7" end
end
-- the bosses of clans, and the guards of their goddesses
for level = 1, 3 do
  stage(2500 + level, ({3303, 3304, 3301})[level], "首领", 8 * level - 5, 2 + level, "battle_field")
  stage(2510 + level, ({3109, 3108, 3103})[level], "圣女卫队", 12 * level, 5, "battle_city")
end
stage(2520, 3102, "武圣", 15, 3, "battle_field")  -- the saint of war, in Jingzhou
-- bandits and resource points
for grade = 1, 5 do stage(800 + grade, 3303, "匪寇", 4 * grade, 3, "battle_field") end
for grade = 1, 3 do stage(850 + grade, 3304, "守军", 8 * grade, 3, "battle_field") end
stage(9000, 3009, "守军", 1, 4, "city_zhandou_guid")  -- the siege for practice
-- cities: walls, the inner city, capitals
stage(9001, 3009, "守军", 20, 5, "battle_wall")
stage(9002, 3009, "守军", 25, 6, "battle_city")
stage(9003, 3002, "守军", 30, 6, "battle_capital")
for grade = 0, 3 do  -- the guards of a garrison: four captains
  for captain = 1, 4 do stage(9010 + 4 * grade + captain, ({3009, 3109, 3207, 3108})[captain], "守军", 20 + 4 * grade, 5, "battle_wall") end
end
for id = 9001, 9002 do ConfigStage[id .. ""].BaseHP = 50000 end  -- players meet there: both camps are as strong
