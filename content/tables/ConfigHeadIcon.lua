-- The faces that a player chooses from.
ConfigHeadIcon = {}
local faces = {"lord_male", "lord_female", "caocao", "liubei", "sunquan", "guanyu", "zhugeliang", "zhouyu", "diaochan", "lvbu"}
for id = 1, #faces do ConfigHeadIcon[id .. ""] = {Id = id, Icon = "head_" .. faces[id]} end
