-- Continues after road/first_road.lua: the player logs in again and opens the screens of the city.
local function hasOpened(screen)
  repeat wait(0.1) until shown(screen) or shown("Page_HurryTemplate")  -- Page_HurryTemplate shows why a screen can't open
  if not shown(screen) then return gone("Page_HurryTemplate") end
  press("Back") gone(screen)
end

step("meets the same lord again")
comeBack()
assert(text("LU_Head/head_bg/Txt_name") == "关银屏", text("LU_Head/head_bg/Txt_name"))

step("opens what the buttons lead to")
tap("Btn_Generals") hasOpened("Page_General")
tap("Btn_Bag") hasOpened("Page_bag")
tap("Btn_Mail") hasOpened("Page_Mail")
tap("Btn_Clan") hasOpened("Page_Clan")  -- can't open yet, because clans require level 8
tap("Btn_TotalTask") waitFor("Tran_Tasks") screenshot("8 tasks")
tap("Btn_TotalTask") gone("Tran_Tasks")

step("looks what the next gift will be")
waitFor("Txt_GiftTime") tap("Btn_GiftOnline") waitFor("Page_BoxShow") wait(1) screenshot("9 gift")
press("Back") gone("Page_BoxShow")

step("touches buildings")
tap("build_market_PZ") hasOpened("Page_Bourse")
tap("build_depot_PZ") wait(1) screenshot("10 depot")

step("visits the clan's city and comes home")
follow("Function_map_city")
waitFor("Tran_LD", 30) wait(1) screenshot("11 clan city")
tap("Btn_FieldSmall")
waitFor("Btn_YiJian", 30)
assert(text("LU_Head/head_bg/Txt_name") == "关银屏")

step("asks the assistant")
tap("Btn_OpenAssistant") wait(1) screenshot("12 assistant")
tap("Btn_CloseAssistant")

step("looks at the bonuses")
tap("Tran_buff/Img_buff1") waitFor("Page_BufferInfo") wait(1) screenshot("13 bonuses")
press("Back") gone("Page_BufferInfo")

step("unfolds the offers")
tap("Btn_ChargeWelfare") waitFor("Btn_GetBoons") wait(0.5) screenshot("14 offers")
tap("Btn_ChargeWelfare") gone("Btn_GetBoons")
