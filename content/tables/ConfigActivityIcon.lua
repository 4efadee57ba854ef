-- Each row is a button for events on the city screen.
-- Id: 1 to 9 for buttons in the main row, 11 to 19 for the submenu of button 1, and so on.
-- IconName: name of the button in content/layouts/Page_CityUI.xml.
-- Oder: order of the buttons in the main row. The highest number comes first.
-- Type: 2 = the button is hidden while the main row is folded.
-- Branch: ids of the buttons in this button's submenu, joined by "|". "0" = none.
-- BtnType: 1 = the button is in the main row, 2 = in a submenu.
-- SystemId: feature that the button opens (ConfigSyOpen).
ConfigActivityIcon = {}
local function button(id, name, order, system, branch)
  ConfigActivityIcon[id .. ""] = {Id = id, IconName = name, Oder = order, Type = 2, Branch = branch or "0", BtnType = id < 10 and 1 or 2, SystemId = system}
end
button(1, "Btn_ChargeWelfare", 1, 19, "11|12|13|14")  -- offers
button(2, "Btn_DailyPlay", 2, 32, "21|22|23|24|25|26|27")  -- daily events
button(3, "Btn_OpenServer", 3, 24, "31|32|33|34")     -- events for a new server
button(4, "Btn_SeasonSystem", 4, 31)                  -- event of the current season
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
