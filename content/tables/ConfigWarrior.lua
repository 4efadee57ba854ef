-- Each row is a general. ConfigWarriorStar and ConfigWarriorAdvance must contain a row for him, too.
-- Id: 3000 to 3099 = Wei, 3100 to 3199 = Shu, 3200 to 3299 = Wu, 3300 to 3399 = others. 1001 to 1099 = generals who can't
--   fight.
-- Job: troop type. 1 = infantry, 2 = cavalry, 3 = archers, 4 = siege engines.
-- Force: country. 1 = Wei, 2 = Shu, 3 = Wu, 4 = none.
-- IsMaterial: 0 = can fight. Others are only used up: 1 = to give another general experience, 2 = to give
--   him stars or advancements.
-- Soldiers: kind of soldiers (ConfigSoldiers).
-- Model, BattleModel: models for screens and for battles. SmallIcon, Icon: sprites of the head and of the upper body.
-- AtkGrow, DefGrow, InteGrow, ArmyGrow: increase of attack, defence, strategy and soldiers with each level.
-- ToJob1Counter to ToJob3Counter: more damage against infantry, cavalry and archers. 0.5 = 50 %.
-- ToJob0Counter: more damage against siege engines and walls. FromJob0Counter: less damage from arrow towers.
-- NormalAttack, Skill, PassiveSkill1, PassiveSkill2: skill * 1000 + its level (ConfigSkillData). 0 = none.
-- IntensifyMax: highest enhancement (ConfigWarriorIntensify).
-- PutInDes, KillDes: what the general says when he enters a battle, and when he defeats an army.
-- ShowVoice, PutInVoice, SkillVoice, KillVoice, DeadVoice: sounds when he is shown, enters a battle, uses a skill, defeats an
--   army, dies. Except for DeadVoice, only the player's own generals of quality 5 or 6 speak in battles.
-- TrainOrder, WarriorPosition1, WarriorPosition2, WarriorProperty, WarriorSpecialProperty, CollocationTips: advice for players.
-- RecommendCollocation: generals who fit well with him, joined by "|".
-- GoodsType, GoodsType2: category and subcategory in the trading house (ConfigAuction).
-- SellPrice: silver for selling him.
-- MinTradePrice: in the trading house, the price in gold must be higher than this.
-- PriceAdvance0 to PriceAdvance6: usual price there, by his number of advancements. The tax rate is higher for the part of a
--   price above it.
-- Only for the practice siege, because in other battles, the server sends these values:
-- AtkSpeed, MoveSpeed, PowerStart, PowerRecover, SoldierAtk, SoldierHp, Crit, CritDamage, BlockRemit: see ConfigMonster.
-- UnBlock: chance of blocking a hit, in 1/10000.
ConfigWarrior = {}

local normalAttack = {1001, 2001, 3001, 4001}  -- for each troop type
local soldiers = {12, 21, 31, 42}
-- ToJob1Counter, 2, 3 and 0 for each troop type: infantry is strong against cavalry, cavalry against archers, archers against
-- infantry, and siege engines against walls.
local counters = {{0, 0.5, 0, 0}, {0, 0, 0.5, 0}, {0.5, 0, 0, 0}, {0, 0, 0, 0.5}}
local positions = {"Warrior_front", "Warrior_charge", "Warrior_back", "Warrior_back"}  -- advice: best position
local attributes = {"Attribute_102|Attribute_100", "Attribute_101|Attribute_106", "Attribute_101|Attribute_203", "Attribute_104"}

-- Adds texts (content/texts/battle_cries.txt) and sounds for generals of quality 5 or 6.
local function addTextsAndSounds(row)
  if row.Quality < 5 then return end
  row.PutInDes, row.KillDes = "Warrior_" .. row.Id .. "_enters", "Warrior_" .. row.Id .. "_beats"
  row.PutInVoice, row.SkillVoice, row.KillVoice, row.DeadVoice = "general_enters", "general_skill", "general_beats", "general_falls"
end

