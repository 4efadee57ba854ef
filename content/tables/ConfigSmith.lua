-- What the workshop makes: equipment of each slot, better with its level.
ConfigSmith = {}
local id = 0
for slot = 1, 4 do
  for arm = 1, 3 do
    for quality = 2, 5 do
      id = id + 1
      ConfigSmith[id .. ""] = {Id = id, Type = 1, EquipType = 10 + slot, BuildingLevel = 5 * quality - 9, Oder = id, Templet = "" .. 20000 + slot * 1000 + arm * 100 + quality}
    end
  end
end
