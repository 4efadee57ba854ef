-- The academy's sciences, level by level: the id is science * 100 + level.
ConfigScience = {}

-- On its tree, lines lead to it from those that must be known before.
local function science(id, tree, x, y, name, icon, job, share, after)
  for level = 0, 10 do
    ConfigScience[id * 100 + level .. ""] = {
      ScienceId = id * 100 + level, NextId = level < 10 and id * 100 + level + 1 or 0, Type = tree, ScienceType = id, LocationX = x, LocationY = y, Name = name,
      Desc = "Science_" .. id .. "_desc", Icon = icon, IsPer = 1, ViewValue = "" .. share * level, WarriorJobType = job, EffectValue = share * level / 100, Level = level,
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
science(23, 3, 2, 3, "营造法式", "science_building", 0, 3, 22)   -- the art of building: faster
