-- Each row is an item in the treasure pavilion, a shop in a clan's city.
-- ConfigId: the item. 0 = the server chooses it.
-- Location: 8 if ConfigId is 0, otherwise 1.
-- OpenLevel: level that the pavilion needs. Cities whose buildings can't reach it (ConfigCity.BuildLimit) don't list the item.
ConfigCityShop = {}
local goods = {  -- ConfigId, OpenLevel, MoneyType (20: gold, 31: contribution points), Price
  {64000101, 1, 20, 200}, {64000102, 1, 20, 400}, {65000003, 1, 31, 60}, {66000003, 1, 31, 40}, {64000103, 2, 20, 800}, {65000004, 3, 31, 120}, {62003105, 4, 31, 500},
  {0, 1, 20, 300}, {0, 2, 31, 200},
  {65000104, 5, 31, 120}, {66000004, 6, 31, 320}, {64000204, 7, 31, 400}, {65000005, 8, 31, 600}, {65000105, 9, 31, 600}, {62003107, 10, 31, 500},
}
for id = 1, #goods do
  local row = goods[id]
  ConfigCityShop[id .. ""] = {Id = id, ConfigId = row[1], Location = row[1] == 0 and 8 or 1, OpenLevel = row[2], MoneyType = row[3], Price = row[4]}
end
