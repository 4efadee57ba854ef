-- Each row is an item.
-- Id: begins with the kind of item. content/tables/README.md lists the kinds.
-- Icon2: mark on the icon of a chest or a soul. Souls can be exchanged for a general.
-- Desc2: additional text in the bag.
-- Level: lord's level that is needed to use the item.
-- ItemType: kind of item as a text.
-- GoodsType, GoodsType2: category and subcategory in the trading house (ConfigAuction). 301 = soul, 1001 = chest.
-- BagLabel: tab of the bag. 3 = materials, 4 = souls, other numbers: items.
-- CanUse: 1 = can be used, 2 = `CompoundNumber` of these items can be exchanged for a general.
-- CanUseBatch: 1 = several can be used at once.
-- NeedRedPoint: 1 = a red dot reminds the player that he can use the item.
-- UseEffect, UseEffectArgs: what the item does, and how much.
--   21 = experience for a general. 22 = stamina. 23 to 26 = more attack, defence, strategy or siege power for a general.
--   31 = shortens a job, 34 = a march, by so many milliseconds. 101 = opens a chest. 901 = moves the exile base.
--   201 = silver. 211 = wood. 213 = iron. 215 = grain. 1001 = chest for the clan (ConfigRechargeBox).
-- EffectTime: navigation link to the screen where the item is used. "0" = in the bag.
-- MaterialCompound: items from which the item can be made, written like awards.
-- bindingId: id of the version of the item that can't be traded.
-- SellPrice: silver for selling one. -1 = can't be sold.
-- SellMaxPile: how many can be sold at once in the trading house.
-- CanTrade: 1 = can be sold in the trading house. MinTradePrice: the price in gold must be higher than this.
-- MaxTradePrice: usual price in the trading house. The tax rate is higher for the part of a price above it.
-- Link: battles of the story in which the item can be won (ConfigStation), joined by "|". "0" = none.
-- SysLink: navigation links to other places where players get the item, joined by "|". "0" = none.
-- IsBoxRoulette: 1 = a chest with a wheel of prizes. BoxRoulette: its prizes, written like awards; at most 18.
-- KeyCost: item that opens the chest.
ConfigItem = {}

-- Adds an item. `columns`: names and values of columns that differ from the usual values below.
local function item(id, quality, name, icon, columns)
  local row = {
    Id = id, Name = name, Desc = "Item_" .. id .. "_desc", Icon = icon, Quality = quality, Level = 1,
    GoodsType = 601, GoodsType2 = 601, BagLabel = 1, ItemType = "道具", Link = "0", SysLink = "0", EffectTime = "0", CanTrade = 1,
    SellPrice = 50 * quality, SellMaxPile = 99, MinTradePrice = 5 * quality, MaxTradePrice = 5000 * quality,
  }
  for i = 1, #columns, 2 do row[columns[i]] = columns[i + 1] end
  if row.CanTrade == 1 and row.MinTradePrice > 0 then  -- other players sell the item in the trading house
    row.SysLink = (row.SysLink == "0" and "" or row.SysLink .. "|") .. "FieldBuild_auction"
  end
  ConfigItem[id .. ""] = row
end

-- tickets
item(63000101, 3, "求贤令", "icon_ticket_draw", {"SysLink", "FieldBuild_draw_main", "SellPrice", -1})       -- ticket for a random general
item(63000201, 2, "清剿令", "icon_ticket_bandits", {"SysLink", "Function_shop_main"})                       -- replaces the bandits on the world map
item(63000301, 2, "势力商店刷新令", "icon_ticket_refresh", {"SysLink", "Function_shop_main"})               -- replaces the goods in the clan's shop
item(63000401, 4, "改名帖", "icon_ticket_rename", {"CanTrade", 0})                                          -- changes the lord's name. Not sold, because renaming costs ingots instead.
item(63000903, 4, "无双战帖", "icon_flag", {"SysLink", "FieldBuild_HuoDongFuBen"})                          -- pays for a battle against a matchless general
item(63000501, 4, "夺城令", "icon_token", {"SysLink", "Function_SpecialActivity_SaiJi", "SellPrice", -1})      -- token of the season's contest for cities
item(63000502, 3, "战神旌旗", "icon_flag", {"SysLink", "Function_SeasonActivity_Personal", "SellPrice", -1})   -- exchanged for awards in summer
item(63000503, 4, "战神号角", "icon_horn", {"SysLink", "Function_SeasonActivity_Personal", "SellPrice", -1})    -- exchanged for awards in summer
item(63002901, 2, "扫荡券", "icon_ticket_sweep", {"SysLink", "Function_shop_main"})                         -- wins a battle of the story without fighting
item(63002911, 3, "内城通行符", "icon_ticket_bandits", {})                                                      -- pays for a battle in the inner city of Jingzhou
item(63003001, 3, "冲锋号角", "icon_horn", {"CanTrade", 0})                                                      -- inspires the player's troops in a battle: they deal more damage. Not sold, because battles have no button for it.
item(63003002, 3, "集火军令", "icon_flag", {"CanTrade", 0})                                                      -- orders all armies to attack one target. Not sold for the same reason.

