-- The faces of players: a new lord has one of the first two.
ConfigHeadIcon = {}
local faces = {"lord_male", "lord_female", "caocao", "liubei", "sunquan", "guanyu", "zhugeliang", "zhouyu", "diaochan", "lvbu"}
for id = 0, #faces - 1 do ConfigHeadIcon[id .. ""] = {Id = id, Icon = "head_" .. faces[id + 1]} end
