-- What the treasure pavilion of a clan's city sells. From place 8 on the city's own specialities, which the server picks.
ConfigCityShop = {}
local goods = {  -- item, level of the pavilion, gold or contribution, price
  {64000101, 1, 20, 200}, {64000102, 1, 20, 400}, {65000003, 1, 31, 60}, {66000003, 1, 31, 40}, {64000103, 2, 20, 800}, {65000004, 3, 31, 120}, {62003105, 4, 31, 500},
  {0, 1, 20, 300}, {0, 2, 31, 200},
}
for place = 1, #goods do
  local row = goods[place]
  ConfigCityShop[place .. ""] = {Id = place, ConfigId = row[1], Location = place, OpenLevel = row[2], MoneyType = row[3], Price = row[4]}
end
