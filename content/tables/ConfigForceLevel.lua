-- The levels of a clan, by the experience at which each ends. The last never does.
ConfigForceLevel = {}
for level = 1, 10 do
  ConfigForceLevel[level .. ""] = {Id = level, exp = level < 10 and 500 * level * (level + 1) or 0}
end
