-- The connection breaks during a battle, after the victory, and when the player opens his mail. He can continue each time.
local function cutOff(logins)
  fault("drop G2C_LOGIN_PLAYERLOGIN x" .. logins)
  fault("evict ALL_BASE_RESULT")
end
comeBack()

step("is told that the connection is lost")
fight(102)
waitFor("Btn_pause", 60) wait(3)
cutOff(5)
waitForWords("Page_popUp/Txt_desc", "连接已断开", 60) wait(0.5) screenshot("cut off in a battle")
assert(not shown("Page_popUp/Btn_close"))
press("Back") waitForWords("Page_popUp/Txt_desc", "退出游戏") press("Back")  -- the second Back closes the prompt "quit the game?"
waitForWords("Page_popUp/Txt_desc", "连接已断开")
tap("Page_popUp/Btn_OK_3") gone("Page_popUp")

step("fights on, and reads what he has won although the settlement was lost")
tap("Btn_Speedup", 60)
fault("drop G2C_STATION_BALANCE")  -- the answer is lost, so the client reports the victory again
waitFor("Page_BattleSettlement", 240) wait(2) screenshot("settled after all")
startTouch(0.5, 0.02, 0.5, 0.02)
waitFor("Page_CityUI", 60)

step("gets the page that he was waiting for")
fault("drop G2C_MAIL_LIST")
open("Page_Mail") wait(4) screenshot("mail on a weak link")
