-- The chapters of tasks, see ConfigChapterTask.
ConfigBuilt = {
  ["1"] = {Id = 1, Name = "第一章 黄巾之乱", Nam3 = "第一章", Level = 1, FristPicture = "chapter_1", FristDesc = "苍天已死，黄天当立。乱世将至，主公当早作打算。", LastPicture = "chapter_1", LastDesc = "黄巾虽平，天下未定。", Award = "2_0_100|21_63000101_2", ExpectAward = "22_3108_1"},  -- the Yellow Turbans
  ["2"] = {Id = 2, Name = "第二章 讨伐董卓", Nam3 = "第二章", Level = 8, FristPicture = "chapter_2", FristDesc = "董卓乱政，十八路诸侯共讨之。", LastPicture = "chapter_2", LastDesc = "洛阳大火，汉室倾颓。", Award = "2_0_200|21_63000101_3", ExpectAward = "22_3205_1"},        -- against Dong Zhuo
}
