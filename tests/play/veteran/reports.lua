-- Sends scouts and an army to another player's fort, and reads their reports.
local function read(title, expected)
  tap("Btn_Mail") waitFor("Sol_MailItem(Clone)") tap("<color=#F0C768>【未读】</color>" .. title) waitFor(expected)
  wait(0.3) looksRight() screenshot("reports " .. title)
  press("Back") gone("Page_Mail")
end
local function home() waitFor("0/5", 60) end

step("shares a simulated player's place with his clan")
comeBack()
gm(11) gm(12) gm(24) gm(900) gm(910) waitFor("要塞建造完成")
tap("Btn_FightSmall") waitFor("Page_ExileArmy", 30) waitFor("公孙度")
look("Base_21") tap("Base_21") tap("Page_StateInfo/Btn_Collect") tap("Page_AddCityCollect/Btn_Share") waitFor("已分享到势力频道")
tap("Page_AddCityCollect/Btn_Close")
tap("Btn_chat") tap("Btn_Guild") waitFor("Txt_ChatR") tap("Txt_ChatR") gone("Page_Chat") waitFor("公孙度")

step("scouts him")
tap("Base_21") tap("侦查") tap("Page_ExileArmyScout/Btn_Scout") waitFor("1/5") home()
read("侦查公孙度", "可掠夺资源")

step("plunders him, and is paid back")
look("Base_21") tap("Base_21") tap("掠夺") tap("Btn_OneKeyArray") tap("Btn_Fighting") gone("Page_PreBattle") waitFor("1/5") home()
read("掠夺公孙度", "战斗结果")
read("公孙度的斥候", "Txt_DeceteFailTip")

step("goes where the scouts came from")
look("Base_39") gone("公孙度")
tap("Btn_Mail") tap("公孙度的斥候") tap("前往查看") tap("确定") gone("Page_Mail") waitFor("公孙度")
