-- Each row is a chapter of the story. Each chapter also exists as a hard one.
-- Id: Type * 100 + number. 203 is the third hard chapter.
-- Type: 1 = normal, 2 = hard.
-- ChapterPic: sprite of the map.
-- StationID: battles of the chapter (ConfigStation), joined by "|".
-- OutputWarrior: general who can be won in the chapter, written like an award. "0" = none.
-- Award1, Award2, Award3: awards in the chests for a third, two thirds and all of the chapter's stars.
-- Not used: CountAward1, CountAward2, CountAward3.
ConfigSection = {}
local function chapter(id, level, name, picture, general)
  for type = 1, 2 do
    local stations = ""
    for number = 1, 10 do stations = stations .. (number > 1 and "|" or "") .. (type - 1) * 1000 + id * 100 + number end
    ConfigSection[100 * type + id .. ""] = {
      Id = 100 * type + id, Type = type, OpenLevel = type == 1 and level or 9 * id + 1, SectionName = name, ChapterPic = picture, StationID = stations,
      OutputWarrior = type == 1 and general or "0", CountAward1 = 10, CountAward2 = 20, CountAward3 = 30,
      Award1 = "1_0_" .. 10000 * type .. "|21_64000101_5", Award2 = "2_0_" .. 50 * type .. "|21_65000001_10",
      Award3 = "2_0_100|21_63000101_" .. type .. (type == 1 and "|" .. general or ""),
    }
  end
end
chapter(1, 1, "黄巾之乱", "chapter_map_1", "22_3109_1")    -- Yellow Turbans
chapter(2, 7, "讨伐董卓", "chapter_map_2", "22_3304_1")    -- war against Dong Zhuo
chapter(3, 19, "会战江东", "chapter_map_3", "22_3208_1")   -- war in the east
chapter(4, 28, "赤壁之战", "chapter_map_4", "22_3206_1")   -- battle of the Red Cliffs
