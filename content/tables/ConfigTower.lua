-- Each row is a floor of the tower.
-- Cost: tokens for a fight.
-- FirstAward, Award: awards for the first victory and for later ones.
-- ExpectAward: special award of this floor, which players see in advance. "0" = none.
ConfigTower = {}
for floor = 1, 31 do
  local specialAward = floor % 5 == 0 and "21_62003105_" .. floor or nil
  ConfigTower[floor .. ""] = {
    Id = floor, StageId = 1300 + floor, Cost = 1, ExpectAward = specialAward or "0",
    FirstAward = "61_0_" .. 20 + 5 * floor .. "|2_0_20|21_64000101_3" .. (specialAward and "|" .. specialAward or ""),
    Award = "61_0_" .. 5 + floor .. "|1_0_" .. 500 * floor,
  }
end
