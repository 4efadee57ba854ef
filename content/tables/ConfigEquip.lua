-- Equipment: a piece for each slot, troop type and quality.
ConfigEquip = {}

local slots = {
  {type = 11, goods = 101, icon = "weapon", icons = {"weapon", "spear", "bow"}, names = {"长刀", "长枪", "硬弓"}, main = "Atk"},   -- blade, spear, bow
  {type = 12, goods = 103, icon = "helmet", names = {"步盔", "骑盔", "弓盔"}, main = "Inte"},  -- helmets
  {type = 13, goods = 102, icon = "armour", names = {"步铠", "骑铠", "弓铠"}, main = "Def"},   -- armour
  {type = 14, goods = 104, icon = "boots", names = {"步靴", "骑靴", "弓靴"}, main = "Army"},   -- boots
}
local makes = {"粗制", "精铁", "百炼", "玄钢", "名将", "神铸"}  -- crude, iron, tempered, dark steel, a general's, divine
local levels = {1, 7, 21, 31, 41, 51}  -- the lord's, to wear them: iron from the day on which the workshop opens

local function iconOf(kind, arm) return kind.icons and kind.icons[arm] or kind.icon end
local limits = {0, 2, 3}  -- what foot soldiers wear fits every troop type

for slot = 1, #slots do
  for arm = 1, 3 do
    for quality = 1, #makes do
      local kind = slots[slot]
      local id = 20000 + slot * 1000 + arm * 100 + quality
      local low = 10 * quality * quality
      local row = {
        Id = id, Name = makes[quality] .. kind.names[arm], Desc = "Equip_desc_" .. kind.icon, Icon = "icon_equip_" .. iconOf(kind, arm),
        EquipType = kind.type, Level = levels[quality], Quality = quality, WarriorJobLimit = limits[arm],
        IntensifyMax = 5 * quality, Atk = "0|0", Def = "0|0", Inte = "0|0", Break = "0|0", Army = "0|0",
        TemplateDesc1 = "0", TemplateDesc2 = quality > 1 and "Equip_template_affixes" or "0", CanTrade = quality > 2 and 1 or 0, GoldPrice = 100 * quality * quality,
        GoodsType = kind.goods, GoodsType2 = arm, MinTradePrice = 20 * quality * quality,
      }
      row[kind.main] = low .. "|" .. low * 3 // 2
      ConfigEquip[id .. ""] = row
    end
  end
end

-- The divine ones, which only a great smithy makes.
for slot = 1, #slots do
  for arm = 1, 3 do
    local id, kind = 24006 + slot * 1000 + arm * 100, slots[slot]
    local row = {
      Id = id, Name = "神·" .. kind.names[arm], Desc = "Equip_desc_" .. kind.icon, Icon = "icon_equip_" .. iconOf(kind, arm),
      EquipType = 80 + slot, Level = 25, Quality = 6, WarriorJobLimit = limits[arm], IntensifyMax = 30, Atk = "0|0", Def = "0|0", Inte = "0|0",
      Break = "0|0", Army = "0|0", TemplateDesc1 = "0", TemplateDesc2 = "Equip_template_affixes", CanTrade = 0, GoldPrice = 8000, GoodsType = kind.goods,
      GoodsType2 = arm, MinTradePrice = 1000,
    }
    row[kind.main] = "600|800"
    ConfigEquip[id .. ""] = row
  end
end

-- Weapons that only their own general can wield.
local function own(id, general, name, icon)
  ConfigEquip[id .. ""] = {
    Id = id, Name = name, Desc = "Equip_desc_weapon", Icon = "icon_equip_" .. icon, EquipType = 81, Level = 25, Quality = 6, WarriorIdLimit = general,
    IntensifyMax = 30, Atk = "750|950", Def = "0|0", Inte = "0|0", Break = "0|0", Army = "0|0", TemplateDesc1 = "0",
    TemplateDesc2 = "Equip_template_affixes", CanTrade = 0, GoldPrice = 10000, GoodsType = 101, MinTradePrice = 1000,
  }
end
own(25406, 3102, "关羽·偃月刀", "spear")   -- Guan Yu's glaive
own(25506, 3103, "张飞·丈八矛", "spear")   -- Zhang Fei's serpent spear
own(25606, 3301, "吕布·方天戟", "spear")   -- Lü Bu's halberd
