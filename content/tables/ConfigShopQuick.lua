-- Ingots for one of what is bought without leaving a screen.
ConfigShopQuick = {
  ["2"] = {Id = 2, Price = 10},  -- a token of the tower
}
