-- Each row is a kind of trap at the wall of a city. The game only knows these three.
-- Material: price of one trap, written like an award, with at most three parts.
ConfigWallTrap = {
  ["1"] = {Id = 1, Name = "滚木", Desc = "Item_trap_desc", Icon = "icon_log", Material = "21_65000201_1"},
  ["2"] = {Id = 2, Name = "拒马", Desc = "Item_trap_desc", Icon = "icon_barricade", Material = "21_65000202_1"},
  ["3"] = {Id = 3, Name = "陷坑", Desc = "Item_trap_desc", Icon = "icon_trap", Material = "21_65000203_1"},
}
