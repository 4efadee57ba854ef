-- Words that chat lines and names must not hold. Capitals and small letters are the same.
ConfigBadwords = {
  ["1"] = {Id = 1, Lang = "系统公告"},  -- passes itself off as the system
  ["2"] = {Id = 2, Lang = "官方客服"},
  ["3"] = {Id = 3, Lang = "GM"},
  ["4"] = {Id = 4, Lang = "代充"},      -- trades outside the game
  ["5"] = {Id = 5, Lang = "外挂"},
  ["6"] = {Id = 6, Lang = "混蛋"},
  ["7"] = {Id = 7, Lang = "fuck"},
  ["8"] = {Id = 8, Lang = "shit"},
}
