-- What shortens the goddess's captivity, by so many seconds.
ConfigGoddessSave = {
  ["1"] = {Id = 1, ItemCost = 64000511, TimeCut = 1800, DayLimit = 20},
  ["2"] = {Id = 2, ItemCost = 64000512, TimeCut = 14400, DayLimit = 5},
}
