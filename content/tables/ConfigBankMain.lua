ConfigBankMain = {
  ["1"] = {Id = 1, Name = "LangIns_252", Desc = "ChangAn_desc", Resource = "ui_cadb_yingdi8"},
}
