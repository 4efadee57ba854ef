-- Bonds between generals who are owned together.
ConfigWarriorCollect = {
  ["1"] = {Id = 1, Quality = 6, CollectName1 = "桃园结义", CollectData = "101_50|102_50"},  -- the oath of the peach garden: Liu Bei, Guan Yu, Zhang Fei
  ["2"] = {Id = 2, Quality = 6, CollectName1 = "江东双璧", CollectData = "103_80"},         -- the two jades of Jiangdong: Sun Ce, Zhou Yu
  ["3"] = {Id = 3, Quality = 5, CollectName1 = "虎卫", CollectData = "102_60"},             -- the tiger guard: Xu Chu, Dian Wei
  ["4"] = {Id = 4, Quality = 3, CollectName1 = "百战先锋", CollectData = "101_15|100_60"},  -- vanguards: Yue Jin, Liao Hua, Zhou Tai
  ["5"] = {Id = 5, Quality = 6, CollectName1 = "五虎上将", CollectData = "100_300|101_80|102_80|103_40"},  -- the five tigers of Shu
}