-- items that the player uses in the bag
item(64000001, 3, "青铜宝箱", "icon_chest_bronze", {"GoodsType", 1001, "Icon2", "icon_mark_chest", "CanUse", 1, "CanUseBatch", 1, "UseEffect", 101, "NeedRedPoint", 1})
item(64000002, 5, "聚宝盆", "icon_chest_wheel", {"GoodsType", 1001, "Icon2", "icon_mark_chest", "CanUse", 1, "UseEffect", 101, "IsBoxRoulette", 1,
  "KeyCost", 64000003, "BoxRoulette", "21_63000101_1|21_65000001_20|1_0_50000|21_64000101_5|21_65000004_3|2_0_100|21_62003102_5|21_66000003_2|21_64000102_3|" ..
  "21_65000002_10|21_63000101_2|20_0_300|21_62003001_5|21_64000103_1|21_65000101_10|2_0_300|21_62003201_5|21_66000111_2"})
item(64000003, 4, "聚宝钥匙", "icon_key", {"SysLink", "Function_shop_main"})                                -- key for the chest with a wheel of prizes
for box, name in ipairs{"木", "青铜", "白银", "黄金", "翡翠", "至尊"} do  -- chests of ConfigRechargeBox. A player without a clan gets them as items.
  item(64000010 + box, box, name .. "势力宝箱", "icon_clan_chest", {"Desc", "Item_clan_chest_desc", "GoodsType", 1001, "Icon2", "icon_mark_chest", "CanTrade", 0, "SellPrice", -1,
    "CanUse", 1, "UseEffect", 1001, "UseEffectArgs", box})
end
item(64000101, 2, "兵法残篇", "icon_book_green", {"CanUse", 1, "CanUseBatch", 1, "UseEffect", 21, "UseEffectArgs", 200, "EffectTime", "Function_warrior_main", "SysLink", "FieldBuild_story", "Link", "101|105|110"})    -- experience for a general
item(64000102, 3, "兵法手札", "icon_book_blue", {"CanUse", 1, "CanUseBatch", 1, "UseEffect", 21, "UseEffectArgs", 1000, "EffectTime", "Function_warrior_main", "SysLink", "FieldBuild_TiaoZhanFuBen"})
item(64000103, 4, "孙子兵法", "icon_book_purple", {"CanUse", 1, "CanUseBatch", 1, "UseEffect", 21, "UseEffectArgs", 5000, "EffectTime", "Function_warrior_main", "SysLink", "Function_jw_main"})
for id = 64000101, 64000103 do
  local book = ConfigItem[id .. ""]
  book.Desc = "为一名武将增加" .. book.UseEffectArgs .. "点经验。"
