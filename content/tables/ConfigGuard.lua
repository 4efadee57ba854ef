-- The five camps of a city, as a siege shows them: in the middle, left, right, above and below.
ConfigGuard = {
  ["1"] = {Id = 1, Name = "中军营", WallName = "内城", ShortWallName = "内"},    -- the centre
  ["2"] = {Id = 2, Name = "西营", WallName = "西城墙", ShortWallName = "西"},    -- west
  ["3"] = {Id = 3, Name = "东营", WallName = "东城墙", ShortWallName = "东"},    -- east
  ["4"] = {Id = 4, Name = "北营", WallName = "北城墙", ShortWallName = "北"},    -- north
  ["5"] = {Id = 5, Name = "南营", WallName = "南城墙", ShortWallName = "南"},    -- south
}
