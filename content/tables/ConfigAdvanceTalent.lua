-- Each row is a talent, which a general can get by advancing. ConfigWarriorAdvance lists the talents of each general.
-- Des: the bonus. It is only a text: the server defines the bonus itself.
-- Level: number on the talent's icon, 1 to 3.
ConfigAdvanceTalent = {
  ["1"] = {Id = 1, Name = "骁勇", Des = "攻击提高5%", Icon = "talent_attack", Level = 1},   -- valiant: 5 % more attack
  ["2"] = {Id = 2, Name = "坚韧", Des = "防御提高5%", Icon = "talent_defence", Level = 2},  -- tenacious: 5 % more defence
  ["3"] = {Id = 3, Name = "统帅", Des = "兵力提高10%", Icon = "talent_troops", Level = 3},  -- commander: 10 % more soldiers
}
