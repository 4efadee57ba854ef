-- Each row is an item in the shop of the Jingzhou event. Players pay with the event's own currency, so MoneyType isn't used.
-- Type, ConfigId, Count: type, id and count of the goods, as in an award.
ConfigActivityShop = {}
local function goods(id, item, count, price, limit)
  ConfigActivityShop[id .. ""] = {Id = id, Type = 21, ConfigId = item, Count = count, MoneyType = 300, Price = price, BuyLimit = limit, Location = id}
end
goods(1, 65000001, 5, 20, -1)
goods(2, 63000101, 1, 100, 3)
goods(3, 62003102, 5, 300, 4)
goods(4, 64000001, 1, 200, 5)
goods(5, 64000101, 2, 40, -1)
goods(6, 63002911, 1, 60, 10)
