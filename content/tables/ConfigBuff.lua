-- What skills leave. Effects: 1001 harms more, 1002 is harmed less, 2001 harms less, 2002 is harmed more, 2103 can't use skills,
-- 2105 does nothing, 3001 heals and 4001 poisons, by a share of all soldiers each time. 9998 and 9999 come from items, for a whole side.
ConfigBuff = {
  ["1001"] = {Id = 1001, Icon = "skill_brave", Name = "奋勇", Desc = "造成的伤害提高", BuffType = 1, Pile = 1, ReplaceRule = 1, Priority = 1, Time = -1, EffectType = 1001, EffectValue = 0.1, EffectCycle = -1, Resource = "0"},  -- valour
  ["1002"] = {Id = 1002, Icon = "skill_banner", Name = "坚守", Desc = "受到的伤害降低", BuffType = 1, Pile = 1, ReplaceRule = 1, Priority = 1, Time = -1, EffectType = 1002, EffectValue = 0.1, EffectCycle = -1, Resource = "0"},  -- steadfast
  ["1003"] = {Id = 1003, Icon = "skill_command", Name = "雄心", Desc = "造成的伤害提高", BuffType = 1, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 8, EffectType = 1001, EffectValue = 0.15, EffectCycle = -1, Resource = "eff_buff_jiagong"},  -- ambition
  ["1004"] = {Id = 1004, Icon = "skill_heal", Name = "仁德", Desc = "持续恢复兵力", BuffType = 1, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 5, EffectType = 3001, EffectValue = 0.01, EffectCycle = 1, Resource = "eff_buff_zhiliao"},  -- benevolence
  ["2001"] = {Id = 2001, Icon = "skill_fire", Name = "灼烧", Desc = "持续受到伤害", BuffType = 2, Pile = 3, ReplaceRule = 1, Priority = 1, Time = 6, EffectType = 4001, EffectValue = 0.02, EffectCycle = 1, Resource = "eff_buff_fire"},  -- burning
  ["2002"] = {Id = 2002, Icon = "skill_sweep", Name = "流血", Desc = "持续受到伤害", BuffType = 2, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 5, EffectType = 4001, EffectValue = 0.01, EffectCycle = 1, Resource = "eff_buff_liuxue"},  -- bleeding
  ["2003"] = {Id = 2003, Icon = "skill_charge", Name = "破甲", Desc = "受到的伤害提高", BuffType = 2, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 8, EffectType = 2002, EffectValue = 0.15, EffectCycle = -1, Resource = "0"},  -- broken armour
  ["3001"] = {Id = 3001, Icon = "skill_roar", Name = "震慑", Desc = "无法使用战法", BuffType = 3, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 8, EffectType = 2103, EffectCycle = -1, Resource = "eff_buff_silence"},  -- silenced
  ["3002"] = {Id = 3002, Icon = "skill_stone", Name = "溃乱", Desc = "无法行动", BuffType = 3, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 3, EffectType = 2105, EffectCycle = -1, Resource = "eff_buff_hunluan"},  -- in disorder
  ["9998"] = {Id = 9998, Icon = "skill_bow", Name = "集火", Desc = "全军集火", BuffType = 2, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 10, EffectType = 2002, EffectValue = 0.2, EffectCycle = -1, Resource = "eff_buff_chaofeng"},  -- all on one
  ["9999"] = {Id = 9999, Icon = "skill_charge", Name = "冲锋", Desc = "全军冲锋", BuffType = 1, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 10, EffectType = 1001, EffectValue = 0.2, EffectCycle = -1, Resource = "eff_pve_guwu_lanse"},  -- a charge
}
