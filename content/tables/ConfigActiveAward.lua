-- The chests along an affair of the clan: the id is its row of ConfigLiveness times 100, and their number.
ConfigActiveAward = {}
local counts = {5, 10, 15, 20}
for affair = 1, 3 do
  for number = 1, #counts do
    local id = affair * 100 + number
    ConfigActiveAward[id .. ""] = {Id = id, Count = counts[number], Award = "31_0_" .. 20 * number .. "|1_0_" .. 1000 * number}
  end
end
