-- Each row is a matchless general, who is a strong enemy.
-- Id: 1700 + group (ConfigActiveCopy) * 10 + number. 1712 is the second general of group 1.
-- Preposition: 0 = the battle is open from the beginning; otherwise the player must first win the battle in the previous row.
-- Cost, WinCost: an attempt costs `Cost` stamina, and a victory costs `WinCost` in addition.
-- ItemCost: tokens for each attempt, written like an award.
ConfigUnmatchedWarriors = {}
local function champion(id, level, name, figure, general)
  ConfigUnmatchedWarriors[id .. ""] = {
    Id = id, Preposition = id % 10 > 1 and id - 1 or 0, OpenLevel = level, Name = name, Resource = "half_" .. figure, StageId = id,
    EnemyDesc = "Matchless_enemy", RecommendDesc = "Matchless_advice", Cost = 2, WinCost = 8, ItemCost = "21_63000903_1",
    NecessaryAward = "302_0_" .. 2 * level .. "|301_0_" .. level, AwardShow = "21_" .. 62000000 + general .. "_2|21_64000102_2|21_65000003_3",
  }
end
champion(1711, 18, "黄忠", "huangzhong", 3106)
champion(1712, 22, "马超", "machao", 3105)
champion(1713, 26, "张飞", "zhangfei", 3103)
champion(1714, 30, "关羽", "guanyu", 3102)
champion(1721, 34, "许褚", "xuchu", 3003)
champion(1722, 38, "典韦", "dianwei", 3004)
champion(1723, 42, "张辽", "zhangliao", 3002)
champion(1731, 50, "吕布", "lvbu", 3301)
