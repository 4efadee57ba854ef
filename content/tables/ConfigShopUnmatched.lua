-- Each row is an item in the shop for players who fight against matchless generals.
-- ShopTitle: page. 1 = infantry, 2 = cavalry, 3 = archers, 4 = other goods.
-- SubTitle: tab. 101 = weapons, 102 = armour, 103 = helmets, 104 = boots, 201 = other goods.
-- Goods: the item, written like an award.
-- Level: lord's level that is needed to buy it. For equipment, the level that is needed to wear it (ConfigEquip).
-- MoneyType: 301 or 302 = two kinds of tokens that players win in these battles.
-- Not used: ShopResetMode.
ConfigShopUnmatched = {}
local id = 0
local function sell(page, tab, goods, level, money, price, limit)
  id = id + 1
  ConfigShopUnmatched[id .. ""] = {
    Id = id, ShopTitle = page, SubTitle = tab, Location = id, Goods = goods, Level = level, MoneyType = money, Price = price, BuyLimit = limit, ShopResetMode = 1,
  }
end
local slots = {1, 3, 2, 4}  -- weapons, armour, helmets, boots: slot in the id (ConfigEquip)
for troopType = 1, 3 do
  for tab = 1, #slots do
    for quality = 3, 6 do
      sell(troopType, 100 + tab, "23_" .. 20000 + slots[tab] * 1000 + troopType * 100 + quality .. "_1", 10 * (quality - 1) + 1, quality < 5 and 302 or 301, 10 * quality * quality, 2)
    end
  end
end
sell(4, 201, "21_64000102_1", 0, 302, 10, -1)
sell(4, 201, "21_64000402_1", 0, 302, 30, 10)
sell(4, 201, "21_62003301_1", 40, 301, 60, 5)
