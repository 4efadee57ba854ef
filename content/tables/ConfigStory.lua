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
line(301, "half_guojia", 2, "郭嘉", "孙策勇冠江东，连下六郡。若任其坐大，必成大患。")               -- Sun Ce takes one commandery after the other
line(302, "0", 1, "story_name_player", "备船渡江，会一会这位小霸王！")                        -- across the river, to meet the little conqueror
line(401, "half_zhouyu", 2, "周瑜", "曹军号称八十万，却不习水战。正好一战！")                    -- eighty myriads who can't fight on water
line(402, "half_zhugeliang", 2, "诸葛亮", "万事俱备，只待东风。")                             -- all is ready but the east wind
line(1301, "half_sunce", 2, "孙策", "痛快！江东从未有过这样的对手。")                         -- what a fight: there never was such an opponent here
line(1302, "0", 1, "story_name_player", "今日罢兵，他日或可并肩。")                           -- peace for today; one day we may stand together
line(1401, "half_caocao", 2, "曹操", "天不助我……走华容道！")                                 -- heaven doesn't help me: by the Huarong road!
line(1402, "0", 1, "story_name_player", "穷寇莫追。天下三分，由此而始。")                     -- let him go: from here on there are three realms
