-- Each row is a portrait for lords. A new lord has portrait 0 (male) or 1 (female). Reports of the arena also show computer
-- opponents with these portraits.
ConfigHeadIcon = {}
local faces = {"lord_male", "lord_female", "caocao", "liubei", "sunquan", "guanyu", "zhugeliang", "zhouyu", "diaochan", "lvbu",
               "huangzhong", "weiyan", "ganning", "liaohua"}
for id = 0, #faces - 1 do ConfigHeadIcon[id .. ""] = {Id = id, Icon = "head_" .. faces[id + 1]} end
