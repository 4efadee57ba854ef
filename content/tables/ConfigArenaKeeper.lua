-- Each row is a computer opponent for ranks of the arena that no player has.
-- IntervalMin, IntervalMax: first and last rank of this opponent.
ConfigArenaKeeper = {
  ["1"] = {Id = 1, Name = "擂台霸主", IntervalMin = 1, IntervalMax = 10, StageId = 1405},       -- champion
  ["2"] = {Id = 2, Name = "百战宿将", IntervalMin = 11, IntervalMax = 50, StageId = 1404},      -- veteran
  ["3"] = {Id = 3, Name = "虎贲校尉", IntervalMin = 51, IntervalMax = 150, StageId = 1403},     -- captain of the guard
  ["4"] = {Id = 4, Name = "江湖游侠", IntervalMin = 151, IntervalMax = 300, StageId = 1402},    -- wandering knight
  ["5"] = {Id = 5, Name = "乡勇教头", IntervalMin = 301, IntervalMax = 9999, StageId = 1401},   -- drill master of a village
}
