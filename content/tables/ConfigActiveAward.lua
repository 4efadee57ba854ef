-- Each row is a chest that members of a clan can open when the clan has done an activity `Count` times in a day.
-- Id: the activity (ConfigLiveness) * 100 + number of the chest. 203 is the third chest for activity 2.
ConfigActiveAward = {}
local counts = {5, 10, 15, 20}
for activity = 1, 3 do
  for number = 1, #counts do
    local id = activity * 100 + number
    ConfigActiveAward[id .. ""] = {Id = id, Count = counts[number], Award = "31_0_" .. 20 * number .. "|1_0_" .. 1000 * number}
  end
end
