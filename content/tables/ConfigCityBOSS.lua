-- Each row is a boss that a clan can fight. When the clan has defeated it, the next boss appears.
-- BossHp: hit points of the boss, which all members reduce together.
-- GateHp: maximum damage in one fight.
ConfigCityBOSS = {}
local names = {"黄巾渠帅", "西凉猛将", "飞将吕布"}  -- chief of the Yellow Turbans, general of the west, Lü Bu
for level = 1, #names do
  ConfigCityBOSS[level .. ""] = {Id = level, Name = names[level], Level = level, BossHp = 200000 * level, GateHp = 40000 * level, StageId = 2500 + level}
end
