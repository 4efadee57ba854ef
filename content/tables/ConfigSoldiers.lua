-- Soldiers, by arm.
ConfigSoldiers = {
  ["1"] = {Id = 1, Model = "soldier_infantry", Num = 12, AtkSound = "battle_blade", MoveSound = "battle_march"},
  ["2"] = {Id = 2, Model = "soldier_cavalry", Num = 8, AtkSound = "battle_spear", MoveSound = "battle_hoofs"},
  ["3"] = {Id = 3, Model = "soldier_archer", Num = 12, AtkSound = "battle_bow", MoveSound = "battle_march"},
  ["4"] = {Id = 4, Model = "soldier_siege", Num = 4, AtkSound = "battle_ram", MoveSound = "battle_wheels"},
}
