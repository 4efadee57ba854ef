-- Each row is an item that players buy where they need it: an item that shortens a job or a march, or a pack of resources.
-- Type: 1 = shortens a job or a march, 2 = resources.
-- Price: price in gold.
-- DayBuyLimit: purchases per day.
ConfigShopSpeedUp = {}
local goods = {  -- ItemId, Desc, Price
  66000001, "5分钟", 40, 66000002, "15分钟", 110, 66000003, "60分钟", 400, 66000004, "480分钟", 2400, 66000011, "5分钟", 40, 66000012, "15分钟", 110, 66000013, "60分钟", 400,
  66000111, "小袋银币", 200, 66000121, "小袋粮草", 200, 66000131, "小袋木材", 200, 66000141, "小袋铁矿", 300}
for i = 1, #goods, 3 do
  local id = (i + 2) // 3
  ConfigShopSpeedUp[id .. ""] = {Id = id, Type = goods[i] < 66000100 and 1 or 2, Desc = goods[i + 1], ItemId = goods[i], DayBuyLimit = 20, Price = goods[i + 2]}
end
