-- Each row is an event in the weekly calendar.
-- ActivityDay: weekday. 1 = Monday, 7 = Sunday.
-- ActivityOrder: order on this day.
-- ActivityName, ActivityDes, ActivityResource: name, description and sprite.
-- ActivityGoTo: navigation link that opens the event.
-- SysID: feature whose level the player needs (ConfigSyOpen).
ConfigTodayActivity = {}
local count = 0
local function add(days, order, key, icon, link, system)
  for i = 1, #days do
    count = count + 1
    ConfigTodayActivity[count .. ""] = {
      Id = count, ActivityDay = days[i], ActivityOrder = order, ActivityName = key, ActivityDes = key .. "_desc",
      ActivityResource = icon, ActivityGoTo = link, SysID = system,
    }
  end
end
local daily = {1, 2, 3, 4, 5, 6, 7}
add(daily, 1, "Today_sign", "city_signin", "Function_event_SignIn", 23)
add(daily, 2, "Today_tasks", "city_daily_task", "Function_dailymission", 8)
add(daily, 3, "Activity_1002", "icon_county_point", "Function_SpecialActivity_JunCheng", 5)
add(daily, 4, "Activity_1011", "icon_chest_wheel", "Function_SpecialActivity_ChangAn", 27)
add(daily, 5, "Activity_1016", "icon_royal_point", "Function_SpecialActivity_KingdomBattle", 37)
add(daily, 6, "Today_wounded", "icon_troops", "Function_Wounded", 70)
add({6, 7}, 0, "Activity_1008", "city_season", "Function_ComActivity_SBJB", 31)
