-- The thirteen states and the country (1 Wei, 2 Shu, 3 Wu) that each begins in. Each has five cities, see ConfigCity.
ConfigState = {}

local states = {  -- with where they lie on the map: one step is an hour's march
  {"冀州", 1, 6, 2}, {"兖州", 1, 6, 3}, {"豫州", 1, 6, 4}, {"青州", 1, 8, 2}, {"幽州", 1, 7, 1},  -- Ji, Yan, Yu, Qing, You
  {"益州", 2, 2, 6}, {"凉州", 2, 1, 2}, {"司隶", 2, 4, 3}, {"并州", 2, 4, 1},                      -- Yi, Liang, Sili, Bing
  {"扬州", 3, 8, 5}, {"荆州", 3, 5, 6}, {"徐州", 3, 8, 4}, {"交州", 3, 5, 8},                      -- Yang, Jing, Xu, Jiao
}

local function apart(a, b) return a > b and a - b or b - a end

for id = 1, #states do
  local state = states[id]
  local cities, march = "", ""
  for city = 1, 5 do cities = cities .. (city > 1 and "|" or "") .. id * 100 + city end
  for other = 1, #states do
    local steps = apart(state[3], states[other][3]) + apart(state[4], states[other][4])
    march = march .. (other > 1 and "|" or "") .. 3600 * steps
  end
  ConfigState[id .. ""] = {
    Id = id, Name = state[1], Country = state[2], City = cities, Resource = "state_map_" .. id, Icon = "state_name_" .. id,
    NeutralCity = id * 100 + 1, Coordinate = "6|-5", DistancesTime = march,
  }
end
