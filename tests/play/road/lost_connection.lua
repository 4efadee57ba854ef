-- The connection breaks at several steps of the login, and in the city. Each time, the player can continue.
local function logIn()
  tap("Btn_BeginGame")
  tap("Ipt_Account") type("sunquan") tap("Btn_StartGame_LoginServer")
end

step("loses the login server")
fault("drop L2C_LOGIN_CONNECT")
waitFor("Tran_Protocol", 60) tap("Tog_3") tap("Btn_PrtOK")
fault("half L2C_LOGIN_USERLOGIN")
logIn()
waitFor("Btn_BeginGame")
logIn()

step("loses the game server at the door")
tap("Btn_CloseServerList")
fault("drop G2C_LOGIN_PLAYERLOGIN")
tap("Btn_StartGame_LoginGame")

step("loses it while the lord is made")
waitFor("Page_character", 30)
fault("drop G2C_LOGIN_CHECKNAME")
tap("Btn_CreateTheRole") wait(4)
fault("drop G2C_LOGIN_LISTSTATE")
tap("Btn_CreateTheRole")
tap("Tran_Wu") tap("Btn_SureShosen")
fault("drop G2C_LOGIN_PLAYERCREATE")
tap("Tran_Confirm/Btn_OK")
waitFor("Page_CityUI", 30)  -- only the answer was lost: the server has created the player

step("loses it in the city")
fault("evict ALL_BASE_RESULT") wait(4)
assert(shown("Page_CityUI"))
fault("evict G2C_LOGIN_REPLACED")  -- this message reaches the client only if it has reconnected
waitFor("您的帐号在别处登录")
