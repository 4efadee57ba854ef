-- Buys offers with simulated payments, and claims their awards.
local function collect() waitFor("Page_General_Award") press("Back") gone("Page_General_Award") end
local function pay() tap("Page_PlayMoney/Btn_pay") gone("Page_PlayMoney") end
local function choose(offer, panel) tap("Offer_" .. offer) waitFor(panel) wait(0.2) screenshot("offers " .. offer) end

step("comes to the city")
comeBack()

step("recharges for the first time, after thinking twice")
follow("Function_THFL_First") waitFor("Tran_FirstTopup") wait(0.2) screenshot("offers 1005")
tap("Btn_BuyTopUp") waitFor("₩5500") wait(0.2) screenshot("offers recharge")
tap("₩5500") waitFor("Page_PlayMoney") screenshot("offers store") press("Back") waitFor("支付失败")
tap("₩5500") pay() waitFor("青铜势力宝箱*1")
tap("Page_Recharge/Btn_Close") gone("Page_Recharge")
waitFor("领取") tap("Btn_BuyTopUp") collect() waitFor("已领取")
lookAgain() gone("Offer_1005") wait(0.2)  -- the offers below it move up by one row, and must keep their own red dots
assert(shown("Offer_1003/Img_Redot") and not shown("Offer_1007/Img_Redot"))

step("claims what the recharge has earned")
choose(2002, "Tran_AddLimitTopUp") tap("Btn_AddToReceive") collect() waitFor("前往充值")
tap("Btn_AddToReceive") waitFor("Btn_ToBuy") tap("₩11000") pay() waitFor("白银势力宝箱*1")
tap("Page_Recharge/Btn_Close") waitFor("活动期间已充值 ₩16500")
choose(2003, "Tran_TimeLimitGift") tap("Btn_TopupGo") collect()
choose(1008, "Tran_TotalTop") tap("Btn_TotalReceivbut") collect() waitFor("再充值 ₩5500 即可领取")

step("spends ingots")
choose(1003, "Tran_GiftbagLevel") tap("Sol_GiftbagLevel_Item(Clone)/Btn_Buy") tap("Btn_OK_2") collect()
choose(1007, "Tran_AddToBuyGift") tap("Btn_AddBuyGif") tap("Btn_OK_2") collect() waitFor("原价 800 元宝")
press("Back") gone("Page_Boons")

step("buys from the store")
follow("Function_THFL_BuyVIP") waitFor("Tran_MembAndMounthCard")
tap("Btn_BuyMouthCard") pay() collect() waitFor("永久有效") screenshot("offers 1006")
tap("Btn_TheMouthPowerShow") waitFor("会员特权") screenshot("offers privileges") tap("Btn_closeMatching")
-- An impatient second tap does nothing, so that no message covers the awards.
choose(1002, "Tran_DailyGift") fault("delay G2C_INFO_PUSHALL 1s") fault("delay G2C_DAILYBAG_PUSHAWARD 1s")
tap("Btn_DailyGiftBox") wait(0.5) tap("Btn_DailyGiftBox") wait(0.2) assert(not shown("宝箱已领取!")) collect()
tap("₩5500") pay() collect()
choose(2004, "Tran_MustBuy") tap("₩1200") pay() collect()
fault("drop G2C_MUSTBUY_PUSHAWARD") tap("₩5500") pay()
waitFor("Page_General_Award", 30) collect() waitForWords("Txt_NowBuy", "2")  -- the player can buy this gift bag two more times
choose(2001, "Tran_Growfund") tap("Btn_Chest_0") collect()
tap("Btn_GrowToreceive") pay() waitFor("已有121人购买") tap("Btn_GrowToRece") collect()
choose(1004, "Tran_GiftMouth") drag("Tran_GiftList", 60, 0) wait(0.7) tap("₩11000") pay() collect() screenshot("offers turned")
press("Back") gone("Page_Boons")

step("looks at the day's meals")
tap("Btn_ChargeWelfare") tap("Btn_GetBoons") waitFor("午膳") wait(0.2) screenshot("offers 1001")
