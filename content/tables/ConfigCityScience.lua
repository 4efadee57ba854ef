-- Each row is a science of a clan at one level.
-- Id: science * 100 + level. 203 is science 2 at level 3.
-- ConditionBuild: level that the clan needs.
-- ResourceCost: price of the next level, in clan funds.
-- Atk, Def, Inte, Break, Army: bonus to attack, defence, strategy, siege power or soldiers of each member's generals.
ConfigCityScience = {}
local sciences = {
  {"锐兵", "science_weapons", "提高势力成员部队的攻击", "Atk", 10},    -- sharp weapons: attack
  {"坚甲", "science_armour", "提高势力成员部队的防御", "Def", 10},     -- strong armour: defence
  {"庙算", "science_formation", "提高势力成员部队的谋略", "Inte", 10}, -- war council: strategy
  {"破城", "science_building", "提高势力成员部队的攻城", "Break", 8},  -- breaking walls: siege power
  {"扩军", "talent_troops", "提高势力成员部队的兵力", "Army", 50},     -- larger army: soldiers
}
local maxLevel = 10
for number = 1, #sciences do
  local science = sciences[number]
  for level = 0, maxLevel do
    local id = number * 100 + level
    ConfigCityScience[id .. ""] = {
      Id = id, NextId = level < maxLevel and id + 1 or 0, Name = science[1], Icon = science[2], Introduce = science[3], Level = level,
      Maxlevel = maxLevel, ConditionBuild = level, ConditionDesc = "需要势力" .. level .. "级",
      ResourceCost = level < maxLevel and 2000 * (level + 1) or 0, [science[4]] = science[5] * level,
    }
  end
end
