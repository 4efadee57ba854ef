-- The rules of each feature. Rows whose ids continue another's by 01, 02 ... are its entries, in that order.
ConfigHelp = {
  -- choosing a place of birth
  ["90101701"] = {Id = 90101701, Title = "help_901017_01", Desc = "help_901017_01_desc"},
  ["90101702"] = {Id = 90101702, Title = "help_901017_02", Desc = "help_901017_02_desc"},
}
