-- The systems of the game, and the lord's level that opens each. Type 2 is hidden until then. Those with a link are announced to
-- a lord who rises: Opens_... in content/texts/tasks.txt tells what each is good for.
ConfigSyOpen = {}
local function opens(id, level, type, name, link)
  ConfigSyOpen[id .. ""] = {NameSyOpen = id, OpenLevel = level, Type = type, ShowName = name, Introduction = link and "Opens_" .. id or "", OpeningHints = link and 1 or 0, InterfaceJump = link or "0"}
end
opens(5, 8, 1, "势力", "Function_guild_main")               -- clans
opens(8, 6, 1, "日常任务", "Function_dailymission")         -- daily tasks
opens(9, 5, 1, "好友")                                      -- friends
opens(17, 10, 1, "军务", "Function_jw_main")                -- military affairs
opens(18, 1, 1, "特惠福利")                                 -- offers
opens(20, 1, 2, "七日登录")                                 -- seven days of logging in
opens(21, 1, 2, "开服活动")                                 -- the server's first days
opens(22, 1, 1, "活动")                                     -- the hub of activities
opens(23, 2, 1, "签到", "Function_event_SignIn")            -- signing in
opens(24, 1, 1, "开服")                                     -- all that belongs to the first days
opens(25, 1, 2, "七日试炼")                                 -- the first week's tasks
opens(26, 15, 2, "特色活动")                                -- special activities: sieges and contests of clans
opens(27, 20, 2, "长安夺宝", "Function_Changansnatch")      -- the treasure of Chang'an
opens(28, 15, 2, "荆州急报")                                -- Jingzhou
opens(29, 1, 2, "首充福利")                                 -- the first charge
opens(30, 5, 2, "冲榜活动")                                 -- races
opens(31, 15, 2, "赛季")                                    -- seasons
opens(32, 1, 1, "日常玩法")                                 -- what is on every day
opens(33, 3, 1, "一键收取")                                 -- collect all at once
opens(34, 1, 1, "武将")                                     -- generals
opens(35, 1, 1, "背包")                                     -- bag
opens(36, 1, 1, "任务")                                     -- tasks
opens(37, 15, 1, "国家", "Function_GuoJiaXiTong")           -- the country
opens(38, 5, 1, "排行榜")                                   -- rankings
opens(39, 1, 1, "成长任务")                                 -- chapters of tasks
opens(46, 3, 1, "体力领取")                                 -- meals
opens(47, 1, 2, "充值豪礼")                                 -- gifts for charges
opens(49, 18, 2, "摸金寻宝", "Function_TreasureHunt_main")  -- treasure hunts
opens(70, 12, 2, "伤兵补偿")                                -- comfort for the wounded
opens(71, 1, 1, "邮件")                                     -- mail
opens(73, 3, 1, "聊天")                                     -- chat
opens(40, 1, 1, "剧情副本")                                 -- the story's levels
opens(41, 12, 1, "挑战副本")                                -- the challenge levels
opens(42, 18, 1, "活动副本")                                -- the levels of events
for level = 1, 30 do opens(100 + level, level, 1, "封地建筑") end  -- buildings of the fief

-- What else a lord can look forward to: buildings first,
opens(212, 3, 1, "宴会厅", "FieldBuild_draw_main")                   -- generals are drawn
opens(213, 4, 1, "骑兵营", "FieldBuild_camp_rider_levelup")          -- cavalry
opens(214, 5, 1, "计策府", "FieldBuild_Science_levelup")             -- sciences
opens(215, 6, 1, "弓兵营", "FieldBuild_camp_archer_levelup")         -- archers
opens(216, 7, 1, "清剿匪寇", "BigMap_banditslist")                   -- bandits
opens(217, 7, 1, "工坊", "FieldBuild_smithy_levelup")                -- workshop
opens(218, 8, 1, "竞技场", "FieldBuild_battle_arena")                -- arena
opens(219, 9, 1, "爵位", "Function_Nobility")                        -- titles
opens(220, 7, 1, "讨伐董卓", "FieldBuild_story_102")                  -- the story's second chapter
opens(221, 10, 1, "武神塔", "FieldBuild_battle_tower")               -- tower
opens(222, 12, 1, "挑战副本", "FieldBuild_TiaoZhanFuBen")            -- challenges
opens(223, 15, 1, "要塞", "FieldBuild_yaosai_main")                  -- fort
opens(224, 16, 1, "交易所", "FieldBuild_auction")                    -- trading house
opens(225, 18, 1, "无双猛将", "FieldBuild_HuoDongFuBen")             -- the matchless
-- and what comes after them.
opens(201, 19, 1, "会战江东", "FieldBuild_story_103")                 -- a chapter of the story
opens(202, 22, 1, "无双·马超", "FieldBuild_HuoDongFuBen")            -- one of the matchless
opens(203, 25, 1, "神装", "FieldBuild_smithy_SuperEquip")            -- divine pieces
opens(204, 28, 1, "赤壁之战", "FieldBuild_story_104")
opens(205, 30, 1, "无双·关羽", "FieldBuild_HuoDongFuBen")
opens(206, 34, 1, "无双·许褚", "FieldBuild_HuoDongFuBen")
opens(207, 36, 1, "三国鼎立", "Function_chaptertask")                -- the last chapter of tasks
opens(208, 38, 1, "无双·典韦", "FieldBuild_HuoDongFuBen")
opens(209, 42, 1, "无双·张辽", "FieldBuild_HuoDongFuBen")
opens(210, 50, 1, "无双·吕布", "FieldBuild_HuoDongFuBen")
opens(211, 60, 1, "60级礼包", "Function_THFL_Level")                 -- the bag of the highest level

-- The tours of SyTeacher that begin when one of these opens.
for id, tour in pairs{[103] = 101, [107] = 102, [5] = 103, [115] = 113} do
  ConfigSyOpen[id .. ""].AutoTeach, ConfigSyOpen[id .. ""].SysTeacher = 1, tour
end
