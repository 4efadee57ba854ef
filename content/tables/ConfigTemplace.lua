-- The action scripts of skills: content/config/planConfig_skillAndBuff_<id>.txt. Effects that a script names are preloaded
-- by themselves; others stand here: when it begins, on its way, and where it hits.
ConfigTemplace = {}
local function play(id, name, begin, way, hit)
  ConfigTemplace[id .. ""] = {id = id, SkillTemplate = id, TemplateName = name, EffSpell = begin or "0", EffFly = way or "0", EffHit = hit or "0"}
end
for id, name in pairs{"劈砍", "突刺", "射击", "冲撞"} do play(id, name) end  -- normal attacks have effects of their own
for number, name in pairs{"魏武挥鞭", "青龙偃月", "怒吼破军", "百步穿杨", "借东风", "火烧连营", "仁德天下", "七进七出", "霹雳投石"} do play(100 + number, name) end
