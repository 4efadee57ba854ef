-- Each row is one of the five camps of a city.
-- Name: name of the camp. WallName, ShortWallName: name of the wall that belongs to it.
ConfigGuard = {
  ["1"] = {Id = 1, Name = "中军营", WallName = "内城", ShortWallName = "内"},    -- inner city
  ["2"] = {Id = 2, Name = "西营", WallName = "西城墙", ShortWallName = "西"},    -- western wall
  ["3"] = {Id = 3, Name = "东营", WallName = "东城墙", ShortWallName = "东"},    -- eastern wall
  ["4"] = {Id = 4, Name = "北营", WallName = "北城墙", ShortWallName = "北"},    -- northern wall
  ["5"] = {Id = 5, Name = "南营", WallName = "南城墙", ShortWallName = "南"},    -- southern wall
}
