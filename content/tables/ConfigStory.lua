-- What is said before the first battle of each chapter, and after its last.
ConfigStory = {}
local function line(id, face, side, name, text)
  ConfigStory[id .. ""] = {Id = id, PlayTime = 6000, ProtectionTime = 500, Character = face, Position = side, CharacterName = name, Dialogue = text, Background = "", Bgm = "0"}
end
line(101, "half_guanyu", 2, "关羽", "主公，黄巾贼寇已至颍川，百姓流离失所。")               -- the Turbans are at Yingchuan
line(102, "0", 1, "story_name_player", "传令下去，即刻出兵，保境安民！")                     -- march out at once
line(103, "half_zhangjiao", 2, "张角", "苍天已死，黄天当立！")                               -- the blue heaven is dead
line(201, "half_caocao", 2, "曹操", "董卓倒行逆施，天下英雄当共讨之。")                       -- all heroes against Dong Zhuo
line(202, "0", 1, "story_name_player", "愿与诸公同赴国难。")                                  -- I am with you
line(1101, "half_zhangjiao", 2, "张角", "天命……终究不在我么……")                             -- heaven was not with me
line(1102, "0", 1, "story_name_player", "黄巾已平，只怕天下从此多事。")                       -- the Turbans are beaten, but trouble lies ahead
line(1201, "half_diaochan", 2, "貂蝉", "国贼已除，愿将军还百姓一个太平。")                     -- the tyrant is gone: give the people peace
line(301, "half_guojia", 2, "郭嘉", "袁绍兵多而不整，将骄而令不行。此战可胜。")                 -- Yuan Shao has many soldiers and little order
line(302, "0", 1, "story_name_player", "先解白马之围，再断他的粮道。")                        -- first Baima, then his supplies
line(401, "half_zhouyu", 2, "周瑜", "曹军号称八十万，却不习水战。正好一战！")                    -- eighty myriads who can't fight on water
line(402, "half_zhugeliang", 2, "诸葛亮", "万事俱备，只待东风。")                             -- all is ready but the east wind
line(1301, "half_guojia", 2, "郭嘉", "袁绍败走，河北四州尽归主公。")                          -- the four provinces of the north are yours
line(1302, "0", 1, "story_name_player", "厚葬阵亡将士。此战之后，北方该歇一歇了。")             -- bury the fallen; the north needs rest
line(1401, "half_caocao", 2, "曹操", "天不助我……走华容道！")                                 -- heaven doesn't help me: by the Huarong road!
line(1402, "0", 1, "story_name_player", "穷寇莫追。天下三分，由此而始。")                     -- let him go: from here on there are three realms
