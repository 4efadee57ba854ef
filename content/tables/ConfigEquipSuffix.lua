-- Each row is an affix: a random bonus of a piece of equipment.
-- Quality: colour of the affix.
ConfigEquipSuffix = {
  ["1"] = {Id = 1, Name = "锋利", Quality = 3}, ["2"] = {Id = 2, Name = "坚固", Quality = 3}, ["3"] = {Id = 3, Name = "睿智", Quality = 4},  -- sharp: attack; solid: defence; wise: strategy
  ["4"] = {Id = 4, Name = "破城", Quality = 4}, ["5"] = {Id = 5, Name = "神威", Quality = 5}, ["6"] = {Id = 6, Name = "无双", Quality = 6},  -- breaking walls: siege power; divine: critical hits; matchless: blocks
}
