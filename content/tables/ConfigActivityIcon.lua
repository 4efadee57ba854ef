-- The buttons of events on the city screen: in a row (BtnType 1), or below one of those (2).
ConfigActivityIcon = {}
local function button(id, name, order, system, branch)
  ConfigActivityIcon[id .. ""] = {Id = id, IconName = name, Oder = order, Type = 2, Branch = branch or "0", BtnType = id < 10 and 1 or 2, SystemId = system}
end
button(1, "Btn_ChargeWelfare", 1, 18, "11|12|13|14")  -- offers
button(2, "Btn_DailyPlay", 2, 32, "21|22|23|24|25|26|27")  -- every day
button(3, "Btn_OpenServer", 3, 24, "31|32|33|34")     -- the server's first days
button(4, "Btn_SeasonSystem", 4, 31)                  -- the event of the season's period
button(11, "Btn_GetBoons", 1, 46)
button(12, "Btn_ChargeGift", 2, 47)
button(13, "Btn_Boons", 3, 18)
button(14, "Btn_FirstTop", 4, 29)
button(21, "Btn_ChangAnSnatch", 1, 27)
button(22, "Btn_TreasureHunt", 2, 49)
button(23, "Btn_Wounded", 3, 70)
button(24, "Btn_15", 0, 23)
button(25, "Btn_event", 4, 22)
button(26, "Btn_AtkCity", 5, 26)
button(27, "Btn_SeasonActivity", 6, 31)
button(31, "Btn_SevenLogin", 1, 20)
button(32, "Btn_SevenPractice", 2, 25)
button(33, "Btn_welfare", 3, 21)
button(34, "Btn_Scramble", 4, 30)
