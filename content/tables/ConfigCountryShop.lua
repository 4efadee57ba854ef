-- Each row is an item in the country's shop. Players pay with merit points.
-- OfficialLevel: lowest official rank that can buy the item (ConfigCountryOfficial).
-- ListListGoods: the goods, written like an award.
-- BuyLimit: purchases per day.
ConfigCountryShop = {}
local function goods(id, office, award, price, daily)
  ConfigCountryShop[id .. ""] = {Id = id, OfficialLevel = office, ListListGoods = award, Price = price, BuyLimit = daily}
end

goods(1, 1, "21_64000101_5", 50, 5)
goods(2, 1, "21_66000002_1", 80, 3)
goods(3, 2, "21_64000301_1", 120, 2)
goods(4, 2, "21_65000003_2", 200, 3)
goods(5, 3, "21_63000101_1", 400, 2)
goods(6, 4, "21_64000402_1", 600, 2)
goods(7, 5, "21_64000103_1", 900, 1)
goods(8, 6, "21_62003301_5", 3000, 1)