local function general(id, name, sprite, quality, troopType, atk, def, inte, skill, passive)
  ConfigWarrior[id .. ""] = {
    Id = id, Name = name, Desc = "Warrior_" .. id .. "_desc", Quality = quality, Grade = quality, Job = troopType,
    Force = (id - 3000) // 100 + 1, Level = 1,
    SmallIcon = "head_" .. sprite, Icon = "half_" .. sprite, BattleModel = "battle_general_" .. troopType,
    Model = "hero_" .. sprite, ShowVoice = "general_shows_" .. troopType,
    AtkType = 1, AtkAction = "atk1|atk2", Soldiers = soldiers[troopType], ToJob1Counter = counters[troopType][1], ToJob2Counter = counters[troopType][2],
    ToJob3Counter = counters[troopType][3], ToJob0Counter = counters[troopType][4],
    AtkSpeed = 1, MoveSpeed = troopType == 2 and 7 or 5, PowerStart = 500, PowerRecover = 40, SoldierAtk = 10, SoldierHp = 100,
    Crit = 500, CritDamage = 5000, UnBlock = 500, BlockRemit = 5000,
    AtkGrow = atk, DefGrow = def, InteGrow = inte, ArmyGrow = 20 + 5 * quality,
    NormalAttack = normalAttack[troopType], Skill = skill * 1000 + 1, PassiveSkill1 = passive * 1000 + 1,
    IntensifyMax = quality * 10, RecommendCollocation = id // 100 * 100 + 1 + (id + 1) % 8 .. "|" .. id // 100 * 100 + 1 + (id + 4) % 8, CollocationTips = "Warrior_friends",
    TrainOrder = inte > atk and "Warrior_train_skill" or "Warrior_train_equip", WarriorPosition1 = positions[troopType], WarriorPosition2 = positions[troopType],
    WarriorProperty = inte > atk and "Attribute_103|Attribute_100" or attributes[troopType],
    WarriorSpecialProperty = troopType == 1 and "Attribute_206" or "Attribute_203",
    GoodsType = 201, GoodsType2 = troopType, SellPrice = 500 * quality * quality, MinTradePrice = 50 * quality * quality,
    PriceAdvance0 = 100 * quality, PriceAdvance1 = 200 * quality, PriceAdvance2 = 400 * quality, PriceAdvance3 = 800 * quality,
    PriceAdvance4 = 1600 * quality, PriceAdvance5 = 3200 * quality, PriceAdvance6 = 6400 * quality,
  }
  addTextsAndSounds(ConfigWarrior[id .. ""])
end

