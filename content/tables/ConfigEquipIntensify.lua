-- Each step of enhancing a piece of equipment, and its chance in 1/10000.
ConfigEquipIntensify = {}
local chances = {10000, 10000, 10000, 9000, 9000, 8000, 8000, 7000, 7000, 6000, 5500, 5000, 4500, 4000, 3500, 3000}
local id = 0
local function steps(equip, slot, quality)
  for step = 1, 5 * quality do
    id = id + 1
    local gain = 3 * quality * step
    ConfigEquipIntensify[id .. ""] = {
      Id = id, EquipId = equip, IntensityId = step, RateTips = "" .. (chances[step] or 3000),
      Atk = slot == 1 and gain or 0, Inte = slot == 2 and gain or 0, Def = slot == 3 and gain or 0, Army = slot == 4 and gain or 0, PriceIntensify = 10 * quality * step,
    }
  end
end
for slot = 1, 4 do
  for arm = 1, 3 do
    for quality = 1, 6 do steps(20000 + slot * 1000 + arm * 100 + quality, slot, quality) end
    steps(24006 + slot * 1000 + arm * 100, slot, 6)  -- the divine ones
  end
end
for id = 25406, 25606, 100 do steps(id, 1, 6) end  -- and generals' own weapons
