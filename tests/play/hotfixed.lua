-- Checks that the hotfixes of an update have changed the shop.
comeBack()
tap("Dispaly/Btn_2") waitFor("Tran_itemInfo") tap("扫荡券")
waitForWords("Txt_totelCost", "10") gone("Tran_ui_r/Btn_add")
waitFor("Txt_left") waitForWords("Txt_left", "余") screenshot("mended")
