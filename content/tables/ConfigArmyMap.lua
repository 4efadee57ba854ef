-- The maps of the exile armies: three in each state.
ConfigArmyMap = {}

local states = {"冀州", "兖州", "豫州", "青州", "幽州", "益州", "凉州", "司隶", "并州", "扬州", "荆州", "徐州", "交州"}
local parts = {"东部", "中部", "西部"}  -- the east, the middle, the west

-- So many kinds of ground, 1 to 9. Any nine in a row are all different, which gives a map its 40 slots.
local function grounds(count, first, step)
  local list = ""
  for i = 0, count - 1 do list = list .. (i > 0 and "|" or "") .. (first + i * step) % 9 + 1 end
  return list
end

for state = 1, #states do
  for num = 0, #parts - 1 do
    local id = state * 100 + num
    ConfigArmyMap[id .. ""] = {
      Id = id, Name = states[state] .. parts[num + 1], State = state, Num = num,
      CityArea = grounds(9, state, ({4, 2, 7})[num + 1]), AroundArea = grounds(26, state + num, 5),
    }
  end
end
