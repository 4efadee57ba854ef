ConfigAdvanceTalent = {
  ["1"] = {Id = 1, Name = "骁勇", Des = "攻击提高5%", Icon = "talent_attack", Level = 1},   -- valiant
  ["2"] = {Id = 2, Name = "坚韧", Des = "防御提高5%", Icon = "talent_defence", Level = 2},  -- tenacious
  ["3"] = {Id = 3, Name = "统帅", Des = "兵力提高10%", Icon = "talent_troops", Level = 3},  -- a commander
}
