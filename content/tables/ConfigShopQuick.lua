-- Each row is something that players buy outside the shop.
-- Price: price in ingots.
ConfigShopQuick = {
  ["2"] = {Id = 2, Price = 10},  -- token for a fight in the tower
}
