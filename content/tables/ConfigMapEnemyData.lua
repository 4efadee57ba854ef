-- Each row is a group of bandits on the world map. There are five strengths.
-- AffairsLevel: level that players see.
-- Quality, Choice: only decide the order in the list of bandits. Higher numbers come first.
-- MapResource: model that represents the bandits on the map.
-- Battleforce: power that the player's army needs to win.
-- LeastTime, MaxTime: duration of a fight that the player wins, and of one that he loses, in seconds.
-- NecessaryAward, AwardShow: awards. The player gets all of them.
ConfigMapEnemyData = {}
local names = {"流寇", "山贼", "水匪", "黄巾余党", "悍匪头目"}  -- robbers, mountain bandits, river pirates, Yellow Turbans, chief of bandits
local camps = {"A", "A", "B", "C", "D"}
for strength = 1, 5 do
  ConfigMapEnemyData[strength .. ""] = {
    Id = strength, Name = names[strength], Name2 = names[strength], Desc = "盘踞在此，劫掠过往商旅。", Icon = "head_soldier", MapResource = "yeguai_" .. camps[strength], AffairsLevel = 4 * strength, Quality = strength + 1,
    Choice = 1, Battleforce = 660 + 900 * strength, StageId = 800 + strength, LeastTime = 60 * strength, MaxTime = 60 * strength,
    NecessaryAward = "1_0_" .. 2000 * strength .. "|3_0_" .. 50 * strength, AwardShow = "21_6500000" .. strength .. "_3|21_6500010" .. strength .. "_3",
  }
end
