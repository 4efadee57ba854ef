-- The tabs of the offers screen. Tips "1": it has no end. Resource: the pictures at the left and the right of the banner.
ConfigPreference = {}
local function offer(id, name, banner, icon, figure, timed)
  ConfigPreference[id .. ""] = {PreferenceId = id, Name = name, Desc = "Preference_desc_" .. id, Tips = timed and "0" or "1",
    BGResource = banner, Icon = icon, Resource = icon .. "|half_" .. figure}
end
offer(1001, "体力领取", "ui_lmlb_banner", "icon_stamina", "diaochan")         -- meals
offer(1002, "每日礼包", "ui_mylb_banner", "city_gift", "sunquan")             -- daily gifts
offer(1003, "等级礼包", "ui_xslb_banner", "icon_lord_level", "zhugeliang")    -- bags by level
offer(1004, "每月礼包", "ui_mylb_banner", "icon_chest_wheel", "zhouyu")       -- monthly bags
offer(1005, "首充礼包", "ui_mylb_banner", "icon_ingot", "liubei")             -- the first recharge
offer(1006, "月卡会员", "ui_xslb_banner", "icon_token", "caocao")             -- cards
offer(1007, "连环礼包", "ui_lmlb_banner", "icon_chest_bronze", "guojia")      -- a chain of bags
offer(1008, "累计充值", "ui_mylb_banner", "icon_merit", "guanyu")             -- all recharges
offer(2001, "成长基金", "ui_lmlb_banner", "icon_gold", "simayi")              -- growth fund
offer(2002, "限时累充", "ui_xslb_banner", "icon_time", "machao", true)        -- recharges while it lasts
offer(2003, "袁绍来袭", "ui_xslb_banner", "icon_flag", "zhangliao", true)     -- Yuan Shao attacks: a recharge a day
offer(2004, "必买礼包", "ui_lmlb_banner", "icon_clan_chest", "zhangfei")      -- bags not to be missed
