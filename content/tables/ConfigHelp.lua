-- Each row is a help text about the rules of a feature.
-- Id: number of the feature, then 01, 02 and so on. 90100502 is the second text about feature 901005.
ConfigHelp = {
  -- treasure boxes
  ["90102001"] = {Id = 90102001, Title = "help_901020_01", Desc = "help_901020_01_desc"},
  -- exchange, trading house
  ["90100501"] = {Id = 90100501, Title = "help_901005_01", Desc = "help_901005_01_desc"},
  ["90100502"] = {Id = 90100502, Title = "help_901005_02", Desc = "help_901005_02_desc"},
  ["90100601"] = {Id = 90100601, Title = "help_901006_01", Desc = "help_901006_01_desc"},
  ["90100602"] = {Id = 90100602, Title = "help_901006_02", Desc = "help_901006_02_desc"},
  -- arena
  ["90101401"] = {Id = 90101401, Title = "help_901014_01", Desc = "help_901014_01_desc"},
  -- workshop
  ["90104001"] = {Id = 90104001, Title = "help_901040_01", Desc = "help_901040_01_desc"},
  ["90104002"] = {Id = 90104002, Title = "help_901040_02", Desc = "help_901040_02_desc"},
  ["90104003"] = {Id = 90104003, Title = "help_901040_03", Desc = "help_901040_03_desc"},
  -- Chang'an event
  ["90106001"] = {Id = 90106001, Title = "help_901060_01", Desc = "help_901060_01_desc"},
  ["90106002"] = {Id = 90106002, Title = "help_901060_02", Desc = "help_901060_02_desc"},
  -- events, daily sign-in, seasons
  ["90101201"] = {Id = 90101201, Title = "help_901012_01", Desc = "help_901012_01_desc"},
  ["90101301"] = {Id = 90101301, Title = "help_901013_01", Desc = "help_901013_01_desc"},
  ["90103001"] = {Id = 90103001, Title = "help_90103001", Desc = "help_90103001_desc"},
  -- choice of the first city
  ["90101701"] = {Id = 90101701, Title = "help_901017_01", Desc = "help_901017_01_desc"},
  ["90101702"] = {Id = 90101702, Title = "help_901017_02", Desc = "help_901017_02_desc"},
  -- military affairs
  ["90101801"] = {Id = 90101801, Title = "LangMilitaryAffairs_01", Desc = "help_901018_01_desc"},
  -- sieges
  ["90101901"] = {Id = 90101901, Title = "help_901019_01", Desc = "help_901019_01_desc"},
  ["90101902"] = {Id = 90101902, Title = "help_901019_02", Desc = "help_901019_02_desc"},
  -- generals
  ["90100401"] = {Id = 90100401, Title = "help_generals", Desc = "help_generals_desc"},
  ["90100402"] = {Id = 90100402, Title = "help_enhance", Desc = "help_enhance_desc"},
  ["90100403"] = {Id = 90100403, Title = "help_advance", Desc = "help_advance_desc"},
  ["90100404"] = {Id = 90100404, Title = "help_advance_material", Desc = "help_advance_material_desc"},
  ["90100405"] = {Id = 90100405, Title = "help_star", Desc = "help_star_desc"},
  ["90100406"] = {Id = 90100406, Title = "help_star_material", Desc = "help_star_material_desc"},
  ["90105001"] = {Id = 90105001, Title = "help_talents", Desc = "help_talents_desc"},
}
