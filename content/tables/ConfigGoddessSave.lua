-- Each row is a gift that shortens the captivity of the clan's goddess.
-- The screen has room for three rows.
-- ItemCost: item that the player gives.
-- TimeCut: reduction of the captivity, in seconds.
-- DayLimit: how often a player can give it per day.
ConfigGoddessSave = {
  ["1"] = {Id = 1, ItemCost = 64000511, TimeCut = 1800, DayLimit = 20},
  ["2"] = {Id = 2, ItemCost = 64000512, TimeCut = 14400, DayLimit = 5},
}
