-- Each row is a level of a clan.
-- exp: total experience at which the next level begins. 0 = last level.
ConfigForceLevel = {}
for level = 1, 10 do
  ConfigForceLevel[level .. ""] = {Id = level, exp = level < 10 and 500 * level * (level + 1) or 0}
end
