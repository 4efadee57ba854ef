-- Each row is a piece of equipment for generals.
-- Id: the digit 2, then slot, troop type, 0 and quality. 23204 is armour (3) for cavalry (2) of quality 4.
--   In divine equipment, the slot is higher by 4. 27206 is divine armour for cavalry.
--   25406, 25506 and 25606 are weapons for a single general.
-- EquipType: 11 = weapon, 12 = helmet, 13 = armour, 14 = boots; 81 to 84 = the same in divine quality.
-- Level: lord's level that is needed to wear the equipment.
-- WarriorJobLimit: troop type that can wear the equipment. 0 = all.
-- WarriorIdLimit: the only general who can wear the equipment. 0 = all.
-- IntensifyMax: highest enhancement level. 0 = it can't be enhanced.
-- Atk, Def, Inte, Break, Army: attack, defence, strategy, siege power and soldiers. "10|15" = a random value from 10 to 15.
-- TemplateDesc1, TemplateDesc2: texts that the workshop shows. "0" = none.
-- CanTrade: 1 = can be sold in the trading house. MinTradePrice: the price in gold must be higher than this.
-- GoldPrice: silver that the player gets for selling the piece.
-- GoodsType, GoodsType2: category and subcategory in the trading house (ConfigAuction).
ConfigEquip = {}

local slots = {
  {type = 11, goods = 101, icon = "weapon", icons = {"weapon", "spear", "bow"}, names = {"长刀", "长枪", "硬弓"}, main = "Atk"},   -- blade, spear, bow
  {type = 12, goods = 103, icon = "helmet", names = {"步盔", "骑盔", "弓盔"}, main = "Inte"},  -- helmets
  {type = 13, goods = 102, icon = "armour", names = {"步铠", "骑铠", "弓铠"}, main = "Def"},   -- armour
  {type = 14, goods = 104, icon = "boots", names = {"步靴", "骑靴", "弓靴"}, main = "Army"},   -- boots
}
local qualityNames = {"粗制", "精铁", "百炼", "玄钢", "名将", "神铸"}  -- crude, iron, tempered, dark steel, general's, divine
local levels = {1, 7, 21, 31, 41, 51}  -- Level for each quality; the workshop opens at level 7

local function iconOf(kind, troopType) return kind.icons and kind.icons[troopType] or kind.icon end
local jobLimits = {0, 2, 3}  -- WarriorJobLimit; equipment for infantry fits all troop types

for slot = 1, #slots do
  for troopType = 1, 3 do
    for quality = 1, #qualityNames do
      local kind = slots[slot]
      local id = 20000 + slot * 1000 + troopType * 100 + quality
      local low = 10 * quality * quality
      local row = {
        Id = id, Name = qualityNames[quality] .. kind.names[troopType], Desc = "Equip_desc_" .. kind.icon, Icon = "icon_equip_" .. iconOf(kind, troopType),
        EquipType = kind.type, Level = levels[quality], Quality = quality, WarriorJobLimit = jobLimits[troopType],
        IntensifyMax = 5 * quality, Atk = "0|0", Def = "0|0", Inte = "0|0", Break = "0|0", Army = "0|0",
        TemplateDesc1 = "0", TemplateDesc2 = quality > 1 and "Equip_template_affixes" or "0", CanTrade = quality > 2 and 1 or 0, GoldPrice = 100 * quality * quality,
        GoodsType = kind.goods, GoodsType2 = troopType, MinTradePrice = 20 * quality * quality,
      }
      row[kind.main] = low .. "|" .. low * 3 // 2
      ConfigEquip[id .. ""] = row
    end
  end
end

-- Divine equipment. Only a workshop of level 10 can make it.
for slot = 1, #slots do
  for troopType = 1, 3 do
    local id, kind = 24006 + slot * 1000 + troopType * 100, slots[slot]
    local row = {
      Id = id, Name = "神·" .. kind.names[troopType], Desc = "Equip_desc_" .. kind.icon, Icon = "icon_equip_" .. iconOf(kind, troopType),
      EquipType = 80 + slot, Level = 25, Quality = 6, WarriorJobLimit = jobLimits[troopType], IntensifyMax = 30, Atk = "0|0", Def = "0|0", Inte = "0|0",
      Break = "0|0", Army = "0|0", TemplateDesc1 = "0", TemplateDesc2 = "Equip_template_affixes", CanTrade = 0, GoldPrice = 8000, GoodsType = kind.goods,
      GoodsType2 = troopType, MinTradePrice = 1000,
    }
    row[kind.main] = "600|800"
    ConfigEquip[id .. ""] = row
  end
end

-- Weapons that only one general can use.
local function weaponOf(id, general, name, icon)
  ConfigEquip[id .. ""] = {
    Id = id, Name = name, Desc = "Equip_desc_weapon", Icon = "icon_equip_" .. icon, EquipType = 81, Level = 25, Quality = 6, WarriorIdLimit = general,
    IntensifyMax = 30, Atk = "750|950", Def = "0|0", Inte = "0|0", Break = "0|0", Army = "0|0", TemplateDesc1 = "0",
    TemplateDesc2 = "Equip_template_affixes", CanTrade = 0, GoldPrice = 10000, GoodsType = 101, MinTradePrice = 1000,
  }
end
weaponOf(25406, 3102, "关羽·偃月刀", "spear")   -- Guan Yu's glaive
weaponOf(25506, 3103, "张飞·丈八矛", "spear")   -- Zhang Fei's serpent spear
weaponOf(25606, 3301, "吕布·方天戟", "spear")   -- Lü Bu's halberd
