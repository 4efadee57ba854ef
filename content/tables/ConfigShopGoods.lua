-- Each row is an item in the shop.
-- Id: (ShopTitle + 1) * 100 + number. 302 is the second item on the third page (ShopTitle 2). Goods for other screens have
--   the id of the item.
-- Type, ConfigId, Count: type, id and count of the goods, as in an award.
-- Price, Discount: the player pays `Discount` percent of `Price`. 100 = the full price.
-- Display: 1 = the shop lists the item.
-- ShopTitle: page of the shop (ConfigShopPage).
-- BuyLimit: purchases per day or week, depending on the page. -1 = unlimited.
-- Not used: Location, ShopResetMode, LevelSection.
ConfigShopGoods = {}
local pages = {  -- MoneyType of each page, then item and Price of its goods
  {2, {63000101, 280, 64000301, 50, 63002901, 5, 64000102, 40, 64000003, 100, 63000401, 200, 66000003, 40, 64000401, 50,
    63000201, 20, 63000301, 30}},  -- ingots
  {30, {62003106, 100, 64000102, 20, 65000003, 10, 64000201, 80}},                                                        -- renown, which players win in the arena
  {5, {62003008, 100, 64000103, 60, 65000103, 10, 64000202, 80}},                                                         -- points from military affairs
  {61, {62003105, 100, 64000103, 60, 65000004, 20, 64000203, 80}},                                                        -- points from the tower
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
ConfigShopGoods["106"] = nil  -- Players can't use this item (63000401). It stays in the list above, so that the other goods keep their ids.
-- Token for battles against matchless generals. Only their screen sells it.
ConfigShopGoods["63000903"] = {Id = 63000903, Type = 21, ConfigId = 63000903, Count = 1, MoneyType = 2, Price = 20, Discount = 100, BuyLimit = -1, LevelSection = "1|60"}
-- Key for treasure boxes. The screen that opens them sells it, too.
ConfigShopGoods["64000003"] = {Id = 64000003, Type = 21, ConfigId = 64000003, Count = 1, MoneyType = 2, Price = 100, Discount = 100, Display = 0, ShopTitle = 0, BuyLimit = -1}
