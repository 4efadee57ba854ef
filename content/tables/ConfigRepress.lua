-- Each row says how much damage an attacker does if he is stronger or weaker than the defender.
-- Ratio: additional power of the attacker, in 1/10000. 1000 = 10 % more than the defender. The row applies up to the next one.
-- Pve, Evp, Pvp, Pvc: factor for the damage. 1.1 = 10 % more damage.
--   Pve: a player attacks the computer. Evp: the computer attacks a player. Pvp: a player attacks another player.
--   Pvc: a player attacks the wall of a city or stronghold.
ConfigRepress = {}
local steps = {{-5000, 0.8}, {-3000, 0.9}, {-1000, 1}, {1000, 1.1}, {3000, 1.2}, {5000, 1.3}}  -- Ratio, factor
for id = 1, #steps do
  local factor = steps[id][2]
  ConfigRepress[id .. ""] = {Id = id, Ratio = steps[id][1], Pve = factor, Evp = factor, Pvp = (1 + factor) / 2, Pvc = 0.8 * factor}
end
