-- Each row is a level of a clan's goddess, a member whom the leader has chosen. She has three ranks of five levels.
-- Id: Class * 100 + Level. 203 is level 3 of rank 2.
-- Exp: experience that is needed for the next level. 0 = last level.
-- KeeperStage, KeeperNum: her guards (ConfigStage) and their number.
-- KeeperReviveTime: seconds until defeated guards return.
-- ImprisonTime: duration of her captivity, in seconds. She is captured when the clan loses her city.
-- Buff: bonuses for the members of the clan (ConfigOutsideBuff), joined by "|".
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
