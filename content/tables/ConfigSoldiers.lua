-- Each row is a kind of soldiers. ConfigWarrior says which kind a general leads.
-- Id: 12 = infantry, 21 = cavalry, 31 = archers, 42 = siege engines.
-- AtkSound, MoveSound: sounds that are loaded before a battle, but not played. Attacks play the sounds shibing_… of
--   ConfigSoundEffect.
-- Not used: Model, Num.
ConfigSoldiers = {
  ["12"] = {Id = 12, Model = "cha_bubing_001", Num = 12, AtkSound = "battle_blade", MoveSound = "battle_march"},
  ["21"] = {Id = 21, Model = "cha_qibing_001", Num = 8, AtkSound = "battle_spear", MoveSound = "battle_hoofs"},
  ["31"] = {Id = 31, Model = "cha_gongjianbing_001", Num = 12, AtkSound = "battle_bow", MoveSound = "battle_march"},
  ["42"] = {Id = 42, Model = "cha_gongchengche_001", Num = 4, AtkSound = "battle_ram", MoveSound = "battle_wheels"},
}
