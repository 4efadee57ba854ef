-- Each row is a feature of the game, and the lord's level that opens it.
-- NameSyOpen: number of the feature. src/data/features.h lists those that the game's code uses.
-- Type: 1 = before the feature opens, its button is shown as locked; 2 = it is hidden.
-- OpeningHints: 1 = the feature is announced to players, 2 = the same without a button to open it, 0 = not announced.
-- Introduction: text of the announcement. InterfaceJump: navigation link that opens the feature.
-- AutoTeach: 1 = the tour `SysTeacher`, which explains the feature, begins when the feature opens (SyTeacher).
ConfigSyOpen = {}
local function opens(id, level, type, name, link)
  ConfigSyOpen[id .. ""] = {NameSyOpen = id, OpenLevel = level, Type = type, ShowName = name, Introduction = link and "Opens_" .. id or "", OpeningHints = link and 1 or 0, InterfaceJump = link or "0"}
end
opens(5, 8, 1, "势力", "Function_guild_main")               -- clans
opens(8, 6, 1, "日常任务", "Function_dailymission")         -- daily tasks
opens(9, 5, 1, "好友")                                      -- friends
opens(17, 10, 1, "军务", "Function_jw_main")                -- military affairs
opens(18, 1, 1, "特惠福利")                                 -- offers
opens(19, 1, 1, "福利")                                     -- menu with the offers
opens(20, 1, 2, "七日登录")                                 -- seven days of logging in
opens(21, 1, 2, "开服活动")                                 -- events for a new server
opens(22, 1, 1, "活动")                                     -- events
opens(23, 2, 1, "签到", "Function_event_SignIn")            -- daily sign-in
opens(24, 1, 1, "开服")                                     -- menu with the events for a new server
opens(25, 1, 2, "七日试炼")                                 -- tasks for the first week
opens(26, 15, 2, "特色活动")                                -- special events, such as sieges and contests
opens(27, 20, 2, "长安夺宝", "Function_Changansnatch")      -- Chang'an event
opens(28, 15, 2, "荆州急报")                                -- Jingzhou event
opens(29, 1, 2, "首充福利")                                 -- bonus for the first payment
opens(30, 5, 2, "冲榜活动")                                 -- rank races
opens(31, 15, 2, "赛季")                                    -- seasons
opens(32, 1, 1, "日常玩法")                                 -- menu with daily events
opens(33, 3, 1, "一键收取")                                 -- collecting all resources at once
opens(34, 1, 1, "武将")                                     -- generals
opens(35, 1, 1, "背包")                                     -- bag
opens(36, 1, 1, "任务")                                     -- tasks
opens(37, 15, 1, "国家", "Function_GuoJiaXiTong")           -- country
opens(38, 5, 1, "排行榜")                                   -- rankings
opens(39, 1, 1, "成长任务")                                 -- chapters of tasks
opens(46, 1, 1, "体力领取")                                 -- meals
opens(47, 1, 2, "充值豪礼")                                 -- gifts for payments
opens(49, 18, 2, "摸金寻宝", "Function_TreasureHunt_main")  -- treasure hunts
opens(70, 12, 2, "伤兵补偿")                                -- compensation for wounded soldiers
opens(71, 1, 1, "邮件")                                     -- mail
opens(73, 3, 1, "聊天")                                     -- chat
opens(40, 1, 1, "剧情副本")                                 -- battles of the story
opens(41, 12, 1, "挑战副本")                                -- challenges
opens(42, 18, 1, "活动副本")                                -- battles against matchless generals
for level = 1, 30 do opens(100 + level, level, 1, "封地建筑") end  -- building sites of the fief, see ConfigBuildingPlayer

-- These rows only announce something that opens at a level.
opens(212, 3, 1, "宴会厅", "FieldBuild_draw_main")                   -- banquet hall
opens(213, 4, 1, "骑兵营", "FieldBuild_camp_rider_levelup")          -- cavalry
opens(214, 5, 1, "计策府", "FieldBuild_Science_levelup")             -- academy
opens(215, 6, 1, "弓兵营", "FieldBuild_camp_archer_levelup")         -- archers
opens(216, 7, 1, "清剿匪寇", "BigMap_banditslist")                   -- bandits
opens(217, 7, 1, "工坊", "FieldBuild_smithy_levelup")                -- workshop
opens(218, 8, 1, "竞技场", "FieldBuild_battle_arena")                -- arena
opens(219, 9, 1, "爵位", "Function_Nobility")                        -- titles of nobility
opens(220, 7, 1, "讨伐董卓", "FieldBuild_story_102")                  -- second chapter of the story
opens(221, 10, 1, "武神塔", "FieldBuild_battle_tower")               -- tower
opens(222, 12, 1, "挑战副本", "FieldBuild_TiaoZhanFuBen")            -- challenges
opens(223, 15, 1, "要塞", "FieldBuild_yaosai_main")                  -- fort
opens(224, 16, 1, "交易所", "FieldBuild_auction")                    -- trading house
opens(225, 18, 1, "无双猛将", "FieldBuild_HuoDongFuBen")             -- matchless generals
opens(201, 19, 1, "会战江东", "FieldBuild_story_103")                 -- third chapter of the story
opens(202, 22, 1, "无双·马超", "FieldBuild_HuoDongFuBen")            -- matchless general Ma Chao
opens(203, 25, 1, "神装", "FieldBuild_smithy_SuperEquip")            -- divine equipment
opens(204, 28, 1, "赤壁之战", "FieldBuild_story_104")                 -- fourth chapter of the story
opens(205, 30, 1, "无双·关羽", "FieldBuild_HuoDongFuBen")            -- matchless general Guan Yu
opens(206, 34, 1, "无双·许褚", "FieldBuild_HuoDongFuBen")            -- matchless general Xu Chu
opens(207, 36, 1, "三国鼎立", "Function_chaptertask")                -- last chapter of tasks
opens(208, 38, 1, "无双·典韦", "FieldBuild_HuoDongFuBen")            -- matchless general Dian Wei
opens(209, 42, 1, "无双·张辽", "FieldBuild_HuoDongFuBen")            -- matchless general Zhang Liao
opens(210, 50, 1, "无双·吕布", "FieldBuild_HuoDongFuBen")            -- matchless general Lü Bu
opens(211, 60, 1, "60级礼包", "Function_THFL_Level")                 -- gift bag for the highest level

-- Tours (SyTeacher) that begin when a feature of this table opens: its number, then the tour.
for id, tour in pairs{[103] = 101, [107] = 102, [5] = 103, [115] = 113} do
  ConfigSyOpen[id .. ""].AutoTeach, ConfigSyOpen[id .. ""].SysTeacher = 1, tour
end