-- Wei
general(3001, "曹操", "caocao", 6, 2, 8.8, 8.2, 9.6, 101, 201)             -- Cao Cao
general(3002, "张辽", "zhangliao", 5, 2, 9.2, 8.0, 7.4, 102, 202)          -- Zhang Liao
general(3003, "许褚", "xuchu", 5, 1, 9.4, 9.0, 3.6, 103, 203)              -- Xu Chu
general(3004, "典韦", "dianwei", 5, 1, 9.6, 8.6, 3.4, 103, 202)            -- Dian Wei
general(3005, "夏侯惇", "xiahoudun", 5, 2, 9.0, 8.8, 5.6, 102, 204)        -- Xiahou Dun
general(3006, "夏侯渊", "xiahouyuan", 4, 3, 8.8, 7.2, 5.4, 104, 202)       -- Xiahou Yuan
general(3007, "司马懿", "simayi", 6, 3, 6.4, 8.4, 9.8, 105, 205)           -- Sima Yi
general(3008, "郭嘉", "guojia", 5, 3, 3.6, 5.2, 9.8, 106, 205)             -- Guo Jia
general(3009, "乐进", "yuejin", 3, 1, 7.6, 7.4, 4.8, 103, 203)             -- Yue Jin
-- Shu
general(3101, "刘备", "liubei", 6, 1, 7.4, 8.4, 8.4, 107, 201)             -- Liu Bei
general(3102, "关羽", "guanyu", 6, 2, 9.8, 9.0, 7.4, 102, 202)             -- Guan Yu
general(3103, "张飞", "zhangfei", 6, 1, 9.8, 8.6, 3.8, 103, 202)           -- Zhang Fei
general(3104, "赵云", "zhaoyun", 6, 2, 9.6, 9.4, 7.6, 108, 204)            -- Zhao Yun
general(3105, "马超", "machao", 5, 2, 9.6, 7.6, 4.6, 108, 202)             -- Ma Chao
general(3106, "黄忠", "huangzhong", 5, 3, 9.4, 7.4, 6.0, 104, 202)         -- Huang Zhong
general(3107, "诸葛亮", "zhugeliang", 6, 3, 4.2, 8.0, 10.0, 105, 205)      -- Zhuge Liang
general(3108, "魏延", "weiyan", 4, 1, 9.0, 7.8, 6.8, 103, 202)             -- Wei Yan
general(3109, "廖化", "liaohua", 2, 1, 6.4, 6.6, 5.4, 103, 203)            -- Liao Hua
-- Wu
general(3201, "孙权", "sunquan", 6, 3, 7.0, 8.4, 8.6, 107, 201)            -- Sun Quan
general(3202, "周瑜", "zhouyu", 6, 3, 7.2, 7.8, 9.7, 106, 205)             -- Zhou Yu
general(3203, "孙策", "sunce", 5, 2, 9.4, 7.8, 7.0, 108, 202)              -- Sun Ce
general(3204, "太史慈", "taishici", 5, 3, 9.2, 8.0, 6.6, 104, 202)         -- Taishi Ci
general(3205, "甘宁", "ganning", 4, 1, 9.2, 7.6, 6.2, 103, 202)            -- Gan Ning
general(3206, "陆逊", "luxun", 5, 3, 6.6, 7.8, 9.5, 106, 205)              -- Lu Xun
general(3207, "黄盖", "huanggai", 3, 4, 7.8, 8.0, 5.8, 109, 203)           -- Huang Gai
general(3208, "周泰", "zhoutai", 4, 1, 8.4, 9.2, 4.4, 103, 203)            -- Zhou Tai
-- others
general(3301, "吕布", "lvbu", 6, 2, 10.0, 9.0, 2.8, 108, 202)              -- Lü Bu
general(3302, "貂蝉", "diaochan", 5, 3, 4.8, 5.4, 8.6, 106, 205)           -- Diao Chan
general(3303, "张角", "zhangjiao", 4, 3, 4.4, 6.8, 9.0, 105, 205)          -- Zhang Jiao
general(3304, "华雄", "huaxiong", 3, 4, 8.6, 7.8, 4.0, 109, 202)           -- Hua Xiong

-- Leaders of the Yellow Turbans. They are only enemies: players can't own or trade them.
local function turban(id, name, sprite, troopType)
  general(id, name, sprite, 3, troopType, 8.0, 7.0, 5.0, troopType == 3 and 104 or 109, 202)
  local row = ConfigWarrior[id .. ""]
  row.Desc, row.GoodsType, row.MinTradePrice = "Warrior_turban_desc", 0, 0
end
turban(3311, "波才", "bocai", 3)                 -- Bo Cai
turban(3312, "张曼成", "zhangmancheng", 3)       -- Zhang Mancheng
turban(3313, "管亥", "guanhai", 4)               -- Guan Hai
turban(3314, "程远志", "chengyuanzhi", 4)        -- Cheng Yuanzhi
turban(3315, "邓茂", "dengmao", 4)               -- Deng Mao

-- generals who can't fight
local function material(id, name, quality, kind)
  ConfigWarrior[id .. ""] = {
    Id = id, Name = name, Desc = "Warrior_material_desc", Quality = quality, Grade = quality, Job = 1, Force = 4, Level = 1,
    IsMaterial = kind, SmallIcon = "head_soldier", Icon = "half_soldier", Model = "battle_general_1", BattleModel = "battle_general_1", AtkType = 1, Soldiers = soldiers[1],
    NormalAttack = normalAttack[1], WarriorPosition1 = "Warrior_material_desc", GoodsType = 201, SellPrice = 200 * quality,
    MinTradePrice = (kind == 2 and 50 or 10) * quality * quality, PriceAdvance0 = 100 * quality,
  }
end
material(1001, "新兵", 2, 1)    -- recruit
material(1002, "老兵", 3, 1)    -- veteran
material(1003, "精兵", 4, 1)    -- elite
material(1005, "百战都尉", 4, 2)  -- captain: replaces the copies that advancing a general of quality 4 uses up
material(1006, "百战校尉", 5, 2)  -- colonel: the same for quality 5
