-- The client starts again after update_cut_off.lua, and offers the interrupted update again. A hotfix of this update makes the
-- close button of a prompt show a message.
tap("CheckServerConfig/Btn_Ok", 60)
waitFor("Tran_Protocol", 60)
open("Page_popUp")
tap("Page_popUp/Btn_close")
waitFor("来自更新")
