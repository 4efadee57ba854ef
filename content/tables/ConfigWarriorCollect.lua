-- Each row is a bond between generals. If a player owns all of them, each of them gets the bonus.
-- CollectData: the bonus, joined by "|". "101_50" = 50 more attack. 100 = soldiers, 102 = defence, 103 = strategy.
-- The server defines which generals belong to a bond.
ConfigWarriorCollect = {
  ["1"] = {Id = 1, Quality = 6, CollectName1 = "桃园结义", CollectData = "101_50|102_50"},  -- oath of the peach garden: Liu Bei, Guan Yu, Zhang Fei
  ["2"] = {Id = 2, Quality = 6, CollectName1 = "江东双璧", CollectData = "103_80"},         -- two heroes of the east: Sun Ce, Zhou Yu
  ["3"] = {Id = 3, Quality = 5, CollectName1 = "虎卫", CollectData = "102_60"},             -- tiger guard: Xu Chu, Dian Wei
  ["4"] = {Id = 4, Quality = 3, CollectName1 = "百战先锋", CollectData = "101_15|100_60"},  -- vanguard: Yue Jin, Liao Hua, Zhou Tai
  ["5"] = {Id = 5, Quality = 6, CollectName1 = "五虎上将", CollectData = "100_300|101_80|102_80|103_40"},  -- five tiger generals: Guan Yu, Zhang Fei, Zhao Yun, Ma Chao, Huang Zhong
}
