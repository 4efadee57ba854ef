-- The constants of the game, by EGlobalId. Lists are joined by "|"; shares without a point are in 1/10000.
GlobalConfig = {}
local function constant(id, value) GlobalConfig[id .. ""] = {GlobalId = id, Value = value .. ""} end

-- accounts and lords
constant(1, 4) constant(2, 20)              -- letters of an account
constant(3, 6) constant(4, 20)              -- of a password
constant(5, 2) constant(6, 7)               -- of a lord's name
constant(8, 30)                             -- of his motto
constant(16, 80) constant(17, 3)            -- a chat line: letters, seconds until the next
constant(22, "clan_icon_1|clan_icon_2|clan_icon_3|clan_icon_4|clan_icon_5|clan_icon_6")  -- emblems of clans
constant(46, 60)                            -- highest level
constant(52, 200)                           -- pieces of equipment that nobody wears
constant(54, 1) constant(55, 0) constant(56, 500) constant(57, 20000)       -- at the start: level, gold, ingots, silver,
constant(58, 10000) constant(59, 10000) constant(60, 5000) constant(61, 4000)  -- grain, wood, iron, troops of each troop type
constant(62, "3009|3109|3207")              -- generals,
constant(66, "63000101_1|64000301_2|64000101_10|66000001_5")  -- items,
constant(67, 120) constant(68, 999)         -- stamina, and the most of it
constant(70, 2) constant(71, 200)           -- another name costs ingots
constant(354, 10)                           -- level for the world's chat

-- battles
constant(27, 63003001) constant(28, 9999)   -- a charge: its item and buff
constant(25, 63003002) constant(26, 9998)   -- all on one target
constant(30, 50000) constant(31, 2000)     -- a camp: its life, the harm of a blow
constant(32, 15)                            -- seconds until reserves come
constant(34, 180) constant(35, 180) constant(36, 180) constant(37, 180)  -- seconds of a battle: story, tower, arena, city
constant(39, "battle_arena")                -- scenes: the arena,
constant(40, 9001) constant(41, 9002) constant(42, 9003)  -- and the stages of walls, cities and capitals
constant(44, 1000)                          -- full rage
constant(187, "0.001") constant(188, "0.001") constant(189, "0.001")  -- what a point more than the other's adds: attack, strategy, siege
constant(190, "0.001") constant(191, "0.001")  -- to healing: defence, strategy
constant(195, "0.05")                       -- harm to a camp
constant(196, 8000) constant(197, 500) constant(198, 8000) constant(199, 500) constant(200, 10000) constant(201, 3000)  -- chances, in 1/10000
constant(202, 30000) constant(203, 8000) constant(220, 5000) constant(221, 5000)
constant(204, 100000000) constant(205, 1)   -- the most and the least harm
constant(215, 10) constant(216, 100)        -- a soldier's attack and life
constant(223, "-0.75") constant(224, "2.0") constant(225, "-0.75") constant(226, "2.0")  -- how far such points can go
constant(227, "0.1") constant(228, "0.1")   -- how rage is shown
constant(229, 3000)                         -- a charge adds three tenths

-- the fief
constant(49, 2) constant(50, 2)             -- buildings under construction at once: fief, city
constant(232, "0.5") constant(233, "0.3") constant(234, "0.1")  -- a soldier costs grain, wood, iron: infantry,
constant(235, "0.8") constant(236, "0.3") constant(237, "0.3")  -- cavalry,
constant(238, "0.6") constant(239, "0.6") constant(240, "0.2")  -- archers
constant(247, 10) constant(249, 10)         -- ingots for ten thousand resources; gold for an ingot
constant(323, "粮草") constant(324, "木材") constant(325, "铁矿") constant(326, "布匹") constant(327, "元宝") constant(328, "经验")
constant(330, "容量") constant(331, "时间") constant(332, "银币") constant(333, "金币") constant(334, "主公等级")
constant(338, "icon_silver") constant(339, "icon_lord_exp") constant(340, "icon_ingot") constant(341, "icon_wood") constant(342, "icon_iron")
constant(343, "icon_food") constant(344, "icon_capacity") constant(345, "icon_time") constant(346, "icon_troops") constant(347, "icon_gold")
constant(348, "icon_lord_level")

