-- Each row says how the lord's profile shows a bonus. Other tables refer to these bonuses in columns such as OutBuff.
-- Id: InformationType * 100 + number. 302 is faster research.
-- InformationType: heading under which the bonus is listed.
-- Value: 0 = the bonus is a number, 1 = it is in 1/10000 and shown as a percentage.
-- Show: 0 = the bonus isn't listed.
ConfigOutBuffChange = {}

local headings = {  -- 1: resources, 2: experience, 3: speed, 4: generals, 5: troop types; each entry contains Name and Value
  {{"粮草产量", 1}, {"木材产量", 1}, {"铁矿产量", 1}, {"银币产量", 1}},
  {{"武将经验", 1}},
  {{"建造速度", 1}, {"研究速度", 1}, {"募兵速度", 1}},
  {{"武将攻击", 0}, {"武将防御", 0}, {"武将谋略", 0}, {"武将兵力", 0}, {"武将攻城", 0}},
  {{"步兵攻击", 1}, {"骑兵攻击", 1}, {"弓兵攻击", 1}, {"器械攻击", 1}, {"部队防御", 1}, {"部队兵力", 1}},
}
for heading, bonuses in ipairs(headings) do
  for index, bonus in ipairs(bonuses) do
    local id = heading * 100 + index
    ConfigOutBuffChange[id .. ""] = {Id = id, Name = bonus[1], InformationType = heading, Value = bonus[2], Show = 1}
  end
end
