-- Each row says by how many seconds an item shortens a job. The game uses this to propose items for a job.
-- ItemId: the items, joined by "|".
ConfigShopSpeedUpRange = {
  ["1"] = {Id = 1, Time = 300, ItemId = "66000001"}, ["2"] = {Id = 2, Time = 900, ItemId = "66000002"},
  ["3"] = {Id = 3, Time = 3600, ItemId = "66000003"}, ["4"] = {Id = 4, Time = 28800, ItemId = "66000004"},
}
