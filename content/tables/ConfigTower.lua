-- The tower's floors: floor 1 is fought as stage 1301. Every fifth brings a general's soul.
ConfigTower = {}
for floor = 1, 31 do
  local milestone = floor % 5 == 0 and "21_62003105_" .. floor or nil
  ConfigTower[floor .. ""] = {
    Id = floor, StageId = 1300 + floor, Cost = 1, ExpectAward = milestone or "0",
    FirstAward = "61_0_" .. 20 + 5 * floor .. "|2_0_20|21_64000101_3" .. (milestone and "|" .. milestone or ""),
    Award = "61_0_" .. 5 + floor .. "|1_0_" .. 500 * floor,
  }
end
