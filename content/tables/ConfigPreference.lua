-- Each row is a tab of the offers screen.
-- Tips: "1" = the offer has no end.
-- BGResource: sprite of the banner.
-- Resource: two sprites on the banner, left and right, joined by "|".
ConfigPreference = {}
local function offer(id, name, banner, icon, figure, hasEnd)
  ConfigPreference[id .. ""] = {PreferenceId = id, Name = name, Desc = "Preference_desc_" .. id, Tips = hasEnd and "0" or "1",
    BGResource = banner, Icon = icon, Resource = icon .. "|half_" .. figure}
end
offer(1001, "体力领取", "ui_lmlb_banner", "icon_stamina", "diaochan")         -- meals
offer(1002, "每日礼包", "ui_mylb_banner", "city_gift", "sunquan")             -- daily gift bags
offer(1003, "等级礼包", "ui_xslb_banner", "icon_lord_level", "zhugeliang")    -- gift bags by level
offer(1004, "每月礼包", "ui_mylb_banner", "icon_chest_wheel", "zhouyu")       -- monthly gift bags
offer(1005, "首充礼包", "ui_mylb_banner", "icon_ingot", "liubei")             -- bonus for the first payment
offer(1006, "月卡会员", "ui_xslb_banner", "icon_token", "caocao")             -- member card and monthly card
offer(1007, "连环礼包", "ui_lmlb_banner", "icon_chest_bronze", "guojia")      -- series of gift bags for ingots
offer(1008, "累计充值", "ui_mylb_banner", "icon_merit", "guanyu")             -- awards for all payments
offer(2001, "成长基金", "ui_lmlb_banner", "icon_gold", "simayi")              -- growth fund
offer(2002, "限时累充", "ui_xslb_banner", "icon_time", "machao", true)        -- awards for payments during the offer
offer(2003, "袁绍来袭", "ui_xslb_banner", "icon_flag", "zhangliao", true)     -- "Yuan Shao attacks": gift bags for payments on five days
offer(2004, "必买礼包", "ui_lmlb_banner", "icon_clan_chest", "zhangfei")      -- limited gift bags, which players can buy only a few times
