-- The player accepts an update, and the client ends during the download.
tap("CheckServerConfig/Btn_Ok", 60)
