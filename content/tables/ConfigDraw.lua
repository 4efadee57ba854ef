-- Each row is a pool from which players buy random generals in the banquet hall.
-- Id: 1 to 4 for pools that are always open; 100 + season for the special pool of a season.
-- NameImage, Image, BigImage, DescImage: name of the pool, and its sprites.
-- DrawType: 1 = the pool is always open, 2 = only in `Season`.
-- TimeOpen, TimeEnd: when a pool of a season is open. "0" and "28" = during the first 28 days of the season.
-- IsShowTime: 1 = the player sees how long the pool is still open.
-- SrTotalNum: a mythical general (quality 6) is guaranteed within this many draws.
-- SugarOneCost, SugarTenCost: price of one or ten generals. "2|0|280" = 280 ingots: type, id and count of an award.
-- ItemOneCost, ItemTenCost: price in tickets. "21|63000101|1" = one item 63000101.
-- SugarTenReward: number of tickets that ten generals cost.
-- PoolView: generals in the pool, joined by "|". "22_3102" = general 3102.
ConfigDraw = {}
local function pool(id, type, name, country, generals)
  ConfigDraw[id .. ""] = {
    Id = id, NameImage = name, Image = "draw_" .. country, BigImage = "draw_big_" .. country, DescImage = "draw_big_" .. country, Oder = id, DrawType = type, Season = 0,
    SrTotalNum = 50, SugarOneCost = "2|0|280", SugarTenCost = "2|0|2520", ItemOneCost = "21|63000101|1", ItemTenCost = "21|63000101|10", ButtonName1 = "十连宴请", ButtonName2 = "宴请一次",
    SugarTenReward = 10, PoolView = generals, PoolNotice = "每50次必得神话武将",
  }
end
pool(1, 1, "群英会", "all", "22_3102|22_3001|22_3201|22_3301|22_3106|22_3002|22_3203|22_3108|22_3006|22_3205|22_3109|22_3009")  -- generals of all countries
pool(2, 1, "魏国群英", "wei", "22_3001|22_3007|22_3002|22_3003|22_3004|22_3005|22_3006|22_3009")                              -- generals of Wei
pool(3, 1, "蜀国群英", "shu", "22_3101|22_3102|22_3103|22_3104|22_3107|22_3105|22_3106|22_3108|22_3109")                       -- generals of Shu
pool(4, 1, "吴国群英", "wu", "22_3201|22_3202|22_3203|22_3204|22_3206|22_3205|22_3208|22_3207")                                -- generals of Wu

-- Special pools, one for each season. Players pay in gold, and a mythical general is guaranteed sooner.
local legends = {{"名将录·赵云", 3104}, {"名将录·周瑜", 3202}, {"名将录·司马懿", 3007}, {"名将录·吕布", 3301}}
for season = 1, 12 do
  local id, legend = 100 + season, legends[(season - 1) % #legends + 1]
  pool(id, 2, legend[1], "season", "22_" .. legend[2] .. "|22_3302|22_3303|22_3304|22_3108|22_3208|22_3009|22_3207")
  local row = ConfigDraw[id .. ""]
  row.Oder, row.Season, row.IsShowTime, row.TimeOpen, row.TimeEnd = 1, season, 1, "0", "28"
  row.SugarOneCost, row.SugarTenCost, row.SrTotalNum, row.PoolNotice = "20|0|2800", "20|0|25200", 40, "每40次必得神话武将，限本赛季"
end
