-- The client starts again after update_cut_off.lua, and offers the interrupted update again. After the update, the close button
-- of a prompt runs a script of the update, which shows a message.
tap("CheckServerConfig/Btn_Ok", 60)
waitFor("Tran_Protocol", 60)
open("Page_popUp")
tap("Page_popUp/Btn_close")
waitFor("来自更新")
