-- Each row is a daily award for a clan's activity points (ConfigLiveness).
-- At midnight, the members get the best award that the clan has reached.
-- Score: activity points that the clan needs.
-- ForceBoxWorth: value of the award. Only shown to players.
-- ForceBox, ForceBox2, ForceBox3: awards for members, for the leader and for governors of cities.
ConfigForceBox = {}
for tier = 1, 5 do
  local function award(factor) return "2_0_" .. 10 * tier * factor .. "|31_0_" .. 50 * tier * factor end
  ConfigForceBox[tier .. ""] = {
    Id = tier, Score = 40 * tier, ForceBoxWorth = 100 * tier, ForceBox = award(1), ForceBox2 = award(3), ForceBox3 = award(2),
  }
end
