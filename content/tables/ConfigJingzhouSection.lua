ConfigJingzhouSection = {
  ["1"] = {Id = 1, Type = 1, OpenLevel = 15, SectionName = "荆州外城", ChapterPic = "chapter_map_1", StationID = "101|102|103|104|105"},  -- the outer city
  ["2"] = {Id = 2, Type = 2, OpenLevel = 20, SectionName = "荆州内城", ChapterPic = "chapter_map_2", StationID = "201|202|203|204|205"},  -- the inner city
}
