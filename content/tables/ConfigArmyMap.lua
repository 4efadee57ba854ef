-- Each row is an exile map, where players attack each other's bases. Each state has three of them.
-- Id: state * 100 + Num. 702 is the third map of state 7.
-- CityArea: terrains of the map's nine tiles, joined by "|". There are nine terrains, 1 to 9.
-- AroundArea: terrains along the map's border, joined by "|".
ConfigArmyMap = {}

local states = {"冀州", "兖州", "豫州", "青州", "幽州", "益州", "凉州", "司隶", "并州", "扬州", "荆州", "徐州", "交州"}
local parts = {"东部", "中部", "西部"}  -- east, middle, west

-- Lists `count` terrains. Nine in a row are all different, because only all terrains together have room for a map's 40 bases.
local function terrains(count, first, step)
  local list = ""
  for i = 0, count - 1 do list = list .. (i > 0 and "|" or "") .. (first + i * step) % 9 + 1 end
  return list
end

for state = 1, #states do
  for num = 0, #parts - 1 do
    local id = state * 100 + num
    ConfigArmyMap[id .. ""] = {
      Id = id, Name = states[state] .. parts[num + 1], State = state, Num = num,
      CityArea = terrains(9, state, ({4, 2, 7})[num + 1]), AroundArea = terrains(26, state + num, 5),
    }
  end
end
