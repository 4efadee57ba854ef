-- A player pays for a purchase that his game server can't deliver at first. Meanwhile, he plays on another server. Only his lord on
-- the first server gets the purchase.
local function enter(server)
  fault("evict G2C_LOGIN_REPLACED") waitFor("Page_LoginNew", 30) tap("Btn_OK_3")
  tap("Btn_BeginGame") tap("Btn_ChangeServer") tap("一区") waitFor(server) wait(0.2) screenshot("game servers") tap(server)
  waitForWords("Txt_RegionalName", server) tap("Btn_StartGame_LoginGame")
end
local function ingots() return tonumber(text("Txt_yuanbao")) end
provoke("消息发送错误")  -- ignores this logged error: sending fails after the connection was closed

step("pays for the member's card")
comeBack()
local before = ingots()
follow("Function_THFL_BuyVIP") tap("Btn_BuyMouthCard")
fault("refuse G2C_PURCHASE_COMPLETE x99 =101") tap("Page_PlayMoney/Btn_pay") waitFor("你已付款，商品稍后送达，请勿重复购买。")

step("founds a lord on another server")
enter("三顾茅庐")
waitFor("Page_character", 30) tap("Btn_rangename") tap("Btn_CreateTheRole")
tap("Tran_Su") tap("Btn_SureShosen") tap("Tran_Confirm/Btn_OK") tap("Btn_Skip", 30)
fault("back")  -- the servers deliver purchases again
waitFor("Page_CityUI", 30) wait(10)
local newcomer = ingots()
assert(newcomer == 500, "the other lord has got the purchase: " .. newcomer)

step("gets his card on the first server")
enter("桃园结义")
waitFor("Page_CityUI", 30) till("the card's ingots", function() return ingots() == before and "they don't come" end)
