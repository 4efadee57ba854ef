-- The store's edition, sold by ONE store: a guest comes in through the account platform.
step("logs in as a guest")
waitFor("Page_LoginNew", 60)
tap("Tog_3") tap("Btn_PrtOK") tap("Btn_BeginGame")
waitFor("Btn_VisitorsLogin") screenshot("platform 1 logins")
tap("Btn_VisitorsLogin") tap("Btn_OK_2")
tap("推荐服务器") tap("桃园结义") waitFor("Btn_StartGame_LoginGame")

step("changes his mind, and takes his Passport account")
tap("Btn_ChooseRegional") tap("Btn_StartGame_LonginGame_Ko")
tap("推荐服务器") tap("桃园结义") tap("Btn_StartGame_LoginGame")
waitFor("Page_character", 30)
