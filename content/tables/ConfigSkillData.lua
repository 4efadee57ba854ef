-- Each row is a skill at one of its ten levels.
-- Id: skill (ConfigSkill) * 1000 + level. 102003 is tactic 102 at level 3.
-- Cost: price of the next level, in silver.
-- DataA to DataD: the damage is (DataA * maximum number of soldiers + DataB * present number) * DataC + DataD. It also depends
--   on the attack and life of the soldiers, on the attributes of the generals, and on buffs.
-- BreakDataA to BreakDataD: the same for damage to walls and camps.
-- AfterBuffId: buffs for the target, joined by "|". "2001_0_5000" = 50 % of the normal hits cause buff 2001 (ConfigBuff).
--   The second number is 0 for normal hits and 1 for critical hits.
-- AfterSelfBuffId, AfterFriendBuffId, AfterEnemyBuffId: buffs for the general himself, for his side, and for the enemy's side.
-- SkillEffect: additional effects, joined by "|". "1203_500" = 5 % more critical hits.
--   1211 = more damage of critical hits. 1501 = the general heals by a part of the damage.
-- EnlargeCondition, EnlargeValue: the damage increases by EnlargeValue (in 1/10000) each time that a condition is met.
--   111 = for each 5 % of its soldiers that the target has lost. FormationStrategy.cpp lists the conditions.
-- The following columns are for passive skills. A skill can react to three events: PassiveAction1 to PassiveAction3, and so on.
-- PassiveAction1: number of the event. PassiveEvents.h lists the events.
-- PassiveCondition1, PassiveEffect1: condition and effect, such as "1_3000" = condition 1 with the value 3000
--   (PassiveEvents.cpp).
-- Not used: Usevalue.
ConfigSkillData = {}

local function levels(skill, damage, cooldown, columns, wallDamage)
  for level = 1, 10 do
    local row = {
      Id = skill * 1000 + level, SkillID = skill, Desc = "Skill_" .. skill .. "_desc", Cost = 1000 * level * level, Usevalue = cooldown,
      SkillEffect = "0", AfterBuffId = "0", AfterSelfBuffId = "0", AfterFriendBuffId = "0", AfterEnemyBuffId = "0",
      DataA = 0.3, DataB = 0.7, DataC = damage * (9 + level) / 10, BreakDataA = 0.3, BreakDataB = 0.7, BreakDataC = (wallDamage or damage) * (9 + level) / 10,
      PassiveCondition1 = "0", PassiveCondition2 = "0", PassiveCondition3 = "0", PassiveEffect1 = "0", PassiveEffect2 = "0", PassiveEffect3 = "0",
    }
    for i = 1, columns and #columns or 0, 2 do row[columns[i]] = columns[i + 1] end
    ConfigSkillData[row.Id .. ""] = row
  end
end

levels(1, 0.4, 1500) levels(2, 0.45, 1500) levels(3, 0.4, 1800) levels(4, 0.3, 2500, nil, 1.2)
-- Tactics do as much damage as 5 to 10 normal attacks. Each of them has its best moment: for example, 103 prevents the target's
-- own tactic, and 104 does more damage to a target that has lost many soldiers.
levels(101, 1.3, 0, {"AfterFriendBuffId", "1003_0_10000|1003_1_10000"}) levels(102, 2.1, 0, {"AfterBuffId", "2002_0_10000|2002_1_10000"})
 levels(103, 4.0, 0, {"AfterBuffId", "3001_0_10000|3001_1_10000"})
levels(104, 2.6, 0, {"EnlargeCondition", 111, "EnlargeValue", 600}) levels(105, 1.5, 0)
levels(106, 1.8, 0, {"AfterBuffId", "2001_0_10000|2001_1_10000"}) levels(107, 0.45, 0, {"AfterBuffId", "1004_0_10000"})
levels(108, 2.9, 0, {"AfterBuffId", "2003_0_10000|2003_1_10000"}) levels(109, 3.8, 0, {"AfterBuffId", "3002_0_10000|3002_1_10000"}, 4)

-- Passive skills. `share`: strength of the effect at level 1, in 1/10000. `text` is followed by the percentage of each level.
local function passive(skill, action, condition, effect, share, text)
  levels(skill, 0, 0, {"PassiveAction1", action, "PassiveCondition1", condition})
  for level = 1, 10 do
    local row, grown = ConfigSkillData[skill * 1000 + level .. ""], share * (9 + level) // 10
    row.PassiveEffect1 = effect .. grown
    row.Desc = text .. (grown % 100 == 0 and grown // 100 or grown / 100) .. "%。"
  end
end
passive(201, 111, "1_3000", "1601_-", 3000, "受到攻击时，有30%几率使伤害降低")  -- when hit: 30 % chance to take less damage
passive(202, 101, "1_3000", "1601_", 3000, "攻击敌军时，有30%几率使伤害提高")   -- when hitting: 30 % chance of more damage
passive(203, 111, "0_0", "1601_-", 1000, "受到的伤害降低")                     -- when hit: always takes less damage
passive(204, 804, "9003_5000", "1312_", 200, "战斗中每5秒恢复兵力上限的")      -- every 5 seconds: gets back a part of the soldiers
passive(205, 104, "0_0", "1601_", 1500, "谋略伤害提高")                        -- when hitting by strategy: more damage
