-- Each row is a level of the lord.
-- Exp: total experience at which the next level begins.
-- CostLimit: stamina recovers up to this value.
-- Award: award for reaching the level.
ConfigRoleLevel = {}
for level = 1, 60 do
  ConfigRoleLevel[level .. ""] = {
    Id = level, Exp = 50 * level * (level + 1) + 5 * level * level * level, CostLimit = 118 + 2 * level,
    Award = "11_0_" .. 2000 * level .. "|2_0_" .. 10 + level .. (level % 5 == 0 and "|21_63000101_1" or "|21_64000101_2")
      .. (level >= 18 and level % 2 == 0 and "|21_63000903_2" or ""),  -- tokens for battles against matchless generals, which open at level 18
  }
end
