-- Each row is a constant of the game. The C++ code calls them by the names in src/data/EGlobalId.h, where they have the same
-- comments. Lists are joined by "|".
GlobalConfig = {}
local function constant(id, value) GlobalConfig[id .. ""] = {GlobalId = id, Value = value .. ""} end

-- accounts, names and new lords
constant(5, 2)                  -- minimum length of a lord's name
constant(6, 7)                  -- maximum length of a lord's name
constant(8, 30)                 -- maximum length of a lord's motto
constant(52, 200)               -- capacity of the equipment bag; equipment that generals wear isn't counted
constant(54, 1)                 -- level of a new lord
constant(55, 0)                 -- gold of a new lord
constant(56, 500)               -- ingots of a new lord
constant(57, 20000)             -- silver of a new lord
constant(58, 10000)             -- grain of a new lord
constant(59, 10000)             -- wood of a new lord
constant(60, 5000)              -- iron of a new lord
constant(61, 4000)              -- soldiers of a new lord, for each troop type
constant(62, "3009|3109|3207")  -- generals of a new lord
constant(66, "63000101_1|64000301_2|64000101_10|66000001_5")  -- items of a new lord
constant(67, 120)               -- stamina of a new lord
constant(70, 2)                 -- currency for changing the lord's name
constant(71, 200)               -- price for changing the lord's name
constant(354, 10)               -- minimum level for the world chat

-- battles
constant(27, 63003001)        -- item that inspires the player's troops in a battle
constant(28, 9999)            -- buff of inspired troops
constant(30, 50000)           -- hit points of the attacker's camp in battles
constant(31, 2000)            -- damage of one hit against a camp, except in sieges
constant(32, 15)              -- seconds until the player's next reserve general can join a running battle
constant(34, 180)             -- usual time limit of battles, in seconds
constant(35, 180)             -- time limit of battles in the tower, in seconds
constant(36, 180)             -- time limit of arena battles, in seconds
constant(39, "battle_arena")  -- scenes for arena battles
constant(40, 9001)            -- ConfigStage row for battles at a city's wall
constant(41, 9002)            -- ConfigStage row for battles inside a city
constant(44, 1000)            -- maximum anger of a general
constant(187, "0.001")        -- damage increase for each point by which the attack is higher than the target's defence
constant(188, "0.001")        -- damage increase for each point by which the strategy is higher than the target's
constant(189, "0.001")        -- damage increase for each point by which the siege power is higher than the camp's defence
constant(190, "0.001")        -- increase in healing per point of the healer's defence
constant(191, "0.001")        -- increase in healing per point of the healer's strategy
constant(195, "0.05")         -- factor for the damage to camps in sieges
constant(196, 8000)           -- maximum chance of a critical hit, in 1/10000
constant(197, 500)            -- minimum chance of a critical hit, in 1/10000
constant(198, 8000)           -- maximum chance of a block, in 1/10000
constant(199, 500)            -- minimum chance of a block, in 1/10000
constant(204, 100000000)      -- maximum damage of one hit
constant(205, 1)              -- minimum damage of one hit
constant(223, "-0.75")        -- limit for the damage reduction by defence; -0.75: 75 % less damage
constant(224, "2.0")          -- limit for the damage increase by attack; 2: 200 % more damage
constant(225, "-0.75")        -- limit for the damage reduction by strategy; -0.75: 75 % less damage
constant(226, "2.0")          -- limit for the damage increase by strategy; 2: 200 % more damage
constant(227, "0.1")          -- initial anger is multiplied by this factor for display
constant(228, "0.1")          -- anger recovery is multiplied by this factor for display
constant(229, 3000)           -- inspired troops deal this much more damage and take this much less, in 1/10000

-- fief
constant(232, "0.5")              -- grain to recruit one infantry soldier
constant(233, "0.3")              -- wood to recruit one infantry soldier
constant(234, "0.1")              -- iron to recruit one infantry soldier
constant(235, "0.8")              -- grain to recruit one cavalry soldier
constant(236, "0.3")              -- wood to recruit one cavalry soldier
constant(237, "0.3")              -- iron to recruit one cavalry soldier
constant(238, "0.6")              -- grain to recruit one archer
constant(239, "0.6")              -- wood to recruit one archer
constant(240, "0.2")              -- iron to recruit one archer
constant(247, 10)                 -- ingots that 10,000 units of a resource cost
constant(249, 10)                 -- amount of gold that one ingot is worth
constant(323, "粮草")             -- name of the resource grain
constant(324, "木材")             -- name of the resource wood
constant(325, "铁矿")             -- name of the resource iron
constant(327, "元宝")             -- name of the currency ingots
constant(331, "时间")             -- label of the construction time
constant(332, "银币")             -- name of the resource silver
constant(334, "主公等级")         -- label of the lord's level
constant(338, "icon_silver")      -- icon of silver
constant(341, "icon_wood")        -- icon of wood
constant(342, "icon_iron")        -- icon of iron
constant(343, "icon_food")        -- icon of grain
constant(345, "icon_time")        -- icon of the construction time
constant(348, "icon_lord_level")  -- icon of the lord's level

