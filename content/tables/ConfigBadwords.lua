-- Each row is a forbidden word. Names can't contain it, and the chat shows "*" instead. Capital letters make no difference.
ConfigBadwords = {
  ["1"] = {Id = 1, Lang = "系统公告"},  -- "system message"
  ["2"] = {Id = 2, Lang = "官方客服"},  -- "official support"
  ["3"] = {Id = 3, Lang = "GM"},
  ["4"] = {Id = 4, Lang = "代充"},      -- "buying ingots for others"
  ["5"] = {Id = 5, Lang = "外挂"},      -- "cheat program"
  ["6"] = {Id = 6, Lang = "混蛋"},      -- "bastard"
  ["7"] = {Id = 7, Lang = "fuck"},
  ["8"] = {Id = 8, Lang = "shit"},
}
