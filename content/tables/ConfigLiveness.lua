-- Each row is an activity that earns points for the clan.
-- Score, ScoreLimit: points each time, and the daily limit.
ConfigLiveness = {
  ["1"] = {Id = 1, Name = "势力捐献", Image = "icon_clan_fund", Score = 5, ScoreLimit = 100},     -- donating to the clan
  ["2"] = {Id = 2, Name = "开启势力宝箱", Image = "icon_clan_chest", Score = 3, ScoreLimit = 60}, -- opening clan chests
  ["3"] = {Id = 3, Name = "势力商店购物", Image = "icon_contribution", Score = 2, ScoreLimit = 40}, -- buying in the clan's shop
}
