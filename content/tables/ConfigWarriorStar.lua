-- Each row contains the basic attributes of a general. The number in a column's name is his number of stars.
-- Id: the general (ConfigWarrior).
-- StarLv, StarLvMax: number of stars at the beginning, and the maximum.
-- Atk1, Def1, Inte1, Break1, Army1: attack, defence, strategy, siege power and soldiers with one star.
ConfigWarriorStar = {}

local function stars(id, quality, atk, def, inte)  -- `atk`, `def`, `inte`: attributes per level, as in ConfigWarrior
  local row = {Id = id, StarLv = quality < 4 and 1 or quality - 2, StarLvMax = 6}
  for star = 1, 6 do
    row["Atk" .. star], row["Def" .. star], row["Inte" .. star] = atk * 5 * (star + 2), def * 5 * (star + 2), inte * 5 * (star + 2)
    row["Break" .. star], row["Army" .. star] = atk * 3 * (star + 2), 100 * (star + quality)
  end
  ConfigWarriorStar[id .. ""] = row
end

stars(3001, 6, 8.8, 8.2, 9.6) stars(3002, 5, 9.2, 8.0, 7.4) stars(3003, 5, 9.4, 9.0, 3.6) stars(3004, 5, 9.6, 8.6, 3.4) stars(3005, 5, 9.0, 8.8, 5.6)
stars(3006, 4, 8.8, 7.2, 5.4) stars(3007, 6, 6.4, 8.4, 9.8) stars(3008, 5, 3.6, 5.2, 9.8) stars(3009, 3, 7.6, 7.4, 4.8)
stars(3101, 6, 7.4, 8.4, 8.4) stars(3102, 6, 9.8, 9.0, 7.4) stars(3103, 6, 9.8, 8.6, 3.8) stars(3104, 6, 9.6, 9.4, 7.6) stars(3105, 5, 9.6, 7.6, 4.6)
stars(3106, 5, 9.4, 7.4, 6.0) stars(3107, 6, 4.2, 8.0, 10.0) stars(3108, 4, 9.0, 7.8, 6.8) stars(3109, 2, 6.4, 6.6, 5.4)
stars(3201, 6, 7.0, 8.4, 8.6) stars(3202, 6, 7.2, 7.8, 9.7) stars(3203, 5, 9.4, 7.8, 7.0) stars(3204, 5, 9.2, 8.0, 6.6) stars(3205, 4, 9.2, 7.6, 6.2)
stars(3206, 5, 6.6, 7.8, 9.5) stars(3207, 3, 7.8, 8.0, 5.8) stars(3208, 4, 8.4, 9.2, 4.4)
stars(3301, 6, 10.0, 9.0, 2.8) stars(3302, 5, 4.8, 5.4, 8.6) stars(3303, 4, 4.4, 6.8, 9.0) stars(3304, 3, 8.6, 7.8, 4.0)
for id = 3311, 3315 do stars(id, 3, 8.0, 7.0, 5.0) end
stars(1001, 2, 3, 3, 3) stars(1002, 3, 3, 3, 3) stars(1003, 4, 3, 3, 3) stars(1005, 4, 3, 3, 3) stars(1006, 5, 3, 3, 3)
