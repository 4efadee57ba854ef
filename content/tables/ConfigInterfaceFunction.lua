-- Each row is a function of the game that a navigation link opens. The table says from which lord's level on it is available.
-- Id: the link. Links that differ only in their last part are tabs of the same page, such as FieldBuild_depot_levelup and
--   FieldBuild_depot_storage.
-- SortId: order of the tabs.
-- FunctionId: building site to which the link leads: ConfigBuildingPlayer (fief) or ConfigBuildingCity (clan's city). 0 = none.
-- Level: lord's level that opens the function.
-- BuildUnlock: 1 = the building must also have the level BuildUnlockLevel.
-- Unlock: text that tells the player which level he needs.
-- Location: 1 or 2 = the function isn't a tab of its page.
ConfigInterfaceFunction = {}

local count = 0
local function opens(id, level, name, place, building)
  count = count + 1
  ConfigInterfaceFunction[id] = {
    Id = id, SortId = count, FunctionId = place or 0, Level = level, Title = name, SystemName = name,
    BuildUnlock = building and 1 or 0, BuildUnlockLevel = building or 0,
    Unlock = building and "LangBuilding_Unlock" or "LangFunction_Unlock",
  }
end

-- the fief
opens("FieldBuild_levelup", 1, "升级")                           -- upgrade of any building
opens("FieldBuild_depot_levelup", 1, "升级", 20)                 -- warehouse
opens("FieldBuild_depot_storage", 1, "仓储", 20)                 -- stored resources
opens("FieldBuild_camp_saber_levelup", 2, "升级", 22)            -- barracks for infantry
opens("FieldBuild_camp_saber_fuction", 2, "募兵", 22, 1)          -- infantry: recruit soldiers
opens("FieldBuild_camp_rider_levelup", 4, "升级", 23)            -- barracks for cavalry
opens("FieldBuild_camp_rider_fuction", 4, "募兵", 23, 1)
opens("FieldBuild_camp_archer_levelup", 6, "升级", 24)           -- barracks for archers
opens("FieldBuild_camp_archer_fuction", 6, "募兵", 24, 1)
opens("FieldBuild_Science_study", 5, "研究", 25, 1)              -- academy: research, upgrade
opens("FieldBuild_Science_levelup", 5, "升级", 25)
opens("FieldBuild_smithy_equip", 7, "强化", 26, 1)               -- workshop: enhance equipment
opens("FieldBuild_smithy_Compose", 7, "合成", 26, 1)             -- combine materials
opens("FieldBuild_smithy_recast", 14, "重铸", 26, 5)             -- replace affixes
opens("FieldBuild_smithy_SuperEquip", 25, "神装", 26, 1)         -- make divine equipment
opens("FieldBuild_smithy_warrior", 7, "打造", 26, 1)             -- make equipment
opens("FieldBuild_smithy_levelup", 7, "升级", 26)
opens("FieldBuild_yaosai_main", 15, "升级", 27)                  -- fort
opens("FieldBuild_yaosai_warrior", 15, "武将", 27, 1)
opens("FieldBuild_yaosai_army", 15, "驻军", 27, 1)
opens("FieldBuild_battle_activity", 9, "演武场", 29)             -- drill hall
opens("FieldBuild_battle_activity_rank", 9, "演武排名", 29)
opens("FieldBuild_battle_arena", 8, "竞技场", 35)
opens("FieldBuild_battle_tower", 10, "武神塔", 36)
opens("FieldBuild_exchange", 12, "商会", 31)                     -- exchange: buy and sell ingots for gold
opens("FieldBuild_auction", 16, "交易所", 32)                    -- trading house
opens("FieldBuild_draw_main", 3, "宴会厅", 33)                   -- random generals
opens("FieldBuild_story", 1, "剧情副本", 34)
opens("FieldBuild_team_jq", 1, "布阵", 34)                       -- line-up after a defeat
opens("FieldBuild_team_arm", 12, "布阵", 34)
opens("FieldBuild_team_wst", 10, "布阵", 36)
opens("FieldBuild_TiaoZhanFuBen", 12, "挑战副本", 34)            -- challenges
opens("FieldBuild_HuoDongFuBen", 18, "无双猛将", 34)
opens("FieldBuild_HuoDongFuBen_001", 18, "无双猛将", 34)         -- matchless generals
opens("Function_TFMY", 15, "讨伐蛮夷")                           -- battles against barbarians in autumn
opens("Function_DKFB", 1, "剧情副本")                            -- menu with the battles of the story

-- clan's city
opens("HostBuild_wall", 1, "城墙", 8)
opens("HostBuild_watchtower", 1, "哨塔", 9)

-- the world map
opens("BigMap_collection", 8, "资源点")                          -- resource points
opens("ExileArmy_main", 15, "流亡军")                              -- exile maps
opens("BigMap_banditslist", 7, "清剿匪寇")                       -- bandits
opens("BigMap_attack", 1, "攻城")                                -- sieges: without this row, cities have no button for an attack
opens("BigMap_map_bigmap", 6, "大地图")
opens("BigMap_team_zycj", 8, "布阵")                             -- line-up after a defeat
opens("BigMap_team_ztfk", 7, "布阵")
for _, scene in ipairs{"land", "city", "bigmap"} do opens("Function_map_" .. scene, 1, "地图") end  -- fief, clan's city, world map
opens("Function_WarSysGuide", 1, "攻城")                         -- explanation of sieges

-- screens that open in every scene
opens("Function_warrior_main", 1, "武将")                        -- generals
opens("Function_warrior_stats", 1, "属性")
opens("Function_warrior_equip", 7, "装备")                       -- equipment; opens with the workshop
opens("Function_warrior_develop", 8, "培养")
opens("Function_warrior_biography", 1, "传记")
opens("Function_warrior_stats_skill", 6, "技能")
opens("Function_warrior_develop_wakeup", 30, "培养")
opens("Function_bag_item", 1, "背包")
opens("Function_task_main", 1, "任务")
opens("Function_chaptertask", 1, "成长任务")                     -- chapters of tasks
opens("Function_task_city", 8, "势力任务")
opens("Function_dailymission", 6, "日常任务")
opens("Function_battle_arena", 8, "竞技场")
opens("Function_shop_main", 4, "商城")
opens("Function_shop_jw", 10, "军务商店")
opens("Function_shop_ws", 10, "武神商店")
opens("Function_shop_jjc", 8, "竞技商店")
opens("Function_friend_main", 5, "好友")
opens("Function_friend_recommend", 5, "推荐好友")
opens("Function_mail_system", 1, "邮件")
opens("Function_talk", 3, "聊天")
opens("Function_guild_main", 8, "势力")                          -- clans
opens("Function_guild_tech", 8, "势力科技")
opens("Function_guild_donate", 8, "势力捐献")
opens("Function_guild_seizecity_main", 8, "城池")                -- cities of the clan
opens("Function_guild_seizecity_incom", 8, "收益")               -- revenue of the clan's cities
opens("Function_jw_main", 10, "军务")                            -- military affairs
opens("Function_Nobility", 9, "爵位")                            -- titles of nobility
opens("Function_GuoJiaXiTong", 15, "国家")
opens("Function_Changansnatch", 20, "长安夺宝")
opens("Function_TreasureHunt_main", 18, "摸金寻宝")
opens("Function_TreasureHunt_Rank", 18, "摸金寻宝")
opens("Function_JingZhou_special", 15, "荆州急报")               -- Jingzhou event: the boss
opens("Function_Wounded", 12, "伤兵补偿")                        -- compensation for wounded soldiers
opens("Function_charge", 1, "充值")
opens("Function_THFL_First", 1, "首充")
opens("Function_THFL_BuyVIP", 1, "月卡")
opens("Function_THFL_Level", 10, "等级礼包")
opens("Function_Activity_7day", 1, "七日目标")
opens("Function_event_SignIn", 2, "签到")
opens("Function_ComActivity_SBJB", 15, "双倍积分")               -- double season points
opens("Function_SpecialActivity_SaiJi", 15, "赛季夺城")           -- season's contest for cities
opens("Function_SpecialActivity_JunCheng", 8, "郡城争夺")        -- county contest
opens("Function_SpecialActivity_ChangAn", 20, "长安夺宝")        -- Chang'an event
opens("Function_SpecialActivity_KingdomBattle", 15, "王城争夺")  -- royal city contest
opens("Function_SpecialActivity_PlayDes", 15, "特色活动")        -- rules of these events
opens("Function_SeasonActivity_Personal", 15, "赛季比拼")        -- awards of the season
for _, list in ipairs{"Player_PlayerScore", "Clan_ClanScores", "Hero_HeroScores", "Equip_Weapon", "Equip_Helmet", "Equip_Armor", "Equip_Boot"} do
  opens("Function_Rank_" .. list, 5, "排行榜")
end
