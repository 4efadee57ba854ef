-- The pools of the banquet hall.
ConfigDraw = {}
local function pool(id, type, name, country, generals)
  ConfigDraw[id .. ""] = {
    Id = id, NameImage = name, Image = "draw_" .. country, BigImage = "draw_big_" .. country, DescImage = "draw_big_" .. country, Oder = id, DrawType = type, Season = 0,
    SrTotalNum = 50, SugarOneCost = "2|0|280", SugarTenCost = "2|0|2520", ItemOneCost = "21|63000101|1", ItemTenCost = "21|63000101|10", ButtonName1 = "十连宴请", ButtonName2 = "宴请一次",
    SugarTenReward = 10, PoolView = generals, PoolNotice = "每50次必得传说武将",
  }
end
pool(1, 1, "群英会", "all", "22_3102|22_3001|22_3201|22_3301|22_3106|22_3002|22_3203|22_3108|22_3006|22_3205|22_3109|22_3009")  -- all heroes
pool(2, 1, "魏国群英", "wei", "22_3001|22_3007|22_3002|22_3003|22_3004|22_3005|22_3006|22_3009")                              -- of Wei
pool(3, 1, "蜀国群英", "shu", "22_3101|22_3102|22_3103|22_3104|22_3107|22_3105|22_3106|22_3108|22_3109")                       -- of Shu
pool(4, 1, "吴国群英", "wu", "22_3201|22_3202|22_3203|22_3204|22_3206|22_3205|22_3208|22_3207")                                -- of Wu
