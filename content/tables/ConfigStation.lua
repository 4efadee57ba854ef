-- Each row is a battle of the story.
-- Id: chapter * 100 + number. 203 is the third battle of chapter 2. Hard ones have 1000 more: 1203.
-- SectionID, Station: chapter (ConfigSection), and number in the chapter.
-- Preposition: battles that must be won first, joined by "|".
-- Position: position on the chapter's map, from its upper left corner: "x|y".
-- DungeonPic, DungeonPic2: sprite on the map, and picture of the place.
-- Cost, WinCost: an attempt costs `Cost` stamina, and a victory costs `WinCost` in addition.
-- ClearCount: attempts per day. 0 = unlimited.
-- The player gets one star for a victory, one for a fast victory and one for small losses:
--   ConditionStar2: time that must be left, in milliseconds.
--   ConditionStar3: the player must lose fewer generals than this.
-- IntroStar1 to IntroStar3: texts that explain the stars.
-- ConditionType1 to ConditionType3: value in these texts. 1 = none, 2 = seconds, 3 = a number.
-- StoryBeforeId, StoryAfterId: conversations before and after the battle (ConfigStory). 0 = none.
-- GuidID: tour of a feature that begins after the victory (SyTeacher). 0 = none.
-- Not used: StationType.
ConfigStation = {}
local names = {
  {"颍川烽火", "长社火攻", "广宗初战", "黑山贼寇", "宛城攻坚", "下曲阳", "巨鹿之围", "斩将夺旗", "天公坛", "决战张角"},
  {"会盟酸枣", "汜水关前", "温酒斩华雄", "虎牢关外", "三英战吕布", "洛阳城下", "荥阳伏兵", "追击西凉", "凤仪亭", "长安之变"},
  {"牛渚夺粮", "神亭岭", "秣陵城下", "曲阿鏖兵", "吴郡水寨", "会稽攻坚", "丹阳山道", "夜渡庐江", "豫章对垒", "决战小霸王"},
  {"博望火攻", "新野突围", "长坂坡", "断桥退敌", "夏口会师", "三江口", "草船借箭", "火烧连营", "乌林截击", "华容道"},
}
local function station(section, number, hard)
  local normalId = section * 100 + number
  local id, factor = (hard and 1000 or 0) + normalId, (section * 10 + number) * (hard and 2 or 1)
  local previous = normalId == 101 and "0" or number > 1 and id - 1 .. "" or id - 91 .. ""
  local row, column = (number - 1) // 5, (number - 1) % 5
  local material = section + (hard and 2 or 0)
  ConfigStation[id .. ""] = {
    Id = id, SectionID = (hard and 200 or 100) + section, Station = number, Type = hard and 2 or 1,
    Preposition = not hard and previous or section * 100 + 10 .. (previous == "0" and "" or "|" .. previous),  -- hard battles require the whole normal chapter
    OpenLevel = hard and 9 * section + 1 or ({1, 7, 19, 28})[section], StationType = number % 5 == 0 and 2 or 1,
    DungeonPic = number % 5 == 0 and "station_big" or "station_small", DungeonPic2 = "station_view_" .. section, DungeonName = names[section][number],
    Position = 200 + 220 * (row == 0 and column or 4 - column) .. "|" .. 260 + 230 * row - 24 * (column % 2), StageId = hard and section > 2 and 3000 + normalId or id,
    Cost = 2, WinCost = hard and 8 or section < 3 and 3 or 2 * section - 2, ClearCount = hard and 3 or 0,
    IntroStar1 = "Station_star_win", IntroStar2 = "Station_star_time", IntroStar3 = "Station_star_loss", ConditionType1 = 1, ConditionType2 = 2, ConditionType3 = 3,
    ConditionStar1 = 1, ConditionStar2 = 60000, ConditionStar3 = section == 1 and 1 or 3,  -- easier from chapter 2 on, where up to six generals fight
    NecessaryAward = "1_0_" .. 500 * factor .. "|3_0_" .. 10 * factor .. "|33_0_" .. 10 * factor ..
      "|21_6500000" .. material .. "_1|21_6500010" .. material .. "_1|21_64000101_1",
    GuidID = id == 210 and 220 or 0,  -- tour that explains sieges
    StoryBeforeId = not hard and number == 1 and section or 0, StoryAfterId = not hard and number == 10 and 10 + section or 0,
  }
end
for section = 1, #names do
  for number = 1, 10 do station(section, number, false) station(section, number, true) end
end
