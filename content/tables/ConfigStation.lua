-- The story's battles: station 101 is fought as stage 101 of ConfigStage.
ConfigStation = {}
local names = {
  {"颍川烽火", "长社火攻", "广宗初战", "黑山贼寇", "宛城攻坚", "下曲阳", "巨鹿之围", "斩将夺旗", "天公坛", "决战张角"},
  {"会盟酸枣", "汜水关前", "温酒斩华雄", "虎牢关外", "三英战吕布", "洛阳城下", "荥阳伏兵", "追击西凉", "凤仪亭", "长安之变"},
}
for section = 1, #names do
  for number = 1, 10 do
    local id = section * 100 + number
    local row, column = (number - 1) // 5, (number - 1) % 5
    ConfigStation[id .. ""] = {
      Id = id, SectionID = 100 + section, Station = number, Preposition = id > 101 and "" .. (number > 1 and id - 1 or 110) or "0", Type = 1,
      OpenLevel = section == 1 and (number + 1) // 2 or 9 + number // 2, StationType = number % 5 == 0 and 2 or 1,
      DungeonPic = number % 5 == 0 and "station_big" or "station_small", DungeonPic2 = "station_view_" .. section, DungeonName = names[section][number],
      Position = 160 + 220 * (row == 0 and column or 4 - column) .. "|" .. 180 + 260 * row, Cost = 2, WinCost = 3, StageId = id,
      IntroStar1 = "Station_star_win", IntroStar2 = "Station_star_time", IntroStar3 = "Station_star_loss", ConditionType1 = 1, ConditionType2 = 2, ConditionType3 = 3,
      ConditionStar1 = 1, ConditionStar2 = 120000, ConditionStar3 = 1,
      NecessaryAward = "1_0_" .. 500 * (section * 10 + number) .. "|3_0_" .. 10 * (section * 10 + number),
      AwardShow = "21_6500000" .. section .. "_2|21_6500010" .. section .. "_2|21_64000101_1",
      StoryBeforeId = number == 1 and section or 0,
    }
  end
end
