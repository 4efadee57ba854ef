ConfigTips = {
  ["1"] = {Id = 1, Desc = "LangTips_farm"},
  ["2"] = {Id = 2, Desc = "LangTips_scout"},
  ["3"] = {Id = 3, Desc = "LangTips_counter"},
  ["4"] = {Id = 4, Desc = "LangTips_clan"},
  ["5"] = {Id = 5, Desc = "LangTips_wounded"},
  ["6"] = {Id = 6, Desc = "LangTips_science"},
}
