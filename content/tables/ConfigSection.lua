-- The story's chapters: 101, 102 ... are the normal ones, 201, 202 ... the hard.
ConfigSection = {}
local function chapter(id, level, name, picture, general)
  local stations = ""
  for number = 1, 10 do stations = stations .. (number > 1 and "|" or "") .. id * 100 + number end
  ConfigSection[100 + id .. ""] = {
    Id = 100 + id, Type = 1, OpenLevel = level, SectionName = name, ChapterPic = picture, OutputWarrior = general, StationID = stations,
    Award1 = "1_0_10000|21_64000101_5", Award2 = "2_0_50|21_65000001_10", Award3 = "2_0_100|21_63000101_1", CountAward1 = 10, CountAward2 = 20, CountAward3 = 30,
  }
end
chapter(1, 1, "黄巾之乱", "chapter_map_1", "22_3109_1")    -- the Yellow Turbans
chapter(2, 10, "讨伐董卓", "chapter_map_2", "22_3304_1")   -- against Dong Zhuo
