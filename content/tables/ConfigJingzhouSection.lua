-- Each row is a group of battles in the Jingzhou event.
-- Type: 1 = normal, 2 = hard.
-- ChapterPic: sprite of the map.
-- StationID: the battles (ConfigJingzhouStation), joined by "|".
ConfigJingzhouSection = {
  ["1"] = {Id = 1, Type = 1, OpenLevel = 15, SectionName = "荆州外城", ChapterPic = "chapter_map_1", StationID = "101|102|103|104|105"},  -- outer city
  ["2"] = {Id = 2, Type = 2, OpenLevel = 20, SectionName = "荆州内城", ChapterPic = "chapter_map_2", StationID = "201|202|203|204|205"},  -- inner city
}
