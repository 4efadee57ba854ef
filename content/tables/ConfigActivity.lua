-- Each row is an event. If you add one, players only see its picture and texts.
-- Enter: screen that lists the event. 1 = events, 2 = special events.
-- Display: 1 = the event is listed.
-- Desc2: rules. For event 1001, the three steps of a siege, joined by "|".
-- Tips: 1 = the event is always open.
-- Award: only shown for event 1015.
-- TimeOpenEnd: hours during which the event is open. "00:10|24:00" = from 00:10 to 24:00.
-- TimeOpenWeekay: weekdays on which the event is open, joined by "|". 1 = Monday, 7 = Sunday; empty = every day.
ConfigActivity = {}
local function activity(id, enter, picture, alwaysOpen, award)
  local key = "Activity_" .. id
  ConfigActivity[id .. ""] = {
    ActivityId = id, Enter = enter, Display = 1, Name = key, Desc = key .. "_desc", Desc2 = key .. "_rules", Resource = picture,
    Tips = alwaysOpen and 1 or 0, Award = award or "",
  }
end
activity(1001, 2, "activity_siege", true)    -- explains sieges
activity(1002, 2, "activity_county")         -- contest for county cities
activity(1004, 1, "activity_arena", true)    -- drill hall
activity(1005, 1, "activity_tower", true)    -- tower
activity(1006, 1, "activity_bandits", true)  -- bandits
activity(1007, 1, "activity_clans")          -- ranking of clans by number of cities
activity(1008, 1, "activity_week")           -- season points are doubled
activity(1011, 2, "activity_treasure")       -- treasure of Chang'an
activity(1013, 2, "activity_clans")          -- season's contest for cities
activity(1015, 1, "activity_county", false, "2_0_200|1_0_50000")  -- shows the awards of the first clan, as in ConfigCityBattleAward
activity(1016, 2, "activity_royal")          -- contest for the royal city
activity(9999, 1, "activity_gift", true)     -- gift codes
-- lord's level at which each event opens
local levels = {[1001] = 15, [1002] = 8, [1004] = 9, [1005] = 10, [1006] = 7, [1007] = 8, [1008] = 15, [1011] = 20, [1013] = 15, [1015] = 8, [1016] = 15}
for id, level in pairs(levels) do ConfigActivity[id .. ""].OpenLevel = level end
-- These events last one day. The second two begin ten minutes after midnight.
for _, id in ipairs{1002, 1015} do ConfigActivity[id .. ""].TimeOpenEnd = "00:00|24:00" end
for _, id in ipairs{1011, 1016} do ConfigActivity[id .. ""].TimeOpenEnd = "00:10|24:00" end
ConfigActivity["1008"].TimeOpenWeekay = "6|7"  -- Saturday and Sunday
ConfigActivity["1001"].Desc2 = "Siege_step_1|Siege_step_2|Siege_step_3"
