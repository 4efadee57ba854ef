-- The game servers, and the season that each is in.
ConfigServerGame = {
  ["1"] = {Id = 1, ServerName = "ServerName_1", SeasonNum = 1},
  ["2"] = {Id = 2, ServerName = "ServerName_2", SeasonNum = 1},
}
