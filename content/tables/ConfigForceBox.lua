-- What a day's liveness brings each member, the leader, a governor.
ConfigForceBox = {}
for tier = 1, 5 do
  local function award(share) return "2_0_" .. 10 * tier * share .. "|31_0_" .. 50 * tier * share end
  ConfigForceBox[tier .. ""] = {
    Id = tier, Score = 40 * tier, ForceBoxWorth = 100 * tier, ForceBox = award(1), ForceBox2 = award(3), ForceBox3 = award(2),
  }
end
