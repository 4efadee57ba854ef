-- Each row is a buff: an effect on an army in battle. A buff can help or harm.
-- BuffType: 1 = helps, 2 = harms, 3 = keeps the army from acting or from using skills.
-- Time: duration in seconds. -1 = until the buff is removed or the battle ends.
-- EffectType, EffectValue: effect and its strength.
--   1001 = the army deals more damage, 2001 = less damage. An EffectValue of 0.1 means 10 %.
--   1002 = the army takes less damage, 2002 = more damage.
--   2103 = the army can't use skills, 2105 = it can't do anything.
--   3001 = the army gains soldiers, 4001 = it loses soldiers. An EffectValue of 0.02 means 2 % of its maximum, each time.
-- EffectValuePer: changes an attribute by this share, in 1/10000. BattleAttribute.h lists the EffectType of each attribute.
--   For 1007, 212, 3001, 3002 and 3004, it is in 1/100000000 instead: 10000000 adds 10 %.
--   Attributes below 1000 or above 3000 only change if EffectCycle is 0 and EffectTrigger is 1.
-- EffectCycle: seconds between repetitions. 0 = takes effect once; negative = works as long as the buff lasts.
-- EffectTrigger: 0 = a repeated effect begins at once, 1 = it begins after EffectCycle seconds.
-- ReplaceRule: what happens when the army gets another buff with the same EffectType.
--   1 = the new buff replaces this one. 2 = the same, unless the new buff has a lower Priority.
--   3 = the new buff makes this one stronger, up to `Pile` times its effect.
-- Resource: visual effect. "0" = none.
-- Items cause the buffs 9998 and 9999, which affect a whole side.
ConfigBuff = {
  ["1001"] = {Id = 1001, Icon = "skill_brave", Name = "奋勇", Desc = "造成的伤害提高", BuffType = 1, Pile = 1, ReplaceRule = 1, Priority = 1, Time = -1, EffectType = 1001, EffectValue = 0.1, EffectCycle = -1, Resource = "0"},  -- valour: deals more damage
  ["1002"] = {Id = 1002, Icon = "skill_banner", Name = "坚守", Desc = "受到的伤害降低", BuffType = 1, Pile = 1, ReplaceRule = 1, Priority = 1, Time = -1, EffectType = 1002, EffectValue = 0.1, EffectCycle = -1, Resource = "0"},  -- steadfast: takes less damage
  ["1003"] = {Id = 1003, Icon = "skill_command", Name = "雄心", Desc = "造成的伤害提高", BuffType = 1, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 8, EffectType = 1001, EffectValue = 0.15, EffectCycle = -1, Resource = "eff_buff_jiagong"},  -- ambition: deals more damage
  ["1004"] = {Id = 1004, Icon = "skill_heal", Name = "仁德", Desc = "持续恢复兵力", BuffType = 1, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 5, EffectType = 3001, EffectValue = 0.01, EffectCycle = 1, Resource = "eff_buff_zhiliao"},  -- benevolence: gains soldiers
  ["2001"] = {Id = 2001, Icon = "skill_fire", Name = "灼烧", Desc = "持续受到伤害", BuffType = 2, Pile = 3, ReplaceRule = 1, Priority = 1, Time = 6, EffectType = 4001, EffectValue = 0.02, EffectCycle = 1, Resource = "eff_buff_fire"},  -- burning: loses soldiers
  ["2002"] = {Id = 2002, Icon = "skill_sweep", Name = "流血", Desc = "持续受到伤害", BuffType = 2, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 5, EffectType = 4001, EffectValue = 0.01, EffectCycle = 1, Resource = "eff_buff_liuxue"},  -- bleeding: loses soldiers
  ["2003"] = {Id = 2003, Icon = "skill_charge", Name = "破甲", Desc = "受到的伤害提高", BuffType = 2, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 8, EffectType = 2002, EffectValue = 0.15, EffectCycle = -1, Resource = "0"},  -- broken armour: takes more damage
  ["3001"] = {Id = 3001, Icon = "skill_roar", Name = "震慑", Desc = "无法使用战法", BuffType = 3, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 8, EffectType = 2103, EffectCycle = -1, Resource = "eff_buff_silence"},  -- silence: can't use skills
  ["3002"] = {Id = 3002, Icon = "skill_stone", Name = "溃乱", Desc = "无法行动", BuffType = 3, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 3, EffectType = 2105, EffectCycle = -1, Resource = "eff_buff_hunluan"},  -- disorder: can't do anything
  ["9998"] = {Id = 9998, Icon = "skill_bow", Name = "集火", Desc = "全军集火", BuffType = 2, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 10, EffectType = 2002, EffectValue = 0.2, EffectCycle = -1, Resource = "eff_buff_chaofeng"},  -- focused attack: takes more damage
  ["9999"] = {Id = 9999, Icon = "skill_charge", Name = "冲锋", Desc = "全军冲锋", BuffType = 1, Pile = 1, ReplaceRule = 1, Priority = 1, Time = 10, EffectType = 1001, EffectValue = 0.2, EffectCycle = -1, Resource = "eff_pve_guwu_lanse"},  -- inspires all armies of a side: they deal more damage
}
