-- Each row is a rank race: players or clans compete for a high rank. Races of players also offer a task and two gift bags.
-- The game only knows these eight races.
-- RankAward1 to RankAward5: awards for five ranges of ranks. Constant 469 in GlobalConfig contains the ranges.
-- RankAwardWeek1 to RankAwardWeek5: the same awards after the server's first days, when they are given weekly instead of daily.
-- RankAwardForce: awards in the race of clans. One award for each rank, joined by "|".
-- GoodsPrice1: price of the first gift bag. "2|0|60" = 60 ingots: type, id and count of an award.
-- RankTaskArgs: points that the task requires. For equipment, the score on its card.
-- Resource: sprite of the race and sprite of a general, joined by "|".
ConfigActivityRank = {}
local function race(id, picture, general, target, item)
  local key, thing = "Race_" .. id, "|21_" .. item .. "_"
  local row = {
    ActivityRankType = id, Oder = id, LabelName = key, Desc = key .. "_desc", BGResource = "race_banner", Resource = picture .. "|" .. general,
    TaskDesc = key .. "_task", RankTaskArgs = target, TaskAward = "2_0_100" .. thing .. 3,
    GoodsBox1 = "icon_chest_bronze", GoodsName1 = "Race_bag_1", Goods1 = "1_0_20000" .. thing .. 5, GoodsPrice1 = "2|0|60", GoodsBuyLimit1 = 3,
    GoodsBox2 = "icon_chest_wheel", GoodsName2 = "Race_bag_2", Goods2 = "1_0_100000" .. thing .. 30, GoodsPrice2 = "2|0|300", GoodsBuyLimit2 = 1,
  }
  for range, share in ipairs {1, 2, 3, 5, 15} do
    row["RankAward" .. range] = "2_0_" .. 300 // share .. thing .. 15 // share .. "|1_0_" .. 30000 // share
    row["RankAwardWeek" .. range] = "2_0_" .. 600 // share .. thing .. 60 // share
  end
  ConfigActivityRank[id .. ""] = row
end
race(101, "city_rank", "half_caocao", 1000, 64000102)             -- power of the lord
race(102, "city_generals", "half_lvbu", 3000, 64000102)           -- power of a general
race(103, "icon_arena_ticket", "half_zhaoyun", 20, 64000301)      -- victories in the drill hall
race(104, "icon_equip_weapon", "half_guanyu", 500, 65000002)      -- best weapon
race(105, "icon_equip_armour", "half_xuchu", 500, 65000102)       -- best armour
race(106, "icon_equip_helmet", "half_machao", 500, 65000002)      -- best helmet
race(107, "icon_equip_boots", "half_ganning", 500, 65000102)      -- best boots
race(201, "city_clan", "half_liubei", 0, 64000102)                -- clans, by number of cities
ConfigActivityRank["201"].RankAwardForce = "2_0_300|2_0_200|2_0_150|2_0_100|2_0_80|2_0_60|2_0_50|2_0_40"
