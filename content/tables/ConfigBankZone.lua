-- Each row is a war zone of the Chang'an event. The leader of a clan chooses one.
-- The screen has room for four rows.
ConfigBankZone = {
  ["1"] = {Id = 1, Name = "LangIns_20190628_029", Resource = "changan_zone_dragon"},
  ["2"] = {Id = 2, Name = "LangIns_20190628_030", Resource = "changan_zone_tiger"},
  ["3"] = {Id = 3, Name = "LangIns_20190628_031", Resource = "changan_zone_bird"},
  ["4"] = {Id = 4, Name = "LangIns_20190628_032", Resource = "changan_zone_tortoise"},
}
