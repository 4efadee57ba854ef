-- The lord's levels: the experience, in all, at which each ends, and the most stamina.
ConfigRoleLevel = {}
for level = 1, 60 do
  ConfigRoleLevel[level .. ""] = {Id = level, Exp = 50 * level * (level + 1) + 5 * level * level * level, CostLimit = 118 + 2 * level}
end
