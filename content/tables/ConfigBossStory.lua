-- Each row is an item in the clan's shop. Players pay with contribution points.
-- Price, Discount: the player pays `Discount` percent of `Price`. If Price is 300 and Discount is 50, he pays 150 points.
-- OpenLevel: level that the clan needs.
ConfigBossStory = {}
local goods = {  -- item, Price, Discount, OpenLevel
  {64000102, 200, 100, 1}, {64000301, 300, 50, 1}, {66000002, 150, 100, 1}, {65000002, 100, 100, 1},
  {63000101, 800, 100, 2}, {64000001, 400, 50, 2}, {62003002, 600, 100, 3}, {64000402, 900, 100, 5},
  {66000122, 250, 100, 1}, {64000401, 1200, 50, 3}, {62003104, 600, 100, 4}, {64000103, 1000, 100, 6},
}
for id = 1, #goods do
  local row = goods[id]
  ConfigBossStory[id .. ""] = {Id = id, ConfigId = row[1], Price = row[2], Discount = row[3], OpenLevel = row[4]}
end
