-- Each row is a science of the academy at one level.
-- ScienceId: ScienceType * 100 + level. 203 is science 2 at level 3.
-- Type: tree that contains the science. 1 = military, 2 = advanced military, 3 = development.
-- LocationX, LocationY: column and row in the tree. Rows are counted in half tiles, so 3 is directly below 1.
-- ViewValue: bonus that players see. IsPer: 1 = it is a percentage.
-- Desc: the effect, without a full stop, because the list of levels shows the bonus behind it.
-- WarriorJobType: troop type that gets the bonus. 0 = all.
-- EffectValue: the bonus. 0.02 = 2 %.
-- Conditions, price and duration of the next level:
-- ConditionBuild: level of the academy.
-- ConditionBuild1 to ConditionBuild3: level of the barracks for infantry, cavalry and archers.
-- ConditionScience: other sciences that must be known (ScienceId), joined by "|". "0" = none.
-- ConditionScienceView: sciences from which the tree shows a line to this one, joined by "|". "0" = none.
-- Expend: price, written like an award. Only wood, iron and grain are possible.
-- LearnTime: duration in seconds.
ConfigScience = {}

-- Adds a science. `job`: WarriorJobType. `percent`: bonus per level, in percent. `after`: science that must have level 3 first.
local function science(id, tree, x, y, name, icon, job, percent, after)
  for level = 0, 10 do
    ConfigScience[id * 100 + level .. ""] = {
      ScienceId = id * 100 + level, NextId = level < 10 and id * 100 + level + 1 or 0, Type = tree, ScienceType = id, LocationX = x, LocationY = y, Name = name,
      Desc = "Science_" .. id .. "_desc", Icon = icon, IsPer = 1, ViewValue = "" .. percent * level, WarriorJobType = job, EffectValue = percent * level / 100, Level = level,
      Maxlevel = 10, CanUp = level < 10 and 1 or 0, ConditionBuild = level + tree, ConditionScience = after and after * 100 + 3 .. "" or "0",
      ConditionScienceView = after and after // 10 == id // 10 and after * 100 + 3 .. "" or "0", Expend = "11_0_" .. 1000 * (level + 1) * (level + 1) .. "|15_0_" .. 800 * (level + 1) * (level + 1),
      LearnTime = 60 * (level + 1) * (level + 1) * (level + 1),
    }
  end
end

science(1, 1, 1, 1, "步兵操练", "science_infantry", 1, 2)        -- infantry drill
science(2, 1, 1, 3, "骑兵操练", "science_cavalry", 2, 2)         -- cavalry drill
science(3, 1, 1, 5, "弓兵操练", "science_archers", 3, 2)         -- archery drill
science(4, 1, 2, 3, "行军布阵", "science_formation", 0, 2, 2)    -- formations
science(11, 2, 1, 1, "百炼兵器", "science_weapons", 0, 3, 4)     -- tempered weapons
science(12, 2, 1, 3, "重甲", "science_armour", 0, 3, 4)          -- heavy armour
science(21, 3, 1, 1, "屯田制", "science_farming", 0, 5)          -- farming colonies: more grain
science(22, 3, 1, 3, "铸币术", "science_minting", 0, 5)          -- minting: more silver
science(23, 3, 2, 3, "营造法式", "science_building", 0, 3, 22)   -- art of building: faster building
