-- The maps of the exile armies: three in each state.
ConfigArmyMap = {}

local states = {"冀州", "兖州", "豫州", "青州", "幽州", "益州", "凉州", "司隶", "并州", "扬州", "荆州", "徐州", "交州"}
local parts = {"东部", "中部", "西部"}  -- the east, the middle, the west
for state, name in ipairs(states) do
  for num = 0, #parts - 1 do
    local id = state * 100 + num
    ConfigArmyMap[id .. ""] = {Id = id, Name = name .. parts[num + 1], State = state, Num = num}
  end
end
