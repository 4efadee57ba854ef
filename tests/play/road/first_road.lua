-- Plays the first minutes of a new player: terms of use, login, choice of a name, first steps in his city. If the environment
-- variable LORD_LEVEL is set, the player then gets this level.
step("reads the terms and accepts them")
waitFor("Page_LoginNew", 60)
waitFor("Tran_Protocol") screenshot("1 terms")
tap("Tog_3") tap("Btn_PrtOK")
tap("Btn_BeginGame")

step("logs in with a new account")
tap("Ipt_Account") type(os.getenv("LORD_ACCOUNT") or "liubei")
tap("Ipt_Password") type("taoyuan3")
screenshot("2 account")
tap("Btn_StartGame_LoginServer")

step("picks a server")
waitFor("Tran_ServerListWindow") tap("推荐服务器") wait(0.2) screenshot("3 servers")
tap("桃园结义") tap("Btn_StartGame_LoginGame")

step("makes a lord")
waitFor("Page_character", 30) tap("Img_womanrenwuxianzedi") 
tap("Ipt_Mastername") for _ = 1, 12 do press("Backspace") end type(os.getenv("LORD_NAME") or "关银屏")
wait(0.2) screenshot("4 lord")
tap("Btn_CreateTheRole")
tap("Tran_Su") wait(0.2) screenshot("5 country")
tap("Btn_SureShosen") tap("Tran_Confirm/Btn_OK")

step("watches the opening story")
waitFor("Btn_Skip", 30) screenshot("6 story")
tap("Btn_Skip")

step("stands in the own city")
waitFor("Page_CityUI", 30) wait(1) screenshot("7 city")

step("listens to his adviser")
local curtain = "Page_NewbieGuide/Tran_Newbie/Img_BGone"
waitFor(curtain) wait(0.5) screenshot("8 adviser") tap(curtain)
waitForWords("Page_NewbieGuide/Txt_GuideContent", "农田产粮") tap(curtain)
waitFor("Img_FingerLeft") wait(0.5) screenshot("9 gift") tap("Img_Click_GuideNeedCheckThroughUI")
waitFor("Page_General_Award") wait(1) screenshot("10 award") tap("Page_General_Award/Img_Mask_bg")
waitFor(curtain) wait(1) tap("Page_NewbieGuide/Btn_Skip")  -- skips the guide; guided.lua plays the whole guide
gone("Page_NewbieGuide")

step("looks around")
drag("build_hall_PZ", 150, 60) wait(1) screenshot("11 looked around")
tap("build_banquet_PZ") waitFor("Page_HurryTemplate")  -- the message says that this building requires a higher level

local level = os.getenv("LORD_LEVEL")
if level then gm(1, level) wait(2) end
