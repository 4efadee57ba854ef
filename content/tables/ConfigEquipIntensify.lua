-- Each row is an enhancement level of a piece of equipment.
-- EquipId, IntensityId: the piece (ConfigEquip) and its enhancement level.
-- RateTips: chance that reaching this level succeeds, in 1/10000.
-- Atk, Def, Inte, Army: increase of attack, defence, strategy or soldiers at this level.
-- PriceIntensify: usual price in the trading house, in gold. The tax rate is higher for the part of a price above it.
ConfigEquipIntensify = {}
local chances = {10000, 10000, 10000, 9000, 9000, 8000, 8000, 7000, 7000, 6000, 5500, 5000, 4500, 4000, 3500, 3000}
local id = 0
local function addLevels(equip, slot, quality)
  for level = 1, 5 * quality do
    id = id + 1
    local gain = 3 * quality * level
    ConfigEquipIntensify[id .. ""] = {
      Id = id, EquipId = equip, IntensityId = level, RateTips = "" .. (chances[level] or 3000),
      Atk = slot == 1 and gain or 0, Inte = slot == 2 and gain or 0, Def = slot == 3 and gain or 0, Army = slot == 4 and gain or 0, PriceIntensify = 10 * quality * level,
    }
  end
end
for slot = 1, 4 do
  for troopType = 1, 3 do
    for quality = 1, 6 do addLevels(20000 + slot * 1000 + troopType * 100 + quality, slot, quality) end
    addLevels(24006 + slot * 1000 + troopType * 100, slot, 6)  -- divine equipment
  end
end
for id = 25406, 25606, 100 do addLevels(id, 1, 6) end  -- weapons that only one general can use
