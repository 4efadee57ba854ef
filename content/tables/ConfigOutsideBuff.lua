-- Bonuses outside battle. Effect: kind_share, in 1/10000.
ConfigOutsideBuff = {
  ["1001"] = {Id = 1001, Name = "银币增产", Des = "银币产量提高20%", Icon = "icon_buff_silver", Type = 1, BuffID = 101, Level = 1, Time = 86400, Quality = 3, Effect = "1201_12000"},  -- more silver
  ["1002"] = {Id = 1002, Name = "粮草增产", Des = "粮草产量提高20%", Icon = "icon_buff_food", Type = 2, BuffID = 101, Level = 1, Time = 86400, Quality = 3, Effect = "1202_12000"},    -- more grain
  ["1003"] = {Id = 1003, Name = "大兴土木", Des = "建造时间减少20%", Icon = "icon_buff_build", Type = 3, BuffID = 103, Level = 1, Time = 86400, Quality = 4, Effect = "1_8000"},       -- faster building
  ["1004"] = {Id = 1004, Name = "免战牌", Des = "城池不会被攻击", Icon = "icon_buff_truce", Type = 4, BuffID = 104, Level = 1, Time = 28800, Quality = 4, Effect = "1_0"},              -- nobody attacks
}
-- The blessings of a clan's goddess, at each of her grades.
local blessings = {{"银币", "icon_buff_silver", 1201}, {"粮草", "icon_buff_food", 1202}, {"木材", "icon_buff_wood", 1203}}
for kind = 1, #blessings do
  for step = 1, 15 do
    local id, what = 5000 + kind * 100 + step, blessings[kind]
    ConfigOutsideBuff[id .. ""] = {
      Id = id, Name = "圣女祝福·" .. what[1], Des = what[1] .. "产量提高" .. step .. "%", Icon = what[2], Type = 50 + kind, BuffID = 101,
      Level = step, Quality = 3 + (step - 1) // 5, Effect = what[3] .. "_" .. 10000 + 100 * step,
    }
  end
end
