-- Each row is an item in the treasure pavilion, a shop in a clan's city.
-- ConfigId: the item. 0 = the server chooses it.
-- Location: position in the shop. Positions 1 to 7 need an item, positions from 8 on need ConfigId 0.
-- OpenLevel: level that the pavilion needs.
ConfigCityShop = {}
local goods = {  -- ConfigId, OpenLevel, MoneyType (20: gold, 31: contribution points), Price
  {64000101, 1, 20, 200}, {64000102, 1, 20, 400}, {65000003, 1, 31, 60}, {66000003, 1, 31, 40}, {64000103, 2, 20, 800}, {65000004, 3, 31, 120}, {62003105, 4, 31, 500},
  {0, 1, 20, 300}, {0, 2, 31, 200},
}
for place = 1, #goods do
  local row = goods[place]
  ConfigCityShop[place .. ""] = {Id = place, ConfigId = row[1], Location = place, OpenLevel = row[2], MoneyType = row[3], Price = row[4]}
end
