-- Another device logs in to the player's account, first while his city loads, then while he is in the city. Each time, he must
-- see why his session has ended.
provoke("消息发送错误")  -- ignores this logged error: sending fails after the connection was closed
local function takenOver()
  fault("evict G2C_LOGIN_REPLACED")
  waitFor("Page_LoginNew", 30)
  waitFor("您的帐号在别处登录") screenshot("taken over")
  tap("Btn_OK_3")
end

waitFor("Tran_Protocol", 60) tap("Tog_3") tap("Btn_PrtOK") tap("Btn_BeginGame")
tap("Ipt_Account") type("simayi") tap("Btn_StartGame_LoginServer")
tap("Btn_CloseServerList") tap("Btn_StartGame_LoginGame")
tap("Btn_CreateTheRole", 30) tap("Btn_Casual") tap("Tran_Confirm/Btn_OK")
tap("Tran_Confirm/Btn_OK") tap("Btn_Skip")

step("on the way into the city")
gone("Btn_Skip") takenOver()

step("in the city")
tap("Btn_BeginGame") tap("Btn_StartGame_LoginGame")
waitFor("Page_CityUI", 30) takenOver()
waitFor("Btn_BeginGame")
