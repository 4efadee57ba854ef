-- Skills at each of their ten levels. Harm is ((all troops * A + those left * B) * C + D) * attack / life of a soldier.
ConfigSkillData = {}

local function levels(skill, share, cooldown, columns)
  for level = 1, 10 do
    local row = {
      Id = skill * 1000 + level, SkillID = skill, Desc = "Skill_" .. skill .. "_desc", Cost = 1000 * level * level, Usevalue = cooldown,
      SkillEffect = "0", AfterBuffId = "0", AfterSelfBuffId = "0", AfterFriendBuffId = "0", AfterEnemyBuffId = "0",
      DataA = 0.3, DataB = 0.7, DataC = share * (9 + level) / 10, BreakDataA = 0.3, BreakDataB = 0.7, BreakDataC = share * (9 + level) / 10,
      PassiveCondition1 = "0", PassiveCondition2 = "0", PassiveCondition3 = "0", PassiveEffect1 = "0", PassiveEffect2 = "0", PassiveEffect3 = "0",
    }
    for i = 1, columns and #columns or 0, 2 do row[columns[i]] = columns[i + 1] end
    ConfigSkillData[row.Id .. ""] = row
  end
end

levels(1, 0.4, 1500) levels(2, 0.45, 1500) levels(3, 0.4, 1800) levels(4, 0.3, 2500, {"BreakDataC", 1.2})
-- Tactics are worth five to ten blows. A roar keeps its target from using one himself, an arrow hits harder the more its target has
-- lost, and healing is wasted on those who are whole: each has its moment.
levels(101, 1.3, 0, {"AfterFriendBuffId", "1003_0_10000|1003_1_10000"}) levels(102, 2.1, 0, {"AfterBuffId", "2002_0_10000|2002_1_10000"})
 levels(103, 4.0, 0, {"AfterBuffId", "3001_0_10000|3001_1_10000"})
levels(104, 2.6, 0, {"EnlargeCondition", 111, "EnlargeValue", 600}) levels(105, 1.5, 0)
levels(106, 1.8, 0, {"AfterBuffId", "2001_0_10000|2001_1_10000"}) levels(107, 0.45, 0, {"AfterBuffId", "1004_0_10000"})
levels(108, 2.9, 0, {"AfterBuffId", "2003_0_10000|2003_1_10000"}) levels(109, 3.8, 0, {"BreakDataC", 4, "AfterBuffId", "3002_0_10000|3002_1_10000"})

-- Passive skills wait for what sets them off, "condition_value", and do "effect_value": see src/battle/units/PassiveEvents.h.
levels(201, 0, 0, {"PassiveAction1", 111, "PassiveCondition1", "1_3000", "PassiveEffect1", "1601_-3000"})  -- when hit, now and then harmed less
levels(202, 0, 0, {"PassiveAction1", 101, "PassiveCondition1", "1_3000", "PassiveEffect1", "1601_3000"})   -- hits harder now and then
levels(203, 0, 0, {"PassiveAction1", 111, "PassiveCondition1", "0_0", "PassiveEffect1", "1601_-1000"})     -- always harmed less
levels(204, 0, 0, {"PassiveAction1", 804, "PassiveCondition1", "9003_5000", "PassiveEffect1", "1312_200"})  -- the fallen rise, every five seconds
levels(205, 0, 0, {"PassiveAction1", 104, "PassiveCondition1", "0_0", "PassiveEffect1", "1601_1500"})      -- better ruses
