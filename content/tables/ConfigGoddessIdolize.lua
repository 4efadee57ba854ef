-- Each row is a gift that gives the clan's goddess experience.
-- The screen has room for three rows.
-- ItemCost: item that the player gives.
-- GoddessExp: experience for the goddess.
-- DayLimit: how often a player can give it per day.
ConfigGoddessIdolize = {
  ["1"] = {Id = 1, ItemCost = 64000501, GoddessExp = 10, DayLimit = 20},
  ["2"] = {Id = 2, ItemCost = 64000502, GoddessExp = 50, DayLimit = 10},
  ["3"] = {Id = 3, ItemCost = 64000503, GoddessExp = 200, DayLimit = 5},
}
