-- Bonuses as the lord's profile lists them. Value says how the number is written: 0 as it is, 1 in hundredths of a percent.
ConfigOutBuffChange = {}

local headings = {  -- resources, experience, speed, generals, troops
  {{"粮草产量", 1}, {"木材产量", 1}, {"铁矿产量", 1}, {"银币产量", 1}},
  {{"武将经验", 1}},
  {{"建造速度", 1}, {"研究速度", 1}, {"募兵速度", 1}},
  {{"武将攻击", 0}, {"武将防御", 0}, {"武将谋略", 0}, {"武将兵力", 0}, {"武将攻城", 0}},
  {{"步兵攻击", 1}, {"骑兵攻击", 1}, {"弓兵攻击", 1}, {"器械攻击", 1}, {"部队防御", 1}},
}
for heading, bonuses in ipairs(headings) do
  for index, bonus in ipairs(bonuses) do
    local id = heading * 100 + index
    ConfigOutBuffChange[id .. ""] = {Id = id, Name = bonus[1], InformationType = heading, Value = bonus[2], Show = 1}
  end
end
