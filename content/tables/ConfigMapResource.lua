-- Resource points: in each state ten of silver, grain, wood and iron. The id is state, kind and number: 13410. The last are the largest.
ConfigMapResource = {}
local kinds, sizes = {"银矿", "良田", "林场", "铁矿"}, {"小型", "中型", "大型"}  -- small, middle, large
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
