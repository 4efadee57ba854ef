-- Each row is a product of the workshop.
-- Type: 1 = equipment, 3 = item.
-- EquipType: tab of the workshop that shows the product. 11 to 14 and 81 to 84 = as in ConfigEquip; 101 = items.
-- BuildingLevel: level that the workshop needs.
-- Templet: the product (ConfigEquip or ConfigItem).
-- material: price, written like an award, with at most four parts.
ConfigSmith = {}
local id = 0
local function recipe(kind, list, level, product, material)
  id = id + 1
  ConfigSmith[id .. ""] = {Id = id, Type = kind, EquipType = list, BuildingLevel = level, Oder = 1000 * level + id, Templet = "" .. product, material = material}
end
local equipment, item = 1, 3

for slot = 1, 4 do
  for quality = 2, 5 do
    for troopType = 1, 3 do
      recipe(equipment, 10 + slot, 5 * quality - 9, 20000 + slot * 1000 + troopType * 100 + quality,
        "21_" .. 65000000 + quality .. "_5|21_" .. 65000100 + quality .. "_3|1_0_" .. 2000 * quality)
    end
  end
end
for slot = 1, 4 do  -- divine equipment
  for troopType = 1, 3 do recipe(equipment, 80 + slot, 10, 24006 + slot * 1000 + troopType * 100, "21_65000006_20|21_65000106_10|1_0_100000") end
end
for quality = 2, 6 do  -- materials from materials of the next lower quality
  recipe(item, 101, quality - 1, 65000000 + quality, "21_" .. 64999999 + quality .. "_5")
  recipe(item, 101, quality - 1, 65000100 + quality, "21_" .. 65000099 + quality .. "_5")
end
recipe(item, 101, 3, 64000401, "21_65000003_10|1_0_5000")  -- protects equipment if enhancing fails
recipe(item, 101, 5, 64000402, "21_65000004_5|1_0_5000")   -- replaces the affixes of equipment
for id = 25406, 25606, 100 do recipe(equipment, 81, 10, id, "21_65000006_30|21_65000106_20|1_0_200000") end  -- three weapons, each for one particular general

-- materials for traps at the walls of the clan's cities: logs, barricades, pits
recipe(item, 101, 1, 65000201, "21_65000101_2|1_0_200")
recipe(item, 101, 1, 65000202, "21_65000001_2|1_0_200")
recipe(item, 101, 1, 65000203, "21_65000001_1|21_65000101_1|1_0_200")
