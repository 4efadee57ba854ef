-- Each row is a bonus outside battles, for example on building time.
-- Type: the player's active bonuses are listed in the order of this number.
-- BuffID: kind of effect. 101 = production, 103 = building time, 104 = protection against attacks.
-- Level: level that players see.
-- Effect: for production: kind of building, then the new production in 1/10000. "1202_12000" = farms produce 120 %.
--   For building time: "1_8000" = buildings take 80 % of the usual time.
-- Not used: Time.
ConfigOutsideBuff = {
  ["1001"] = {Id = 1001, Name = "银币增产", Des = "银币产量提高20%", Icon = "icon_buff_silver", Type = 1, BuffID = 101, Level = 1, Time = 86400, Quality = 3, Effect = "1201_12000"},  -- more silver
  ["1002"] = {Id = 1002, Name = "粮草增产", Des = "粮草产量提高20%", Icon = "icon_buff_food", Type = 2, BuffID = 101, Level = 1, Time = 86400, Quality = 3, Effect = "1202_12000"},    -- more grain
  ["1003"] = {Id = 1003, Name = "大兴土木", Des = "建造时间减少20%", Icon = "icon_buff_build", Type = 3, BuffID = 103, Level = 1, Time = 86400, Quality = 4, Effect = "1_8000"},       -- faster building
  ["1004"] = {Id = 1004, Name = "免战牌", Des = "城池不会被攻击，掠夺他人后失效", Icon = "icon_buff_truce", Type = 4, BuffID = 104, Level = 1, Time = 28800, Quality = 4, Effect = "1_0"},     -- protection against attacks
}
-- Blessings of a clan's goddess, for each of her 15 levels (ConfigGoddess). 5203 is the blessing for grain at level 3.
local blessings = {{"银币", "icon_buff_silver", 1201}, {"粮草", "icon_buff_food", 1202}, {"木材", "icon_buff_wood", 1203}}
for kind = 1, #blessings do
  for level = 1, 15 do
    local id, what = 5000 + kind * 100 + level, blessings[kind]
    ConfigOutsideBuff[id .. ""] = {
      Id = id, Name = "圣女祝福·" .. what[1], Des = what[1] .. "产量提高" .. level .. "%", Icon = what[2], Type = 50 + kind, BuffID = 101,
      Level = level, Quality = 3 + (level - 1) // 5, Effect = what[3] .. "_" .. 10000 + 100 * level,
    }
  end
end
