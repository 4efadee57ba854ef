-- Resource points of the world map: silver, grain, wood, iron, each in three sizes. The id is kind * 10 + size.
ConfigMapResource = {}
local kinds, sizes = {{"银矿", "icon_silver"}, {"良田", "icon_food"}, {"林场", "icon_wood"}, {"铁矿", "icon_iron"}}, {"小型", "中型", "大型"}
for kind = 1, 4 do
  for size = 1, 3 do
    ConfigMapResource[kind * 10 + size .. ""] = {
      Id = kind * 10 + size, Name = sizes[size] .. kinds[kind][1], Name2 = kinds[kind][1], Icon = kinds[kind][2], Type = kind, Level = size, Time = 240, ResourceValue = 800 * size,
      StageId = 850 + size,
    }
  end
end
