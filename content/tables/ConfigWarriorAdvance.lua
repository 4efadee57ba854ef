-- Each row contains the advancements of a general: what they cost and what they give. The number in a column's name is the
-- number of advancements.
-- Id: the general (ConfigWarrior).
-- AdvanceLvMax: maximum number of advancements.
-- GoldCost1, WarriorCost1: silver, and number of generals that are used up, for the first advancement.
-- Atk1, Def1, Inte1, Break1, Army1: bonus to attack, defence, strategy, siege power and soldiers after the first advancement.
-- SkillMx1: maximum level of the general's skills after the first advancement.
-- Talent: talents, joined by "|". "3_3_2" = the third slot gets talent 2 (ConfigAdvanceTalent) at the third advancement.
ConfigWarriorAdvance = {}

local function advances(first, last, quality)
  for id = first, last do
    local row = {Id = id, AdvanceLvMax = 6, Talent = "1_1_1|3_3_2|5_5_3"}
    for count = 0, 6 do
      local gain = 10 * quality * count
      row["Atk" .. count], row["Def" .. count], row["Inte" .. count], row["Break" .. count], row["Army" .. count] = gain, gain, gain, gain // 2, 5 * gain
      row["SkillMx" .. count] = 4 + count
      if count > 0 then row["GoldCost" .. count], row["WarriorCost" .. count] = 2000 * quality * count * count, (count + 1) // 2 end
    end
    ConfigWarriorAdvance[id .. ""] = row
  end
end
advances(1001, 1003, 1) advances(1005, 1006, 1)
advances(3001, 3009, 5) advances(3101, 3109, 5) advances(3201, 3208, 5) advances(3301, 3304, 5) advances(3311, 3315, 5)
