-- The shop's goods, page by page: the id is (page + 1) * 100 + number.
ConfigShopGoods = {}
local pages = {
  {2, {63000101, 280, 64000301, 50, 63002901, 5, 64000102, 40, 64000003, 100, 63000401, 200, 66000003, 40, 64000401, 50,
    63000201, 20, 63000301, 30, 63003001, 20, 63003002, 20}},  -- ingots
  {30, {62003106, 100, 64000102, 20, 65000003, 10, 64000201, 80}},                                                        -- prestige
  {5, {62003008, 100, 64000103, 60, 65000103, 10, 64000202, 80}},                                                         -- points of military affairs
  {61, {62003105, 100, 64000103, 60, 65000004, 20, 64000203, 80}},                                                        -- of the tower
  {20, {66000111, 200, 66000121, 200, 66000131, 200, 66000141, 300, 64000002, 300}},  -- gold
  {1, {63000101, 200000, 64000102, 20000, 64000103, 60000, 64000201, 80000, 64000202, 80000, 65000004, 50000, 65000103, 30000, 66000003, 50000}},  -- silver
}
for page = 1, #pages do
  local goods = pages[page][2]
  for i = 1, #goods, 2 do
    local id = page * 100 + (i + 1) // 2
    ConfigShopGoods[id .. ""] = {
      Id = id, Type = 21, ConfigId = goods[i], Count = 1, MoneyType = pages[page][1], Price = goods[i + 1], Discount = 100, Display = 1, ShopTitle = page - 1,
      Location = (i + 1) // 2, BuyLimit = page == 5 and -1 or page == 6 and 5 or 20, ShopResetMode = 1, LevelSection = "1|60",
    }
  end
  ConfigShopGoods[page * 100 + 2 .. ""].Discount = 80
end
-- What the matchless are challenged with: sold on their screen.
ConfigShopGoods["63000903"] = {Id = 63000903, Type = 21, ConfigId = 63000903, Count = 1, MoneyType = 2, Price = 20, Discount = 100, BuyLimit = -1, LevelSection = "1|60"}
-- The key of treasure boxes: sold where they are opened, so not shown here.
ConfigShopGoods["64000003"] = {Id = 64000003, Type = 21, ConfigId = 64000003, Count = 1, MoneyType = 2, Price = 100, Discount = 100, Display = 0, ShopTitle = 0, BuyLimit = -1}
