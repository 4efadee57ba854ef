-- The thirteen states and the country (1 Wei, 2 Shu, 3 Wu) that each begins in.
ConfigState = {
  ["1"] = {Id = 1, Country = 1},
  ["2"] = {Id = 2, Country = 1},
  ["3"] = {Id = 3, Country = 1},
  ["4"] = {Id = 4, Country = 1},
  ["5"] = {Id = 5, Country = 1},
  ["6"] = {Id = 6, Country = 2},
  ["7"] = {Id = 7, Country = 2},
  ["8"] = {Id = 8, Country = 2},
  ["9"] = {Id = 9, Country = 2},
  ["10"] = {Id = 10, Country = 3},
  ["11"] = {Id = 11, Country = 3},
  ["12"] = {Id = 12, Country = 3},
  ["13"] = {Id = 13, Country = 3},
}