-- generals and equipment
constant(280, "64000101|64000102|64000103")  -- items that give experience to generals
constant(457, 1005)          -- general (ConfigWarrior) who replaces a copy when a general of quality 4 advances
constant(458, 1006)          -- general (ConfigWarrior) who replaces a copy when a general of quality 5 advances
constant(305, "5|10|15|20")  -- enhancement levels at which equipment gets affixes (additional attributes)
constant(313, 4)             -- maximum number of additional attributes that enhanced equipment can get
constant(309, 64000402)      -- item that replaces the affixes (additional attributes) of equipment
constant(310, 3)             -- maximum number of additional attributes to keep when the others are replaced
constant(311, "1|2|4|8")     -- items to pay for new attributes if 0, 1, 2 or 3 old ones are kept: "1|2|4|8"
constant(312, "10000|20000|40000|80000")  -- silver to pay for new attributes if 0, 1, 2 or 3 old ones are kept
constant(314, 64000401)      -- rune that protects equipment from damage if enhancing it fails
constant(315, 500)           -- price in gold for one purchase of protection runes
constant(316, 1)             -- protection runes in one purchase
constant(123, 100)           -- random generals: each one adds points to a gauge, which is full at this number
constant(124, "21_64000101_1|21_64000102_1|21_63000101_1")  -- random generals: possible contents of the chests that the full gauge opens

-- story, tower, arena and drill hall
constant(322, 1)         -- minimum level for raids (instant victories in battles of the story)
constant(351, 50)        -- price in gold of a raid ticket, the item that a player pays for an instant victory
constant(352, 63002901)  -- raid ticket: item that the player pays for an instant victory
constant(133, 60)        -- stamina that one purchase gives
constant(136, 10)        -- tower: the player's tokens are refilled to this number each day
constant(137, 1)         -- tower: tokens that the player needs to start a fight
constant(139, 5)         -- tower: tokens in one purchase
constant(296, 5)         -- arena fights in one purchase
constant(383, 1000)      -- drill hall: points of a new participant
constant(386, "12:00-14:00|19:00-21:00")  -- drill hall: times of day at which players can fight for points in the ranking
constant(388, "12:00-14:00|19:00-21:00")  -- drill hall: text that tells players when they can fight for points in the ranking
constant(483, 1)         -- number of attempts at challenges that one purchase adds

-- world map
constant(141, 20)                       -- price in gold for one purchase of refresh tokens (they replace all bandits)
constant(142, 63000201)                 -- refresh token: item that replaces all bandits around the player's city by new ones
constant(144, 5)                        -- number of fights against bandits that one purchase adds
constant(145, 1800)                     -- seconds until new bandits replace defeated ones
constant(146, 5)                        -- refresh tokens in one purchase (they replace all bandits)
constant(149, 60)                       -- military affairs: seconds that one general saves; multiplied by the factors below
constant(150, "1.2")                    -- military affairs: factor for the time saved by generals of the preferred troop type
constant(151, "1|1.1|1.2|1.3|1.4|1.5|1.6")  -- military affairs: factors for the saved time, one for each number of stars
constant(152, "1|1.1|1.2|1.3|1.4|1.5")  -- military affairs: factors for the saved time, one for each class of enhancement from 0
constant(153, "1|1|1.1|1.2|1.3|1.4|1.5")  -- military affairs: factors for the saved time, one for each quality of generals
constant(154, "1|1.1|1.2|1.3|1.4|1.5|1.6")  -- military affairs: factors for the saved time, one for each advancement level
constant(255, 120)                      -- minutes for which a conquered city can't be attacked
constant(409, 500)                      -- merit points that the player needs in a day to open the merit chest
constant(410, "21_64000001_1|1_0_20000")  -- awards in the merit chest
constant(446, 500)                      -- maximum number of players in a state (a region of the map)

-- contests, Chang'an event
constant(359, 40)    -- county contest: points for a victory over a player
constant(360, 10)    -- county contest: points for a defeat by a player
constant(497, 150)   -- county contest: merit points for a victory
constant(424, 100)   -- royal city contest: points for a victory over a player
constant(425, 20)    -- royal city contest: points for a defeat by a player
constant(499, 250)   -- royal city contest: merit points for a victory
constant(259, 20)    -- Chang'an event: minimum level of the player
constant(260, 3)     -- Chang'an event: daily fights against bandits in the warm-up phase
constant(261, 5)     -- Chang'an event: maximum number of attempts to attack strongholds
constant(262, 1800)  -- Chang'an event: seconds until a used attempt is restored

