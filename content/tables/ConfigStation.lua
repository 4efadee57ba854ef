-- The story's battles: station 101 is fought as stage 101 of ConfigStage. 1101 is the same place in the hard chapter. The second
-- chapter opens with the tasks that lead there. From the third on the next enemy is about as strong as a lord who gets there.
ConfigStation = {}
local names = {
  {"颍川烽火", "长社火攻", "广宗初战", "黑山贼寇", "宛城攻坚", "下曲阳", "巨鹿之围", "斩将夺旗", "天公坛", "决战张角"},
  {"会盟酸枣", "汜水关前", "温酒斩华雄", "虎牢关外", "三英战吕布", "洛阳城下", "荥阳伏兵", "追击西凉", "凤仪亭", "长安之变"},
  {"牛渚夺粮", "神亭岭", "秣陵城下", "曲阿鏖兵", "吴郡水寨", "会稽攻坚", "丹阳山道", "夜渡庐江", "豫章对垒", "决战小霸王"},
  {"博望火攻", "新野突围", "长坂坡", "断桥退敌", "夏口会师", "三江口", "草船借箭", "火烧连营", "乌林截击", "华容道"},
}
local function station(section, number, hard)
  local place = section * 100 + number
  local id, worth = (hard and 1000 or 0) + place, (section * 10 + number) * (hard and 2 or 1)
  local before = place == 101 and "0" or number > 1 and id - 1 .. "" or id - 91 .. ""
  local row, column = (number - 1) // 5, (number - 1) % 5
  local material = section + (hard and 2 or 0)
  ConfigStation[id .. ""] = {
    Id = id, SectionID = (hard and 200 or 100) + section, Station = number, Type = hard and 2 or 1,
    Preposition = not hard and before or section * 100 + 10 .. (before == "0" and "" or "|" .. before),  -- hard ones: the whole normal chapter
    OpenLevel = hard and 9 * section + 1 or ({1, 7, 19, 28})[section], StationType = number % 5 == 0 and 2 or 1,
    DungeonPic = number % 5 == 0 and "station_big" or "station_small", DungeonPic2 = "station_view_" .. section, DungeonName = names[section][number],
    Position = 200 + 220 * (row == 0 and column or 4 - column) .. "|" .. 260 + 230 * row - 24 * (column % 2), StageId = hard and section > 2 and 3000 + place or id,
    Cost = 2, WinCost = hard and 8 or section < 3 and 3 or 2 * section - 2, ClearCount = hard and 3 or 0,
    IntroStar1 = "Station_star_win", IntroStar2 = "Station_star_time", IntroStar3 = "Station_star_loss", ConditionType1 = 1, ConditionType2 = 2, ConditionType3 = 3,
    ConditionStar1 = 1, ConditionStar2 = 60000, ConditionStar3 = section == 1 and 1 or 3,  -- six fight there: who wins, though narrowly, may raid
    NecessaryAward = "1_0_" .. 500 * worth .. "|3_0_" .. 10 * worth .. "|33_0_" .. 10 * worth ..
      "|21_6500000" .. material .. "_1|21_6500010" .. material .. "_1|21_64000101_1",
    GuidID = id == 210 and 220 or 0,  -- the tour of sieges
    StoryBeforeId = not hard and number == 1 and section or 0, StoryAfterId = not hard and number == 10 and 10 + section or 0,
  }
end
for section = 1, #names do
  for number = 1, 10 do station(section, number, false) station(section, number, true) end
end
