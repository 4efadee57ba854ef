-- Each row is an enemy general who is controlled by the computer.
-- Id: the battle (ConfigStage) * 10 + position. 1011 is the first enemy of battle 101.
-- Warriorid: general whose name and look the enemy has (ConfigWarrior).
-- Job: troop type. 1 = infantry, 2 = cavalry, 3 = archers, 4 = siege engines.
-- Army: number of soldiers. SoldierAtk, SoldierHp: attack and life of one soldier.
-- NormalAttack, Skill, PassiveSkill: skill * 1000 + its level (ConfigSkillData). "0" = none.
-- PowerStart, PowerRecover: anger at the beginning, and per second.
-- AtkSpeed: seconds between two normal attacks.
-- MoveSpeed: distance per second.
-- Crit, Block: chance of a critical hit, and of blocking a hit, in 1/10000.
-- CritDamage, BlockRemit: additional damage of a critical hit, and damage that a block prevents, in 1/10000.
-- ScaleAtkPer, ScaleDefRed: how much more damage the enemy deals, and how much less he takes, in 1/10000.
-- Columns that no row uses yet:
-- InteAtkPer, CurePer, DotPer: increase of damage by strategy, of healing, and of repeated damage, in 1/10000.
-- InteDefRes: reduction of damage by strategy, in 1/10000. FixedDefRed: number that is subtracted from all damage.
-- Not used: AtkType, Hit, Resist, UnCrit, UnBlock.
ConfigMonster = {}

local looks = {3303, 3304, 3109, 3009, 3207, 3108}  -- generals whom the other enemies look like
local troopTypes = {3, 4, 1, 1, 4, 1}

-- Returns how much stronger the enemies are than others of their level, from 0 to 4. From chapter 2 on, they are stronger,
-- because players then have equipment.
local function toughness(stage, level)
  local steps = stage < 200 and 0 or stage < 204 and stage - 200 or level - 4
  return steps < 0 and 0 or steps > 4 and 4 or steps
end

local function enemies(stage, level, count, leader, troopType)
  local tough = toughness(stage, level)
  if count > 5 and tough > 3 then tough = 3 end  -- six enemies at once are hard, because the player's reserves join late
  for position = 1, count do
    local id, first = stage * 10 + position, position == 1
    local general, job = first and leader or looks[position], first and troopType or troopTypes[position]
    ConfigMonster[id .. ""] = {
      Id = id, Warriorid = general, Job = job, Level = level, AtkType = 1, Army = (200 + 80 * level) * (first and 3 or 2) // 2,
      NormalAttack = job * 1000 + 1, Skill = first and level > 2 and 103001 or 0, PassiveSkill = "0", PowerStart = 300, PowerRecover = 30,
      Atk = 40 + 12 * level, Def = 40 + 12 * level, Inte = 30 + 10 * level, AtkSpeed = 1, SoldierAtk = 10, SoldierHp = 100, MoveSpeed = job == 2 and 7 or 5,
      Hit = 9000, Resist = 500, Crit = 500, UnCrit = 0, Block = 500, UnBlock = 0, CritDamage = 5000, BlockRemit = 5000,
      ScaleAtkPer = 750 * tough, ScaleDefRed = 500 * tough,
    }
  end
end

local turbans, turbanTypes = {3311, 3314, 3311, 3109, 3312, 3313, 3109, 3312, 3313, 3303}, {3, 4, 3, 1, 3, 4, 1, 3, 4, 3}
local function rebels(stage, level, count, number)
  enemies(stage, level, count, turbans[number], turbanTypes[number])
  for position, general in pairs({[2] = turbans[number] == 3314 and 3315 or 3314, [5] = 3313}) do  -- new names and looks, but the same troop types
    if position <= count then ConfigMonster[stage * 10 + position .. ""].Warriorid = general end
  end
end
for number = 1, 10 do rebels(100 + number, number, number < 4 and 2 or number < 6 and 3 or 5, number) end
local tyrants, tyrantTypes = {3304, 3302, 3304, 3009, 3304, 3302, 3304, 3009, 3302, 3301}, {4, 3, 4, 1, 4, 3, 4, 1, 3, 2}
for number = 1, 10 do enemies(200 + number, 10 + number, 5, tyrants[number], tyrantTypes[number]) end
for number = 1, 10 do
  rebels(1100 + number, 14 + number, 5, number)
  enemies(1200 + number, 25 + number, 6, tyrants[number], tyrantTypes[number])
