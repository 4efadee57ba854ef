-- Each row is a line of a conversation before or after a battle.
-- Id: conversation * 100 + number. 1102 is the second line of conversation 11.
-- PlayTime, ProtectionTime: milliseconds until the next line, and until a tap can skip the line.
-- Character, CharacterName: portrait and name of the speaker. "0" and "story_name_player" stand for the lord.
-- Position: side of the speaker. 1 = left, 2 = right.
-- Background, Bgm: picture behind the speakers, and music. "0" = none.
ConfigStory = {}
local function line(id, face, side, name, text)
  ConfigStory[id .. ""] = {Id = id, PlayTime = 6000, ProtectionTime = 500, Character = face, Position = side, CharacterName = name, Dialogue = text, Background = "", Bgm = "0"}
end
line(101, "half_guanyu", 2, "关羽", "主公，黄巾贼寇已至颍川，百姓流离失所。")               -- "The Yellow Turbans have reached Yingchuan."
line(102, "0", 1, "story_name_player", "传令下去，即刻出兵，保境安民！")                     -- "We march at once!"
line(103, "half_zhangjiao", 2, "张角", "苍天已死，黄天当立！")                               -- "The old heaven is dead!"
line(201, "half_caocao", 2, "曹操", "董卓倒行逆施，天下英雄当共讨之。")                       -- "All heroes must fight Dong Zhuo."
line(202, "0", 1, "story_name_player", "愿与诸公同赴国难。")                                  -- "I will fight with you."
line(1101, "half_zhangjiao", 2, "张角", "天命……终究不在我么……")                             -- "Heaven was not with me."
line(1102, "0", 1, "story_name_player", "黄巾已平，只怕天下从此多事。")                       -- "The Yellow Turbans are defeated, but there will be more wars."
line(1201, "half_diaochan", 2, "貂蝉", "国贼已除，愿将军还百姓一个太平。")                     -- "The tyrant is dead. Give the people peace."
line(301, "half_guojia", 2, "郭嘉", "孙策勇冠江东，连下六郡。若任其坐大，必成大患。")               -- "Sun Ce has taken six regions. He becomes dangerous."
line(302, "0", 1, "story_name_player", "备船渡江，会一会这位小霸王！")                        -- "We cross the river and fight him!"
line(401, "half_zhouyu", 2, "周瑜", "曹军号称八十万，却不习水战。正好一战！")                    -- "Cao's army is large, but it can't fight on water."
line(402, "half_zhugeliang", 2, "诸葛亮", "万事俱备，只待东风。")                             -- "All is ready. We only need the east wind."
line(1301, "half_sunce", 2, "孙策", "痛快！江东从未有过这样的对手。")                         -- "What a fight! I have never met such an opponent."
line(1302, "0", 1, "story_name_player", "今日罢兵，他日或可并肩。")                           -- "Peace for today. One day, we may fight side by side."
line(1401, "half_caocao", 2, "曹操", "天不助我……走华容道！")                                 -- "Heaven doesn't help me. We take the Huarong road!"
line(1402, "0", 1, "story_name_player", "穷寇莫追。天下三分，由此而始。")                     -- "Let him go. From now on, there are three kingdoms."