-- generals and equipment
constant(280, "64000101|64000102|64000103")  -- books that give experience
constant(457, 1005) constant(458, 1006)     -- who stands in for any general: quality 4, 5
constant(305, "5|10|15|20") constant(313, 4)  -- enhancing opens affixes at these levels
constant(309, 64000402) constant(310, 3) constant(311, "1|2|4|8") constant(312, "10000|20000|40000|80000")  -- recasting, by locked rows
constant(314, 64000401) constant(315, 500) constant(316, 1)  -- the rune that protects
constant(98, 0) constant(99, 1000) constant(103, 280) constant(123, 100) constant(124, "21_64000101_1|21_64000102_1|21_63000101_1") constant(126, 3102)  -- drawing generals

-- the story, tower, arena, drill hall
constant(321, 1) constant(322, 1) constant(351, 50) constant(352, 63002901) constant(353, 5)  -- sweeping: a ticket costs as much gold as in the shop
constant(133, 60) constant(136, 10) constant(137, 1) constant(138, 5) constant(139, 5)
constant(296, 5) constant(383, 1000) constant(386, "12:00-14:00|19:00-21:00") constant(388, "12:00-14:00|19:00-21:00")
constant(483, 1)

-- the world map
constant(141, 20) constant(142, 63000201) constant(143, 1800) constant(144, 5) constant(145, 1800) constant(146, 5)  -- bandits
constant(149, 60) constant(150, "1.2") constant(151, "1|1.1|1.2|1.3|1.4|1.5|1.6") constant(152, "1|1.1|1.2|1.3|1.4|1.5")  -- military affairs
constant(153, "1|1|1.1|1.2|1.3|1.4|1.5") constant(154, "1|1.1|1.2|1.3|1.4|1.5|1.6")
constant(156, 30) constant(157, "0.3") constant(158, "0.5") constant(159, 10) constant(160, 5) constant(161, 1)  -- resource points
constant(255, 120) constant(256, 50) constant(257, 50)  -- a fallen city: minutes of peace, what is left of it
constant(409, 500) constant(410, "21_64000001_1|1_0_20000")  -- the chest for merit
constant(446, 500) constant(447, 6)         -- lords of a state

-- contests and Chang'an
constant(359, 40) constant(360, 10) constant(497, 150)  -- a county's battle: points for victory and defeat, merit
constant(424, 100) constant(425, 20) constant(499, 250)  -- the royal city's
constant(261, 5) constant(262, 1800)        -- challenges in a war zone, seconds until one is restored

-- clans
constant(162, 500) constant(163, 1) constant(164, 10) constant(165, 2) constant(166, 12) constant(167, 500)
constant(177, 7200) constant(178, 3) constant(179, 2)  -- a clan's boss: seconds, fights of a member, openings a day
constant(168, 63000301) constant(169, 5) constant(170, 24) constant(171, 1)
constant(88, 10000) constant(89, 100) constant(90, 50) constant(91, 5) constant(92, 5) constant(93, 20)  -- red envelopes
constant(94, "0.5") constant(95, "2.0") constant(96, 24)
constant(433, 3) constant(434, 24) constant(435, 10) constant(440, 30) constant(441, "21_64000001_1") constant(442, 1000)

-- friends, trade, signing in
constant(109, 50) constant(110, 6) constant(111, 50) constant(112, 5) constant(113, 50)
constant(81, 100000) constant(82, 100) constant(83, 5) constant(84, 99999) constant(349, 99999) constant(429, 2000) constant(431, 101)
constant(437, 1000) constant(444, 63000501) constant(509, "63000502|63000503")  -- seasons: generals' bonus, tokens, summer's items
constant(467, 7) constant(469, "1_1|2_2|3_3|4_10|11_50")                        -- rank races: days of daily awards, ranges
constant(117, 20) constant(118, 2) constant(119, 200) constant(120, 30)

-- events
constant(128, 7) constant(129, 1) constant(259, 20) constant(260, 3)
constant(364, 10) constant(365, 10) constant(369, 5) constant(370, 1) constant(371, 63002911) constant(372, 10) constant(374, "21_64000001_1")  -- Jingzhou
constant(366, 1800) constant(367, 1) constant(373, 3) constant(375, 1) constant(376, 2) constant(377, 3) constant(378, 4)
constant(422, "每日") constant(423, "00:10|20:00|20:00|24:00")
constant(396, 600) constant(397, 60) constant(398, "1.0") constant(399, 5) constant(400, 5000) constant(402, 50)  -- the exile army
constant(403, 66000011) constant(404, 66000012) constant(405, 66000013) constant(406, 480) constant(478, 1) constant(479, 200)
