-- Each row is a tip that is shown while a scene loads.
ConfigTips = {
  ["1"] = {Id = 1, Desc = "LangTips_farm"},
  ["2"] = {Id = 2, Desc = "LangTips_stock"},
  ["3"] = {Id = 3, Desc = "LangTips_scout"},
  ["4"] = {Id = 4, Desc = "LangTips_counter"},
  ["5"] = {Id = 5, Desc = "LangTips_rage"},
  ["6"] = {Id = 6, Desc = "LangTips_orders"},
  ["7"] = {Id = 7, Desc = "LangTips_raid"},
  ["8"] = {Id = 8, Desc = "LangTips_lock"},
  ["9"] = {Id = 9, Desc = "LangTips_clan"},
  ["10"] = {Id = 10, Desc = "LangTips_wounded"},
  ["11"] = {Id = 11, Desc = "LangTips_science"},
}