end
item(64000201, 4, "攻击丹", "icon_pill_red", {"SysLink", "Function_shop_jjc", "CanUse", 1, "UseEffect", 23, "UseEffectArgs", 1, "EffectTime", "Function_warrior_main"})              -- more attack for a general
item(64000202, 4, "防御丹", "icon_pill_blue", {"SysLink", "Function_shop_jw", "CanUse", 1, "UseEffect", 24, "UseEffectArgs", 1, "EffectTime", "Function_warrior_main"})              -- more defence for a general
item(64000203, 4, "谋略丹", "icon_pill_green", {"SysLink", "Function_shop_ws", "CanUse", 1, "UseEffect", 25, "UseEffectArgs", 1, "EffectTime", "Function_warrior_main"})             -- more strategy for a general
item(64000204, 4, "攻城丹", "icon_pill_gold", {"CanUse", 1, "UseEffect", 26, "UseEffectArgs", 1, "EffectTime", "Function_warrior_main"})            -- more siege power for a general
item(64000301, 2, "体力丹", "icon_stamina", {"SysLink", "Function_shop_main", "CanUse", 1, "CanUseBatch", 1, "UseEffect", 22, "UseEffectArgs", 20})  -- stamina
item(64000401, 4, "护身符", "icon_rune", {"SysLink", "FieldBuild_smithy_Compose"})                          -- protects equipment if enhancing fails
item(64000402, 4, "重铸石", "icon_recast", {"SysLink", "FieldBuild_smithy_Compose"})                        -- replaces the affixes of equipment
item(64000501, 2, "鲜花", "icon_spring", {"Desc", "Item_goddess_gift_desc"})                                -- flowers: gift for the clan's goddess
item(64000502, 3, "香囊", "icon_rune", {"Desc", "Item_goddess_gift_desc"})                                  -- perfume: gift for the clan's goddess
item(64000503, 5, "夜明珠", "icon_pill_gold", {"Desc", "Item_goddess_gift_desc"})                           -- pearl: gift for the clan's goddess
item(64000511, 2, "密信", "icon_book_green", {"Desc", "Item_goddess_ransom_desc"})                          -- letter: shortens the goddess's captivity
item(64000512, 3, "赎金", "icon_clan_gold", {"Desc", "Item_goddess_ransom_desc"})                           -- ransom: shortens the goddess's captivity
item(64000901, 3, "随机迁城令", "icon_move_order", {"CanUse", 1, "UseEffect", 901})                          -- moves the exile base to a random place
item(64000902, 4, "固定迁城令", "icon_move_order", {"SellPrice", -1})                                        -- moves the exile base to a chosen place

-- Materials. Five of them can be combined into one of the next quality.
local materials = {"青铜矿", "精铁矿", "玄铁矿", "陨铁", "天外寒铁", "昆仑神铁"}    -- ores
local hides = {"粗布", "牛皮", "犀皮", "虎皮", "蛟皮", "龙鳞"}                     -- cloth and hides
local storyBattles = {"101|105|110", "201|205|210", "1101|1105|1110", "1201|1205|1210", "1301|1305|1310", "1401|1405|1410"}  -- Link for each quality
for quality = 1, 6 do
  item(65000000 + quality, quality, materials[quality], "icon_ore", {"Desc", "Item_material_desc", "GoodsType", 401, "BagLabel", 3, "ItemType", "材料", "SysLink", "FieldBuild_story",
    "Link", storyBattles[quality] or "0", "MaterialCompound", quality > 1 and "21_" .. 65000000 + quality - 1 .. "_5" or ""})
  item(65000100 + quality, quality, hides[quality], "icon_hide", {"Desc", "Item_material_desc", "GoodsType", 401, "BagLabel", 3, "ItemType", "材料", "SysLink", "FieldBuild_story",
    "Link", storyBattles[quality] or "0", "MaterialCompound", quality > 1 and "21_" .. 65000100 + quality - 1 .. "_5" or ""})
end
item(65000201, 2, "滚木", "icon_log", {"Desc", "Item_trap_desc", "GoodsType", 401, "BagLabel", 3, "ItemType", "材料"})                 -- logs: material for traps at a wall
item(65000202, 2, "拒马", "icon_barricade", {"Desc", "Item_trap_desc", "GoodsType", 401, "BagLabel", 3, "ItemType", "材料"})  -- barricades: material for traps at a wall
item(65000203, 2, "陷坑", "icon_trap", {"Desc", "Item_trap_desc", "GoodsType", 401, "BagLabel", 3, "ItemType", "材料"})
for trap = 65000201, 65000203 do  -- the workshop also makes them
  ConfigItem[trap .. ""].SysLink = ConfigItem[trap .. ""].SysLink .. "|FieldBuild_smithy_Compose"
end

-- Packs of resources, and items that shorten jobs and marches.
local packs = {
  {"银币", "icon_silver", 201, 10000}, {"粮草", "icon_food", 215, 10000},   -- silver, grain
  {"木材", "icon_wood", 211, 10000}, {"铁矿", "icon_iron", 213, 5000},      -- wood, iron
}
local sizes = {{"小袋", 1}, {"中袋", 5}, {"大袋", 20}}
for kind = 1, #packs do
  for size = 1, #sizes do
    local pack = packs[kind]
    local amount = pack[4] * sizes[size][2]
    item(66000100 + kind * 10 + size, size + 1, sizes[size][1] .. pack[1], pack[2],
      {"Desc", "使用后获得" .. amount .. pack[1] .. "。", "CanUse", 1, "CanUseBatch", 1, "UseEffect", pack[3], "UseEffectArgs", amount, "ItemType", "资源"})
  end
