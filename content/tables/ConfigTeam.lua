-- Line-ups: generals in front, in reserve, and the formation's troops.
ConfigTeam = {}
local function team(type, name, forward, backup, troops)
  ConfigTeam[type .. ""] = {TeamType = type, Name = name, Forward = forward, Backup = backup, Troops = troops, ArmyLoss = 0.3, ActiveArmyLoss = 0.5}
end
team(1, "剧情副本", 6, 3, 6)      -- the story
team(2, "资源点", 6, 0, 6)        -- resource points
team(3, "势力首领", 6, 3, 6)      -- the clan's boss
team(4, "武神塔", 6, 3, 6)        -- the tower
team(5, "竞技场防守", 6, 3, 6)    -- arena
team(6, "竞技场进攻", 6, 3, 6)
team(7, "城战", 6, 0, 6)          -- cities
team(8, "长安夺宝", 6, 3, 6)      -- Chang'an
team(9, "清剿匪盗", 6, 0, 6)      -- bandits
team(10, "征讨匪寇", 6, 0, 6)
team(11, "荆州急报", 6, 3, 6)     -- Jingzhou
team(12, "荆州急报", 6, 3, 6)
team(13, "演武厅", 6, 3, 6)       -- drill hall
team(14, "流亡军防守", 6, 0, 6)   -- the exile army
team(15, "流亡军进攻", 6, 0, 6)
team(16, "流亡军支援", 6, 0, 6)
team(17, "王城争夺", 6, 3, 6)     -- the royal city
team(18, "王城争夺", 6, 3, 6)
team(19, "挑战副本", 6, 3, 6)     -- challenges
team(20, "摸金寻宝", 6, 0, 6)     -- treasure hunts
team(21, "讨伐蛮夷", 6, 3, 6)     -- barbarians
team(22, "无双猛将", 6, 3, 6)     -- the matchless
