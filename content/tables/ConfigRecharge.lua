-- What the stores sell, in won. The id of a card or a bag is that of its row in its own table, too.
ConfigRecharge = {}
local function offer(id, price, name, gems, box)
  ConfigRecharge[id .. ""] = {Id = id, RechargeType = id // 100 * 100, RmbCost = price, Name = name or gems .. "元宝",
    RechargeGem = gems or 0, FirstGiveGem = gems or 0, RechargeBox = box or 0, Resource = box and "offer_gems_" .. (box + 1) // 2 or "0"}
end
offer(101, 33000, "会员卡")    -- member's card
offer(201, 5500, "月卡")       -- month's card
offer(301, 22000, "成长基金")  -- growth fund

local packs = {1200, 60, 5500, 300, 11000, 620, 33000, 1900, 55000, 3250, 110000, 6600}  -- price, ingots
for i = 1, #packs // 2 do offer(400 + i, packs[2 * i - 1], nil, packs[2 * i], i) end

offer(501, 5500, "屯田礼包")   -- monthly bags: supplies,
offer(502, 11000, "兵法礼包")  -- books,
offer(503, 22000, "求贤礼包")  -- calls for generals,
offer(504, 33000, "神兵礼包")  -- the smithy,
offer(505, 55000, "霸业礼包")  -- everything
offer(701, 1200, "起兵礼包")   -- bags not to be missed: the first steps,
offer(702, 5500, "营造礼包")   -- building,
offer(703, 11000, "名将礼包")  -- a general,
offer(704, 22000, "锻造礼包")  -- forging
offer(801, 1200, "每日小礼")   -- daily gifts, small to large
offer(802, 3300, "每日好礼")
offer(803, 5500, "每日豪礼")
