-- What a difference in power does to harm.
ConfigRepress = {}
local steps = {{-5000, 0.8}, {-3000, 0.9}, {-1000, 1}, {1000, 1.1}, {3000, 1.2}, {5000, 1.3}}  -- each from its lead on, in 1/10000
for id = 1, #steps do
  local factor = steps[id][2]
  ConfigRepress[id .. ""] = {Id = id, Ratio = steps[id][1], Pve = factor, Evp = factor, Pvp = (1 + factor) / 2, Pvc = 0.8 * factor}
end
