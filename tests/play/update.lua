-- The next start offers it again; then a button does what the new script says.
tap("CheckServerConfig/Btn_Ok", 60)
waitFor("Tran_Protocol", 60)
open("Page_popUp")
tap("Page_popUp/Btn_close")
waitFor("来自更新")
