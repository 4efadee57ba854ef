-- Places in reserve, by the lord's level.
ConfigTeamNnlocked = {
  ["1"] = {Id = 1, BackupNum = 1, Level = 8}, ["2"] = {Id = 2, BackupNum = 2, Level = 16}, ["3"] = {Id = 3, BackupNum = 3, Level = 24},
}
