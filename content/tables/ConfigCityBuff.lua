-- What a city brings its clan, by the level of its government office: ten rows for each kind of city.
ConfigCityBuff = {}
local kinds = {{"帝都之利", "icon_buff_silver"}, {"王都之利", "icon_buff_silver"}, {"郡城之利", "icon_buff_food"}, {"县城之利", "icon_buff_wood"}, {"小县城之利", "icon_buff_iron"}}
for kind = 1, 5 do
  for level = 1, 10 do
    local id, percent = kind * 100 + level, (6 - kind) * level
    local share = "_" .. percent * 100  -- of food, wood, iron and silver
    ConfigCityBuff[id .. ""] = {Id = id, Level = level, Name = kinds[kind][1], Desc = "势力成员产量提高" .. percent .. "%", Icon = kinds[kind][2], OutBuffEffectNum = kind, OutBuff = "101" .. share .. "|102" .. share .. "|103" .. share .. "|104" .. share}
  end
end
