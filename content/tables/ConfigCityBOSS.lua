-- The bosses of clans: each that falls is followed by the next. A fight takes at most GateHp off its BossHp.
ConfigCityBOSS = {}
local names = {"黄巾渠帅", "西凉猛将", "飞将吕布"}  -- a chief of the Turbans, a champion of the west, Lü Bu
for level = 1, #names do
  ConfigCityBOSS[level .. ""] = {Id = level, Name = names[level], Level = level, BossHp = 200000 * level, GateHp = 40000 * level, StageId = 2500 + level}
end
