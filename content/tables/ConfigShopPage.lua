-- Each row is a page of the shop.
-- ShopResetMode: when players can buy limited goods again. 1 = every day, 2 = every Monday.
ConfigShopPage = {
  ["0"] = {Id = 0, Name = "元宝商店", ShopResetMode = 1},   -- prices in ingots
  ["1"] = {Id = 1, Name = "竞技商店", ShopResetMode = 1},   -- prices in renown, which players win in the arena
  ["2"] = {Id = 2, Name = "军务商店", ShopResetMode = 1},   -- prices in points from military affairs
  ["3"] = {Id = 3, Name = "武神商店", ShopResetMode = 2},   -- prices in points from the tower
  ["4"] = {Id = 4, Name = "金币商店", ShopResetMode = 1},   -- prices in gold
  ["5"] = {Id = 5, Name = "银币商店", ShopResetMode = 1},   -- prices in silver
}