-- clans
constant(162, 500)              -- ingots for founding a clan
constant(165, 2)                -- minimum length of a clan's name
constant(166, 12)               -- maximum length of a clan's name
constant(167, 500)              -- ingots for renaming a clan
constant(177, 7200)             -- seconds until a clan boss disappears
constant(178, 3)                -- number of fights that each player has against a clan boss
constant(179, 2)                -- number of times per day that a clan can start the fight against its boss
constant(168, 63000301)         -- item that the player pays to refresh the goods in the clan shop
constant(170, 24)               -- hours until a player who left a clan can join another
constant(88, 10000)             -- maximum number of ingots in a red envelope
constant(89, 100)               -- minimum number of ingots in a red envelope
constant(90, 50)                -- maximum number of players among whom a red envelope can be divided
constant(91, 5)                 -- minimum number of players among whom a red envelope can be divided
constant(92, 5)                 -- red envelopes that a player can send per day
constant(93, 20)                -- red envelopes that a player can open per day
constant(96, 24)                -- hours until a red envelope expires
constant(433, 3)                -- days of absence after which a clan's members can vote to replace their leader
constant(434, 24)               -- duration of a vote to replace a clan's leader, in hours
constant(435, 10)               -- number of votes that are needed to replace a clan's leader
constant(440, 100)              -- maximum number of clan chests that a player can store
constant(441, "21_64000001_1")  -- awards in the luxury clan chest
constant(442, 1000)             -- points that the player needs for the luxury clan chest; other clan chests give them

-- friends, trade, daily sign-in, seasons
constant(109, 50)                        -- maximum number of friends
constant(110, 6)                         -- maximum number of players who are recommended as friends
constant(111, 50)                        -- maximum stamina that a player can accept from friends per day
constant(112, 5)                         -- stamina that one gift to a friend contains
constant(81, 100000)                     -- exchange: maximum amount of gold in one order
constant(82, 100)                        -- exchange: the amount of gold in an order must be a multiple of this
constant(83, 5)                          -- exchange: lowest price that the +/- buttons select; the keypad accepts less
constant(84, 99999)                      -- maximum price at the exchange, and maximum price of generals in the trading house
constant(349, 99999)                     -- maximum price of one item or piece of equipment in the trading house
constant(429, 2000)                      -- trading house: tax on the part of a price above the usual price, in 1/10000
constant(431, 101)                       -- ConfigStation battle that non-VIPs must win before they can buy in the trading house
constant(437, 500)                       -- attribute increase for the season's recommended generals, in 1/10000
constant(444, 63000501)                  -- season's contest for cities: item that players exchange for awards
constant(509, "63000502|63000503")       -- items of the summer event
constant(467, 7)                         -- rank races: on a new server, awards are daily for this many days, then weekly
constant(469, "1_1|2_2|3_3|4_10|11_50")  -- rank races: ranges of ranks with the same award; 4_10: from rank 4 to rank 10
constant(117, 20)                        -- ingots that the player pays to make up for the first missed sign-in
constant(118, 2)                         -- after each payment for a missed sign-in, the price is multiplied by this factor
constant(119, 200)                       -- maximum price in ingots for a missed sign-in

