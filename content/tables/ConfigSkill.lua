-- Skills. Effects: 10 normal attack, 20 blow, 30 ruse, 50 and 60 healing. Targets: 0 oneself, 107 friends, 109 all
-- friends, 200 the present enemy, 201 the weakest, 206 the nearest, 207 some, 209 all enemies.
ConfigSkill = {}

local function skill(id, name, icon, quality, type, use, range, count, effect, seconds)
  ConfigSkill[id .. ""] = {
    Id = id, Name = name, Desc = "Skill_" .. id .. "_desc", Icon = icon, Quality = quality, SkillType = type, UseType = use, RangeType = range,
    RangeValue = count, EffectType = effect, Time = seconds, SkillTemplate = type == 3 and 0 or id,
    NameResource1 = "skill_banner_blue", NameResource2 = "skill_banner_red",
  }
end

-- normal attacks, by troop type
skill(1, "劈砍", "skill_blade", 1, 1, 3, 200, 1, 10, 0.8)     -- infantry: slash
skill(2, "突刺", "skill_spear", 1, 1, 3, 200, 1, 10, 0.8)     -- cavalry: thrust
skill(3, "射击", "skill_bow", 1, 1, 3, 200, 1, 10, 1)         -- archers: shot
skill(4, "冲撞", "skill_ram", 1, 1, 3, 200, 1, 10, 1.5)       -- siege: ram
-- tactics: they need full rage
skill(101, "魏武挥鞭", "skill_command", 6, 2, 2, 209, 0, 30, 2)    -- the lord of Wei points with his whip
skill(102, "青龙偃月", "skill_sweep", 6, 2, 2, 207, 3, 20, 2)      -- the green dragon blade
skill(103, "怒吼破军", "skill_roar", 5, 2, 2, 200, 1, 20, 1.8)     -- a roar that breaks ranks
skill(104, "百步穿杨", "skill_arrow", 5, 2, 2, 201, 1, 20, 1.8)    -- an arrow that never fails
skill(105, "借东风", "skill_wind", 6, 2, 2, 209, 0, 30, 2.2)       -- the borrowed east wind
skill(106, "火烧连营", "skill_fire", 5, 2, 2, 207, 3, 30, 2)       -- camps on fire
skill(107, "仁德天下", "skill_heal", 6, 2, 2, 109, 0, 60, 2)       -- benevolence heals all
skill(108, "七进七出", "skill_charge", 6, 2, 2, 207, 2, 20, 2)     -- seven times in, seven times out
skill(109, "霹雳投石", "skill_stone", 4, 2, 2, 200, 1, 20, 2)      -- stones like thunder
-- passive ones
skill(201, "君主威仪", "skill_crown", 5, 3, 0, 109, 0, 0, 0)       -- a lord's majesty
skill(202, "勇冠三军", "skill_brave", 4, 3, 0, 0, 1, 0, 0)         -- braver than any army
skill(203, "坚如磐石", "skill_rock", 4, 3, 0, 0, 1, 0, 0)          -- firm as rock
skill(204, "统兵有方", "skill_banner", 5, 3, 0, 109, 0, 0, 0)      -- a master of troops
skill(205, "神机妙算", "skill_scroll", 5, 3, 0, 0, 1, 0, 0)        -- a cunning mind
