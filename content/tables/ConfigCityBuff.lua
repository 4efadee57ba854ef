-- Each row is a bonus that a city gives to the members of its clan.
-- Id: CityType of the city * 100 + its level. 302 is for a county city of level 2.
-- OutBuffEffectNum: kind of bonus. The list of bonuses has one entry for each kind, with the bonus at each level.
-- OutBuff: the bonuses, joined by "|". "101_500" = 5 % more of bonus 101 (ConfigOutBuffChange). The second number is in
--   1/10000.
ConfigCityBuff = {}
local kinds = {{"帝都之利", "icon_buff_silver"}, {"王都之利", "icon_buff_silver"}, {"郡城之利", "icon_buff_food"}, {"县城之利", "icon_buff_wood"}, {"小县城之利", "icon_buff_iron"}}
for kind = 1, 5 do
  for level = 1, 10 do
    local id, percent = kind * 100 + level, (6 - kind) * level
    local share = "_" .. percent * 100  -- for grain, wood, iron and silver
    ConfigCityBuff[id .. ""] = {Id = id, Level = level, Name = kinds[kind][1], Desc = "势力成员产量提高" .. percent .. "%", Icon = kinds[kind][2], OutBuffEffectNum = kind, OutBuff = "101" .. share .. "|102" .. share .. "|103" .. share .. "|104" .. share}
  end
end
