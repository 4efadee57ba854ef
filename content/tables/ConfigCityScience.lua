-- The sciences of a clan: the id is the science times 100, and its level. A level needs a clan of that level.
ConfigCityScience = {}
local sciences = {
  {"锐兵", "science_weapons", "提高势力成员部队的攻击", "Atk", 10},    -- attack
  {"坚甲", "science_armour", "提高势力成员部队的防御", "Def", 10},     -- defence
  {"庙算", "science_formation", "提高势力成员部队的谋略", "Inte", 10}, -- strategy
  {"破城", "science_building", "提高势力成员部队的攻城", "Break", 8},  -- siege
  {"扩军", "talent_troops", "提高势力成员部队的兵力", "Army", 50},     -- troops
}
local top = 10
for number = 1, #sciences do
  local science = sciences[number]
  for level = 0, top do
    local id = number * 100 + level
    ConfigCityScience[id .. ""] = {
      Id = id, NextId = level < top and id + 1 or 0, Name = science[1], Icon = science[2], Introduce = science[3], Level = level,
      Maxlevel = top, ConditionBuild = level, ConditionDesc = "需要势力" .. level .. "级",
      ResourceCost = level < top and 2000 * (level + 1) or 0, [science[4]] = science[5] * level,
    }
  end
end
