-- Each row is a resource point: a place on the world map that an army can occupy to collect resources.
-- Id: state, Type, number with two digits. 13410 is the tenth iron mine of state 13.
-- Type: 1 = silver, 2 = grain, 3 = wood, 4 = iron.
-- Level: size, 1 to 3.
-- Time: minutes that an army can stay.
-- ResourceValue: resources that it collects in 30 minutes.
-- Name2: name beside the icon on the map.
ConfigMapResource = {}
local kinds, sizes = {"银矿", "良田", "林场", "铁矿"}, {"小型", "中型", "大型"}  -- small, medium, large
for state = 1, 13 do
  for kind = 1, 4 do
    for number = 1, 10 do
      local id, size = state * 1000 + kind * 100 + number, number <= 5 and 1 or number <= 8 and 2 or 3
      ConfigMapResource[id .. ""] = {
        Id = id, Name = sizes[size] .. kinds[kind], Name2 = sizes[size] .. kinds[kind], Icon = "ui_zycj_icon_0" .. 5 - kind, Type = kind, Level = size,
        Time = 240, ResourceValue = 800 * size, StageId = 850 + size,
      }
    end
  end
end
