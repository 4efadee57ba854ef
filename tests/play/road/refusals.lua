-- The server refuses logins and the name of a new player. Each time, the player can try again.
local function fill(field, text)
  tap(field)
  for _ = 1, 12 do press("Backspace") end
  type(text)
end
local function logIn(password)
  fill("Ipt_Account", "caocao")
  fill("Ipt_Password", password)
  tap("Btn_StartGame_LoginServer")
end
local function refused(why)
  waitFor(why) wait(0.4) screenshot(why) gone(why)
end

step("can't go on without the terms")
waitFor("Tran_Protocol", 60)
tap("Tog_2") tap("Btn_PrtOK") wait(0.2)
assert(shown("Tran_Protocol"))
tap("Tog_1") tap("Tog_4") tap("Btn_PrtOK")

step("needs a name")
tap("Btn_BeginGame") tap("Ipt_Account") type("  ") tap("Btn_StartGame_LoginServer")
refused("请输入帐号")

step("has the wrong password")
logIn("wei") tap("Btn_CloseServerList")
tap("Btn_ChooseRegional") logIn("shu")
refused("密码错误")
logIn("wei")

step("comes while the server is closed")
tap("一区") tap("煮酒论英雄")
tap("Btn_StartGame_LoginGame")
refused("服务器正在维护，请稍后再试")

step("is banned")
fault("refuse G2C_LOGIN_PLAYERLOGIN =23")
tap("Btn_ChangeServer") tap("推荐服务器") tap("桃园结义")
tap("Btn_StartGame_LoginGame")
refused("账号已被封禁")

step("takes somebody's name")
tap("Tog_3") tap("Btn_PrtOK")  -- accepts the terms again, because switching the account has deleted the consent
tap("Btn_BeginGame") tap("Btn_StartGame_LoginGame")
waitFor("Page_character", 30)
tap("Page_character/Img_BackBtn") gone("Page_character")
tap("Btn_BeginGame") tap("Btn_StartGame_LoginGame")
waitFor("Page_character", 30)
fault("refuse G2C_LOGIN_CHECKNAME =75")
tap("Btn_CreateTheRole")
refused("该名字已被使用")
tap("Btn_rangename") tap("Btn_CreateTheRole")
waitFor("Tran_ChosenPlaceOfBirth")

step("thinks twice about his country, and lets heaven choose; afterwards it's too late to go back")
press("Back") gone("Page_ChosenPlaceOfBirth")
tap("Btn_CreateTheRole") tap("Btn_Casual") fault("delay G2C_LOGIN_PLAYERCREATE 0.5s") tap("Tran_Confirm/Btn_OK") gone("Tran_Confirm") wait(0.1) press("Back")
waitFor("Tran_Confirm") tap("Tran_Confirm/Btn_OK")
waitFor("Btn_Skip") press("Back")
waitFor("Page_CityUI", 30) assert(text("Txt_yuanbao") == "600", text("Txt_yuanbao"))
