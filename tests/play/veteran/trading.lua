-- Trades in the trading house and at the exchange, and opens the shop in a city's treasure pavilion.
comeBack()
gm(12) gm(14) gm(16, "21104") gm(17, "3102")

step("reads in the tip of a log that others sell some, and goes there")
gm(15, "65000201", "1") follow("Function_bag_item") tap("材料") tap("Btn_Link") tap("Btn_Laiyuan")
waitFor("交易所") tap("Btn_EnterChapter") waitFor("Page_CocNew", 30) press("Back") gone("Page_CocNew")

step("looks at what others sell")
follow("FieldBuild_auction") waitFor("Sol_ItemInfo(Clone)") screenshot("market 1 offers")
tap("Ipt_Find") type("无人") tap("Btn_FindBtn") waitFor("Txt_SearchTextShow")
-- A background refresh must keep the list and its selected entry.
tap("武器") waitFor("Txt_Type1") tap("Txt_Type1") lookAgain() wait(1)
assert(shown("Sol_ItemInfo(Clone)/Img_Selected") and not shown("Txt_SearchTextShow"))
tap("Tran_ImgParent/Com_PropIcon(Clone)") waitFor("基础属性")
screenshot("market 2 tip") startTouch(0.02, 0.5, 0.02, 0.5)

step("offers a general of his pack, and takes him back")
tap("Btn_SellFace") waitFor("关羽") screenshot("market 3 generals")
tap("关羽") tap("Btn_InputMoney")
for _ = 1, 4 do tap("Page_numerKeyBoard/Btn_9") end
tap("Page_numerKeyBoard/Btn_ok") gone("Page_numerKeyBoard") screenshot("market 3 card")
tap("Btn_Shelves") tap("Tran_SalesTips/Btn_OK_2") waitFor("Txt_Name_Small")
wait(0.2) assert(text("Sol_ItemSmall(Clone)/Txt_time") ~= "") screenshot("market 3 offered")
tap("Sol_ItemSmall(Clone)") tap("Btn_Shelves") tap("Page_popUp/Btn_OK_2") gone("Txt_Name_Small") waitFor("关羽")

step("sees what a piece is worth before he sells it")
tap("Tog_Equip") tap("Sol_Goods(Clone)") waitFor("Txt_EquipRate") waitFor("基础属性") screenshot("market 4 piece")
tap("Btn_ShellClose")

step("reads the trades of the side he comes from")
tap("Btn_Des") waitFor("Txt_TranstionText") screenshot("market 5 trades")
press("Back") gone("Page_CocNew")

step("steps a price from the lowest that is allowed")
follow("FieldBuild_exchange") waitFor("Sol_Trade_Item(Clone)") screenshot("market 6 exchange")
-- If the server refuses the orders of this tab, a background refresh requests those of the previous tab again.
fault("refuse G2C_EXCHANGE_LIST x2") tap("Tog_Sold") wait(1) lookAgain() wait(1) assert(not shown("Sol_Trade_Item(Clone)"))
tap("Tog_Pending_Buy") tap("Btn_Pendding_Buy_Price_Plus")
local lowest = text("Txt_Price_Shuru")
tap("Btn_Pendding_Buy_Price_Minus") assert(lowest ~= "0" and text("Txt_Price_Shuru") == lowest)
tap("Btn_Pendding_Buy_Num_Plus") tap("Btn_Pendding_Buy_Confirm") waitFor("Btn_Trade_Item_Delete") screenshot("market 7 order")
tap("Btn_Trade_Item_Delete") waitFor("Txt_NoOrder")
press("Back") gone("Page_Bourse")

step("finds the goods of a pavilion beside its works")
follow("Function_map_city") waitFor("Tran_LD", 30) open("Page_TreasureCabinet") waitFor("Txt_BuildLv")
screenshot("market 8 pavilion")
tap("购买") waitFor("Sol_TreasureCabinetItem(Clone)") screenshot("market 9 goods")
tap("Btn_Buy") waitFor("Btn_buysure") screenshot("market 10 confirmation")
