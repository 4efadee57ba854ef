-- Continues after road/first_road.lua: the player trades in the shop, at the exchange and in the trading house.
step("meets the same lord again")
comeBack()

step("buys sweep tickets in the shop")
tap("Dispaly/Btn_2") waitFor("Tran_itemInfo") tap("扫荡券") tap("Btn_add") wait(0.2)
assert(text("Txt_totelCost") == "10", text("Txt_totelCost")) screenshot("14 shop")
tap("Tran_itemInfo/Btn_buy") tap("Page_popUpShop/Btn_OK_2") waitFor("18件")
-- The server answers with result code 0 (success), but sends no goods. The shop is empty until the next refresh.
fault("refuse G2C_SHOP_LIST =0") lookAgain() gone("扫荡券") lookAgain() waitFor("18件")
press("Back") gone("Page_Shop")

step("trades ingots for gold")
open("Page_Bourse") tap("Sol_Trade_Item(Clone)/Img_Trade_Item_Bg") tap("Btn_Buy_Num_Plus") screenshot("15 exchange")
tap("Btn_Buy_Confirm") tap("Txt_Trade_Record") waitFor("Sol_Trade_Journal_Item(Clone)")
press("Back") gone("Page_Bourse")
tap("Btn_buy_gold") tap("Page_BuyGold/Tran_Buy/Btn_Buy") waitFor("Tran_Success") tap("Btn_Sure") press("Back") gone("Page_BuyGold")

step("puts something up for sale, and takes it back")
open("Page_CocNew") waitFor("Sol_ItemInfo(Clone)") screenshot("16 trading house")
tap("Btn_SellFace") tap("Tog_Item") wait(0.3) tap("Sol_Goods(Clone)")
tap("Btn_NumberShellPrice") for _ = 1, 3 do tap("Page_numerKeyBoard/Img_keyBoardBg/Btn_9") end tap("Page_numerKeyBoard/Img_keyBoardBg/Btn_ok")
gone("Page_numerKeyBoard") wait(0.2) screenshot("17 sale")
tap("Btn_NumberShellPrice") type("999") press("Enter") gone("Page_numerKeyBoard")  -- uses the keyboard instead of the keypad
tap("Btn_ShellUpOrDown") tap("Btn_sure")
tap("Sol_ItemSmall(Clone)") tap("Btn_ShellUpOrDown") tap("Page_popUp/Btn_OK_2")
gone("Sol_ItemSmall(Clone)")
