-- Each row is an enhancement of generals. There are six classes with ten enhancements each.
-- ClassNum, ClassName, ClassIcon: number, name and sprite of the class.
-- StarNum, StarMax: the screen shows StarMax stars; StarNum of them are lit.
-- LevelLimit, ItemCost: level that the general needs for the next enhancement, and the price, written like an award, with at
--   most four parts.
-- Atk, Def, Inte, Army: total bonus to attack, defence, strategy and soldiers.
ConfigWarriorIntensify = {}
local classes = {"布衣", "校尉", "都尉", "中郎将", "偏将军", "大将军"}  -- from commoner to great general
for id = 1, 60 do
  local class, star = (id - 1) // 10 + 1, (id - 1) % 10 + 1
  ConfigWarriorIntensify[id .. ""] = {
    Id = id, NextId = id < 60 and id + 1 or 0, ClassNum = class - 1, ClassName = classes[class], ClassIcon = "class_" .. class, StarNum = star, StarMax = 10,
    LevelLimit = id, ItemCost = "1_0_" .. 500 * id .. "|21_6500000" .. class .. "_" .. star .. "|21_6500010" .. class .. "_" .. star,
    Atk = 4 * id, Def = 4 * id, Inte = 4 * id, Army = 20 * id,
  }
end