end
-- In later chapters, the enemies are famous generals with their own troop types and tactics. `leader`: number of the first enemy
-- in the list; the others follow in the order of the list.
local courts = {
  {{3207, 4, 109}, {3204, 3, 104}, {3208, 1, 103}, {3205, 1, 103}, {3206, 3, 106}, {3202, 3, 106}, {3203, 2, 108}},  -- Wu: general, troop type, tactic
  {{3009, 1, 103}, {3006, 3, 104}, {3005, 2, 102}, {3003, 1, 103}, {3002, 2, 102}, {3007, 3, 105}, {3001, 2, 101}},  -- Wei: general, troop type, tactic
}
local leaders = {1, 2, 3, 4, 2, 5, 1, 4, 6, 7}
local function court(generals, stage, level, count, leader)
  enemies(stage, level, count, generals[leader][1], generals[leader][2])
  ConfigMonster[stage * 10 + 1 .. ""].Skill = generals[leader][3] * 1000 + 1
  for position = 2, count do
    local enemy, follower = ConfigMonster[stage * 10 + position .. ""], generals[(leader + position - 2) % 6 + 1]
    enemy.Warriorid, enemy.Job, enemy.NormalAttack, enemy.MoveSpeed = follower[1], follower[2], follower[2] * 1000 + 1, follower[2] == 2 and 7 or 5
  end
end
for number = 1, 10 do
  court(courts[1], 300 + number, 21 + 2 * number, 6, leaders[number])
  court(courts[2], 400 + number, 41 + 3 * number // 2, 6, leaders[number])
  court(courts[1], 3300 + number, 43 + number, 6, leaders[number])  -- hard chapters
  court(courts[2], 3400 + number, 56 + number, 6, leaders[number])
end
for floor = 1, 31 do enemies(1300 + floor, 2 * floor - (floor < 17 and 1 or 7), floor < 4 and 2 or floor < 10 and 3 or floor < 17 and 5 or 6, tyrants[floor % 10 + 1], tyrantTypes[floor % 10 + 1]) end
for grade = 1, 5 do enemies(1400 + grade, 8 * grade - 6, 1 + grade, ({3109, 3205, 3108, 3106, 3301})[grade], ({1, 1, 1, 3, 2})[grade]) end
for section = 1, 3 do
  for grade = 1, 5 do enemies(1500 + section * 10 + grade, 13 * grade, 6, ({3304, 3007, 3003})[section], ({4, 3, 1})[section]) end
  for grade = 1, 3 do enemies(1600 + section * 10 + grade, 10 * grade - 6, 4, ({3105, 3108, 3205})[section], section == 1 and 2 or 1) end
end
local matchless = {{1711, 3106, 3}, {1712, 3105, 2}, {1713, 3103, 1}, {1714, 3102, 2}, {1721, 3003, 1}, {1722, 3004, 1}, {1723, 3002, 2}, {1731, 3301, 2}}
for i = 1, #matchless do enemies(matchless[i][1], 19 + 6 * i, 6, matchless[i][2], matchless[i][3]) end
for grade = 1, 3 do enemies(9600 + grade, 8 * grade - 5, 2 + grade, ({3009, 3005, 3002})[grade], grade < 3 and 1 or 2) end
enemies(9604, 6, 3, 3009, 1)
for number = 1, 11 do enemies(9610 + number, 3 * number, number < 3 and 3 or 6, 3304, 4) end
for level = 1, 3 do
  enemies(2500 + level, 8 * level - 5, 2 + level, ({3303, 3304, 3301})[level], ({3, 4, 2})[level])
  enemies(2510 + level, 12 * level, 5, ({3109, 3108, 3103})[level], 1)
end
enemies(2520, 15, 3, 3102, 2)
for grade = 1, 5 do enemies(800 + grade, 4 * grade, 3, 3303, 3) end
enemies(850, 4, 3, 3006, 3)
for grade = 1, 3 do enemies(850 + grade, 8 * grade, 3, 3304, 4) end
-- Practice siege. These enemies have many soldiers and do little damage, so that the battle lasts until all is explained.
enemies(9000, 1, 4, 3009, 1)
for id = 90001, 90004 do
  local enemy = ConfigMonster[id .. ""]
  enemy.Army, enemy.Atk, enemy.SoldierAtk, enemy.AtkSpeed = 2400, 10, 1, 3
end
enemies(9001, 20, 5, 3009, 1)
enemies(9002, 25, 6, 3009, 1)
enemies(9003, 30, 6, 3002, 2)
