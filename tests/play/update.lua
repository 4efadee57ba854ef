-- Continues after update_cut_off.lua, which has interrupted an update. The client must offer the update again. Then the close
-- button of a prompt must show a message, because the update changes this button.
tap("CheckServerConfig/Btn_Ok", 60)
waitFor("Tran_Protocol", 60)
open("Page_popUp")
tap("Page_popUp/Btn_close")
waitFor("来自更新")
