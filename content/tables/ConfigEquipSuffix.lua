-- Each row is an affix: a random bonus of a piece of equipment.
-- Name: also names the attribute that the affix raises, because players see it before the value: "锋利·攻击 +12.00".
-- Quality: colour of the affix.
ConfigEquipSuffix = {
  ["1"] = {Id = 1, Name = "锋利·攻击", Quality = 3}, ["2"] = {Id = 2, Name = "坚固·防御", Quality = 3}, ["3"] = {Id = 3, Name = "睿智·谋略", Quality = 4},  -- sharp: attack; solid: defence; wise: strategy
  ["4"] = {Id = 4, Name = "破城·攻城", Quality = 4}, ["5"] = {Id = 5, Name = "神威·暴击", Quality = 5}, ["6"] = {Id = 6, Name = "无双·格挡", Quality = 6},  -- breaking walls: siege power; divine: critical hits; matchless: blocks
}
