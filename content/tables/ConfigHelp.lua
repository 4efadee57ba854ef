-- The rules of each feature. Rows whose ids continue another's by 01, 02 ... are its entries, in that order.
ConfigHelp = {
  -- treasure boxes
  ["90102001"] = {Id = 90102001, Title = "help_901020_01", Desc = "help_901020_01_desc"},
  -- the exchange, the trading house
  ["90100501"] = {Id = 90100501, Title = "help_901005_01", Desc = "help_901005_01_desc"},
  ["90100502"] = {Id = 90100502, Title = "help_901005_02", Desc = "help_901005_02_desc"},
  ["90100601"] = {Id = 90100601, Title = "help_901006_01", Desc = "help_901006_01_desc"},
  ["90100602"] = {Id = 90100602, Title = "help_901006_02", Desc = "help_901006_02_desc"},
  -- choosing a place of birth
  ["90101701"] = {Id = 90101701, Title = "help_901017_01", Desc = "help_901017_01_desc"},
  ["90101702"] = {Id = 90101702, Title = "help_901017_02", Desc = "help_901017_02_desc"},
}
