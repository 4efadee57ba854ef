-- The activities: of the hub (Enter 1) and the special ones (2). `lasting` ones have no end.
ConfigActivity = {}
local function activity(id, enter, picture, lasting, award)
  local key = "Activity_" .. id
  ConfigActivity[id .. ""] = {
    ActivityId = id, Enter = enter, Display = 1, Name = key, Desc = key .. "_desc", Desc2 = key .. "_rules", Resource = picture,
    Tips = lasting and 1 or 0, Award = award or "",
  }
end
activity(1001, 2, "activity_siege", true)    -- the rules of sieges
activity(1002, 2, "activity_county")         -- the counties
activity(1004, 1, "activity_arena")          -- the drill ground
activity(1005, 1, "activity_tower")          -- the tower
activity(1006, 1, "activity_bandits")        -- bandits
activity(1007, 1, "activity_clans")          -- the clan with the most cities
activity(1008, 1, "activity_week")           -- twice the season's points
activity(1011, 2, "activity_treasure")       -- Chang'an
activity(1013, 2, "activity_clans")          -- the season's contest for cities
activity(1015, 1, "activity_county", false, "2_0_500|21_63000101_3|21_64000103_2|21_65000004_5")
activity(1016, 2, "activity_royal")          -- the royal city
activity(9999, 1, "activity_gift", true)     -- gift codes
-- The lord's level that opens each: until then it isn't announced.
local levels = {[1001] = 15, [1002] = 15, [1004] = 9, [1005] = 10, [1006] = 7, [1007] = 8, [1008] = 15, [1011] = 20, [1013] = 15, [1015] = 15, [1016] = 15}
for id, level in pairs(levels) do ConfigActivity[id .. ""].OpenLevel = level end
-- Those that are decided at midnight. Two of them rest for ten minutes before they begin anew.
for _, id in ipairs{1002, 1015} do ConfigActivity[id .. ""].TimeOpenEnd = "00:00|24:00" end
for _, id in ipairs{1011, 1016} do ConfigActivity[id .. ""].TimeOpenEnd = "00:10|24:00" end
ConfigActivity["1008"].TimeOpenWeekay = "6|7"  -- Monday is 1; others are always on
ConfigActivity["1001"].Desc2 = "Siege_step_1|Siege_step_2|Siege_step_3"
