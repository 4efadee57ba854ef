-- Each row is a skill of generals.
-- Id: 1 to 4 = normal attacks of the four troop types. 100 to 199 = tactics, 200 to 299 = passive skills.
-- SkillType: 1 = normal attack, 2 = tactic, which needs full anger, 3 = passive skill.
-- UseType: 0 = the skill reacts to events (ConfigSkillData). UseNum: how often it does so in a battle; 0 = unlimited.
-- RangeType: targets.
--   0 = the general himself. 107 = some armies of his side, 109 = all of them.
--   200 = the enemy that he is fighting. 201 = the enemy that has lost the largest part of its soldiers.
--   206 = the nearest enemy. 207 = some enemies, 209 = all of them.
-- RangeValue: number of targets for 107 and 207, which are chosen at random.
-- EffectType: formula. 10 = normal attack, 20 = damage by attack, 30 = damage by strategy.
--   50 = healing by defence, 60 = healing by strategy.
-- Time: duration in seconds.
-- SkillTemplate: number of the action script that animates the skill (ConfigTemplace). 0 = none.
-- NameResource1, NameResource2: images of the skill's name, for attackers and for defenders.
ConfigSkill = {}

local function skill(id, name, icon, quality, type, useType, range, count, effect, seconds)
  ConfigSkill[id .. ""] = {
    Id = id, Name = name, Desc = "Skill_" .. id .. "_desc", Icon = icon, Quality = quality, SkillType = type, UseType = useType, RangeType = range,
    RangeValue = count, EffectType = effect, Time = seconds, SkillTemplate = type == 3 and 0 or id,
    NameResource1 = "skill_banner_blue", NameResource2 = "skill_banner_red",
  }
end

-- normal attacks, by troop type
skill(1, "劈砍", "skill_blade", 1, 1, 3, 200, 1, 10, 0.8)     -- infantry: slash
skill(2, "突刺", "skill_spear", 1, 1, 3, 200, 1, 10, 0.8)     -- cavalry: thrust
skill(3, "射击", "skill_bow", 1, 1, 3, 200, 1, 10, 1)         -- archers: shot
skill(4, "冲撞", "skill_ram", 1, 1, 3, 200, 1, 10, 1.5)       -- siege engines: ram
-- tactics
skill(101, "魏武挥鞭", "skill_command", 6, 2, 2, 209, 0, 30, 2)    -- the lord of Wei commands: strategy against all enemies
skill(102, "青龙偃月", "skill_sweep", 6, 2, 2, 207, 3, 20, 2)      -- green dragon blade: attacks three enemies
skill(103, "怒吼破军", "skill_roar", 5, 2, 2, 200, 1, 20, 1.8)     -- roar: attacks one enemy
skill(104, "百步穿杨", "skill_arrow", 5, 2, 2, 201, 1, 20, 1.8)    -- perfect arrow: attacks the weakest enemy
skill(105, "借东风", "skill_wind", 6, 2, 2, 209, 0, 30, 2.2)       -- east wind: strategy against all enemies
skill(106, "火烧连营", "skill_fire", 5, 2, 2, 207, 3, 30, 2)       -- burning camps: strategy against three enemies
skill(107, "仁德天下", "skill_heal", 6, 2, 2, 109, 0, 60, 2)       -- benevolence: heals all armies of the side
skill(108, "七进七出", "skill_charge", 6, 2, 2, 207, 2, 20, 2)     -- seven charges: attacks two enemies
skill(109, "霹雳投石", "skill_stone", 4, 2, 2, 200, 1, 20, 2)      -- thundering stones: attacks one enemy
-- passive skills
skill(201, "君主威仪", "skill_crown", 5, 3, 0, 109, 0, 0, 0)       -- majesty of a lord
skill(202, "勇冠三军", "skill_brave", 4, 3, 0, 0, 1, 0, 0)         -- bravery
skill(203, "坚如磐石", "skill_rock", 4, 3, 0, 0, 1, 0, 0)          -- firm as a rock
skill(204, "统兵有方", "skill_banner", 5, 3, 0, 109, 0, 0, 0)      -- good leader
skill(205, "神机妙算", "skill_scroll", 5, 3, 0, 0, 1, 0, 0)        -- clever plans
