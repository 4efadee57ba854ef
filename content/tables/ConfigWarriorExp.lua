-- Each row is a level of generals with a certain number of stars. Generals with more stars can reach higher levels.
-- Id: Star * 100 + Level. 215 is level 15 with two stars.
-- EatExp: experience that another general gets if a general of this level is used up.
-- TotalExp: total experience at which the next level begins. 0 = last level.
ConfigWarriorExp = {}
for stars = 1, 6 do
  local lastLevel = 10 + 10 * stars
  for level = 1, lastLevel do
    local total = 20 * stars * level * (level + 1)
    ConfigWarriorExp[stars * 100 + level .. ""] = {Id = stars * 100 + level, Star = stars, Level = level, EatExp = 50 * stars + total // 2, TotalExp = level < lastLevel and total or 0}
  end
end
