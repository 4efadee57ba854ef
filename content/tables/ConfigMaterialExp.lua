-- Each row is a general who can't fight, and is used up to give another general experience.
-- Id: the general (ConfigWarrior).
-- exp: experience that he gives at level 1, level 2 and so on, joined by "|".
ConfigMaterialExp = {}
local highestLevel = 70  -- of generals with six stars (ConfigWarriorStarCost)

-- `first`: experience at level 1. `more`: additional experience for each further level.
local function material(id, first, more)
  local exp = first .. ""
  for level = 2, highestLevel do exp = exp .. "|" .. first + (level - 1) * more end
  ConfigMaterialExp[id .. ""] = {Id = id, exp = exp}
end
material(1001, 200, 60)
material(1002, 800, 160)
material(1003, 3000, 500)
