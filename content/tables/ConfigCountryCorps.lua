-- Each row is a corps. A king can appoint clans to a corps, which gives their members a bonus or a penalty.
-- Type: 0 = the king's own clan, 1 = loyal clans, 2 = traitors.
-- OutBuff: the bonuses, in the format of ConfigCityBuff. "505_-500" = 5 % less of bonus 505.
ConfigCountryCorps = {}
local function corps(id, type, name, desc, bonuses)
  ConfigCountryCorps[id .. ""] = {Id = id, Type = type, Name = name, Desc = desc, OutBuff = bonuses or ""}
end

corps(1, 0, "王师", "统御全国：颁布诏令与国策，任命各路军团。")                                -- king's army
corps(2, 1, "先锋军团", "势力成员部队攻击提升5%", "501_500|502_500|503_500|504_500")           -- vanguard: more attack
corps(3, 1, "辎重军团", "势力成员资源产量提升10%", "101_1000|102_1000|103_1000|104_1000")      -- supply corps: more resources
corps(4, 2, "戴罪军团", "势力成员部队防御降低5%", "505_-500")                                  -- corps in disgrace: less defence
corps(5, 2, "徭役军团", "势力成员资源产量降低10%", "101_-1000|102_-1000|103_-1000|104_-1000")  -- corps of forced labour: fewer resources
