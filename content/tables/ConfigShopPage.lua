ConfigShopPage = {
  ["0"] = {Id = 0, Name = "元宝商店", ShopResetMode = 1},   -- for ingots
  ["1"] = {Id = 1, Name = "竞技商店", ShopResetMode = 1},   -- arena
  ["2"] = {Id = 2, Name = "军务商店", ShopResetMode = 1},   -- military affairs
  ["3"] = {Id = 3, Name = "武神商店", ShopResetMode = 2},   -- tower
  ["4"] = {Id = 4, Name = "金币商店", ShopResetMode = 1},   -- for gold
  ["5"] = {Id = 5, Name = "银币商店", ShopResetMode = 1},   -- for silver
}
