-- Each row is a chest that players can open after `Cumulate` days with a sign-in to the Jingzhou event.
-- CuConfig: text on the chest.
ConfigJingzhouCumulate = {}
local days = {1, 2, 3, 5, 7}  -- the event lasts a week
for id = 1, #days do
  ConfigJingzhouCumulate[id .. ""] = {Id = id, Cumulate = days[id], CuConfig = days[id] .. "天", Award = "21_63000101_" .. id .. "|2_0_" .. 20 * id}
end
