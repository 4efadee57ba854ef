-- Tests the edition for the app store ONE store. The player logs in as a guest, then with a Passport account, which he deletes.
step("has used an Apple account before")
waitFor("Page_LoginNew", 60)
tap("Tog_3") tap("Btn_PrtOK") waitFor("Btn_BeginGame")
MemoryHelper.SetLoginType(ELoginType.Apple, "liubei", "token") tap("Btn_BeginGame")
tap("推荐服务器") tap("桃园结义") tap("Btn_ChooseRegional")

step("logs in as a guest")
waitFor("Btn_VisitorsLogin") screenshot("platform 1 logins")
tap("Btn_VisitorsLogin") tap("Btn_OK_2")
tap("推荐服务器") tap("桃园结义") waitFor("Btn_StartGame_LoginGame")

step("changes his mind, and takes his Passport account")
tap("Btn_ChooseRegional") tap("Btn_StartGame_LonginGame_Ko")
tap("推荐服务器") tap("桃园结义") tap("Btn_StartGame_LoginGame")
waitFor("Page_character", 30)

step("deletes his account, and comes back as a guest")
tap("Btn_CreateTheRole") tap("Tran_Su") tap("Btn_SureShosen") tap("Tran_Confirm/Btn_OK") tap("Btn_Skip", 30)
tap("Page_NewbieGuide/Btn_Skip", 30) gone("Page_NewbieGuide")
tap("Btn_head") tap("设置") tap("删除帐号") tap("Btn_OK_2") waitFor("请再次确认：真的要删除帐号吗？") tap("Btn_OK_2")
waitFor("Page_LoginNew", 30) tap("Tog_3") tap("Btn_PrtOK") tap("Btn_BeginGame") tap("Btn_StartGame_LonginGame_Ko")
-- The account is marked for deletion, so the login is refused.
waitFor("Page_popUp") screenshot("platform 2 refused") press("Back")
tap("Btn_VisitorsLogin") tap("Btn_OK_2") waitFor("Tran_ServerListWindow")
