-- The grades of a clan's goddess: three advances of five levels. The id is advance * 100 + level.
ConfigGoddess = {}
for class = 1, 3 do
  for level = 1, 5 do
    local id, step = class * 100 + level, (class - 1) * 5 + level
    ConfigGoddess[id .. ""] = {
      Id = id, Class = class, Level = level, Exp = step < 15 and 100 * step or 0, ClassName = "goddess_class_" .. class,
      KeeperStage = 2510 + class, KeeperNum = 3 * class, KeeperReviveTime = 600, ImprisonTime = 8 * 3600,
      Buff = 5100 + step .. "|" .. 5200 + step .. "|" .. 5300 + step,
    }
  end
end
