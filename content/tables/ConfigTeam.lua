-- Each row is a kind of battle, with the limits for the player's line-up.
-- TeamType: number of the kind (ETeamType in src/protocol/battle/Pve.h).
-- Forward, Backup: maximum number of generals at the front and in reserve.
-- Troops: 0 = the battle doesn't use soldiers from the barracks.
-- Not used: Name, ArmyLoss, ActiveArmyLoss.
ConfigTeam = {}
local function team(type, name, forward, backup, troops)
  ConfigTeam[type .. ""] = {TeamType = type, Name = name, Forward = forward, Backup = backup, Troops = troops, ArmyLoss = 0.3, ActiveArmyLoss = 0.5}
end
team(1, "剧情副本", 6, 3, 6)      -- story
team(2, "资源点", 6, 0, 6)        -- resource points
team(3, "势力首领", 6, 3, 6)      -- boss of the clan
team(4, "武神塔", 6, 3, 6)        -- tower
team(5, "竞技场防守", 6, 3, 6)    -- arena, defence
team(6, "竞技场进攻", 6, 3, 6)    -- arena, attack
team(7, "城战", 6, 0, 6)          -- sieges
team(8, "长安夺宝", 6, 3, 6)      -- Chang'an event
team(9, "清剿匪盗", 6, 0, 6)      -- bandits of the Chang'an event
team(10, "征讨匪寇", 6, 0, 6)     -- bandits
team(11, "荆州急报", 6, 3, 6)     -- Jingzhou event
team(12, "荆州急报", 6, 3, 6)     -- boss of the Jingzhou event
team(13, "演武厅", 6, 3, 6)       -- drill hall
team(14, "流亡军防守", 6, 0, 6)   -- exile map, defence
team(15, "流亡军进攻", 6, 0, 6)   -- exile map, attack
team(16, "流亡军支援", 6, 0, 6)   -- exile map, support
team(17, "王城争夺", 6, 3, 6)     -- royal city, preliminary round
team(18, "王城争夺", 6, 3, 6)     -- royal city, final round
team(19, "挑战副本", 6, 3, 6)     -- challenges
team(20, "摸金寻宝", 6, 0, 6)     -- treasure hunt
team(21, "讨伐蛮夷", 6, 3, 6)     -- barbarians
team(22, "无双猛将", 6, 3, 6)     -- matchless generals
