-- Each row is a category of goods in the trading house.
-- Type: ids of the subcategories, joined by "|". "0" ends the list.
-- TypeName2: names of the subcategories, joined by "|".
-- Quality: qualities that players can filter by, joined by "|".
-- GoodsType: goods in this category. 101 means all items, pieces of equipment or generals whose own GoodsType is 101.
-- GoodsId: an item or a piece of equipment that the stand-in servers always offer in this category. They ignore generals.
ConfigAuction = {
  ["1"] = {Id = 1, TypeName = "武将", Type = "1|2|3|4|0", TypeName2 = "步将|骑将|弓将|器械", Quality = "3|4|5|6", GoodsType = 201, GoodsId = 3001},  -- generals, by troop type
  ["2"] = {Id = 2, TypeName = "武器", Type = "0", TypeName2 = "", Quality = "3|4|5|6", GoodsType = 101, GoodsId = 21103},      -- weapons
  ["3"] = {Id = 3, TypeName = "铠甲", Type = "0", TypeName2 = "", Quality = "3|4|5|6", GoodsType = 102, GoodsId = 23103},      -- armour
  ["4"] = {Id = 4, TypeName = "头盔", Type = "0", TypeName2 = "", Quality = "3|4|5|6", GoodsType = 103, GoodsId = 22103},      -- helmets
  ["5"] = {Id = 5, TypeName = "战靴", Type = "0", TypeName2 = "", Quality = "3|4|5|6", GoodsType = 104, GoodsId = 24103},      -- boots
  ["6"] = {Id = 6, TypeName = "将魂", Type = "0", TypeName2 = "", Quality = "5|6", GoodsType = 301, GoodsId = 62003001},       -- souls
  ["7"] = {Id = 7, TypeName = "材料", Type = "0", TypeName2 = "", Quality = "3|4|5|6", GoodsType = 401, GoodsId = 65000001},   -- materials
  ["8"] = {Id = 8, TypeName = "道具", Type = "0", TypeName2 = "", Quality = "3|4|5", GoodsType = 601, GoodsId = 64000101},     -- items
  ["9"] = {Id = 9, TypeName = "宝箱", Type = "0", TypeName2 = "", Quality = "3|5", GoodsType = 1001, GoodsId = 64000001},      -- chests
}