end
local minutes = {5, 15, 60, 480}
for size = 1, #minutes do
  item(66000000 + size, size, minutes[size] .. "分钟加速", "icon_speedup", {"Desc", "Item_speedup_desc", "UseEffect", 31, "UseEffectArgs", minutes[size] * 60000, "ItemType", "加速"})
  item(66000010 + size, size, minutes[size] .. "分钟行军加速", "icon_march", {"Desc", "Item_march_desc", "UseEffect", 34, "UseEffectArgs", minutes[size] * 60000, "ItemType", "加速",
    "CanTrade", size < 4 and 1 or 0})  -- The longest isn't sold, because no screen uses it.
end

-- Souls. 30 souls of a general can be exchanged for him.
local souls = {
  3001, "曹操", 3002, "张辽", 3003, "许褚", 3004, "典韦", 3005, "夏侯惇", 3007, "司马懿", 3008, "郭嘉", 3101, "刘备", 3102, "关羽",
  3103, "张飞", 3104, "赵云", 3105, "马超", 3106, "黄忠", 3107, "诸葛亮", 3201, "孙权", 3202, "周瑜", 3203, "孙策", 3204, "太史慈",
  3206, "陆逊", 3301, "吕布", 3302, "貂蝉",
}
local matchless = {[3002] = 1, [3003] = 1, [3004] = 1, [3102] = 1, [3103] = 1, [3105] = 1, [3106] = 1, [3301] = 1}  -- won in battles against this general
for i = 1, #souls, 2 do
  item(62000000 + souls[i], 5, souls[i + 1] .. "将魂", "icon_soul", {"Desc", "Item_soul_desc", "Icon2", "icon_mark_soul", "GoodsType", 301, "GoodsType2", 301,
    "BagLabel", 4, "ItemType", "将魂", "CanUse", 2, "UseEffect", 429, "CompoundNumber", 30, "SysLink", matchless[souls[i]] and "FieldBuild_HuoDongFuBen" or "0"})
end

-- Items that represent silver, stamina and similar awards (ResourceItemConfig).
local resources = {
  1, "银币", 2, "元宝", 3, "主公经验", 5, "军务积分", 6, "武神令", 8, "体力", 9, "竞技次数", 11, "木材", 13, "铁矿", 15, "粮草", 20, "金币",
  30, "声望", 31, "个人贡献", 32, "势力资金", 33, "武将经验", 34, "势力经验", 35, "豪礼宝箱经验", 36, "势力金币", 37, "军功", 38, "势力宝箱",
  41, "活跃度", 42, "功勋", 61, "武神积分", 91, "匪寇次数", 92, "资源点次数", 93, "集结次数", 100, "兵力", 101, "步兵", 102, "骑兵", 103, "弓兵",
  200, "金币", 300, "活动货币", 301, "老无双令", 302, "新无双令", 401, "春季积分", 402, "夏季积分", 403, "秋季积分", 404, "冬季积分",
  501, "郡城积分", 502, "王城积分",
}
local icons = {
  [1] = "icon_silver", [2] = "icon_ingot", [3] = "icon_lord_exp", [5] = "icon_affairs_point", [6] = "icon_tower_order", [8] = "icon_stamina",
  [9] = "icon_arena_ticket", [11] = "icon_wood", [13] = "icon_iron", [15] = "icon_food", [20] = "icon_gold", [30] = "icon_prestige",
  [31] = "icon_contribution", [32] = "icon_clan_fund", [33] = "icon_warrior_exp", [34] = "icon_clan_exp", [35] = "icon_clan_chest",
  [36] = "icon_clan_gold", [37] = "icon_merit", [38] = "icon_clan_chest", [41] = "icon_activity", [42] = "icon_exploit", [61] = "icon_tower_point",
  [91] = "icon_bandit_ticket", [92] = "icon_mine_ticket", [93] = "icon_siege_ticket", [100] = "icon_troops", [101] = "icon_infantry",
  [102] = "icon_cavalry", [103] = "icon_archers", [200] = "icon_gold", [300] = "icon_event_coin", [301] = "icon_matchless_order",
  [302] = "icon_matchless_order_new", [401] = "icon_spring", [402] = "icon_summer", [403] = "icon_autumn", [404] = "icon_winter",
  [501] = "icon_county_point", [502] = "icon_royal_point",
}
for i = 1, #resources, 2 do
  local type = resources[i]
  item(type == 1 and 69990301 or 69990400 + type, 4, resources[i + 1], icons[type],
    {"ItemType", "资源", "MinTradePrice", 0, "SellPrice", -1, "CanTrade", type == 404 and 0 or 1})  -- Only winter points (404) are shown in the bag, so only they need CanTrade = 0.
end
