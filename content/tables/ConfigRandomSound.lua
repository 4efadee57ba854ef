-- Each row is a group of sounds. The game plays a random one of them.
-- RandomSound: name of the group.
-- Random: the sounds (ConfigSoundEffect), joined by "|".
-- Weight: how often each sound is played. "3|1" = the first one is played three times as often as the second.
-- SameCount: how many copies of each of these sounds can play at once. 0 = unlimited.
ConfigRandomSound = {
  ["1"] = {Id = 1, RandomSound = "fengdi_muchang", Random = "fengdi_famuchang|fengdi_paimaihang", Weight = "3|1", SameCount = 2},
}
