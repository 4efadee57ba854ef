-- Designers have removed some of the player's generals, items, equipment, buildings, sciences and cities. He still plays, and his
-- mail gives him the awards that are left. A day whose award was removed doesn't end his daily sign-in.
provoke("Config")
comeBack()
gm(18) gm(900)
tap("Btn_Mail") tap("Sol_MailItem(Clone)") tap("Btn_GetAword") waitFor("Page_General_Award")
press("Back") gone("Page_General_Award") gone("Btn_GetAword") press("Back") gone("Page_Mail")
follow("Function_event_SignIn") tap("第1天") waitForWords("Txt_NumberOfTimes", "已签1天") press("Back") gone("Page_SignIn")
follow("FieldBuild_Science_study") waitFor("Page_Science") press("Back") gone("Page_Science")
tap("Btn_WorldBig") waitFor("Btn_Bandits", 30)