-- Jingzhou event, royal city contest, exile maps
constant(364, 10)               -- Jingzhou event: initial number of attempts
constant(365, 10)               -- Jingzhou event: maximum number of attempts
constant(369, 5)                -- Jingzhou event: attempts in one purchase
constant(370, 1)                -- Jingzhou event: passes (items that some fights cost) in one purchase
constant(371, 63002911)         -- Jingzhou event: item id of the pass; in some battles, each attempt costs one pass
constant(372, 10)               -- Jingzhou event: price in gold of a pass (an item that some fights cost)
constant(374, "21_64000001_1")  -- Jingzhou event: awards for a player who has won all normal battles
constant(366, 1800)             -- Jingzhou event: seconds until an attempt is restored
constant(367, 1)                -- Jingzhou event: ConfigJingzhouStation row of the boss, the saint of war
constant(373, 3)                -- Jingzhou event: daily fights against the boss, the saint of war
constant(375, 1)                -- Jingzhou event: id of the tab for the daily sign-in
constant(376, 2)                -- Jingzhou event: id of the tab with the battles
constant(377, 3)                -- Jingzhou event: id of the tab with the boss, the saint of war
constant(378, 4)                -- Jingzhou event: id of the tab with the shop
constant(422, "每日")           -- royal city contest: text that tells players on which days it takes place
constant(423, "00:10|20:00|20:00|24:00")  -- royal city contest: times of day at which the phases begin and end
constant(396, 600)              -- exile maps: base duration of a march to another map, in seconds
constant(397, 60)               -- exile maps: additional seconds, multiplied by the difference of the two map numbers
constant(398, "1.0")            -- exile maps: marching speed within a map
constant(399, 5)                -- exile maps: duration of a battle in seconds
constant(400, 5000)             -- exile maps: marching time of scouts, in 1/10000 of an army's time
constant(402, 50)               -- exile maps: maximum number of bookmarked players
constant(403, 66000011)         -- exile maps: basic item that speeds up a march
constant(404, 66000012)         -- exile maps: better item that speeds up a march
constant(405, 66000013)         -- exile maps: best item that speeds up a march
constant(406, 480)              -- exile maps: minutes that troops stay with a player whom they support
constant(478, 1)                -- relocation orders in one purchase (an order moves the player's base)
constant(479, 200)              -- price in ingots of a relocation order, an item that moves the player's base

-- Not used: neither the client nor the stand-in servers read these constants.
constant(1, 4)                  -- minimum length of an account name
constant(2, 20)                 -- maximum length of an account name
constant(3, 6)                  -- minimum length of a password
constant(4, 20)                 -- maximum length of a password
constant(16, 80)                -- maximum length of a chat message
constant(17, 3)                 -- seconds between two chat messages of a player
constant(22, "clan_icon_1|clan_icon_2|clan_icon_3|clan_icon_4|clan_icon_5|clan_icon_6")  -- emblems of clans
constant(46, 60)                -- highest level of a lord
constant(68, 999)               -- maximum stamina
constant(25, 63003002)          -- item that makes all armies attack one target
constant(26, 9998)              -- buff for armies that attack one target
constant(37, 180)               -- time limit of sieges, in seconds
constant(42, 9003)              -- ConfigStage row for battles in royal cities
constant(200, 10000)            -- maximum chance of a hit, in 1/10000
constant(201, 3000)             -- minimum chance of a hit, in 1/10000
constant(202, 30000)            -- maximum damage increase of critical hits, in 1/10000
constant(203, 8000)             -- maximum damage reduction by blocks, in 1/10000
constant(220, 5000)             -- usual damage reduction by blocks, in 1/10000
constant(221, 5000)             -- usual damage increase of critical hits, in 1/10000
constant(215, 10)               -- basic attack of a soldier
constant(216, 100)              -- basic life of a soldier
constant(49, 2)                 -- buildings that can be upgraded at once in the fief
constant(50, 2)                 -- buildings that can be upgraded at once in a clan's city
constant(326, "布匹")           -- name of the resource cloth
constant(328, "经验")           -- name of experience
constant(330, "容量")           -- label of the capacity
constant(333, "金币")           -- name of the currency gold
constant(339, "icon_lord_exp")  -- icon of experience
constant(340, "icon_ingot")     -- icon of ingots
constant(344, "icon_capacity")  -- icon of the capacity
constant(346, "icon_troops")    -- icon of soldiers
constant(347, "icon_gold")      -- icon of gold
constant(98, 0)                 -- random generals: luck at the beginning
constant(99, 1000)              -- random generals: maximum luck
constant(103, 280)              -- random generals: price in ingots
constant(126, 3203)             -- random generals: the player's first single draw gives this general if the pool contains him
constant(321, 1)                -- minimum level for raids (instant victories in battles of the story)
constant(353, 5)                -- raid tickets for one raid
constant(138, 5)                -- tower: tokens of a new lord
constant(143, 1800)             -- bandits: seconds until a used attempt is restored
constant(156, 30)               -- resource points: minutes after which an army has collected resources
constant(157, "0.3")            -- resource points: share that an attacker gets
constant(158, "0.5")            -- resource points: share that the player keeps if he gives up the place
constant(159, 10)               -- resource points: maximum number of attempts
constant(160, 5)                -- resource points: attempts of a new lord
constant(161, 1)                -- resource points: attempts in one purchase
constant(256, 50)               -- hit points of the inner city after its conquest, in percent
constant(257, 50)               -- hit points of the walls after the conquest of a city, in percent
constant(447, 6)                -- new players are first sent to states with fewer players than this
constant(163, 1)                -- level of a new clan
constant(164, 10)               -- highest level of a clan
constant(169, 5)                -- a member's donations per day
constant(171, 1)                -- waiting time for leaving a clan
constant(94, "0.5")             -- red envelopes: minimum share, as part of the average
constant(95, "2.0")             -- red envelopes: maximum share, as part of the average
constant(113, 50)               -- maximum number of friend requests
constant(120, 30)               -- days in one list of sign-in awards
constant(128, 7)                -- days for the tasks of the first week
constant(129, 1)                -- additional days to claim awards of the first week
