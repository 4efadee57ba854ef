-- The player accepts an update. Then this script ends, which closes the client during the download.
tap("CheckServerConfig/Btn_Ok", 60)
