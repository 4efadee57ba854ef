-- The player agrees to an update, and the client ends while it is on its way.
tap("CheckServerConfig/Btn_Ok", 60)
