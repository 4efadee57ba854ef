-- Tours of single systems: the steps of the tour 110 are 110001, 110002 ...
SyTeacher = {
  ["110001"] = {Id = 110001, Coordinate = "Page_MilitaryTask", Skip = "0", Position = "4", Text = "Tour_Affairs_1"},
  ["110002"] = {Id = 110002, Coordinate = "Page_MilitaryTask", Skip = "0", Position = "4", Text = "Tour_Affairs_2"},
  ["121001"] = {Id = 121001, Coordinate = "Page_BattleUI", Skip = "0", Position = "4", Text = "Guide_Battle"},
}
