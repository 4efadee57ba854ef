-- What the king gives to clans. Type: 0 his own, 1 loyal, 2 traitors.
ConfigCountryCorps = {}
local function corps(id, type, name, desc) ConfigCountryCorps[id .. ""] = {Id = id, Type = type, Name = name, Desc = desc} end

corps(1, 0, "王师", "统御全国：颁布诏令与国策，任命各路军团。")  -- the king's host
corps(2, 1, "先锋军团", "势力成员部队攻击提升5%")                -- the vanguard: more attack
corps(3, 1, "辎重军团", "势力成员资源产量提升10%")               -- the train: more resources
corps(4, 2, "戴罪军团", "势力成员部队防御降低5%")                -- in disgrace: less defence
corps(5, 2, "徭役军团", "势力成员资源产量降低10%")               -- forced labour: fewer resources
