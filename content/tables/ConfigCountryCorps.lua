-- What the king gives to clans. Type: 0 his own, 1 loyal, 2 traitors.
ConfigCountryCorps = {}
local function corps(id, type, name, desc, bonuses)
  ConfigCountryCorps[id .. ""] = {Id = id, Type = type, Name = name, Desc = desc, OutBuff = bonuses or ""}
end

corps(1, 0, "王师", "统御全国：颁布诏令与国策，任命各路军团。")                                -- the king's host
corps(2, 1, "先锋军团", "势力成员部队攻击提升5%", "501_500|502_500|503_500|504_500")           -- the vanguard: more attack
corps(3, 1, "辎重军团", "势力成员资源产量提升10%", "101_1000|102_1000|103_1000|104_1000")      -- the train: more resources
corps(4, 2, "戴罪军团", "势力成员部队防御降低5%", "505_-500")                                  -- in disgrace: less defence
corps(5, 2, "徭役军团", "势力成员资源产量降低10%", "101_-1000|102_-1000|103_-1000|104_-1000")  -- forced labour: fewer resources
