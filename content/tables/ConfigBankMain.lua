-- The only row contains the title, the description and the picture of the Chang'an event.
ConfigBankMain = {
  ["1"] = {Id = 1, Name = "LangIns_252", Desc = "ChangAn_desc", Resource = "ui_cadb_yingdi8"},
}
