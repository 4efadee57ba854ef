-- Each row is a battle against the computer.
-- Id: used by the tables with battles, such as ConfigStation, and for the enemies in ConfigMonster.
-- Name: enemies, joined by "|". "1011_1" = enemy 1011 (ConfigMonster) at position 1. From position 7 on, they are reserves.
-- Sence: scene. "battle_field@1|battle_pass@3" = a random one; the second is chosen three times as often.
-- StageLevel: level of the enemies.
-- Battleforce: recommended power.
-- WarriorId, EnemyName: general whose picture represents the enemies, and their name.
-- JumpGrade: if the player skips the battle, he wins if his power is higher than this.
-- EnterCd: interval at which a reserve can join the battle, in milliseconds.
-- BaseHP: hit points of the enemy's camp.
ConfigStage = {}

-- Adds a battle. The recommended power is that of `count` average generals of this level. With this power, the player just wins
-- without doing anything.
local function stage(id, general, enemy, level, count, scene)
  local enemies = ""
  for position = 1, count do enemies = enemies .. (position > 1 and "|" or "") .. id * 10 + position .. "_" .. position end
  local force = count * (220 + 75 * level)
  ConfigStage[id .. ""] = {
    Id = id, Name = enemies, Sence = scene, StageLevel = level, Battleforce = force, WarriorId = general, EnemyName = enemy,
    JumpGrade = force - 1,
    EnterCd = 1000, BaseHP = 2000 * (level < 15 and 6 + 2 * level or 36),  -- each hit costs the camp 2000 hit points (constant 31 in GlobalConfig)
  }
end

-- story: chapters with ten battles
local turbans = {3311, 3314, 3311, 3109, 3312, 3313, 3109, 3312, 3313, 3303}
for number = 1, 10 do stage(100 + number, turbans[number], number == 10 and "张角" or "黄巾军", number, number < 4 and 2 or number < 6 and 3 or 5, "battle_field") end
local tyrants = {3304, 3302, 3304, 3009, 3304, 3302, 3304, 3009, 3302, 3301}
for number = 1, 10 do stage(200 + number, tyrants[number], number == 10 and "吕布" or "西凉军", 10 + number, 5, "battle_pass") end
local east, north, leaders = {3207, 3204, 3208, 3205, 3206, 3202, 3203}, {3009, 3006, 3005, 3003, 3002, 3007, 3001}, {1, 2, 3, 4, 2, 5, 1, 4, 6, 7}
for number = 1, 10 do
  stage(300 + number, east[leaders[number]], number == 10 and "孙策" or "江东军", 21 + 2 * number, 6, "battle_field")
  stage(400 + number, north[leaders[number]], number == 10 and "曹操" or "曹军", 41 + 3 * number // 2, 6, "battle_pass")
end
-- hard chapters of the story, tower, arena, challenges, barbarians, matchless generals
for number = 1, 10 do
  stage(1100 + number, turbans[number], "黄巾精锐", 14 + number, 5, "battle_field")
  stage(1200 + number, tyrants[number], "西凉精锐", 25 + number, 6, "battle_pass")
  stage(3300 + number, east[leaders[number]], "江东精锐", 43 + number, 6, "battle_field")
  stage(3400 + number, north[leaders[number]], "曹军精锐", 56 + number, 6, "battle_pass")
end
for floor = 1, 31 do  -- from floor 17 on, there are six enemies, but with a lower level
  stage(1300 + floor, tyrants[floor % 10 + 1], "守塔武将", 2 * floor - (floor < 17 and 1 or 7), floor < 4 and 2 or floor < 10 and 3 or floor < 17 and 5 or 6, "battle_arena")
end
for grade = 1, 5 do stage(1400 + grade, ({3109, 3205, 3108, 3106, 3301})[grade], "擂主", 8 * grade - 6, 1 + grade, "battle_arena") end
for section = 1, 3 do
  for grade = 1, 5 do stage(1500 + section * 10 + grade, ({3304, 3007, 3003})[section], "守军", 13 * grade, 6, "battle_pass") end
  for grade = 1, 3 do stage(1600 + section * 10 + grade, ({3105, 3108, 3205})[section], "蛮兵", 10 * grade - 6, 4, "battle_field") end
end
local matchless = {1711, 3106, 1712, 3105, 1713, 3103, 1714, 3102, 1721, 3003, 1722, 3004, 1723, 3002, 1731, 3301}
for i = 1, #matchless, 2 do stage(matchless[i], matchless[i + 1], "无双猛将", 22 + 3 * i, 6, "battle_arena") end
-- royal city and county cities
for grade = 1, 3 do stage(9600 + grade, ({3009, 3005, 3002})[grade], ({"城门校尉", "羽林中郎将", "卫将军"})[grade], 8 * grade - 5, 2 + grade, "battle_capital") end
stage(9604, 3009, "郡守", 6, 3, "battle_city")
-- strongholds of the Chang'an event; from the fifth one on, the enemy has a reserve
for number = 1, 11 do
  local id = 9610 + number
  stage(id, 3304, "西凉军", 3 * number, number < 3 and 3 or 6, "battle_wall")
  if number > 4 then ConfigStage[id .. ""].Name = ConfigStage[id .. ""].Name .. "|" .. id * 10 + 2 .. "_7" end
end
-- bosses of clans, guards of their goddesses
for level = 1, 3 do
  stage(2500 + level, ({3303, 3304, 3301})[level], "首领", 8 * level - 5, 2 + level, "battle_field")
  stage(2510 + level, ({3109, 3108, 3103})[level], "圣女卫队", 12 * level, 5, "battle_city")
end
stage(2520, 3102, "武圣", 15, 3, "battle_field")  -- saint of war, the boss of the Jingzhou event
-- bandits, guards of cities, resource points
for grade = 1, 5 do stage(800 + grade, 3303, "匪寇", 4 * grade, 3, "battle_field") end
stage(850, 3006, "守军", 4, 3, "battle_field")
for grade = 1, 3 do stage(850 + grade, 3304, "守军", 8 * grade, 3, "battle_field") end
stage(9000, 3009, "守军", 1, 4, "city_zhandou_guid")  -- practice siege
-- sieges: wall, inner city, royal city
stage(9001, 3009, "守军", 20, 5, "battle_wall")
stage(9002, 3009, "守军", 25, 6, "battle_city")
stage(9003, 3002, "守军", 30, 6, "battle_capital")
for id = 9001, 9002 do ConfigStage[id .. ""].BaseHP = 50000 end  -- the attacker's camp has as many, which is fair when players fight each other
