-- Bandits of the world map, in five grades.
ConfigMapEnemyData = {}
local names = {"流寇", "山贼", "水匪", "黄巾余党", "悍匪头目"}  -- from vagrants to a chieftain
local camps = {"A", "A", "B", "C", "D"}
for grade = 1, 5 do
  ConfigMapEnemyData[grade .. ""] = {
    Id = grade, Name = names[grade], Name2 = names[grade], Desc = "盘踞在此，劫掠过往商旅。", Icon = "head_soldier", MapResource = "yeguai_" .. camps[grade], AffairsLevel = 4 * grade, Quality = grade + 1,
    Choice = 1, Battleforce = 660 + 900 * grade, StageId = 800 + grade, LeastTime = 60 * grade, MaxTime = 60 * grade,
    NecessaryAward = "1_0_" .. 2000 * grade .. "|3_0_" .. 50 * grade, AwardShow = "21_6500000" .. grade .. "_3|21_6500010" .. grade .. "_3",
  }
end
