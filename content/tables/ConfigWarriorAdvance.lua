-- What each advance gives a general, and what it takes.
ConfigWarriorAdvance = {}

local function advances(first, last, quality)
  for id = first, last do
    local row = {Id = id, AdvanceLvMax = 6, Talent = "1_1_1|3_3_2|5_5_3"}
    for step = 0, 6 do
      local gain = 10 * quality * step
      row["Atk" .. step], row["Def" .. step], row["Inte" .. step], row["Break" .. step], row["Army" .. step] = gain, gain, gain, gain // 2, 5 * gain
      row["SkillMx" .. step] = 4 + step
      if step > 0 then row["GoldCost" .. step], row["WarriorCost" .. step] = 2000 * quality * step * step, (step + 1) // 2 end
    end
    ConfigWarriorAdvance[id .. ""] = row
  end
end
advances(1001, 1003, 1) advances(1005, 1006, 1)
advances(3001, 3009, 5) advances(3101, 3109, 5) advances(3201, 3208, 5) advances(3301, 3304, 5) advances(3311, 3315, 5)
