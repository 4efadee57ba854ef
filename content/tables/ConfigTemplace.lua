-- Each row is an action script, which animates a skill.
-- id, SkillTemplate: number in the file name: content/config/planConfig_skillAndBuff_102.txt.
-- EffSpell, EffFly, EffHit: effects for the beginning, the flight and the hit, to load before a battle. Effects that the script
--   names are loaded anyway. "0" = none.
ConfigTemplace = {}
local function script(id, name, spell, fly, hit)
  ConfigTemplace[id .. ""] = {id = id, SkillTemplate = id, TemplateName = name, EffSpell = spell or "0", EffFly = fly or "0", EffHit = hit or "0"}
end
for id, name in pairs{"劈砍", "突刺", "射击", "冲撞"} do script(id, name) end  -- normal attacks
for number, name in pairs{"魏武挥鞭", "青龙偃月", "怒吼破军", "百步穿杨", "借东风", "火烧连营", "仁德天下", "七进七出", "霹雳投石"} do script(100 + number, name) end
