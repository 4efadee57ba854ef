-- Each step of enhancing a piece of equipment.
ConfigEquipIntensify = {}
local id = 0
for slot = 1, 4 do
  for arm = 1, 3 do
    for quality = 1, 6 do
      for step = 1, 5 * quality do
        id = id + 1
        local gain = 3 * quality * step
        ConfigEquipIntensify[id .. ""] = {
          Id = id, EquipId = 20000 + slot * 1000 + arm * 100 + quality, IntensityId = step, RateTips = "" .. (step < 6 and 10000 or 10000 - 300 * (step - 5)),
          Atk = slot == 1 and gain or 0, Inte = slot == 2 and gain or 0, Def = slot == 3 and gain or 0, Army = slot == 4 and gain or 0, PriceIntensify = 10 * quality * step,
        }
      end
    end
  end
end
