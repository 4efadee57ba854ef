-- Each row says from which lord's level on the player can have `BackupNum` generals in reserve.
ConfigTeamNnlocked = {
  ["1"] = {Id = 1, BackupNum = 1, Level = 8}, ["2"] = {Id = 2, BackupNum = 2, Level = 16}, ["3"] = {Id = 3, BackupNum = 3, Level = 24},
}
