-- Each row is a game server.
-- SeasonNum: season of the server.
ConfigServerGame = {
  ["1"] = {Id = 1, ServerName = "ServerName_1", SeasonNum = 1},
  ["2"] = {Id = 2, ServerName = "ServerName_2", SeasonNum = 1},
  ["3"] = {Id = 3, ServerName = "ServerName_3", SeasonNum = 1},
}
