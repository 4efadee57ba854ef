-- Each row is a state, which is a region of the world map with five cities.
-- Country: country to which the state belongs at the beginning. 1 = Wei, 2 = Shu, 3 = Wu.
-- City: cities of the state (ConfigCity), joined by "|".
-- Resource, Icon: sprites of the state's map and of its name.
-- NeutralCity: first city of the state. A player without a clan capital sees it as his own city.
-- Coordinate: position of the building that opens the resource points, relative to the player's city: "x|z".
-- DistancesTime: seconds that armies march to state 1, state 2 and so on, joined by "|".
ConfigState = {}

local states = {  -- Name, Country, and the position on a grid; armies need an hour for each step
  {"冀州", 1, 6, 2}, {"兖州", 1, 6, 3}, {"豫州", 1, 6, 4}, {"青州", 1, 8, 2}, {"幽州", 1, 7, 1},  -- Ji, Yan, Yu, Qing, You
  {"益州", 2, 2, 6}, {"凉州", 2, 1, 2}, {"司隶", 2, 4, 3}, {"并州", 2, 4, 1},                      -- Yi, Liang, Sili, Bing
  {"扬州", 3, 8, 5}, {"荆州", 3, 5, 6}, {"徐州", 3, 8, 4}, {"交州", 3, 5, 8},                      -- Yang, Jing, Xu, Jiao
}

local function distance(a, b) return a > b and a - b or b - a end

for id = 1, #states do
  local state = states[id]
  local cities, march = "", ""
  for city = 1, 5 do cities = cities .. (city > 1 and "|" or "") .. id * 100 + city end
  for other = 1, #states do
    local steps = distance(state[3], states[other][3]) + distance(state[4], states[other][4])
    march = march .. (other > 1 and "|" or "") .. 3600 * steps
  end
  ConfigState[id .. ""] = {
    Id = id, Name = state[1], Country = state[2], City = cities, Resource = "state_map_" .. id, Icon = "state_name_" .. id,
    NeutralCity = id * 100 + 1, Coordinate = "6|-5", DistancesTime = march,
  }
end
