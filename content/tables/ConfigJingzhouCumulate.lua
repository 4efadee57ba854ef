-- Boxes for so many days of signing in.
ConfigJingzhouCumulate = {}
local days = {1, 2, 3, 5, 7}  -- spring is a week
for id = 1, #days do
  ConfigJingzhouCumulate[id .. ""] = {Id = id, Cumulate = days[id], CuConfig = days[id] .. "天", Award = "21_63000101_" .. id .. "|2_0_" .. 20 * id}
end
