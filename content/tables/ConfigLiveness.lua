-- What makes a clan lively: points for each time, and the most in a day.
ConfigLiveness = {
  ["1"] = {Id = 1, Name = "势力捐献", Image = "icon_clan_fund", Score = 5, ScoreLimit = 100},     -- donating
  ["2"] = {Id = 2, Name = "开启势力宝箱", Image = "icon_clan_chest", Score = 3, ScoreLimit = 60}, -- opening chests
  ["3"] = {Id = 3, Name = "势力商店购物", Image = "icon_contribution", Score = 2, ScoreLimit = 40}, -- shopping
}
