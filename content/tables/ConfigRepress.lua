-- Each row is a range of differences in power between attacker and defender. The range decides how much the damage changes.
-- Ratio: power by which the attacker is ahead, in 1/10000. 1000 = 10 %. The range begins here and ends at the next row.
-- Pve, Evp, Pvp, Pvc: factor for the damage. 1.1 = 10 % more damage.
--   Pve: a player attacks the computer. Evp: the computer attacks a player. Pvp: a player attacks another player.
--   Pvc: a player attacks the wall of a city or stronghold.
ConfigRepress = {}
local steps = {{-5000, 0.8}, {-3000, 0.9}, {-1000, 1}, {1000, 1.1}, {3000, 1.2}, {5000, 1.3}}  -- Ratio, factor
for id = 1, #steps do
  local factor = steps[id][2]
  ConfigRepress[id .. ""] = {Id = id, Ratio = steps[id][1], Pve = factor, Evp = factor, Pvp = (1 + factor) / 2, Pvc = 0.8 * factor}
end
