-- What the first, second ... purchase of a day costs.
ConfigBuyCost = {}
for time = 1, 20 do
  ConfigBuyCost[time .. ""] = {
    Id = time, SectionCost = 20 + 10 * time, SectionResetCost = 20 * time, ChallengeCost = 30 * time, ArenaCost = 20 * time, MapEnemyCost = 20 * time,
    MapResourceCost = 20 * time, JzjbNormalCost = 20 * time,
  }
end
