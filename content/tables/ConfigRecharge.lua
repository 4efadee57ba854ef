-- Each row is a product that players buy with real money.
-- Id: for cards and gift bags, the same as in ConfigMemberCard, ConfigGiftbagDaily, ConfigGiftbagMonthly or
--   ConfigGiftbagMustBuy.
-- RechargeType: kind of product, which is the id rounded down to hundreds. 400 = ingots.
-- RmbCost: price in Korean won.
-- RechargeGem, FirstGiveGem: ingots, and additional ingots for the first purchase of this product.
-- RechargeBox: chest for the buyer's clan (ConfigRechargeBox). The first purchase of a product brings no chest.
ConfigRecharge = {}
local function offer(id, price, name, ingots, box)
  ConfigRecharge[id .. ""] = {Id = id, RechargeType = id // 100 * 100, RmbCost = price, Name = name or ingots .. "元宝",
    RechargeGem = ingots or 0, FirstGiveGem = ingots or 0, RechargeBox = box or 0, Resource = box and "offer_gems_" .. (box + 1) // 2 or "0"}
end
offer(101, 33000, "会员卡")    -- member card
offer(201, 5500, "月卡")       -- monthly card
offer(301, 22000, "成长基金")  -- growth fund

local packs = {1200, 60, 5500, 300, 11000, 620, 33000, 1900, 55000, 3250, 110000, 6600}  -- price and ingots of each pack
for i = 1, #packs // 2 do offer(400 + i, packs[2 * i - 1], nil, packs[2 * i], i) end

offer(501, 5500, "屯田礼包")   -- monthly gift bag: resources
offer(502, 11000, "兵法礼包")  -- monthly gift bag: books with experience
offer(503, 22000, "求贤礼包")  -- monthly gift bag: tickets for random generals
offer(504, 33000, "神兵礼包")  -- monthly gift bag: materials for the workshop
offer(505, 55000, "霸业礼包")  -- monthly gift bag: a little of everything
offer(701, 1200, "起兵礼包")   -- limited gift bag: first steps
offer(702, 5500, "营造礼包")   -- limited gift bag: building
offer(703, 11000, "名将礼包")  -- limited gift bag: a general
offer(704, 22000, "锻造礼包")  -- limited gift bag: forging
offer(801, 1200, "每日小礼")   -- daily gift bags, from small to large
offer(802, 3300, "每日好礼")
offer(803, 5500, "每日豪礼")
