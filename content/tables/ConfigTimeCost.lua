-- What it costs to skip time: ingots, and gold coins.
ConfigTimeCost = {
  ["0"] = {Id = 0, Price = 1, QuickCount = 0, GoldPrice = 10, GoldQuickCount = 0},
  ["60"] = {Id = 60, Price = 0.5, QuickCount = 60, GoldPrice = 5, GoldQuickCount = 600},
  ["480"] = {Id = 480, Price = 0.3, QuickCount = 270, GoldPrice = 3, GoldQuickCount = 2700},
}
