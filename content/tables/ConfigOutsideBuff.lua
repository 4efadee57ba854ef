-- Bonuses outside battle. Effect: kind_share, in 1/10000.
ConfigOutsideBuff = {
  ["1001"] = {Id = 1001, Name = "银币增产", Des = "银币产量提高20%", Icon = "icon_buff_silver", Type = 1, BuffID = 101, Level = 1, Time = 86400, Quality = 3, Effect = "1201_12000"},  -- more silver
  ["1002"] = {Id = 1002, Name = "粮草增产", Des = "粮草产量提高20%", Icon = "icon_buff_food", Type = 2, BuffID = 101, Level = 1, Time = 86400, Quality = 3, Effect = "1202_12000"},    -- more grain
  ["1003"] = {Id = 1003, Name = "大兴土木", Des = "建造时间减少20%", Icon = "icon_buff_build", Type = 3, BuffID = 103, Level = 1, Time = 86400, Quality = 4, Effect = "1_8000"},       -- faster building
  ["1004"] = {Id = 1004, Name = "免战牌", Des = "城池不会被攻击", Icon = "icon_buff_truce", Type = 4, BuffID = 104, Level = 1, Time = 28800, Quality = 4, Effect = "1_0"},              -- nobody attacks
}
