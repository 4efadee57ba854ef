-- Each row is a chapter of tasks (ConfigChapterTask). When the player completes it, his lord gets the next title of nobility.
-- Nam3: number of the chapter as a text.
-- Level: lord's level that opens the chapter.
-- FristPicture, FristDesc, LastPicture, LastDesc: sprites and texts at the beginning and at the end of the chapter.
-- Award, ExpectAward: awards for the chapter. The player sees ExpectAward, a general, in advance.
ConfigBuilt = {}
local numerals = {"一", "二", "三", "四", "五", "六", "七", "八", "九"}
local count = 0
local function chapter(level, name, begin, ending, tickets, general)
  count = count + 1
  local number = "第" .. numerals[count] .. "章"
  ConfigBuilt[count .. ""] = {
    Id = count, Name = number .. " " .. name, Nam3 = number, Level = level, FristPicture = "chapter_" .. count, FristDesc = begin, LastPicture = "chapter_" .. count,
    LastDesc = ending, Award = "2_0_" .. 100 * count .. "|21_63000101_" .. tickets, ExpectAward = general,
  }
end
chapter(1, "黄巾之乱", "苍天已死，黄天当立。乱世将至，主公当早作打算。", "黄巾虽平，天下未定。", 2, "22_3108_1")             -- Yellow Turbans
chapter(7, "讨伐董卓", "董卓乱政，十八路诸侯共讨之。", "洛阳大火，汉室倾颓。", 3, "22_3205_1")                                 -- war against Dong Zhuo
chapter(10, "群雄割据", "诸侯各怀异心，州郡自相攻伐。主公也该有自己的一方天地。", "强者愈强，弱者尽为尘土。", 3, "22_3006_1")  -- time of the warlords
chapter(15, "官渡之战", "袁绍拥兵十万南下，胜负系于粮草。", "乌巢一炬，河北易主。", 3, "22_3002_1")                             -- battle of Guandu
chapter(20, "三顾茅庐", "隆中有卧龙，得之可安天下。", "隆中一对，三分已定。", 3, "22_3107_1")                                   -- visits to the cottage in Longzhong
chapter(24, "赤壁鏖兵", "百万水师顺江而下，江东一夕数惊。", "东风起处，樯橹灰飞烟灭。", 4, "22_3202_1")                         -- battle of the Red Cliffs
chapter(28, "入主西川", "蜀道虽难，天府之国却在其后。", "锦城易帜，根基已成。", 4, "22_3105_1")                                 -- conquest of Shu
chapter(32, "汉中争锋", "汉中乃益州咽喉，两军必争之地。", "定军山下，大旗已折。", 4, "22_3106_1")                               -- fight for Hanzhong
chapter(36, "三国鼎立", "三足鼎立，逐鹿未休。", "天下大势，自此由主公执笔。", 5, "22_3007_1")                                   -- the three kingdoms
