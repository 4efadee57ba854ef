-- What is on, by weekday: Monday is 1.
ConfigTodayActivity = {}
local count = 0
local function planned(days, order, key, icon, link, system)
  for i = 1, #days do
    count = count + 1
    ConfigTodayActivity[count .. ""] = {
      Id = count, ActivityDay = days[i], ActivityOrder = order, ActivityName = key, ActivityDes = key .. "_desc",
      ActivityResource = icon, ActivityGoTo = link, SysID = system,
    }
  end
end
local daily = {1, 2, 3, 4, 5, 6, 7}
planned(daily, 1, "Today_sign", "city_signin", "Function_event_SignIn", 23)
planned(daily, 2, "Today_tasks", "city_daily_task", "Function_dailymission", 8)
planned(daily, 3, "Activity_1002", "icon_county_point", "Function_SpecialActivity_JunCheng", 26)
planned(daily, 4, "Activity_1011", "icon_chest_wheel", "Function_SpecialActivity_ChangAn", 27)
planned(daily, 5, "Activity_1016", "icon_royal_point", "Function_SpecialActivity_KingdomBattle", 37)
planned(daily, 6, "Today_wounded", "icon_troops", "Function_Wounded", 70)
