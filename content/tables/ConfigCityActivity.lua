-- Each row is an entry on the screen that explains sieges and cities.
-- Tips: "1" = the entry is marked "always open". Otherwise, it is marked "over".
-- Desc2: rules. For 1001 and 1011, several texts, joined by "|".
ConfigCityActivity = {}
local function activity(id, key, picture, rules)
  ConfigCityActivity[id .. ""] = {Id = id, Tips = "1", Name = key, Desc = key .. "_desc", Desc2 = rules or key .. "_rules", Resource = picture}
end
activity(1001, "Activity_1001", "activity_siege", "Siege_step_1|Siege_step_2|Siege_step_3")
activity(1002, "Board_1002", "activity_county")
activity(1003, "Board_1003", "activity_clans")
activity(1011, "Board_1011", "activity_arena", "Board_1011_1|Board_1011_2|Board_1011_3|Board_1011_4")
