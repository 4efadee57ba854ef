-- SignEnd: where the guide begins anew when the player comes back to a step. The gift may have been taken by then.
ConfigGuide = {
  ["1"] = {Id = 1, Coordinate = "Page_CityUI", Skip = "0", Position = "1", Text = "Guide_Welcome", SignEnd = 1, NextGuide = 2},
  ["2"] = {Id = 2, Coordinate = "Page_CityUI", Skip = "0", Position = "1", Text = "Guide_Resources", SignEnd = 2, NextGuide = 3},
  ["3"] = {Id = 3, Coordinate = "Page_CityUI|Btn_GiftOnline", Skip = "0", Position = "1", GuideType = 1, Arrows = 2, Finger = 1, Tips = "Guide_Gift", GetData = 1, SignEnd = 4, NextGuide = 4},
  ["4"] = {Id = 4, Coordinate = "Page_CityUI", Skip = "0", Position = "1", Text = "Guide_Army", SignEnd = 4, NextGuide = 0},
}
