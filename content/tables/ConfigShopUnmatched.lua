-- The shop of the matchless: equipment for each of three troop types, slot by slot, and a page of other things.
ConfigShopUnmatched = {}
local id = 0
local function sell(page, tab, goods, level, money, price, limit)
  id = id + 1
  ConfigShopUnmatched[id .. ""] = {
    Id = id, ShopTitle = page, SubTitle = tab, Location = id, Goods = goods, Level = level, MoneyType = money, Price = price, BuyLimit = limit, ShopResetMode = 1,
  }
end
local slots = {1, 3, 2, 4}  -- of the tabs: weapon, armour, helmet, boots
for arm = 1, 3 do
  for tab = 1, #slots do
    for quality = 3, 6 do
      sell(arm, 100 + tab, "23_" .. 20000 + slots[tab] * 1000 + arm * 100 + quality .. "_1", 10 * (quality - 1), quality < 5 and 302 or 301, 10 * quality * quality, 2)
    end
  end
end
sell(4, 201, "21_64000102_1", 0, 302, 10, -1)
sell(4, 201, "21_64000402_1", 0, 302, 30, 10)
sell(4, 201, "21_62003301_1", 40, 301, 60, 5)
